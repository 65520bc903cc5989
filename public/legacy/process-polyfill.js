window.process ??= {
  env: {},
  browser: true,
  nextTick: (callback) => typeof callback === 'function' && setTimeout(callback, 0),
};
window.ENV ??= {};
document.head.append(
  Object.assign(document.createElement('script'), { src: '/env-config.js', async: false }),
);
