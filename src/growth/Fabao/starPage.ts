/*
 * Fills the star page of the tempering view from one artefact entry: the path of steps, the skill
 * now and at the next star, the cost and the button. drawStarPage picks the star to show and hands
 * it to the helpers, while the rules decide what a step costs and whether it can be taken.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { fillParts } from '@/layer/list/fillParts';
import { Config, type Row } from '@/tables/Config';
import { showPath } from '@/ui/widgets/growth/PathStep';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { FabaoCtrl } from './FabaoCtrl';
import type { FabaoEntry } from './FabaoEntry';
import type { FabaoTemperView } from './FabaoTemperView';
import { canRaiseStar, costOfStep, isAwakening, starRow, stepsTo } from './rules';

/** The steps to the next star; at the highest one those that have led to it. */
export function drawStarPage(view: FabaoTemperView, entry: FabaoEntry): void {
  const { cfg, star } = entry;
  const isHighest = star >= cfg.zgxj;
  const next = isHighest ? star : star + 1;
  const steps = stepsTo(entry, next);
  // At the highest star there is no step in progress, so the number of steps itself marks the
  // whole path as done.
  showPath(view.path, steps.map(gainOf), isHighest ? steps.length : entry.starStatue);
  drawSkills(view, entry, next, Number(steps.at(-1)?.icon) > 0);
  drawCost(view, entry);
  view.maxStarImg.visible = view.upStarBtn.greyed = isHighest;
  view.upStarBtn.title = titleOf(entry);
  view.upStarBtn.checkNotice = canRaiseStar(entry);
  view.grayStarImg.visible = star === 0;
  drawStars(view.starList, star);
}

function drawSkills(view: FabaoTemperView, entry: FabaoEntry, next: number, rises: boolean): void {
  const { cfg, star } = entry;
  const store = FabaoCtrl.gInst();
  const skill = starRow(entry, star)?.skill ?? 0;
  const [name] = Config.skill_001[skill]?.name.split('.') ?? [];
  view.itemNameLb.text = name;
  view.head.setData(cfg.skill_icon, store.getSkillLv(cfg.fbid));
  view.starHead.setData(cfg.skill_icon, store.getSkillLv(cfg.fbid, next));
  // At the highest star next equals star, so the icon is not greyed.
  view.starHead.greyed = next > star;
  view.starHead.visible = view.starHeadLb.visible = rises;
}

function drawCost(view: FabaoTemperView, entry: FabaoEntry): void {
  fillParts([view.costItem0, view.costItem1], costOfStep(entry), (cell, item) => cell.setData(item));
}

function titleOf(entry: FabaoEntry): string {
  if (!starRow(entry, entry.star + 1)) return '已满星';
  // The title already changes on the last step before the first awakened star, as from star 5 to
  // 6.
  return starRow(entry, entry.star)?.sfjx || isAwakening(entry) ? '觉 醒' : '升 星';
}

/** Both defences are told as one. */
function gainOf({ c_sx }: Row<'fbsxjd_250'>): string {
  // The fifth step gives armour and ward in equal amounts, so the last entry can speak for both:
  // at quality 4 it tells 60 once.
  const [id, value] = c_sx.at(-1) ?? [0, 0];
  const amount = AttrNameConst.getValByType(id, value);
  if (c_sx.length > 1) return `法宝防御加成+${amount}`;
  return `${AttrNameConst.getAttrName(id)}+${amount}`;
}
