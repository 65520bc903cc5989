import { z } from 'zod';
import { cloudFunction } from '../callable.ts';

const input = z.object({});

/** Whether reminder e-mails are paused for all users. The local backend never pauses them. */
export default cloudFunction('getReminderDeliveryStatus', input, () => ({ paused: false }));
