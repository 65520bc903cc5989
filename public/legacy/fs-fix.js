// Replaces window.fs, path and process outright with inert substitutes, even if they exist.
window.fs = { readFileSync: () => '', writeFileSync() {}, existsSync: () => false };
window.path = {
  join: (...parts) => parts.join('/'),
  resolve: (...parts) => parts.join('/'),
  dirname: () => '',
};
window.process = { env: { NODE_ENV: 'production' }, browser: true };
