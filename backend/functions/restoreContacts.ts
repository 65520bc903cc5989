import { z } from 'zod';
import { cloudFunction, signedIn } from '../callable.ts';
import { restorePeople } from '../restorePeople.ts';

const input = z.object({ contactIds: z.array(z.string()), exceptMerged: z.boolean().optional() });

/** Brings many people back from the trash: all or none, except for duplicates. */
export default cloudFunction('restoreContacts', input, ({ caller, data, ...services }) =>
  restorePeople(services, signedIn(caller).uid, data.contactIds, data),
);
