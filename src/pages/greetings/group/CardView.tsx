/*
 * Shows a group card to whoever opens its link: the messages so far, a share box if the visitor
 * created the card, and the signing form while the card is open. It keeps no copy of the card, so
 * a new message gets into the list only when the parent passes a new `card`; `onSigned` goes
 * straight to the signing form.
 */
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { SEO } from '../../../components/head/SEO.tsx';
import { usePageUrl } from '../../../components/public/share/share.ts';
import { FIELD_CLASS, LINK_CLASS, PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { settings } from '../../../config/settings.ts';
import { useCopy } from '../../../hooks/useCopy.ts';
import { usePublicAuth } from '../../../utils/account/usePublicAuth.ts';
import type { GroupCard } from '../../../utils/greetings/groupCards.ts';
import { SignCard } from './SignCard.tsx';

/**
 * Shared by the card, the signing form and the share box, so that the three look alike.
 */
const box = 'paper rounded-card p-6 sm:p-8';

type Props = { cardId: string; card: GroupCard; onSigned: () => void };

export function CardView({ cardId, card, onSigned }: Props) {
  const { recipient, occasion, messages } = card;
  // The page's own URL is both the canonical address and the link that the creator shares.
  const link = usePageUrl();
  // Decides only whether the share box is drawn. Signing depends on the card's status alone, so
  // the creator can sign too.
  const isCreator = usePublicAuth()?.uid === card.creatorUid;
  // A message's key joins its time, sender and text, so messages already shown stay mounted and
  // don't play their entrance again when one is added. The entrances are staggered by 100 ms: the
  // third message (index 2) waits 200 ms. The cap at 20 keeps the wait to 2 seconds, however many
  // messages there are.
  return (
    <div className="sky-dusk relative overflow-hidden px-gutter pt-12 pb-section">
      <SEO
        lean
        title={`Group Card for ${recipient} | Tivalune`}
        description={`${messages.length} contribution(s) in progress for ${recipient}. Join in and add your message.`}
        canonical={link}
        social={{ title: `Group Card for ${recipient || 'a loved one'}` }}
      />
      <span
        aria-hidden
        className="moon moon-1 absolute top-4 left-1/2 size-[52rem] -translate-x-1/2"
      />
      <div className="relative mx-auto grid max-w-xl grid-cols-1 gap-5 wrap-anywhere">
        <article className={`${box} shadow-letter`}>
          <header className="text-center">
            <p className="text-sm font-semibold">Group Card</p>
            <h1 className="mt-1 font-letter text-3xl">For {recipient}</h1>
            <p className="mt-1 text-ink-soft">{occasionTypeLabel(occasion)}</p>
          </header>
          {messages.length === 0 ? (
            <p className="mt-6 border-t border-line pt-6 text-center">
              <span aria-hidden className="mb-2 block text-2xl">
                💌
              </span>
              No messages yet. Share the link to invite contributors!
            </p>
          ) : (
            <ul className="mt-6">
              {messages.map(({ text, sender, addedAt }, index) => (
                <li
                  key={`${addedAt} ${sender} ${text}`}
                  className="border-t border-line py-5 transition duration-300 last:pb-0 motion-safe:starting:translate-y-2 motion-safe:starting:opacity-0"
                  style={{ transitionDelay: `${Math.min(index, 20) * 100}ms` }}
                >
                  <p dir="auto" className="whitespace-pre-wrap font-letter text-lg">
                    "{text}"
                  </p>
                  <p className="mt-2 text-sm text-ink-soft">From {sender}</p>
                </li>
              ))}
            </ul>
          )}
        </article>
        {isCreator && <ShareBox link={link} />}
        {card.status === 'open' && (
          <section className={box}>
            <SignCard cardId={cardId} recipient={recipient} onSigned={onSigned} />
          </section>
        )}
        <p className="paper justify-self-center rounded-full px-5 text-sm">
          Powered by{' '}
          <a href={settings.siteOrigin} className={LINK_CLASS}>
            Tivalune
          </a>
        </p>
      </div>
    </div>
  );
}

/**
 * Gives the creator the link in two ways: a button that copies it, and a field to copy it from by
 * hand.
 */
function ShareBox({ link }: { link: string }) {
  const [isCopied, copy] = useCopy();
  // The field is `readOnly` and not disabled, so it can still take the focus, which selects the
  // whole link at once.
  return (
    <section className={box}>
      <h2 className="font-letter text-2xl">Share this card</h2>
      <p className="mt-2 text-ink-soft">Send this link to friends so they can add their message.</p>
      <div className="mt-4 flex gap-2">
        <input
          readOnly
          aria-label="Group card share link"
          value={link}
          className={`${FIELD_CLASS} min-w-0`}
          onFocus={({ target }) => target.select()}
        />
        <button
          type="button"
          className={`${PRIMARY_BUTTON_CLASS} shrink-0`}
          onClick={() => copy(link)}
        >
          {isCopied ? '✓ Copied' : 'Copy'}
        </button>
      </div>
    </section>
  );
}
