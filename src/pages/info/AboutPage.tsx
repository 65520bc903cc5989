/*
 * Renders the about content with the layout that the guides use too.
 */
import { about } from '../../content/info/about.ts';
import { InfoPage } from './InfoPage.tsx';

export default function AboutPage() {
  return <InfoPage content={about} />;
}
