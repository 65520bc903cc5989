/**
 * How many ports after its own the local backend reserves for live queries. A browser opens at
 * most six connections per port, and three tabs can use them all up.
 */
export const liveChannelPorts = 8;
