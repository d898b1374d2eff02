/*
 * Shows a spirit's level, what the next one brings and costs, and asks for the step on a tap. The
 * view hands itself to yaoLingPanel on opening; updateDate draws the spirit it is given and keeps
 * its id and cost, which #rise uses later. An empty cost marks the highest level.
 */
import { getAttrName } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { PanelMode } from './PanelMode';
import { Progress } from './Progress';
import { ResonancePage } from './ResonancePage';
import type * as YaoLing from './YaoLing.pkg';
import { showCosts } from './YaoLingCost';
import { YaoLingCtrl } from './YaoLingCtrl';

const store = () => YaoLingCtrl.gInst();

/** Raises the level of a spirit. */
export class YaoLingLevelView extends component<typeof YaoLing.YaoLingLevelView>(
  'YaoLing',
  'YaoLingLevelView',
) {
  readonly #progress = new Progress();
  #id = 0;
  #cost: AnyItem[] = [];

  override onConstruct(): void {
    this.btn_search.onClick(() => ViewMgr.open(UIConstEnum.yaoLingAttrTips, this.#id));
    this.btn_gongMing.onClick(() => ViewMgr.open(UIConstEnum.yaoLingGongMing, ResonancePage.Level));
    this.btn_up.onClick(this.#rise, this);
  }

  open(): void {
    this.yaoLingPanel.open(this, PanelMode.Level);
  }

  close(): void {
    this.yaoLingPanel.close();
  }

  updateDate(id: number): void {
    this.#id = id;
    // A spirit that isn't awake is drawn at level 0.
    const level = store().getYaoLingData(id)?.level ?? 0;
    const { cost, attr } = store().getLevelConfig(id, level);
    // At the top nothing follows: the same is told twice.
    const next = cost.length ? level + 1 : level;
    // The first attribute alone is shown; without one, both parts are 0.
    const [[attribute, value] = [0, 0]] = attr;
    this.lab_level.text = level;
    this.lab_next_level.text = next;
    this.lab_attrName.text = getAttrName(attribute);
    this.lab_attr.text = value;
    this.lab_next_attr.text = store().getLevelConfig(id, next).attr[0]?.[1];
    // Kept for #rise, so a tap checks the same cost that is shown.
    this.#cost = CommonUtils.makeItemListArr(cost);
    showCosts(this, this.#cost);
    this.statusCtrl.selectedPage = cost.length ? 'growing' : 'top';
    this.lab_gongMing.text = `${store().gmLv}级`;
    this.btn_up.checkNotice = store().canRise(id);
    if (this.#progress.hasGrown(id, level)) this.yaoLingPanel.chosen.celebrate();
  }

  #rise(): void {
    // Asks whether the element has a spirit awake, not whether the chosen one is; a sleeping
    // spirit beside a woken one goes on to the cost check.
    if (!store().yaoLingData.get(elementOf(this.#id))?.list.length) ViewMgr.gInst().showTips('请先激活妖灵');
    else if (CommonUtils.checkCost(this.#cost, true)) store().CS_23903(this.#id);
  }
}

const elementOf = (id: number) => Config.yllx_268[id]?.type ?? 0;
