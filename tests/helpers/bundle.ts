import { fileURLToPath } from 'node:url';
import { build, type PluginOption } from 'vite';

/** Bundles a test page and its imports into one script and one style sheet. */
export async function bundle(entry: URL, plugins: PluginOption[] = []) {
  const built = await build({
    configFile: false,
    envDir: false,
    logLevel: 'error',
    plugins,
    define: { 'process.env.NODE_ENV': '"production"' },
    build: {
      write: false,
      lib: { entry: fileURLToPath(entry), formats: ['iife'], name: 'page' },
    },
  });
  const [result] = [built].flat();
  const files = result && 'output' in result ? result.output : [];
  const styles = files.find(({ fileName }) => fileName.endsWith('.css'));
  return {
    script: files.map((file) => ('code' in file ? file.code : '')).join('\n'),
    styles: styles && 'source' in styles ? String(styles.source) : '',
  };
}
