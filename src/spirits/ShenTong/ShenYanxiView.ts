/*
 * Draws units from one of two pools, tianshu or guji, and lets the player set a wish, buy draws
 * and open the packs. The page of tabCtrl is the state that matters: #isTianshu reads it, and from
 * it follow the cost item, the background, the notices and the pool that is sent. Requests go out
 * through ShenTongCtrl, and the update messages bring the page back to refresh, which redraws it
 * whole except for the figure, set once in open.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Handler } from '@/core/utils/Handler';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ComSelect } from '@/ui/widgets/dialogs/ComSelect';
import { ShopBuyDlg } from '@/ui/widgets/dialogs/ShopBuyDlg';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { Constant } from './constants';
import { Pool } from './ShenTong.messages';
import type * as ShenTong from './ShenTong.pkg';
import { MANY_DRAWS, ShenTongCtrl } from './ShenTongCtrl';

/**
 * This merges the class into the Classes interface under its own name. It serves type checking
 * alone and leaves nothing at run time.
 */
declare module '@/layer/classes' {
  interface Classes {
    ShenYanxiView: typeof ShenYanxiView;
  }
}

const FEATURED = 214_602;
const RULES = 3802;

/** The page of the summon hall on which units of abilities are drawn. */
@registered
export class ShenYanxiView extends component<typeof ShenTong.ShenYanxiView>('ShenTong', 'ShenYanxiView') {
  override onConstruct(): void {
    // The layout lets each tab switch tabCtrl by itself. refresh merely reads the page, so the
    // switch has to come before this handler.
    this.gujiTab.onClick(this.refresh, this);
    this.tianshuTab.onClick(this.refresh, this);
    this.drawBtn1.onClick(() => this.#study(1));
    this.drawBtn10.onClick(() => this.#study(MANY_DRAWS));
    this.addBtn.onClick(chooseWish);
    this.changeBtn.onClick(chooseWish);
    this.buyBtn.onClick(buyDraws);
    this.giftBtn.onClick(() => ViewMgr.open(UIConstEnum.shenYanxi_gift));
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
  }

  open(): void {
    this.tabCtrl.selectedPage = 'tianshu';
    // The default covers a role that is not loaded or has no rank; a rank without a row gives id
    // 0.
    const { militaryRank = 1 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    this.spineComp.setLiHui({ id: Config.jhrw_113[militaryRank]?.mxid ?? 0 });
    this.refresh();
  }

  refresh(): void {
    const store = ShenTongCtrl.gInst();
    const item = this.#isTianshu ? store.tianshuCostId : store.gujiCostId;
    const isRich = CommonUtils.getItemCount(item) >= MANY_DRAWS;
    CommonManager.setBg(this.bg, this.#isTianshu ? 'yanxiBg0' : 'yanxiBg1');
    this.topItem.setData(UIConstEnum.shenYanxi, item);
    this.gujiTab.selected = !this.#isTianshu;
    this.tianshuTab.selected = this.#isTianshu;
    (this.#isTianshu ? this.tianshuTab : this.gujiTab).checkNotice = isRich;
    this.drawBtn10.checkNotice = isRich;
    this.costLb1.setData(ItemVo.create(item, 1));
    this.costLb10.setData(ItemVo.create(item, MANY_DRAWS));
    if (this.#isTianshu) this.#drawWish();
    else this.#drawFeatured();
  }

  close(): void {
    // topItem is given its data in each refresh, so the page has to pass its own closing on to it.
    this.topItem.close();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.shen_yanxi_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.shen_yanxi_wish_update, this.refresh, this);
    ReddotMgr.registerEvent(on, ReddotEnum.shentong_yanxi_gift, this.giftBtn.redImg);
  }

  get #isTianshu(): boolean {
    return this.tabCtrl.selectedPage === 'tianshu';
  }

  #drawWish(): void {
    const { wishId, SC_31910Data } = ShenTongCtrl.gInst();
    // Without a wish, or with one that has no row, the reward is empty and prize undefined. The
    // plus button then takes the place of the icon and the change button, so exactly one of the
    // two ways to choose is visible.
    const [prize] = CommonUtils.makeItemListArr(Config.styxjc_266[wishId]?.reward ?? []);
    this.addBtn.visible = !prize;
    this.changeBtn.visible = this.wishIcon.visible = !!prize;
    CommonManager.setItemIconUrl(this.wishIcon, prize?.cfg?.icon ?? '');
    this.countLb.text = `保底 ${SC_31910Data?.baoDiNum ?? 0}`;
  }

  #drawFeatured(): void {
    const units = CommonUtils.getConstCfg(FEATURED)?.other[0] ?? [];
    fillParts([this.pao1, this.pao2, this.pao3, this.pao4], units, (badge, unit) => badge.showPrize(unit));
  }

  #study(count: number): void {
    // The wish matters to tianshu alone: guji is drawn at once, while tianshu without a wish ends
    // in a tip and sends nothing.
    const { wishId } = ShenTongCtrl.gInst();
    if (!this.#isTianshu) ShenTongCtrl.gInst().CS_31911(Pool.Guji, count);
    else if (wishId) ShenTongCtrl.gInst().CS_31911(Pool.Tianshu, count);
    else ViewMgr.gInst().showTips('请选择心愿');
  }
}

function chooseWish(): void {
  // The dialog answers with an index into itemArr, which is used on wishes. Both line up because
  // each row gives its first reward and no more; a row without rewards would move the later ones,
  // so every row with sfxy 1 needs at least one.
  const wishes = DBRecord.fetchKvs('styxjc_266', { sfxy: 1 });
  ComSelect.showByParame({
    title: '神通选择',
    itemArr: wishes.flatMap(({ reward }) => CommonUtils.makeItemListArr(reward).slice(0, 1)),
    longPress: true,
    onOK: Handler.create(null, (index: number) => ShenTongCtrl.gInst().CS_31907(wishes[index]?.ID ?? 0)),
  });
}

function buyDraws(): void {
  const [pack, price] = CommonUtils.getConstItems(Constant.PackOfDraws);
  if (!pack || !price) return;
  const moneyId = Number(price.id);
  // The most one can buy is what the money covers, rounded down: 250 owned at a price of 100 gives
  // 2, and 99 gives 0. The price must be above 0, as it is the divisor.
  ShopBuyDlg.show({
    vo: pack,
    moneyId,
    labelCount: price.count,
    itemMaxCount: Math.floor(CommonUtils.getItemCount(moneyId) / price.count),
    onOK: Handler.create(null, (count: number) => ShenTongCtrl.gInst().CS_31913(count)),
  });
}
