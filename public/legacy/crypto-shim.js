export function randomBytes(size) {
  if (!globalThis.crypto?.getRandomValues) throw new Error('No secure random source is available');
  const bytes = crypto.getRandomValues(new Uint8Array(size));
  const hex = (byte) => byte.toString(16).padStart(2, '0');
  bytes.toString = (encoding) =>
    encoding === 'hex' ? Array.from(bytes, hex).join('') : String.fromCharCode(...bytes);
  return bytes;
}

// Browsers hash only asynchronously, and a made-up digest would pass for a real one.
const unsupported = (name) => () => {
  throw new Error(`${name} is not available in the browser; use crypto.subtle`);
};
export const createHash = unsupported('createHash');
export const createHmac = unsupported('createHmac');

export default { randomBytes, createHash, createHmac };
