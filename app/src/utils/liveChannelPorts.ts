/**
 * How many ports after its own the local backend keeps for the live channels of tabs. A browser opens
 * six connections to a port at most, and three tabs on one can fill them all.
 */
export const liveChannelPorts = 8;
