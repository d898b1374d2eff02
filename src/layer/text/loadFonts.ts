import { FONT_FILES } from './fonts';
import { GlyphPages } from './GlyphPages';

/** Fetches the fonts of a folder. Until they are here, and where they can't be had, texts show the device's own. */
export async function loadFonts(folder: string): Promise<void> {
  const faces = Object.values(FONT_FILES).map(
    ({ family, weight, file }) => new FontFace(family, `url(${folder}/${file})`, { weight: String(weight) }),
  );
  await Promise.allSettled(faces.map((face) => face.load()));
  for (const face of faces) {
    if (face.status === 'loaded') document.fonts.add(face);
    else console.warn('A font is missing:', face.family, face.weight);
  }
  // Together, so that texts change their face once.
  GlyphPages.gInst().forget();
}
