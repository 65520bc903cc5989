/** Milliseconds since 1970: the machine's clock, or the one that a test has set. */
export type Clock = () => number;
