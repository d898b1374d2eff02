import { FIRST_SPRITES } from './firstSprites';
import type { GivenPicture } from './wantedPictures';

const FAMILIES = new Set(['places', 'battle', 'beings']);
const PARTS_OF_PEOPLE = new Set(['robe', 'hair', 'face', 'sash', 'aura']);

/** A sprite has its place, whoever shows it; everything else lies with its folder. */
export function groupOf({ bundle, path, drawing, giver }: GivenPicture): string {
  if ('sprite' in drawing) return groupOfSprite(drawing.sprite);
  if (giver.startsWith('/src/login/')) return 'login';
  const [folder = '', name] = path.split('/');
  if (bundle) return `${bundle}-${folder}`;
  return name && folder !== 'Common' ? folder : groupOfSprite(path);
}

/** Of beings, the parts of one person come together, and so do the pictures of a kind. */
function groupOfSprite(name: string): string {
  if (FIRST_SPRITES.has(name)) return 'login';
  if (name.startsWith('beasts/')) return `${name.split('/')[1]}${name.endsWith('-s') ? '-s' : ''}`;
  const [family = '', kind = '', owner] = name.split('-');
  if (family === 'beings' && owner) return `${family}-${PARTS_OF_PEOPLE.has(kind) ? owner : kind}`;
  return FAMILIES.has(family) ? family : 'ui';
}
