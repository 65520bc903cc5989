import type { CloudFunction } from '../callable.ts';

/** Whether reminder mails wait for everybody. Here they go out for as long as the backend runs. */
const getReminderDeliveryStatus: CloudFunction = () => ({ paused: false });

export default getReminderDeliveryStatus;
