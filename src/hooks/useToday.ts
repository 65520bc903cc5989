import { useSyncExternalStore } from 'react';
import { todayKey } from '#rules/civilDate.ts';
import { onNewDay } from '../utils/dates/onNewDay.ts';

const today = () => todayKey();

/** Today's date. The component renders again when a new day begins. */
export const useToday = () => useSyncExternalStore(onNewDay, today, today);
