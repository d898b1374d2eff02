import { readFile } from 'node:fs/promises';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import type { PictureIndex } from '@/layer/pictures/pictureIndex';
import { buildAssets } from './buildAssets.ts';

const DRAWN_FROM = /\/art\/|\.pictures\.ts$/;
const INDEXES = ['fonts/widths.json', 'index.json', 'pictures/index.json'];

/** Brings pictures, fonts and tables up to date before the game is served or built. */
export function builtAssets(): Plugin {
  return {
    name: 'built-assets',
    buildStart: () => buildAssets('all'),
    transformIndexHtml: firstFiles,
    configureServer(server) {
      server.watcher.on('all', (_event, file) => {
        if (DRAWN_FROM.test(file)) void server.restart();
      });
    },
  };
}

/** Lets the browser fetch what the login screen needs while it still reads the code. */
async function firstFiles(): Promise<HtmlTagDescriptor[]> {
  const index = JSON.parse(await readFile('build/assets/pictures/index.json', 'utf8')) as PictureIndex;
  const { '': shown = {}, fgui: { 'bg/loginBg': background } = {} } = index.pictures;
  const atlases = new Set([background, ...Object.values(shown)].map((picture) => picture?.atlas));
  const pictures = index.atlases.flatMap(({ file }, atlas) =>
    atlases.has(atlas) ? [`pictures/${file}`] : [],
  );
  return [...INDEXES, ...pictures].map((file) => ({
    tag: 'link',
    attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `assets/${file}` },
  }));
}
