import { ARRIVAL, FIRST_BATTLE } from '@art/arrival';
import type { WantedPicture } from './wantedPictures';

const FIRST = /^Login(-|$)/;
/** These are there before anything else is opened: what they show lies with them, whoever shows it as well. */
const EARLY = ['Login', 'Common', 'City', 'Modelwar', 'ZhuZhen', 'YiShouBag'];

/**
 * Pictures of a group share their files: those of one user, and those of a kind that several have in common. What
 * only code asks for lies apart, folder by folder: who needs a font's digits doesn't wait for the marks of buffs.
 */
export function groupOf(pictures: readonly WantedPicture[]): string {
  const users = [...new Set(pictures.map(({ user }) => user))];
  if (!users.includes('Login')) {
    if (pictures.some(isIn(ARRIVAL))) return 'arrival';
    if (pictures.some(isIn(FIRST_BATTLE))) return 'first-battle';
  }
  const owner = users.length > 1 ? EARLY.find((name) => users.includes(name)) : users[0];
  const group = owner ?? `shared-${kindOf(pictures)}`;
  return pictures.every(({ asked }) => asked) ? `${group}-${folderOf(pictures)}` : group;
}

const isIn =
  (names: ReadonlySet<string>) =>
  ({ bundle, path }: WantedPicture): boolean =>
    names.has(bundle ? `${bundle}/${path}` : path);

/** What the login shows comes with the first download. */
export function isFirst(group: string): boolean {
  return FIRST.test(group);
}

/** "fight_word/crit", "Fight/CritFont/7" */
function folderOf([picture]: readonly WantedPicture[]): string {
  return picture?.path.split('/').at(-2) ?? 'asked';
}

function kindOf([picture]: readonly WantedPicture[]): string {
  const drawing = picture?.drawing;
  return (drawing && 'sprite' in drawing && /(.+)\//.exec(drawing.sprite)?.[1]) || 'toolkit';
}
