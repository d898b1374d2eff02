/*
 * Shows a totem's blessing and four attributes, and offers the step that comes next, a star or a
 * level. setData chooses the step and hands its title, cost and request to #offer, which draws the
 * cost and keeps the action in #raise. The button is wired once and runs the latest #raise.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { TotemStruct } from './ZongZuTuTeng.messages';
import type * as pkg from './ZongZuTuTeng.pkg';
import { starRow, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/** Raises a totem, level by level and star by star. */
export class TotemLevelPage extends component<typeof pkg.TotemLevelPage>('ZongZuTuTeng', 'TotemLevelPage') {
  #raise = () => {};

  override onConstruct(): void {
    this.upBtn.onClick(() => this.#raise());
  }

  setData({ lx }: Row<'zzttlx_217'>, totem: TotemStruct): void {
    // A level without a row counts as one with no attributes and no cost.
    const { tssx = [], cost = [] } = Config.zzttdj_217[totem.level] ?? {};
    this.blessingLb.text = starRow(totem)?.wzsm;
    for (const [index, label] of [this.lifeLb, this.attackLb, this.armourLb, this.wardLb].entries()) {
      // The labels follow the order of tssx; a missing entry is shown as attribute 0 with value 0.
      const [id, value] = tssx[index] ?? [0, 0];
      label.text = AttrNameConst.getValByType(id, value);
    }
    this.stateCtrl.selectedPage = cost.length ? 'open' : 'top';
    // A star that is due goes before the next level: if both have a cost, the star's is offered,
    // and the level waits until no star is due.
    const due = ZongZuTuTengCtrl.gInst().getStarCfgByLevel(lx, totem.star, totem.level);
    if (due?.cost.length) this.#offer('升 星', due.cost, () => ZongZuTuTengCtrl.gInst().CS_30125(lx));
    else if (cost.length) this.#offer('升 级', cost, () => ZongZuTuTengCtrl.gInst().CS_30123(lx));
  }

  /**
   * Draws up to two kinds of goods. The second holder is left as it is when there is one kind, and
   * costCtrl is set to 'one'.
   */
  #offer(title: string, cost: GoodsList, raise: () => void): void {
    const [first, second] = CommonUtils.makeItemListArr(cost);
    if (first) this.costLb0.setData(first);
    if (second) this.costLb1.setData(second);
    this.costCtrl.selectedPage = second ? 'two' : 'one';
    this.upBtn.title = title;
    this.upBtn.checkNotice = CommonUtils.canPay(cost);
    // The cost is checked again at the tap, because the bag may have changed since the button's
    // mark was set.
    this.#raise = () => {
      if (CommonUtils.canPay(cost, true)) raise();
    };
  }
}
