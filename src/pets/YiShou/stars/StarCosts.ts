/*
 * Shows what a pet gains with its next star or immortal step, and what that costs. setData leads
 * to #draw, which branches on the kind of growth; each branch ends in #drawCost, which stores the
 * cost that the slots and the button then use. The materials chosen lie in the controller's
 * costData, by the index of their slot. drawSlots can therefore be repeated alone whenever the
 * choice changes.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIText } from '@/layer/text/UIText';
import { Config, type Row } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { SkillKind } from '@/ui/widgets/heads/SkillComp';
import type * as YiShou from '../YiShou.pkg';
import { YiShouCtrl } from '../YiShouCtrl';
import type { YiShouVo } from '../YiShouVo';
import type { CostEntry } from './chosen';
import { lacksMaterials, openSelection, takeChosen } from './selection';
import { IMMORTAL_STEPS, StarGrowth, starGrowthOf } from './starGrowth';
import { starName } from './starName';

/** What a star or an immortal step costs. */
type Cost = Pick<Row<'ysstar_209'>, 'item' | 'hero'>;

const HUNDREDTHS = 100;
/** Entries of items follow those of pets. */
const ITEM_ENTRY = 100;

/** What a pet has with its next star, and what that costs. */
export class StarCosts extends component<typeof YiShou.StarCosts>('YiShou', 'StarCosts') {
  #pet!: YiShouVo;
  #cost: Cost | null = null;

  override onConstruct(): void {
    this.upstarBt.onClick(this.#raise, this);
    this.costList.on(UIEvent.CLICK_ITEM, openSelection);
    this.xjList.on(UIEvent.CLICK_ITEM, () => {
      // Each step has a cost of its own, while costData knows only indexes, so a choice made for
      // one step would turn up in the slots of another.
      YiShouCtrl.gInst().costData = [];
      this.#draw();
    });
  }

  /** Another pet begins with its first immortal step. */
  setData(pet: YiShouVo): void {
    // This has to come before #draw, which reads the selected step. The same pet keeps its step
    // when it is drawn again.
    if (this.#pet !== pet) this.xjList.selectedIndex = 0;
    this.#pet = pet;
    this.#draw();
  }

  /** The first of two items has a slot of its own. */
  drawSlots(): void {
    const { item = [], hero = [] } = this.#cost ?? {};
    const [first, second] = item;
    // Pets come first, so the index of a slot is also the index of its entry in hero; the item can
    // only follow them.
    const slots: CostEntry[] = [...hero];
    // The offset tells items from pets in one list: an item of type 3 is passed on as 103, and the
    // slot takes the 100 off again. A single item gets no slot, as the label beside the button
    // shows it.
    if (first && second) slots.push([first[0] + ITEM_ENTRY, first[1], first[2]]);
    this.costList.show(slots, (slot, entry, index) => slot.setData(entry, this.#pet, index));
  }

  /** The immortal step that is shown. */
  get #step(): number {
    return this.xjList.selectedIndex + 1;
  }

  #draw(): void {
    const { star, starCfg } = this.#pet;
    const growth = starGrowthOf(this.#pet);
    // The value of the growth is used directly as a page index, so the enum and the pages of the
    // controller must keep the same order.
    this.stateCtrl.selectedIndex = growth;
    drawStars(this.starList0, star);
    drawStars(this.starList1, star + 1);
    // Only #drawSteps fills this, so the text of an earlier pet or step has to go first.
    this.xjActiveLb.text = '';
    if (growth === StarGrowth.Immortal) this.#drawSteps();
    else {
      const next = growth === StarGrowth.Over ? undefined : Config.ysstar_209[star + 1];
      this.#drawBonus(percent(starCfg?.per_client), next ? percent(next.per_client) : '已满星');
      if (next) this.#drawStar(next);
      // What the next star costs is written in the row of the present star. Without a next star
      // there is no cost, which also hides the button.
      this.#drawCost(next && starCfg ? starCfg : null, this.#pet.checkStar());
    }
  }

  #drawBonus(now: string, next: string): void {
    const show = (labels: UIText[], bonus: string) => {
      for (const label of labels) label.text = bonus;
    };
    show([this.attrLb0, this.attrLb1, this.attrLb2, this.attrLb3], now);
    show([this.attrLb00, this.attrLb01, this.attrLb02, this.attrLb03], next);
  }

  #drawStar(next: Row<'ysstar_209'>): void {
    const { star, starCfg, base_id, cfg } = this.#pet;
    this.desLb0.text = `等级上限:${starCfg?.level_max}`;
    this.desLb1.text = `等级上限:${next.level_max}`;
    this.skillItem.setData(cfg?.talent ?? 0, SkillKind.Talent, this.#pet);
    const talents = YiShouCtrl.gInst().getYsTfByBaseId(base_id, false);
    // Takes the first match, so the text names the nearest talent only if the rows come in rising
    // order of stars.
    const talent = talents.find((row) => row.star > star);
    this.tianFuLb.text = talent ? `【${starName(talent.star)}激活】：${talent.dec}` : '已领悟全部天赋';
    this.upstarBt.title = '升 星';
  }

  #drawSteps(): void {
    const pet = this.#pet;
    const { level_max } = Config.ysstar_209[pet.star + 1] ?? {};
    this.xjTips.text = `异兽觉醒至${starName(pet.star + 1)}，等级上限提升至：${level_max}级`;
    this.xjList.show(IMMORTAL_STEPS, (tab, step) => tab.setData(pet, step));
    // Rows are keyed by the star being worked towards and the step: a pet with 15 stars on step 3
    // reads 100 * 16 + 3 = 1603.
    const row = Config.ysxj_209[100 * (pet.star + 1) + this.#step];
    this.#drawBonus('0%', percent(row?.client_xishu));
    const isTaken = pet.god_levData.includes(this.#step);
    if (isTaken) this.xjActiveLb.text = `仙阶${this.#step}已激活`;
    this.upstarBt.title = '激 活';
    // A step already taken, or one without a row, has no cost, so its slots and the button
    // disappear.
    this.#drawCost(isTaken || !row ? null : row, pet.checkXianJie(this.#step));
  }

  #drawCost(cost: Cost | null, isReady: boolean): void {
    this.#cost = cost;
    this.drawSlots();
    // The last of at most two: a lone item is shown here, while of a pair it is the second, since
    // the first has a slot.
    const item = CommonUtils.makeItemListArr(cost?.item.slice(0, 2) ?? []).at(-1);
    this.costLb.visible = item !== undefined;
    if (item) this.costLb.setData(item);
    this.upstarBt.visible = cost !== null;
    this.upstarBt.checkNotice = isReady;
  }

  #raise(): void {
    // Both checks come before takeChosen, so the choice is handed over only when the request is
    // really sent.
    if (!this.#cost || lacksMaterials(this.#cost.hero, '未放入正确的升星消耗')) return;
    if (!CommonUtils.canPay(this.#cost.item, true)) return;
    const pet = this.#pet;
    const chosen = takeChosen(pet);
    // An immortal step needs its number in the request; a plain star follows from the pet alone.
    if (starGrowthOf(pet) === StarGrowth.Immortal) YiShouCtrl.gInst().CG515(pet.id, this.#step, chosen);
    else YiShouCtrl.gInst().CG511(pet.id, chosen);
  }
}

function percent(bonus = 0): string {
  // Fractions are cut off, not rounded: 1250 becomes 12%. A missing bonus counts as 0.
  return `${Math.trunc(bonus / HUNDREDTHS)}%`;
}
