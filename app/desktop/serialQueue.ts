/** Runs operations one after another. A failure reaches its own caller and blocks nothing. */
export function serialQueue() {
  let tail: Promise<unknown> = Promise.resolve();
  return <Result>(operation: () => Result | Promise<Result>): Promise<Result> => {
    const result = tail.then(operation);
    tail = result.catch(() => {});
    return result;
  };
}
