/*
 * Shows the SMS terms in LegalPage with its default layout.
 */
import { smsTerms } from '../../../content/info/legal/smsTerms.ts';
import { LegalPage } from './LegalPage.tsx';

export default function SmsTermsPage() {
  return <LegalPage content={smsTerms} />;
}
