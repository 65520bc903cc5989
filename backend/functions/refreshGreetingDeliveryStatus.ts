import { z } from 'zod';
import { isEntityId } from '#rules/textForms.ts';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import { reportDelivery } from '../greetings/delivery.ts';

/** `providerMessageId` is accepted but ignored: a caller could send somebody else's. */
const input = z.object({ greetingId: z.string(), providerMessageId: z.string().optional() });

/** Returns a greeting's current delivery status. Without a mail server, it arrives at once. */
export default cloudFunction(
  'refreshGreetingDeliveryStatus',
  input,
  ({ caller, data, documents, mail, clock }) => {
    const id = data.greetingId;
    const path = `users/${signedIn(caller).uid}/greetings/${id}`;
    const greeting = isEntityId(id) ? documents.get(path) : undefined;
    if (!greeting?.providerMessageId) {
      throw new CallError('not-found', 'This message was not found.');
    }
    if (!mail.hasServer && greeting.deliveryStatus === 'accepted') {
      reportDelivery(documents, path, 'delivered', new Date(clock()));
    }
    const fields = documents.get(path);
    return { status: String(fields?.deliveryStatus), greeting: { ...fields, id } };
  },
);
