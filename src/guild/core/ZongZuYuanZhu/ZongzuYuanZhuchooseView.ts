/*
 * Lets the player pick one luxury and one basic resource and sends both as a single request. The
 * rows offered depend on his level, and the choice is held as two row ids that each click changes
 * before the whole view is drawn again. Sending closes the view; with a kind still unchosen it
 * shows a tip instead and stays open.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState, type GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type * as ZongZuYuanZhu from './ZongZuYuanZhu.pkg';
import { ZongzuYuanZhuCtrl } from './ZongzuYuanZhuCtrl';

type Resource = Row<'zzyz_217'>;

/**
 * Both are values of the jc column, and the keys of the choice as well.
 */
const LUXURY = 1;
const BASIC = 2;

/** Asks the guild for a luxury and a basic resource. */
@OrvaneViewReg(UIConstEnum.ZongzuYuanzhuChoose, LayerType.tipsLayer)
export class ZongzuYuanZhuchooseView extends component<typeof ZongZuYuanZhu.ZongzuYuanZhuchooseView>(
  'ZongZuYuanZhu',
  'ZongzuYuanZhuchooseView',
) {
  /** The rows chosen of both kinds, 0 for none. */
  readonly #chosen = { [LUXURY]: 0, [BASIC]: 0 };

  override onConstruct(): void {
    this.sendBtn.on(UIEvent.CLICK, this.#send, this);
  }

  open(): void {
    this.#draw();
  }

  #draw(): void {
    const resources = resourcesOfTier();
    const drawKind = (kind: typeof LUXURY | typeof BASIC, list: UIList<GridComStatue>) => {
      const offered = resources.filter(({ jc }) => jc === kind);
      // A new level may have replaced what was chosen before it.
      if (!offered.some(({ id }) => id === this.#chosen[kind])) this.#chosen[kind] = 0;
      list.show(offered, (cell, resource) => this.#drawResource(cell, resource, kind));
    };
    drawKind(LUXURY, this.luxuryList);
    drawKind(BASIC, this.basicList);
    // The labels come after both lists, because drawing a list may reset its choice to 0. The
    // comparison turns into 1 or 0, so a chosen kind reads 1/1.
    this.luxuryLb.text = `豪华资源(${Number(this.#chosen[LUXURY] > 0)}/1)`;
    this.basicLb.text = `基础资源(${Number(this.#chosen[BASIC] > 0)}/1)`;
  }

  #drawResource(cell: GridComStatue, { id, reward }: Resource, kind: typeof LUXURY | typeof BASIC): void {
    // Only the first item of the reward is shown in the cell.
    const [item] = CommonUtils.makeItemListArr(reward);
    cell.setData(item, this.#chosen[kind] === id ? ClaimState.Taken : ClaimState.Idle);
    cell.grid.isShowTips = false;
    cell.onClick(() => {
      this.#chosen[kind] = id;
      this.#draw();
    });
  }

  #send(): void {
    // Luxury has to go first, since the server accepts the kinds only in the order 1, 2.
    const { [LUXURY]: luxury, [BASIC]: basic } = this.#chosen;
    if (luxury && basic) {
      ZongzuYuanZhuCtrl.gInst().CG30081([luxury, basic]);
      ViewMgr.close(UIConstEnum.ZongzuYuanzhuChoose);
    } else ViewMgr.gInst().showTips('需要同时选择豪华和基础资源各一个！');
  }
}

/** What players of this level can ask for; those below every tier get the first one. */
function resourcesOfTier(): Resource[] {
  const { level = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  const rows = Object.values(Config.zzyz_217).sort((a, b) => a.id - b.id);
  // The distinct levels of the table, ascending, are the tiers, and the last one not above the
  // player's level wins. With tiers 1, 50 and 100, level 70 gets 50; level 0 finds none and falls
  // back to 1.
  const tiers = [...new Set(rows.map(({ lv }) => lv))].sort((a, b) => a - b);
  const tier = tiers.findLast((lv) => lv <= level) ?? tiers[0];
  return rows.filter(({ lv }) => lv === tier);
}
