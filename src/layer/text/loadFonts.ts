import { assetFiles } from '../assets/files';
import { Clock } from '../time/Clock';
import { FONT_FILES } from './fonts';
import { GlyphPages } from './GlyphPages';

const FIRST_PAUSE_MS = 1000;

/**
 * Fetches the fonts of a folder. Until they are here, and where they can't be had, texts show the device's own. What was
 * lost is asked for again, ever more slowly, but nobody waits for that.
 */
export async function loadFonts(
  folder: string,
  fonts = Object.values(FONT_FILES),
  pause = FIRST_PAUSE_MS,
): Promise<void> {
  const faces = fonts.map(({ family, weight, file }) => {
    const address = assetFiles().address?.(`${folder}/${file}`);
    return new FontFace(family, `url("${address}")`, { weight: String(weight) });
  });
  await Promise.allSettled(faces.map((face) => face.load()));
  for (const face of faces) if (face.status === 'loaded') document.fonts.add(face);
  // Together, so that texts change their face once.
  GlyphPages.gInst().forget();
  const lost = fonts.filter((_, index) => faces[index]?.status !== 'loaded');
  if (!lost.length) return;
  console.warn('Fonts are missing:', ...lost.map(({ file }) => file));
  Clock.gInst().after(pause, () => loadFonts(folder, lost, 2 * pause));
}
