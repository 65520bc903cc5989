import { importLazyModule } from '../browser/lazyModule.ts';

/** Keys the result of an `import.meta.glob` by file name. */
export const bySlug = <T>(files: Record<string, T>) =>
  new Map(Object.entries(files).map(([file, value]) => [file.replace(/^.*\/|\.ts$/g, ''), value]));

/** Loads a record's file on first use. Returns the same promise each time, as React's `use` needs. */
export function lazyRecords<T>(files: Record<string, () => Promise<{ default: T }>>) {
  const loaders = bySlug(files);
  const records = new Map<string, Promise<T>>();
  return (slug: string): Promise<T> | undefined => {
    const load = loaders.get(slug);
    if (load && !records.has(slug)) {
      const record = importLazyModule(load, slug).then((module) => module.default);
      records.set(slug, record);
    }
    return records.get(slug);
  };
}
