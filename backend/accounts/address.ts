export const normalAddress = (email: string) => email.trim().toLowerCase();

export const isAddress = (email: string) =>
  email.length <= 254 && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email.trim());
