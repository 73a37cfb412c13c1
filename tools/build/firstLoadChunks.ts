import { join } from 'node:path';
import { normalizePath, type Plugin } from 'vite';
import { ROOT } from './paths.ts';

interface ModuleGraph {
  getModuleInfo(id: string): { importedIds: readonly string[] } | null;
}

/** Names a module's chunk when `root` imports it, directly or not, other than by `import()`. */
function chunkOf(name: string, root: string): (id: string, graph: ModuleGraph) => string | null {
  let members: Set<string> | undefined;
  return (id, graph) => {
    if (!members) {
      members = new Set(graph.getModuleInfo(normalizePath(join(ROOT, root)))?.importedIds);
      // A set's iterator also visits what is added on the way.
      for (const member of members) {
        for (const imported of graph.getModuleInfo(member)?.importedIds ?? []) members.add(imported);
      }
    }
    return members.has(id) ? name : null;
  };
}

/**
 * What the page needs up to the dashboard, in two files instead of the hundred that sharing code with the other pages
 * would make of it. They stay two because the second reads `api` as it loads, and the first must publish that.
 */
export function firstLoadChunks() {
  return [
    { debugName: 'connect', name: chunkOf('connect', 'renderer/platform/entry.ts'), priority: 1 },
    { debugName: 'app', name: chunkOf('app', 'renderer/main.tsx') },
  ];
}

/**
 * Has the browser fetch the rest of the first load while the first file is still connecting. Not by `modulepreload`:
 * Chromium would then parse the code anew at every start, instead of taking it from its code cache.
 */
export const preloadApp: Plugin = {
  name: 'preload-app',
  apply: 'build',
  transformIndexHtml: (_, { bundle = {} }) =>
    Object.keys(bundle)
      .filter((file) => /^assets\/(app|main|rolldown-runtime)-[\w-]+\.(js|css)$/.test(file))
      .map((file) => {
        const kind = { rel: 'preload', as: file.endsWith('.js') ? 'script' : 'style' };
        return { tag: 'link', attrs: { ...kind, crossorigin: true, href: `./${file}` }, injectTo: 'head' };
      }),
};
