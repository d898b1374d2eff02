import { Downloads } from '../assets/Downloads';
import { FONT_FILES } from './fonts';
import { GlyphPages } from './GlyphPages';

/**
 * Fetches the fonts, one after the other, and while no picture is on its way: whoever waits, waits for those. Until
 * they are here, and where they can't be had, texts show the device's own.
 */
export async function loadFonts(folder: string): Promise<void> {
  for (const { family, weight, file } of Object.values(FONT_FILES)) {
    await Downloads.gInst().idle();
    const face = new FontFace(family, `url(${folder}/${file})`, { weight: String(weight) });
    try {
      document.fonts.add(await face.load());
      GlyphPages.gInst().forget();
    } catch (reason) {
      console.warn('A font is missing:', reason);
    }
  }
}
