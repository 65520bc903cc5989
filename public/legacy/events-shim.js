/**
 * An event emitter after Node's, for the browser. Registration goes through #add, which keeps one
 * ordered list per event, and readers get copies of that list.
 */
export class EventEmitter {
  #listeners = new Map();
  #max = 10;

  #add(event, listener, first) {
    const others = this.listeners(event);
    this.#listeners.set(event, first ? [listener, ...others] : [...others, listener]);
    // With the limit at 10, the eleventh listener is still added but triggers the warning.
    if (others.length >= this.#max) {
      const added = `${others.length + 1} ${String(event)} listeners added.`;
      console.warn(`Possible EventEmitter memory leak detected. ${added}`);
    }
    return this;
  }
  #onlyOnce(event, listener) {
    const wrapper = (...args) => {
      // Removed before the call, so a listener that emits the same event again is not run twice.
      this.off(event, wrapper);
      listener.apply(this, args);
    };
    // The original is kept on the wrapper so that off can find it by the function the caller
    // passed in.
    return Object.assign(wrapper, { listener });
  }

  on(event, listener) {
    return this.#add(event, listener);
  }
  addListener(event, listener) {
    return this.on(event, listener);
  }
  once(event, listener) {
    return this.on(event, this.#onlyOnce(event, listener));
  }
  prependListener(event, listener) {
    return this.#add(event, listener, true);
  }
  prependOnceListener(event, listener) {
    return this.prependListener(event, this.#onlyOnce(event, listener));
  }
  off(event, listener) {
    // A listener that was added twice is removed both times.
    const rest = this.listeners(event).filter(
      (one) => one !== listener && one.listener !== listener,
    );
    this.#listeners.set(event, rest);
    return this;
  }
  removeListener(event, listener) {
    return this.off(event, listener);
  }
  removeAllListeners(event) {
    if (event === undefined) this.#listeners.clear();
    else this.#listeners.delete(event);
    return this;
  }
  emit(event, ...args) {
    // This is a copy, so listeners added or removed during the loop count only from the next emit.
    const listeners = this.listeners(event);
    for (const listener of listeners) {
      try {
        listener.apply(this, args);
      } catch (error) {
        // A listener that throws does not keep the later ones from running.
        console.error(error);
      }
    }
    return listeners.length > 0;
  }
  listeners(event) {
    return [...(this.#listeners.get(event) ?? [])];
  }
  listenerCount(event) {
    return this.listeners(event).length;
  }
  eventNames() {
    // off can leave an empty list behind, which must not count as an event.
    return [...this.#listeners.keys()].filter((event) => this.listenerCount(event));
  }
  setMaxListeners(max) {
    this.#max = max;
    return this;
  }
  getMaxListeners() {
    return this.#max;
  }
}

export const once = (emitter, event) =>
  new Promise((resolve, reject) => {
    emitter.once(event, (...args) => {
      emitter.off('error', reject);
      // Resolves to the argument itself if there is one, to an array for several and to undefined
      // for none.
      resolve(args.length > 1 ? args : args[0]);
    });
    // When "error" is the awaited event, it resolves the promise instead of rejecting it.
    if (event !== 'error') emitter.once('error', reject);
  });

export default { EventEmitter, once };
