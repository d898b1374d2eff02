/*
 * Draws how far the chosen spirit has come towards its next star, and sends the request for its
 * next step. The panel calls updateDate on opening, on each choice and on each update; this renews
 * the ID and the price that the buttons read when they are tapped. When a redraw shows progress,
 * the newest crystal flashes and the spirit on its seat celebrates.
 */
import { describeGain } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import { NEWS } from '@/ui/widgets/growth/popInRows';
import { PanelMode } from './PanelMode';
import { Progress } from './Progress';
import type * as YaoLing from './YaoLing.pkg';
import { showCosts } from './YaoLingCost';
import { YaoLingCtrl } from './YaoLingCtrl';

const store = () => YaoLingCtrl.gInst();

/** Activates a spirit, and leads it from star to star. */
export class YaoLingStarView extends component<typeof YaoLing.YaoLingStarView>('YaoLing', 'YaoLingStarView') {
  readonly #progress = new Progress();
  #id = 0;
  #cost: AnyItem[] = [];

  override onConstruct(): void {
    this.btn_search.onClick(() => ViewMgr.open(UIConstEnum.yaoLingAttrTips, this.#id));
    this.btn_gongMing.onClick(() => ViewMgr.open(UIConstEnum.yaoLingGongMingAttrTips, this.#id));
    this.btn_upStar.onClick(() => {
      // The same request activates a spirit and raises it, so the button needs no case for either.
      if (CommonUtils.checkCost(this.#cost, true)) store().CS_23901(this.#id);
    });
  }

  open(): void {
    this.yaoLingPanel.open(this, PanelMode.Star);
  }

  close(): void {
    this.yaoLingPanel.close();
  }

  updateDate(id: number): void {
    this.#id = id;
    const spirit = store().getYaoLingData(id);
    // A spirit that the player lacks is read as star 1 at stage 0, the row which holds the price
    // of activation.
    const { star = 1, starStage = 0 } = spirit ?? {};
    const step = store().getCurStarConfig(id, star, starStage);
    this.typeCtrl.selectedIndex = (Config.yllx_268[id]?.type ?? 1) - 1;
    this.#drawStages(id, star, starStage);
    this.#cost = CommonUtils.makeItemListArr(step?.cost ?? []);
    showCosts(this, this.#cost);
    // An empty price means the top only for a spirit that is owned; an ID without a row has no
    // price either.
    this.statusCtrl.selectedPage = spirit && !this.#cost.length ? 'top' : 'growing';
    this.btn_upStar.title = spirit ? '升星' : '激活';
    this.btn_upStar.checkNotice = store().getUpgradeStarRedPoint(id);
    const { attrKey, attrValue } = store().getGongMingStarAttr(id);
    this.lab_gongMing.text = describeGain([attrKey, attrValue]);
  }

  #drawStages(id: number, star: number, reached: number): void {
    // Stage 0 is left out so that the first row is stage 1 and falls to the first label.
    const rows = store()
      .getStarConfig(id, star)
      .filter(({ jd }) => jd);
    const crystals = [this.item_1, this.item_2, this.item_3, this.item_4, this.item_5];
    const links = [this.img_1, this.img_2, this.img_3, this.img_4];
    const gains = [this.attr_1, this.attr_2, this.attr_3, this.attr_4, this.attr_5];
    crystals.forEach((crystal, index) => {
      crystal.visible = reached > index;
    });
    links.forEach((link, index) => {
      // A link needs the crystals at both its ends: with 3 stages reached, three crystals and two
      // links are seen.
      link.visible = reached > index + 1;
    });
    gains.forEach((gain, index) => {
      const [attribute] = rows[index]?.attr ?? [];
      gain.text = attribute && describeGain(attribute);
    });
    const latest = crystals[reached - 1];
    // Star and stage become one number that rises with every step: star 2 at stage 5 gives 15,
    // star 3 at stage 1 gives 16. The question is put before the test below, so that the progress
    // hears of every state drawn, even one without a lit crystal.
    const hasGrown = this.#progress.hasGrown(id, star * crystals.length + reached);
    if (latest && hasGrown) this.#flashOn(latest);
  }

  #flashOn({ x, y, width, height }: UIObject): void {
    // The flash is set to the middle of the crystal: at x 100 with a width of 40 it goes to 120.
    this.flash.setPosition(x + width / 2, y + height / 2);
    this.flash.setUIEff(NEWS, false);
    this.yaoLingPanel.chosen.celebrate();
  }
}
