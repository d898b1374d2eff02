import { FONT_FILES } from './fonts';
import { GlyphPages } from './GlyphPages';

/**
 * Fetches the fonts of a folder, the one for reading first. Until they are here, and where they can't be had, texts show
 * the device's own.
 */
export async function loadFonts(folder: string): Promise<void> {
  for (const { family, weight, file } of Object.values(FONT_FILES)) {
    const face = new FontFace(family, `url(${folder}/${file})`, { weight: String(weight) });
    try {
      document.fonts.add(await face.load());
      GlyphPages.gInst().forget();
    } catch (reason) {
      console.warn('A font is missing:', reason);
    }
  }
}
