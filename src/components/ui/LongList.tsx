import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

type Props<Item> = {
  label: string;
  items: readonly Item[];
  /** The ids of rows that stay mounted, such as one that is being edited. */
  kept?: readonly (string | undefined)[];
  className?: string;
  children: (item: Item) => ReactNode;
};

/** Rows render this many pixels before they enter the viewport, a few at a time. */
const margin = 600;
const step = 8;
/** Lists up to this length are rendered whole, so that the browser's find sees every row. */
const short = 100;

/**
 * A virtualised list. Only rows near the viewport and the focused row are mounted; spacers take the
 * place of the rest.
 */
export function LongList<Item extends { id: string }>(props: Props<Item>) {
  const { label, items, kept, className, children } = props;
  const isShort = items.length <= short;
  const listRef = useRef<HTMLUListElement>(null);
  const [drawn, setDrawn] = useState({ from: 0, to: 2 * step, focused: '' });
  /** Measured row heights, and an estimate for the other rows. */
  const [heights] = useState(() => ({ width: 0, usual: 0, known: new Map<string, number>() }));
  const heightOf = ({ id }: Item) => heights.known.get(id) ?? heights.usual;

  const update = useEffectEvent(() => {
    const list = listRef.current;
    if (!list || isShort) return;
    const { top, width } = list.getBoundingClientRect();
    const isResized = width !== heights.width;
    if (isResized) heights.known.clear();
    let focused = '';
    for (const row of list.querySelectorAll<HTMLElement>(':scope > [data-row]')) {
      const id = row.dataset.row ?? '';
      heights.known.set(id, row.getBoundingClientRect().height);
      if (row.contains(document.activeElement)) focused = id;
    }
    // A list that is out of view has no rows to measure, and keeps its old estimate until it does.
    if (isResized && heights.known.size > 0) {
      Object.assign(heights, { width, usual: average([...heights.known.values()]) });
    }

    let y = top;
    let from = 0;
    for (const item of items) {
      y += heightOf(item);
      if (y > -margin) break;
      from++;
    }
    let to = from;
    for (const item of items.slice(from)) {
      if (y > innerHeight + margin) break;
      y += heightOf(item);
      to++;
    }
    from -= from % step;
    to += step - (to % step);
    setDrawn((now) =>
      now.from === from && now.to === to && now.focused === focused ? now : { from, to, focused },
    );
  });

  useLayoutEffect(() => update());
  useEffect(() => {
    const onMove = () => update();
    window.addEventListener('scroll', onMove, { passive: true });
    window.addEventListener('resize', onMove);
    return () => {
      window.removeEventListener('scroll', onMove);
      window.removeEventListener('resize', onMove);
    };
  }, []);

  const rows: ReactNode[] = [];
  let gap = 0;
  const closeGap = () => {
    if (gap > 0) rows.push(<li key={`gap ${rows.length}`} aria-hidden style={{ height: gap }} />);
    gap = 0;
  };
  items.forEach((item, index) => {
    const isNear = isShort || (index >= drawn.from && index < drawn.to);
    if (!isNear && item.id !== drawn.focused && !kept?.includes(item.id)) {
      gap += heightOf(item);
      return;
    }
    closeGap();
    rows.push(
      <li key={item.id} data-row={item.id} aria-posinset={index + 1} aria-setsize={items.length}>
        {children(item)}
      </li>,
    );
  });
  closeGap();
  return (
    <ul ref={listRef} aria-label={label} className={className}>
      {rows}
    </ul>
  );
}

const average = (numbers: number[]) =>
  numbers.reduce((sum, number) => sum + number, 0) / numbers.length;
