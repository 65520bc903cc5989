/*
 * Renders one section of a post from its marked-up text. PostSection splits the content at blank
 * lines, Block has readContentBlock name each piece's kind and picks the markup for it, and
 * running text ends in InlineText with PostLink as its link component. Lines of bullet and message
 * blocks pass through Line, which adds a copy button when quotedMessageText finds a message. The
 * copies object travels unchanged from the page down to Line, which reads the message's index from
 * it.
 */
import { Fragment } from 'react';
import { CopyMessageButton } from '../../components/public/messages/CopyMessageButton.tsx';
import { InlineText, MarkedList } from '../../components/public/text/GuideText.tsx';
import {
  headingAnchorId,
  quotedMessageText,
  readContentBlock,
} from '../../content/blog/blogMarkup.ts';
import type { BlogSection } from '../../content/blog/post.ts';
import { PostLink } from './postOffers.tsx';

/** For the copy buttons' analytics events: the post, and each message's index in it. */
type Copies = { slug: string; indexes: Map<string, number> };

export function PostSection({ section, copies }: { section: BlogSection; copies: Copies }) {
  const { heading, content } = section;
  // The contents list and the page's link to the first section build their fragments with this
  // same function, so changing how the id is made here alone would break those jumps.
  const id = headingAnchorId(heading);
  // Each block's text is also its key, so the blocks of a section have to differ from one another.
  return (
    <section id={id} className="space-y-5">
      <h2 className="font-letter text-2xl">
        <a href={`#${id}`} className="underline-offset-4 hover:underline">
          {heading}
        </a>
      </h2>
      {content.split('\n\n').map((text) => (
        <Block key={text} text={text} heading={heading} copies={copies} />
      ))}
    </section>
  );
}

const Text = ({ text }: { text: string }) => (
  <InlineText text={text} syntax="blog" link={PostLink} />
);

/** A link that opens a paragraph or an item is a full-size touch target. */
const leadingLink = (text = '') =>
  text.startsWith('[')
    ? '[&>a:first-child]:inline-flex [&>a:first-child]:min-h-11 [&>a:first-child]:items-center'
    : undefined;

function Block({ text, heading, copies }: { text: string; heading: string; copies: Copies }) {
  const block = readContentBlock(text);
  // Nothing follows the switch, so a new kind of block needs its own case to be shown.
  switch (block.kind) {
    case 'table':
      return <Table label={`${heading} (table)`} head={block.head} rows={block.rows} />;
    case 'bullets':
      return (
        <>
          {block.lead && (
            <p>
              <Text text={block.lead} />
            </p>
          )}
          <Bullets lines={block.lines} copies={copies} />
        </>
      );
    case 'steps':
      return <MarkedList numbered lines={block.lines} render={(line) => <Text text={line} />} />;
    case 'messages':
      return (
        <div className="divide-y divide-line border-y border-line">
          {block.lines.map((line) => (
            <div key={line} className="py-4">
              <Line line={line} copies={copies} />
            </div>
          ))}
        </div>
      );
    case 'paragraph':
      // The break goes before each line except the first, so three lines get two breaks and none
      // trails at the end.
      return (
        <p className={leadingLink(text)}>
          {block.lines.map((line, index) => (
            <Fragment key={line}>
              {index > 0 && <br />}
              <Text text={line} />
            </Fragment>
          ))}
        </p>
      );
  }
}

/** Messages are separated by lines, like those of other pages; advice gets bullets. */
function Bullets({ lines, copies }: { lines: string[]; copies: Copies }) {
  // Line receives both forms: the untouched line, which finds the message's index, and the text to
  // show without its dash, so '- Write soon' appears as 'Write soon'. Passing only the stripped
  // text could miss the entry in the index map.
  const item = (line: string) => (
    <Line line={line} text={line.replace(/^-\s*/, '')} copies={copies} />
  );
  // One line with a message is enough to turn the whole list into separated rows. Lines without a
  // message still appear in it, as plain paragraphs.
  if (!lines.some(quotedMessageText)) return <MarkedList lines={lines} render={item} />;
  return (
    <ul className="divide-y divide-line border-y border-line">
      {lines.map((line) => (
        <li key={line} className="py-4">
          {item(line)}
        </li>
      ))}
    </ul>
  );
}

type LineProps = { line: string; text?: string; copies: Copies };

/**
 * Without a message the line is an ordinary paragraph. The text defaults to the line itself, and
 * when given it must still contain the message word for word, since the message is located in it
 * by search.
 */
function Line({ line, text = line, copies }: LineProps) {
  const message = quotedMessageText(line);
  if (!message) {
    return (
      <p className={leadingLink(text)}>
        <Text text={text} />
      </p>
    );
  }
  // Where copying is blocked, only the marked part is selected.
  const start = text.lastIndexOf(message);
  // The text is cut in three around the message. For 'Short: Get well soon.' with the message 'Get
  // well soon.', start is 7, so 'Short: ' comes first, the marked span follows and the rest is
  // empty. Searching from the end keeps an earlier occurrence of the same words outside the span.
  // The rest is printed as it is, without markup being read.
  return (
    <div className="flex items-start gap-4">
      <p className="min-w-0 flex-1 font-letter text-pretty sm:text-lg [&>strong]:block [&>strong]:font-sans [&>strong]:text-sm [&>strong]:font-normal [&>strong]:text-ink-soft">
        <Text text={text.slice(0, start)} />
        <span data-message="">
          <Text text={message} />
        </span>
        {text.slice(start + message.length)}
      </p>
      <CopyMessageButton
        text={message}
        index={copies.indexes.get(line.trim())}
        source="blog_post"
        analytics={{ post: copies.slug }}
        variant="quiet"
        compact
      />
    </div>
  );
}

/**
 * The first cell of a row becomes its header and its key, so first cells have to differ. The
 * remaining cells start at the second column, hence index + 1: in the row ['Mom', 'a', 'b'], 'a'
 * has index 0 and takes head[1] as its key. A cell beyond the last heading uses its own text.
 */
function Table({ label, head, rows }: { label: string; head: string[]; rows: string[][] }) {
  return (
    // On phones it runs to the screen's edge, where a cut column shows that there is more.
    // biome-ignore lint/a11y/noNoninteractiveTabindex: keyboard users must be able to scroll it
    <section aria-label={label} tabIndex={0} className="overflow-x-auto max-sm:-mr-gutter">
      <table className="w-full min-w-[560px] text-left text-sm">
        <thead>
          <tr className="border-b border-ink align-bottom *:py-3 *:pr-4 *:font-semibold">
            {head.map((cell) => (
              <th key={cell} scope="col">
                <Text text={cell} />
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rows.map(([first = '', ...cells]) => (
            <tr key={first} className="border-b border-line align-top *:py-3 *:pr-4">
              <th scope="row" className="font-letter text-base font-normal">
                <Text text={first} />
              </th>
              {cells.map((cell, index) => (
                <td key={head[index + 1] ?? cell}>
                  <Text text={cell} />
                </td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </section>
  );
}
