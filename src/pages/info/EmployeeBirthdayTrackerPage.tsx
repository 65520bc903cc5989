/*
 * Renders the guide on team birthdays with the shared InfoPage layout.
 */
import { teamBirthdays } from '../../content/info/guides/teamBirthdays.ts';
import { InfoPage } from './InfoPage.tsx';

export default function EmployeeBirthdayTrackerPage() {
  return <InfoPage content={teamBirthdays} />;
}
