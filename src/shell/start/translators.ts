/** What a translator put in the place of a text, by that text. */
const translations = new WeakMap<Node, ChildNode>();

const putBack = (text: Node) => translations.get(text)?.replaceWith(text);

/**
 * Browsers translate a page by replacing its texts with elements. React still holds the texts, and
 * fails where it needs one. So a text returns to its place before React removes it or inserts
 * something before it, and when React changes it; then the browser translates it again.
 */
export function putBackTranslatedTexts() {
  /** Whether a translator or another extension has changed the page. */
  let isChanged = false;
  const taken = new WeakSet<Node>();
  const isTranslation = (node?: Node | null): node is HTMLElement =>
    node?.nodeName === 'FONT' && !taken.has(node);
  const observer = new MutationObserver((changes) => {
    for (const change of changes) {
      const { target, addedNodes, previousSibling, nextSibling } = change;
      if (change.type === 'characterData' && !target.isConnected) putBack(target);
      const [text] = change.removedNodes;
      if (!(text instanceof Text)) continue;
      // Some insert the translation before they remove the text.
      const translation = [addedNodes[0], previousSibling, nextSibling].find(isTranslation);
      if (!translation) continue;
      isChanged = true;
      taken.add(translation);
      translations.set(text, translation);
      observer.observe(text, { characterData: true });
    }
  });
  observer.observe(document, { childList: true, subtree: true });

  /** Before others have moved a text, whatever is missing is a mistake of ours, and has to fail. */
  function isMissing(node: Node | null, parent: Node) {
    if (!node || node.parentNode === parent) return false;
    isChanged ||= node instanceof Text;
    return isChanged;
  }
  const { insertBefore, removeChild } = Node.prototype;
  Node.prototype.removeChild = function <Child extends Node>(child: Child) {
    putBack(child);
    return isMissing(child, this) ? child : (removeChild.call(this, child) as Child);
  };
  Node.prototype.insertBefore = function <Child extends Node>(child: Child, next: Node | null) {
    putBack(child);
    if (next) putBack(next);
    if (isMissing(next, this)) return child;
    return insertBefore.call(this, child, next) as Child;
  };
}
