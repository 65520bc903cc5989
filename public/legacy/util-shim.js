/**
 * Offers some helpers of Node's util module as plain browser code.
 */
const placeholders = { s: String, d: Number, j: JSON.stringify };

const util = {
  // Expects run to take a callback last, with the error first. It calls run without a receiver, so
  // a method that needs this must be bound beforehand.
  promisify:
    (run) =>
    (...args) =>
      new Promise((resolve, reject) =>
        run(...args, (error, result) => (error ? reject(error) : resolve(result))),
      ),
  inherits(child, parent) {
    child.super_ = parent;
    Object.setPrototypeOf(child.prototype, parent.prototype);
  },
  inspect: (value) => JSON.stringify(value),
  format: (text, ...args) =>
    text.replace(/%([sdj%])/g, (placeholder, kind) => {
      // A %% uses up no argument: '%d%% of %s' with 5 and 'x' gives '5% of x'. When the arguments
      // run out, a placeholder stays as written.
      if (kind === '%') return '%';
      return args.length ? placeholders[kind](args.shift()) : placeholder;
    }),
  isDate: (value) => value instanceof Date,
  isRegExp: (value) => value instanceof RegExp,
  isArray: Array.isArray,
  isObject: (value) => typeof value === 'object' && value !== null,
  isNull: (value) => value === null,
  isUndefined: (value) => value === undefined,
  isFunction: (value) => typeof value === 'function',
};

export default util;
export const { promisify, inherits, inspect, format } = util;
export const { isDate, isRegExp, isArray, isObject, isNull, isUndefined, isFunction } = util;
