/*
 * Renders the guide to the Facebook import with the shared InfoPage layout.
 */
import { facebookImport } from '../../content/info/guides/facebookImport.ts';
import { InfoPage } from './InfoPage.tsx';

export default function FacebookImportGuidePage() {
  return <InfoPage content={facebookImport} />;
}
