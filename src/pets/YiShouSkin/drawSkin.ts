import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { type Bonus, bonusText } from './bonuses';
import type { YiShouSkinItem } from './YiShouSkinItem';
import type { YiShouSkinLockItem } from './YiShouSkinLockItem';

/** How a skin stands with the player. */
export interface SkinState {
  readonly stars: number;
  readonly isOwned: boolean;
  readonly isWorn: boolean;
  readonly canRaise: boolean;
}

interface Skin {
  readonly pz: number;
  readonly bq: string;
  readonly star_limit: number;
  readonly cost: readonly unknown[];
}

type Card = Pick<
  YiShouSkinItem,
  'bg' | 'c1' | 'flagIcon' | 'starGro' | 'starList' | 'chuanImg' | 'redImg' | 'spineComp' | 'greyed'
>;
type BonusRow = Pick<YiShouSkinLockItem, 'leftLb' | 'rightLb' | 'lockStatue' | 'c1'>;

/** From this quality on a skin shines, each quality in its own way. */
const FIRST_SHINING = 5;
const GLOWS = 186;
/** Life, attack and defence, as numbers and as percentages. */
const MARKS: Readonly<Record<number, number>> = { 101: 0, 201: 0, 102: 1, 202: 1, 103: 2, 203: 2 };

/** Draws all but the picture of a card: a skin as it is, or in a preview with its next star. */
export function drawSkinCard(card: Card, skin: Skin, state: SkinState, isPreview: boolean): void {
  const { pz, bq, star_limit, cost } = skin;
  const { stars, isOwned, isWorn, canRaise } = state;
  CommonManager.setQualityGridUrl(card.bg, pz);
  card.greyed = !isOwned;
  card.c1.selectedIndex = Number(bq !== '');
  if (bq) CommonManager.setYiShouSkinUrl(card.flagIcon, bq);
  card.starGro.visible = cost.length > 0;
  drawStars(card.starList, isPreview ? Math.min(stars + 1, star_limit) : stars);
  card.chuanImg.visible = !isPreview && isWorn;
  card.redImg.visible = canRaise;
  card.redImg.greyed = false;
  card.spineComp.visible = isOwned && pz >= FIRST_SHINING;
  if (pz >= FIRST_SHINING) card.spineComp.setUIEff(GLOWS + pz);
  else card.spineComp.clearSpineEff();
}

/** Draws a bonus now, and with the next star. */
export function drawSkinBonus(
  row: BonusRow,
  bonus: Bonus,
  { stars, isOwned }: Pick<SkinState, 'stars' | 'isOwned'>,
  limit: number,
): void {
  row.leftLb.text = bonusText(bonus, stars);
  row.rightLb.text = bonusText(bonus, Math.min(stars + 1, limit));
  row.lockStatue.selectedIndex = Number(isOwned);
  row.c1.selectedIndex = MARKS[bonus.attribute] ?? row.c1.selectedIndex;
}
