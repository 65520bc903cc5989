/*
 * Draws the greeting e-mail as a card, with wording and measures taken from `GREETING_EMAIL`
 * instead of a copy kept here. The sender's name goes into the line at the top, the signature and
 * the footer; the message text stands between them, with its line breaks kept and its direction
 * taken from its content.
 */
import { GREETING_EMAIL, inviteFor, withSender } from '#rules/messages/greetingEmail.ts';

/**
 * These values are only known at run time, so they are applied as inline styles; utility classes
 * cannot be generated from them.
 */
const { words, look } = GREETING_EMAIL;
/**
 * `message` is the style of the message here; its words arrive in the `text` prop.
 */
const { eyebrow, message, signature, footer } = look;

/**
 * A span instead of an anchor, so the preview's links look like links but lead nowhere.
 */
const Underlined = ({ children }: { children: string }) => (
  <span className="underline">{children}</span>
);

type Props = { sender: string; text: string; occasion?: string; className?: string };

/** A preview of the e-mail as its recipient will see it. */
export function GreetingEmailPreview({ sender, text, occasion, className = '' }: Props) {
  // Spaces alone count as no sender: "  " shows as "...", while " Ann " shows as "Ann".
  const name = sender.trim() || '...';
  // If this is empty for the occasion, the footer leaves out the whole invite paragraph.
  const invite = inviteFor(occasion);
  // Used by the body and the footer alike, so their text lines up at both screen widths.
  const sides = 'px-5 sm:px-8';
  return (
    <div
      className={`overflow-hidden wrap-anywhere ${className}`}
      style={{
        maxWidth: look.maxWidth,
        border: `1px solid ${look.border}`,
        borderRadius: look.radius,
        background: look.cardBackground,
        fontFamily: look.fontFamily,
      }}
    >
      <div className={`py-5 sm:py-8 ${sides}`}>
        <p
          style={{
            marginBottom: eyebrow.below,
            fontSize: eyebrow.size,
            lineHeight: eyebrow.lineHeight,
            color: eyebrow.color,
          }}
        >
          {withSender(words.eyebrow, name)}
        </p>
        <p
          dir="auto"
          className="whitespace-pre-wrap"
          style={{ fontSize: message.size, lineHeight: message.lineHeight, color: message.color }}
        >
          {text}
        </p>
        <p
          style={{
            marginTop: signature.above,
            fontSize: signature.size,
            fontWeight: signature.weight,
            color: signature.color,
          }}
        >
          {name}
        </p>
      </div>
      <div
        className={`grid ${sides}`}
        style={{
          gap: footer.between,
          paddingBlock: footer.padding,
          borderTop: `1px solid ${look.border}`,
          background: footer.background,
          fontSize: footer.size,
          lineHeight: footer.lineHeight,
          color: footer.color,
        }}
      >
        <p>
          <Underlined>{words.webLink}</Underlined>
          {words.separator}
          {withSender(words.sentBy, name)}
        </p>
        {invite && (
          <p>
            {invite} <Underlined>{words.inviteLink}</Underlined>
          </p>
        )}
        <p>
          {words.optOut} <Underlined>{words.optOutLink}</Underlined>
        </p>
      </div>
    </div>
  );
}
