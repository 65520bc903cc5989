// settings.ts also runs in the browser, and checks for these two before it uses them.
interface ImportMeta {
  readonly env?: Record<string, string | undefined>;
}
declare var location: URL | undefined;
