import { readFile } from 'node:fs/promises';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import type { PictureIndex } from '@/layer/pictures/pictureIndex';
import { buildAssets, type Extent } from './buildAssets.ts';
import { serveAssets } from './serveAssets.ts';

/** Layouts decide as well which pictures there are. */
const BUILT_FROM = /\/art\/|\.(figures|layout|pictures|pkg)\.ts$/;
const INDEXES = ['fonts/widths.json', 'index.json', 'pictures/index.json'];

/**
 * Brings pictures, fonts and tables up to date before the game is served or built. Only who copies all pictures waits
 * until they are drawn.
 */
export function builtAssets(): Plugin {
  let extent: Extent = 'plans';
  let building: Promise<void> | undefined;
  return {
    name: 'built-assets',
    configResolved({ command, build }) {
      if (command === 'build' && build.copyPublicDir) extent = 'all';
    },
    buildStart: () => building ?? buildAssets(extent),
    transformIndexHtml: firstFiles,
    configureServer({ middlewares, watcher, ws, config }) {
      middlewares.use(serveAssets);
      // Other plugins make ready meanwhile.
      building = buildAssets(extent);
      let next: Promise<void> | null = null;
      const build = async () => {
        next = null;
        const before = await pictures();
        await buildAssets(extent).catch((error) => config.logger.error(String(error)));
        if ((await pictures()) !== before) ws.send({ type: 'full-reload' });
      };
      watcher.on('all', (_event, file) => {
        if (BUILT_FROM.test(file)) building = next ??= Promise.resolve(building).then(build);
      });
    },
  };
}

/** What there is to see: names of files change with their content. */
async function pictures(): Promise<string> {
  const indexes = ['index', 'more'].map((name) => readFile(`build/assets/pictures/${name}.json`, 'utf8'));
  return (await Promise.all(indexes)).join();
}

/**
 * Lets the browser fetch what the login screen needs while it still reads the code, the largest picture first. Fonts
 * would only delay that.
 */
async function firstFiles(): Promise<HtmlTagDescriptor[]> {
  const index = JSON.parse(await readFile('build/assets/pictures/index.json', 'utf8')) as PictureIndex;
  const { '': shown = {}, fgui = {} } = index.pictures;
  const wanted = [fgui['bg/loginBg'], ...Object.values(shown)];
  const sheets = new Set(wanted.flatMap((picture) => (picture && index.atlases[picture.atlas]) ?? []));
  const pictures = Array.from(sheets, ({ file }) => `pictures/${file}`);
  return [...INDEXES, ...pictures].map((file) => ({
    tag: 'link',
    attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `assets/${file}` },
  }));
}
