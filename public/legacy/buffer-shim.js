/**
 * Offers a small part of Node's Buffer on plain Uint8Arrays. Strings become UTF-8 bytes, byte
 * arrays are returned uncopied, and anything but an array gives an empty result.
 */
export function from(value) {
  if (typeof value === 'string') return new TextEncoder().encode(value);
  if (isBuffer(value)) return value;
  return Uint8Array.from(Array.isArray(value) ? value : []);
}

export const alloc = (size, fill = 0) => new Uint8Array(size).fill(fill);
export const allocUnsafe = (size) => alloc(size);
export const isBuffer = (value) => value instanceof Uint8Array;

export function concat(list, length = list.reduce((sum, bytes) => sum + bytes.length, 0)) {
  const joined = alloc(length);
  // Bytes beyond the length are cut off, and a longer length leaves zeros at the end.
  joined.set(list.flatMap((bytes) => [...bytes]).slice(0, length));
  return joined;
}

Uint8Array.prototype.toString ??= function (encoding = 'utf-8') {
  return new TextDecoder(encoding).decode(this);
};
Uint8Array.prototype.slice ??= Uint8Array.prototype.subarray;

export default { from, alloc, allocUnsafe, isBuffer, concat };
