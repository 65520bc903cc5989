import { Copy, Pencil, Pin, PinOff, Trash2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { ActionMenu } from '../../../components/ActionMenu.tsx';
import { moonPhase } from '../../../components/moonPhase.ts';
import { SECONDARY_BUTTON_CLASS } from '../../../components/styles.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { lastEditLabel, nextTime, occasionLine, personInitials } from '../personFacts.ts';
import { Tags } from '../Tags.tsx';

type Props = {
  person: Contact;
  checkbox: ReactNode;
  onOpen: () => void;
  onEdit: () => void;
  onQuickEdit: () => void;
  onDuplicate: () => void;
  onPin: () => void;
  onTrash: () => void;
  /** Stands below, such as a question. */
  children: ReactNode;
};

export function PersonRow({ person, checkbox, children, ...on }: Props) {
  const { id, name, email, phone, tags = [], notes, pinned } = person;
  return (
    <div className="border-b border-line py-5">
      <div className="grid grid-cols-[auto_1fr_auto] items-start gap-x-4 sm:gap-x-6 lg:grid-cols-[auto_1.35fr_1fr_auto] lg:items-center">
        <div className="flex items-center gap-5 max-lg:row-span-3">
          {checkbox}
          <span aria-hidden className={`${moonPhase(nextTime(person)?.daysAway)} size-12`}>
            <span className="font-letter">{personInitials(name)}</span>
          </span>
        </div>
        <div className="min-w-0">
          <div className="flex flex-wrap items-center gap-x-3">
            <button
              type="button"
              className="-my-2 min-h-11 min-w-11 text-left font-letter text-lg underline-offset-4 wrap-anywhere hover:underline"
              onClick={on.onOpen}
            >
              {name}
            </button>
            {pinned && (
              <span className="inline-flex items-center gap-1 text-xs font-semibold">
                <Pin className="size-3.5" strokeWidth={1.75} aria-hidden />
                Pinned
              </span>
            )}
          </div>
          <p className="text-sm">{occasionLine(person)}</p>
        </div>
        <div className="min-w-0 max-lg:col-[2/span_2] max-lg:row-start-2">
          <p className="text-sm text-ink-soft wrap-anywhere">
            {[email, phone].filter(Boolean).join(' · ')}
          </p>
          <Tags tags={tags} className="mt-1.5" />
        </div>
        <div className="flex items-center max-lg:col-start-3 max-lg:row-start-1 max-sm:flex-col-reverse">
          <button
            type="button"
            className={`${SECONDARY_BUTTON_CLASS} max-sm:bg-transparent max-sm:px-1 max-sm:text-pine max-sm:underline max-sm:underline-offset-4`}
            onClick={on.onEdit}
          >
            Edit
          </button>
          <ActionMenu
            label=""
            ariaLabel={`More actions for ${name}`}
            buttonId={`contact-more-${id}`}
            className="sm:ml-1"
            items={[
              { key: 'quick-edit', label: 'Quick edit', icon: Pencil, onSelect: on.onQuickEdit },
              { key: 'duplicate', label: 'Duplicate', icon: Copy, onSelect: on.onDuplicate },
              {
                key: 'pin',
                label: pinned ? 'Unpin' : 'Pin',
                icon: pinned ? PinOff : Pin,
                onSelect: on.onPin,
              },
              {
                key: 'trash',
                label: 'Move to trash',
                icon: Trash2,
                onSelect: on.onTrash,
                danger: true,
              },
            ]}
          />
        </div>
        <div className="col-[2/span_2] min-w-0 text-sm max-lg:row-start-3">
          {notes && <p className="mt-1.5 whitespace-pre-line wrap-anywhere">{notes}</p>}
          <p className="mt-1 text-xs text-ink-soft">{lastEditLabel(person)}</p>
        </div>
      </div>
      {children}
    </div>
  );
}
