import { isEntityId } from '#rules/textForms.ts';
import { CallError, type CloudFunction, signedIn } from '../callable.ts';
import { reportDelivery } from '../greetings/delivery.ts';

/** Asks the mail service what became of a greeting's mail. Here a mail arrives at once. */
const refreshGreetingDeliveryStatus: CloudFunction = ({ caller, data, documents, clock }) => {
  const id = String(data.greetingId);
  const path = `users/${signedIn(caller).uid}/greetings/${id}`;
  const greeting = isEntityId(id) ? documents.get(path) : undefined;
  if (!greeting?.providerMessageId) {
    throw new CallError('not-found', 'This message was not found.');
  }
  if (greeting.deliveryStatus === 'accepted') {
    reportDelivery(documents, path, 'delivered', new Date(clock()));
  }
  const fields = documents.get(path);
  return { status: fields?.deliveryStatus, greeting: { ...fields, id } };
};

export default refreshGreetingDeliveryStatus;
