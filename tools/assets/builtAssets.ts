/*
 * Ties the building of assets to the life of a Vite server or build. A server starts it while
 * being configured, and `buildStart` waits for that run; a build starts its own there. The HTML
 * step then settles the served names and keeps them for `writeBundle`, which copies under the same
 * names. While serving, changed sources lead to another run and, if pictures differ, to a reload.
 */
import { readFile } from 'node:fs/promises';
import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite';
import { buildAssets, type Extent } from './buildAssets.ts';
import { copyAssets } from './copyAssets.ts';
import { type FileNames, fileNames } from './fileNames.ts';
import { firstFiles } from './firstFiles.ts';
import { PICTURE_INDEXES } from './readPictures.ts';
import { serveAssets } from './serveAssets.ts';

const FOLDER = 'build/assets';
const OPENING = 'opening.js';
/** Layouts decide as well which pictures there are. */
const BUILT_FROM = /\/art\/|\.(figures|layout|pictures|pkg)\.ts$/;

/**
 * Brings pictures, fonts and tables up to date before the game is served or built. Only who copies all pictures waits
 * until they are drawn.
 */
export function builtAssets(): Plugin {
  let extent: Extent = 'plans';
  let building: Promise<void> | undefined;
  let isBuild = false;
  let names: FileNames = {};
  return {
    name: 'built-assets',
    configResolved({ command, build }) {
      isBuild = command === 'build';
      // A build that copies no public files can do with plans, so it neither draws all pictures
      // nor stamps names.
      if (isBuild && build.copyPublicDir) extent = 'all';
    },
    async buildStart() {
      if (isBuild) this.emitFile({ type: 'asset', name: OPENING, source: await readFile(`src/${OPENING}`) });
      await (building ?? buildAssets(extent));
    },
    transformIndexHtml: {
      order: 'post',
      async handler(_, { bundle = {} }) {
        // Kept for `writeBundle`, which runs later: the page and the copied files must agree on
        // the names.
        names = await fileNames(FOLDER, extent === 'all');
        return [openingCode(bundle), fileList(names), ...(await firstFiles(names))];
      },
    },
    async writeBundle({ dir }) {
      if (extent === 'all') await copyAssets(FOLDER, `${dir}/assets`, names);
    },
    configureServer({ middlewares, watcher, ws, config }) {
      middlewares.use(serveAssets);
      // Other plugins make ready meanwhile.
      building = buildAssets(extent);
      let next: Promise<void> | null = null;
      const build = async () => {
        // Cleared as the run begins, so that a change arriving from now on queues another run
        // instead of counting on this one, which may have read the file already.
        next = null;
        const before = await pictures();
        // A failed run is logged and the server goes on; the next change tries again.
        await buildAssets(extent).catch((error) => config.logger.error(String(error)));
        if ((await pictures()) !== before) ws.send({ type: 'full-reload' });
      };
      watcher.on('all', (_event, file) => {
        // Runs never overlap. Three files saved during a run share one follow-up: the first queues
        // it after `building`, and the others find `next` set.
        if (BUILT_FROM.test(file)) building = next ??= Promise.resolve(building).then(build);
      });
    },
  };
}

function openingCode(bundle: Rolldown.OutputBundle): HtmlTagDescriptor {
  // The emitted file may have got a new name, so it is found by its original one. A server has no
  // bundle and falls back to the source path.
  const built = Object.values(bundle).find((file) => file.type === 'asset' && file.names.includes(OPENING));
  const src = built ? `./${built.fileName}` : `/src/${OPENING}`;
  return { tag: 'script', attrs: { type: 'module', async: true, src }, injectTo: 'head' };
}

function fileList(names: FileNames): HtmlTagDescriptor {
  const attrs = { type: 'application/json', id: 'files' };
  return { tag: 'script', attrs, children: JSON.stringify(names), injectTo: 'head' };
}

/** What there is to see: names of files change with their content. */
async function pictures(): Promise<string> {
  const indexes = PICTURE_INDEXES.map((index) => readFile(`${FOLDER}/${index}`, 'utf8'));
  return (await Promise.all(indexes)).join();
}
