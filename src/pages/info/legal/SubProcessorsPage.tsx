/*
 * Shows the list of sub-processors as a table inside LegalPage, followed by a line with the
 * support link. The table is passed as children, so it comes after the header and before any
 * sections. The date goes under the title.
 */
import { ResponsiveTable } from '../../../components/public/ResponsiveTable.tsx';
import { GuideText } from '../../../components/public/text/GuideText.tsx';
import { SUB_PROCESSORS, subProcessors } from '../../../content/info/legal/subProcessors.ts';
import { SUPPORT_LINK } from '../../../content/info/page.ts';
import { LegalPage } from './LegalPage.tsx';

export default function SubProcessorsPage() {
  // The cells follow the order of the columns, purpose and then region, so a new column needs its
  // cell at the same position. The name is both the row's heading and its key, and so must be
  // unique.
  return (
    <LegalPage content={subProcessors} dateFirst>
      <ResponsiveTable
        label="Providers"
        corner="Provider"
        headingAs="h2"
        columns={[{ label: 'Purpose' }, { label: 'Primary region' }]}
        rows={SUB_PROCESSORS.map(({ name, purpose, location }) => ({
          key: name,
          heading: name,
          cells: [purpose, location],
        }))}
      />
      <GuideText text={`Send questions about this list to ${SUPPORT_LINK}.`} syntax="info" />
    </LegalPage>
  );
}
