/*
 * Offers one saved date, or the whole list, for export in a modal. The props decide the mode, and
 * each mode is turned into the same Option shape, so ExportOptions can draw the rows without
 * knowing which one is active. A row either opens and copies a web calendar link or runs a
 * download. Feedback such as "Opened" is temporary state inside ExportOptions, and the dialog
 * itself keeps none.
 */
import { CalendarDays, Check, Copy, Download, ExternalLink, type LucideIcon } from 'lucide-react';
import { useId } from 'react';
import { readyMessageTitle } from '#rules/messages/readyTitle.ts';
import { rawDateKey } from '#rules/savedDay.ts';
import { Modal } from '../../../components/ui/Modal.tsx';
import { ICON_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useFlash } from '../../../hooks/useFlash.ts';
import { copyToClipboard } from '../../../utils/browser/clipboard.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { allDatesFormats, eventExportOptions } from './exportDates.ts';
import type { ExportedDate } from './exportFields.ts';

/**
 * Callers pass either event or events. The optional undefined members make TypeScript reject both
 * at once, yet let the component destructure both names without narrowing first.
 */
type Props = { onClose: () => void } & (
  | { event: ExportedDate; events?: undefined }
  | { event?: undefined; events: readonly ExportedDate[] }
);

/**
 * An option is meant to have a link or a download. ExportOptions checks link first, so an option
 * with both would never show its download button.
 */
type Option = {
  key: string;
  label: string;
  description: string;
  download?: () => void;
  link?: string;
};

const tips = [
  ['iCal files:', 'Double-click to import into your default calendar app'],
  ['Google Calendar:', 'Click the links to add the dates directly'],
  ['Outlook/Yahoo:', 'Opens in web browser for quick adding'],
  ['Yearly dates:', 'Birthdays and anniversaries repeat every year automatically'],
];

/** Exports one date, or all of them, to other calendars and programs. */
export function CalendarExportDialog({ event, events = [], onClose }: Props) {
  // Undefined when all dates are exported; for a single date, a falsy result means that the record
  // has no usable day.
  const day = event && rawDateKey(event);
  // A single date without a day gets an empty list, which brings up the paragraph asking the user
  // to edit it. In bulk mode the list holds the file formats even if events is empty, so that
  // paragraph stays hidden.
  const options: Option[] = event
    ? day
      ? eventExportOptions(event, day)
      : []
    : allDatesFormats.map(({ download, ...format }) => ({
        ...format,
        // Binds the events now, so that ExportOptions can call download without arguments in both
        // modes.
        download: () => download(events),
      }));
  return (
    <Modal
      open
      onClose={onClose}
      backdropCloses={false}
      closeLabel="Close calendar export"
      title={event ? 'Export this date to a calendar' : 'Export your dates to a calendar'}
      footer={
        <button type="button" className={SECONDARY_BUTTON_CLASS} onClick={onClose}>
          Close
        </button>
      }
    >
      <h3 className="flex items-center gap-2 font-semibold">
        <CalendarDays className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
        {event
          ? readyMessageTitle(event, event.contact)
          : `Export All Events (${events.length} events)`}
      </h3>
      {options.length === 0 && (
        <p className="mt-2">This date has no day yet. Edit it first, then add it to a calendar.</p>
      )}
      <ExportOptions options={options} failed={event ? 'Export failed:' : 'Bulk export failed:'} />
      <div className="mt-5 rounded-control bg-mist px-4 py-3 text-sm">
        <p className="font-semibold">How to use exported files:</p>
        <ul className="mt-1 grid gap-1">
          {tips.map(([lead, text]) => (
            <li key={lead}>
              <b className="font-semibold">{lead}</b> {text}
            </li>
          ))}
        </ul>
      </div>
    </Modal>
  );
}

/**
 * Draws the rows and gives feedback for each. The failed text is not displayed here; it is the
 * prefix for the logged error.
 */
function ExportOptions({ options, failed }: { options: Option[]; failed: string }) {
  // Makes the label ids unique to this instance. The buttons refer to them through
  // aria-describedby, because several rows have a button with the same name, such as "Copy link".
  const id = useId();
  // Each flash holds the key of one option, so only the row that was clicked changes. They are
  // separate so that copying a link doesn't turn "Open" into "Opened".
  const [copied, flashCopied] = useFlash<string>(2000);
  const [used, flashUsed] = useFlash<string>(2000);
  return (
    <ul className="mt-2">
      {options.map(({ key, label, description, download, link }) => (
        <li
          key={key}
          className="flex flex-wrap items-center gap-x-3 gap-y-2 border-b border-line py-3"
        >
          <div className="min-w-0 grow basis-48">
            <p id={`${id}-${key}`} className="font-semibold">
              {label}
            </p>
            <p className="text-sm text-ink-soft">{description}</p>
          </div>
          {link && (
            <button
              type="button"
              title="Copy link"
              aria-label="Copy link"
              aria-describedby={`${id}-${key}`}
              className={ICON_BUTTON_CLASS}
              onClick={async () => {
                // The check mark depends on the reported result, so a copy that didn't succeed
                // leaves the icon as it was.
                if (await copyToClipboard(link)) flashCopied(key);
              }}
            >
              <Sign Icon={copied === key ? Check : Copy} />
            </button>
          )}
          {link ? (
            <a
              href={link}
              target="_blank"
              rel="noopener noreferrer"
              aria-describedby={`${id}-${key}`}
              className={SECONDARY_BUTTON_CLASS}
              onClick={() => flashUsed(key)}
            >
              <Sign Icon={used === key ? Check : ExternalLink} />
              {used === key ? 'Opened' : 'Open'}
            </a>
          ) : (
            <button
              type="button"
              aria-describedby={`${id}-${key}`}
              className={SECONDARY_BUTTON_CLASS}
              onClick={() => {
                // An exception from download skips flashUsed, so the button can't claim
                // "Downloaded" after a failure.
                try {
                  download?.();
                  flashUsed(key);
                } catch (error) {
                  logger.error(failed, error);
                }
              }}
            >
              <Sign Icon={used === key ? Check : Download} />
              {used === key ? 'Downloaded' : 'Download'}
            </button>
          )}
        </li>
      ))}
    </ul>
  );
}

/**
 * Hidden from screen readers, since the text or aria-label of the button already names the action.
 */
const Sign = ({ Icon }: { Icon: LucideIcon }) => (
  <Icon className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
);
