/*
 * Shows the terms document in LegalPage with its default layout.
 */
import { terms } from '../../../content/info/legal/terms.ts';
import { LegalPage } from './LegalPage.tsx';

export default function TermsPage() {
  return <LegalPage content={terms} />;
}
