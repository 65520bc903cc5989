/** What the server answers while its disk is full or broken. */
export const CANNOT_SAVE_MESSAGE =
  "Our server can't save anything right now. Please try again later.";
