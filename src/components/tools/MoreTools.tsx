/*
 * Renders a heading and a row of button-like links from a plain list, each with an optional second
 * line. Targets go through `SiteLink`, without `keepEmbed`.
 */
import { SiteLink } from '../site/SiteLink.tsx';
import { SECONDARY_BUTTON_CLASS } from '../ui/styles.ts';

export type ToolLinks = {
  heading?: string;
  /**
   * The path is also the React key, so each may occur once. `['/faq', 'FAQ']` gives a single line,
   * and a third text goes below it in smaller type.
   */
  links: [path: string, label: string, detail?: string][];
};

/** A row of links to other tools; on phones it scrolls sideways. */
export function MoreTools({ heading = 'More free tools', links }: ToolLinks) {
  return (
    <section>
      <h2 className="font-letter text-2xl">{heading}</h2>
      <ul className="-mx-gutter mt-4 flex gap-3 overflow-x-auto px-gutter py-1.5 sm:flex-wrap">
        {links.map(([path, label, detail]) => (
          <li key={path} className="shrink-0">
            <SiteLink to={path} className={SECONDARY_BUTTON_CLASS}>
              <span>
                {label}
                {detail && <span className="block text-sm font-normal"> {detail}</span>}
              </span>
            </SiteLink>
          </li>
        ))}
      </ul>
    </section>
  );
}
