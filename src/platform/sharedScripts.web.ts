type LoadScript = (path: string) => Promise<unknown>;

declare global {
  /**
   * Scripts with what the pieces of the app have in common, and how many of them a piece needs, by its path. Written by
   * the build; missing in development.
   */
  var sharedScripts: { parts: readonly string[]; needed: Readonly<Record<string, number | undefined>> } | undefined;
  var __loadBundleAsync: LoadScript | undefined;
}

const { __loadBundleAsync: load, sharedScripts } = globalThis;

if (sharedScripts && load) {
  globalThis.__loadBundleAsync = async path => {
    const count = sharedScripts.needed[path];
    if (count) {
      const ahead = Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: path });
      document.head.append(ahead);
      // They have to be there first: a piece that misses something when it runs stays broken.
      await Promise.all(sharedScripts.parts.slice(0, count).map(load));
      ahead.remove();
    }
    return load(path);
  };
}
