/*
 * Collects a name and an emblem for a new guild and sends both to the server. The emblem starts as
 * a random one and changes when the emblem dialog announces a choice, so the flag kept here is the
 * one that the founding request carries. The recharge requirement decides both whether its hint is
 * visible and whether founding goes ahead.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MathUtils } from '@/core/utils/MathUtils';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { typeOnHost } from '@/ui/widgets/typeOnHost';
import { Constant } from './constants';
import { emblemOf } from './emblemOf';
import { emblems } from './emblems';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

const EXPLANATION = 1201;
const AMOUNT_ALONE = '{1}';

/** Founds a guild. */
@OrvaneViewReg(UIConstEnum.zongzu_create, LayerType.tipsLayer)
export class ZongZuCreate extends component<typeof ZongZuBase.ZongZuCreate>('ZongZuBase', 'ZongZuCreate') {
  #flag = 0;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'zongzu_create');
    this.descLb.text = Config.shuoming_603[EXPLANATION]?.neirong;
    // The flag is read at the click, so the dialog opens on the emblem worn at that moment.
    this.changeBt.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.zongzu_flag, this.#flag));
    this.createBt.on(UIEvent.CLICK, this.#found, this);
    typeOnHost(this.nameInput);
  }

  open(): void {
    const flags = emblems();
    // If the lookup finds no entry, as with an empty list, flag 0 is worn.
    this.#wear(flags[MathUtils.randomInt(0, flags.length)] ?? 0);
    this.refresh();
  }

  refresh(): void {
    const [price] = CommonUtils.getConstItems(Constant.PriceToFound);
    if (price) this.costLb.setData(price, AMOUNT_ALONE);
    this.rechargeLb.setVar('num', CommonUtils.getConstNum(Constant.RechargeToFound));
    this.rechargeLb.visible = lacksRecharge();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.zongzu_change_flag, this.#wear, this);
  }

  /**
   * Runs for the random start and for each announced choice, keeping the stored flag and all three
   * pictures in step.
   */
  #wear(flag: number): void {
    this.#flag = flag;
    for (const emblem of [this.emblem, this.flag0, this.flag1]) {
      CommonManager.setZongZuIcon(emblem, emblemOf(flag));
    }
  }

  /**
   * The checks run in order: recharge, price, then name. A failed one leaves the dialog open for
   * another try.
   */
  #found(): void {
    const name = this.nameInput.text;
    const price = CommonUtils.getConstItems(Constant.PriceToFound).slice(0, 1);
    if (lacksRecharge()) ViewMgr.gInst().showTips('未满足条件');
    else if (!CommonUtils.checkCost(price, true)) return;
    else if (!name) ViewMgr.gInst().showTips('请输入宗族名称');
    else {
      ZongZuBaseCtrl.gInst().CS_30021(name, this.#flag);
      ViewMgr.close(UIConstEnum.zongzu_create);
    }
  }
}

/**
 * A missing role counts as a recharge of 0. With a requirement of 100, a total of 60 falls short
 * and exactly 100 is enough; when isIosHide() holds, nothing is lacking whatever the total.
 */
function lacksRecharge(): boolean {
  const { totalRecharge = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  return totalRecharge < CommonUtils.getConstNum(Constant.RechargeToFound) && !CommonUtils.isIosHide();
}
