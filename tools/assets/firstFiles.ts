import type { HtmlTagDescriptor } from 'vite';
import type { FileNames } from './fileNames.ts';
import { PICTURE_INDEXES, readPictures } from './readPictures.ts';

/**
 * Lets the browser fetch what the login screen needs while it still reads the code, the largest picture first. Fonts
 * would only delay that.
 */
export async function firstFiles(names: FileNames): Promise<HtmlTagDescriptor[]> {
  const index = await readPictures(PICTURE_INDEXES[0]);
  const { '': shown = {}, fgui = {} } = index.pictures;
  const wanted = [fgui['bg/loginBg'], ...Object.values(shown)];
  const sheets = new Set(wanted.flatMap((picture) => (picture && index.atlases[picture.atlas]) ?? []));
  const pictures = Array.from(sheets, ({ file }) => `pictures/${file}`);
  return ['fonts/widths.json', PICTURE_INDEXES[0], ...pictures].map((file) => ({
    tag: 'link',
    attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `./assets/${names[file] ?? file}` },
    injectTo: 'head',
  }));
}
