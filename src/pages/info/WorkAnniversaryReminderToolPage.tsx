/*
 * Renders the work anniversary content in InfoPage, with no children or hero handler.
 */
import { workAnniversaries } from '../../content/info/guides/workAnniversaries.ts';
import { InfoPage } from './InfoPage.tsx';

export default function WorkAnniversaryReminderToolPage() {
  return <InfoPage content={workAnniversaries} />;
}
