/*
 * Starts the desktop app as soon as this module is loaded.
 */
import { startDesktop } from './desktop/start.ts';

startDesktop();
