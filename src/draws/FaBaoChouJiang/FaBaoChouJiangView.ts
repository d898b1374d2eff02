/*
 * Runs the page on which artefacts are drawn: it shows the wish, the progress and the prices, and
 * leads to the packs, the shop and the rules. Opening fills the four showpieces once and then
 * calls #draw, which draws the wish and the amounts. Later messages redraw only the part they
 * touch, and the numbers come from the shared store. The two draw buttons go through summon, which
 * lets nothing out before a wish is made.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { fuhuaVo } from '@/draws/FuHua/fuhuaVo';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { DrawCount, requestDraw } from '../wishes/requestDraw';
import { showPrices } from '../wishes/showPrices';
import type * as FaBaoChouJiang from './FaBaoChouJiang.pkg';
import { FaBaoChouJiangCtrl } from './FaBaoChouJiangCtrl';
import { FaBaoChouJiangVo } from './FaBaoChouJiangVo';

/**
 * Merges the class into the Classes interface for the type checker alone; at run time the
 * decorator does the registering.
 */
declare module '@/layer/classes' {
  interface Classes {
    FaBaoChouJiangView: typeof FaBaoChouJiangView;
  }
}

const RULES = 3401;
const SHOWCASE = 211_105;
const RAYS = 229;
/**
 * The progress at which the bar is full: 250 fills a quarter of it.
 */
const GOAL = 1000;

/** The page of the summon hall on which artefacts are drawn, until the wished one comes. */
@registered
export class FaBaoChouJiangView extends component<typeof FaBaoChouJiang.FaBaoChouJiangView>(
  'FaBaoChouJiang',
  'FaBaoChouJiangView',
) {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fabaochoujiangBg');
    this.com_guang.setUIEff(RAYS);
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.btn_libao.onClick(() => ViewMgr.open(UIConstEnum.FaBaoChouJiangLiBao));
    this.btn_shop.onClick(() => ViewMgr.open(UIConstEnum.shop_fabao));
    this.btn_fuhua1.onClick(() => summon(DrawCount.One));
    this.btn_fuhua10.onClick(() => summon(DrawCount.Ten));
  }

  open(): void {
    this.txt_qudaoyq.visible = fuhuaVo.gInst().isQudao();
    // A missing row or an empty `other` yields no ids instead of an error.
    const artefacts = CommonUtils.getConstCfg(SHOWCASE)?.other[0] ?? [];
    // Ids are given out by position. With only [2, 7] in the table the first two pieces get 2 and
    // 7, and the last two get 0.
    [this.img_fabao0, this.img_fabao1, this.img_fabao2, this.img_fabao3].forEach((piece, index) => {
      piece.setData(artefacts[index] ?? 0);
    });
    this.#draw();
  }

  close(): void {
    this.topItem.close();
  }

  registerEvent(on: boolean): void {
    // What the player owns can change without a draw, so these messages refresh the amounts and
    // leave the wish alone.
    GameWorld.control.register(on, MsgType.update_role_attribute, this.#drawAmounts, this);
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.#drawAmounts, this);
    GameWorld.control.register(on, MsgType.fabaochoujiang_complete, this.#drawAmounts, this);
    GameWorld.control.register(on, MsgType.fabaochoujiangInfo_update, this.#draw, this);
    // The wish button draws itself, so it is passed as the owner of its handler instead of the
    // page.
    GameWorld.control.register(
      on,
      MsgType.fabaochoujiangchoose_update,
      this.btn_choose.draw,
      this.btn_choose,
    );
    ReddotMgr.registerEvent(on, ReddotEnum.FaBaochouJiang_Ten, this.btn_fuhua10.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.FaBaochouJiang_mianfeilibao, this.btn_libao.redImg);
  }

  #draw(): void {
    this.btn_choose.draw();
    this.#drawAmounts();
  }

  #drawAmounts(): void {
    const store = FaBaoChouJiangVo.gInst();
    const info = store.getData();
    // Until the first SC_10350 is stored there is nothing to show; the bar and prices stay as they
    // are, and fabaochoujiangInfo_update calls this again.
    if (!info) return;
    this.bar_jindu.max = GOAL;
    this.bar_jindu.value = info.progress;
    showPrices(this, UIConstEnum.FaBaoChouJiang, store);
  }
}

function summon(count: DrawCount): void {
  const store = FaBaoChouJiangVo.gInst();
  // A wish id of 0 ends in the tip and nothing is requested. Otherwise requestDraw gets the
  // callback that sends CS_10353, with the type it hands over.
  if (store.getxinyuanFabao()) requestDraw(store, count, (type) => FaBaoChouJiangCtrl.gInst().CS_10353(type));
  else ViewMgr.gInst().showTips('请先选择心愿法宝！');
}
