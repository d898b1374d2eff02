/*
 * Shows how far a totem is awakened, what the next awakening brings and what it costs, and sends
 * the request for it. setData does the work: it looks up the rows for the present and the next
 * level, fills the page, and stores in #wake what a tap on the button shall do for this totem. The
 * button is wired once, at construction, and calls whatever #wake holds at that moment.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { TotemStruct } from './ZongZuTuTeng.messages';
import type * as pkg from './ZongZuTuTeng.pkg';
import { awakeningRow, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/**
 * Colours for the owned amount: red while it falls short of the cost, green once it is enough.
 */
const [SHORT, ENOUGH] = ['#ED6871', ColorUtil.GREEN1];

/** Wakes what sleeps in a totem. */
export class TotemAwakeningPage extends component<typeof pkg.TotemAwakeningPage>(
  'ZongZuTuTeng',
  'TotemAwakeningPage',
) {
  #wake = () => {};

  override onConstruct(): void {
    this.wakeBtn.onClick(() => this.#wake());
  }

  setData({ lx, mz }: Row<'zzttlx_217'>, totem: TotemStruct): void {
    const { awakeLevel } = totem;
    const [now, next] = [awakeningRow(totem), awakeningRow(totem, 1)];
    // At the highest level there is no next row, so the effect already gained stays on show.
    const shown = next ?? now;
    this.stateCtrl.selectedPage = next ? 'open' : 'top';
    this.badgeCtrl.selectedPage = awakeLevel ? 'awake' : 'dormant';
    // Level 0 becomes an empty string here, since a dormant totem has no badge yet.
    CommonManager.setTuTengIcon(this.badgeImg, (now && awakeLevel) || '');
    // At level 2 the badge above shows 2 and this one 3.
    CommonManager.setTuTengIcon(this.nextImg, next ? awakeLevel + 1 : '');
    CommonManager.setTuTengIcon(this.effectImg, shown?.txtb ?? '');
    this.effectLb.text = shown?.txmz;
    this.describeLb.text = shown?.txsm;
    if (!now) return;
    this.#showCost(now);
    this.wakeBtn.checkNotice = ZongZuTuTengCtrl.gInst().checkCardNot(lx, UIConstEnum.zongzu_tuteng_star);
    // The cost is checked before the stars, so the hint about missing stars appears to players who
    // could pay. If ttxj is 5, a totem with 4 stars gets the hint and one with 5 sends the
    // request.
    this.#wake = () => {
      if (!CommonUtils.canPay(now.cost, true)) return;
      if (totem.star >= now.ttxj) ZongZuTuTengCtrl.gInst().CS_30127(lx);
      else ViewMgr.gInst().showTips(`${mz}${now.ttxj}星可继续觉醒`);
    };
  }

  #showCost({ cost }: Row<'zzttjx_217'>): void {
    // The page has room for one kind of goods, so the first entry of the cost is the one drawn.
    const [item] = CommonUtils.makeItemListArr(cost);
    if (!item) return;
    const owned = CommonUtils.getItemCount(Number(item.id));
    this.grid.setData(item);
    this.grid.numLb.text = '';
    // Owning 3 of 5 gives "3/5" with the 3 in red; from 5 on it is green.
    this.countLb.text = `${HtmlUtil.color(owned, owned < item.count ? SHORT : ENOUGH)}/${item.count}`;
  }
}
