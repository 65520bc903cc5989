/*
 * Sets the current message like a letter above buttons to copy it, move to another one or start
 * over. The parent owns the index: a change goes out through onIndex and comes back as a prop.
 */
import type { ReactNode } from 'react';
import { CopyMessageButton } from '../../components/public/messages/CopyMessageButton.tsx';
import { LINK_CLASS } from '../../components/ui/styles.ts';
import { NextSuggestion } from './NextSuggestion.tsx';
import { onFirstClick } from './onFirstClick.ts';

type Props = {
  messages: string[];
  index: number;
  onIndex: (index: number) => void;
  onStartOver: () => void;
  /** The current message, as the page shows it. */
  children: ReactNode;
};

/** One of a few suggested messages, set like a letter, with its buttons. */
export function Suggestion({ messages, index, onIndex, onStartOver, children }: Props) {
  // An empty list or an index past its end gives an empty text to copy, not undefined. The text is
  // also the copy button's key, so a different message mounts a fresh button.
  const message = messages[index] ?? '';
  return (
    <div>
      <div className="sky-dusk rounded-card p-5 font-letter text-lg wrap-anywhere sm:p-8 sm:text-xl">
        {children}
      </div>
      <div className="mt-4 flex flex-wrap gap-3 max-sm:*:grow">
        <CopyMessageButton key={message} text={message} variant="primary" />
        <NextSuggestion index={index} count={messages.length} onChange={onIndex} />
        <button
          type="button"
          onClick={onFirstClick(onStartOver)}
          className={`justify-center px-2 ${LINK_CLASS}`}
        >
          Start over
        </button>
      </div>
    </div>
  );
}
