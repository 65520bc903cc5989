/**
 * Logs whether the page has the globals that stand in for Node's modules, then tries to import fs
 * and shows the outcome on the page.
 */
const present = { process: window.process, fs: window.fs, path: window.path, env: import.meta.env };
for (const [name, value] of Object.entries(present))
  console.log(`${name} present:`, Boolean(value));

function report(className, textContent) {
  const line = Object.assign(document.createElement('div'), { className, textContent });
  // Without the output element the message is dropped silently.
  document.getElementById('bootstrap-output')?.append(line);
}

try {
  // biome-ignore lint/style/useNodejsImportProtocol: the page's import map knows the bare name
  import('fs').then(
    () => report('success', '✓ fs module imported successfully'),
    (error) => report('error', `✗ Error importing fs: ${error.message}`),
  );
} catch (error) {
  report('error', `✗ Error in dynamic import test: ${error.message}`);
}

/**
 * Set without waiting for the import, whose result reaches the page later.
 */
export const status = 'Bootstrap test completed';
