import { importInTime } from '../../../utils/browser/lazyModule.ts';

/** Loads the store, and with it the cloud client, only when a card is read or written. */
export const cardStore = () => importInTime(() => import('../../../utils/greetings/groupCards.ts'));
