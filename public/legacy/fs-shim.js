/**
 * Stands in for Node's fs where there is no disk: reads are empty, writes vanish and no file
 * exists. Named and default exports share the same functions, so either import style works.
 */
const stream = { on: () => stream, pipe: () => stream, write() {}, end() {} };

const fs = {
  readFileSync: () => '',
  writeFileSync() {},
  mkdirSync() {},
  existsSync: () => false,
  readdirSync: () => [],
  statSync: () => ({ isDirectory: () => false, isFile: () => false }),
  createReadStream: () => stream,
  createWriteStream: () => stream,
  promises: { readFile: async () => '', async writeFile() {} },
};

export default fs;
export const { readFileSync, writeFileSync, mkdirSync, existsSync, readdirSync, statSync } = fs;
export const { createReadStream, createWriteStream, promises } = fs;
