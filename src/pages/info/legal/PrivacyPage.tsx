/*
 * Shows the privacy document in LegalPage, with a closing link to the home page.
 */
import { privacy } from '../../../content/info/legal/privacy.ts';
import { LegalPage } from './LegalPage.tsx';

export default function PrivacyPage() {
  return <LegalPage content={privacy} back={{ to: '/', label: '← Back to home' }} />;
}
