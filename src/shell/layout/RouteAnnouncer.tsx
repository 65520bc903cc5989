export const RouteAnnouncer = () => null;
