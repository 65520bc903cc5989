import { startServer } from './server.ts';

/** One server for all store tests; each test signs up accounts of its own. */
export default async function setup() {
  const server = await startServer(Number(process.env.CLOUD_PORT));
  return server.stop;
}
