import { existsSync } from 'node:fs';

// The npm scripts load this with `node --import`. Tests don't, so they never see a developer's .env.
if (existsSync('.env')) process.loadEnvFile();
