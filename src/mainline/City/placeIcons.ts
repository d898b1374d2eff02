import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { hasGreatEvent, isGreat } from './greatEvents';
import type { MainActIcon } from './MainActIcon';

const PLACE = { width: 100, height: 110 };
const PER_LINE = 5;
/** The large icon takes the other places of the first line. */
const BESIDE_GREAT = 3;
/** A bubble covers so many. */
const IN_BUBBLE = 2;
/** The free sky among the buildings: below the great tree first, and beside the demon tower at last. */
const IN_THE_SKY = [
  [200, 106],
  [300, 106],
  [400, 106],
  [0, 32],
  [356, 18],
  [100, 32],
  [0, 142],
  [96, -76],
] as const;

/** Gives the icons of a column their places, by rank, and tells how many there are. */
export function placeColumn(column: UIComponent): number {
  const icons = seenOf(column);
  icons.forEach((icon, place) => {
    icon.y = place * PLACE.height;
  });
  return icons.length;
}

/** The same for those among the buildings. */
export function placeInTheSky(sky: UIComponent): void {
  const icons = seenOf(sky);
  for (const [index, [x, y]] of IN_THE_SKY.entries()) icons[index]?.setPosition(x, y);
}

/** The same for the lines in the middle, which make room for the large icon, and for a bubble beside the left column. */
export function placeLines(lines: UIComponent, bubbleLine?: number): void {
  const isTaken = (line: number, place: number) =>
    (line === 0 && place >= BESIDE_GREAT && hasGreatEvent()) || (line === bubbleLine && place < IN_BUBBLE);
  let [line, place] = [0, 0];
  const goOn = () => {
    place = (place + 1) % PER_LINE;
    if (!place) line++;
  };
  for (const icon of seenOf(lines)) {
    while (isTaken(line, place)) goOn();
    icon.setPosition(place * PLACE.width, line * PLACE.height);
    goOn();
  }
}

/** In which line an icon of a column stands. */
export function lineOf(icon: MainActIcon): number {
  return Math.round(icon.y / PLACE.height);
}

/** Those that have a place. The large icon stands in the place of its entries, which share one. */
function seenOf(area: UIComponent): MainActIcon[] {
  const icons = area.children as readonly MainActIcon[];
  for (const icon of icons) icon.visible = isKnown(icon.row.ID) && !isGreat(icon.row.ID);
  const hasCelebration = CustomActCtrl.gInst().getEntryActs(UIConstEnum.kaifu_qingdian)?.length;
  return icons
    .filter(({ row: { ID } }) => isKnown(ID) && !(hasCelebration && ID === UIConstEnum.north_fish_main))
    .sort((a, b) => a.row.paixu - b.row.paixu);
}

function isKnown(system: number): boolean {
  return FuncOpenCtrl.gInst().isShow(system) || FuncOpenCtrl.gInst().isOpen(system);
}
