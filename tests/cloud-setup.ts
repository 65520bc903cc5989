import { startServer } from './server.ts';

/** Port of the local backend that the tests of the stores talk to. */
export const cloudPort = 5290;

/** One server for all of them; each test signs up accounts of its own. */
export default async function setup() {
  const server = await startServer(cloudPort);
  return server.stop;
}
