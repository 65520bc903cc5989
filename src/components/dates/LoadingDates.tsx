import { Loading } from '../ui/Loading.tsx';

/** Placeholder while the dates load. */
export function LoadingDates() {
  return <Loading className="min-h-80">Loading your dates</Loading>;
}
