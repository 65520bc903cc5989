/**
 * Passes chunks from stream to stream through listeners, in the same call and without a buffer. A
 * push or write emits data, and pipe hands each chunk to the destination's write, so listeners
 * must be attached before the first chunk or they miss it.
 */
export class Stream {
  #listeners = [];

  on(event, listener) {
    // Builds a new array, so that a listener added during an emit doesn't disturb the loop that is
    // running.
    this.#listeners = [...this.#listeners, { event, listener }];
    return this;
  }
  removeListener(event, listener) {
    this.#listeners = this.#listeners.filter(
      (one) => one.event !== event || one.listener !== listener,
    );
    return this;
  }
  emit(event, ...args) {
    for (const one of this.#listeners) if (one.event === event) one.listener(...args);
  }
  pipe(destination) {
    this.on('data', (chunk) => destination.write(chunk));
    this.on('end', () => destination.end());
    this.on('error', (error) => destination.emit('error', error));
    return destination;
  }
}

export class Readable extends Stream {
  paused = false;

  pause() {
    this.paused = true;
    return this;
  }
  resume() {
    this.paused = false;
    return this;
  }
  push(chunk) {
    if (chunk === null) this.emit('end');
    else this.emit('data', chunk);
    // The chunk has been emitted by now either way; false only tells the producer to stop.
    return chunk !== null && !this.paused;
  }
}

/**
 * A mixin, so that the same writing half can sit on a plain Stream or on a Readable.
 */
const writable = (Base) =>
  class extends Base {
    ended = false;

    write(chunk) {
      if (this.ended) throw new Error('write after end');
      this.emit('data', chunk);
      return true;
    }
    end(chunk) {
      if (chunk !== undefined) this.write(chunk);
      this.ended = true;
      this.emit('finish');
    }
  };

export class Writable extends writable(Stream) {}
export class Duplex extends writable(Readable) {}
export class Transform extends Duplex {}
export class PassThrough extends Transform {}

export function pipeline(...streams) {
  const callback = typeof streams.at(-1) === 'function' ? streams.pop() : undefined;
  if (streams.length < 2) throw new Error('At least two streams are required');
  // Since pipe returns its destination, streams a, b and c are joined as a to b, then b to c, and
  // the result is c.
  const last = streams.reduce((source, destination) => source.pipe(destination));
  callback?.();
  return last;
}

export function finished(stream, callback) {
  for (const event of ['end', 'finish', 'error']) stream.on(event, callback);
}

export default { Stream, Readable, Writable, Duplex, Transform, PassThrough, pipeline, finished };
