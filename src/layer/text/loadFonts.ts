import { FONT_FILES } from './fonts';
import { GlyphPages } from './GlyphPages';

/** Fetches the fonts. Until they are here, and where they can't be had, texts show the device's own. */
export async function loadFonts(folder: string): Promise<void> {
  const loading = Object.values(FONT_FILES).map(async ({ family, weight, file }) => {
    const face = new FontFace(family, `url(${folder}/${file})`, { weight: String(weight) });
    document.fonts.add(await face.load());
  });
  for (const end of await Promise.allSettled(loading)) {
    if (end.status === 'rejected') console.warn('A font is missing:', end.reason);
  }
  GlyphPages.gInst().forget();
}
