import { readFile } from 'node:fs/promises';
import subsetFont from 'subset-font';
import { writeWhole } from '../assets/writeWhole';

/** Without them a letter is always as wide as the font says, whatever stands beside it. */
const KERNING_AND_LIGATURES = ['GPOS', 'GSUB', 'GDEF'];
/** The licence wants copyright and licence to stay with the letters. */
const COPYRIGHT_AND_LICENCE = [0, 13, 14];

/** Writes a font that holds these letters alone, unless it is there already. To pack it takes a second or two. */
export async function cutFont(font: Buffer, letters: string, file: string, isPacked: boolean): Promise<void> {
  const record = `${file}.txt`;
  const packed = `packed ${letters}`;
  const known = await readFile(record, 'utf8').catch(() => '');
  if (known === packed || (known === letters && !isPacked)) return;
  const cut = await subsetFont(font, letters, {
    targetFormat: isPacked ? 'woff2' : 'truetype',
    noHinting: true,
    dropTables: KERNING_AND_LIGATURES,
    preserveNameIds: COPYRIGHT_AND_LICENCE,
  });
  await writeWhole(file, cut);
  await writeWhole(record, isPacked ? packed : letters);
}
