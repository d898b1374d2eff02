import { readFile } from 'node:fs/promises';
import subsetFont from 'subset-font';
import { writeWhole } from '../assets/writeWhole';

/** Without them a letter is always as wide as the font says, whatever stands beside it. */
const KERNING_AND_LIGATURES = ['GPOS', 'GSUB', 'GDEF'];
/** The licence wants copyright and licence to stay with the letters. */
const COPYRIGHT_AND_LICENCE = [0, 13, 14];

/** Writes fonts that hold these letters alone, unless they are there already. */
export async function cutFonts(
  fonts: ReadonlyMap<string, Buffer>,
  letters: string,
  folder: string,
): Promise<void> {
  const record = `${folder}/letters.txt`;
  if ((await readFile(record, 'utf8').catch(() => '')) === letters) return;
  for (const [file, font] of fonts) {
    const cut = await subsetFont(font, letters, {
      targetFormat: 'woff2',
      noHinting: true,
      dropTables: KERNING_AND_LIGATURES,
      preserveNameIds: COPYRIGHT_AND_LICENCE,
    });
    await writeWhole(`${folder}/${file}`, cut);
  }
  await writeWhole(record, letters);
}
