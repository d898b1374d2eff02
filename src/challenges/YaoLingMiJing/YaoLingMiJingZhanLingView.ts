/*
 * Shows the two reward passes of the realms as tabs of one screen. Opening it or pressing a side
 * button selects a tab and refreshes; a click on a tab and the two update messages refresh what is
 * selected. The refresh reads the selected index back as a pass, gathers the count, token and
 * steps of that pass from the store, and hands them to showCountedPass together with a callback
 * that claims.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showCountedPass } from '@/ui/widgets/pass/showCountedPass';
import { RealmPass } from './RealmPass';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingCtrl } from './YaoLingMiJingCtrl';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

/**
 * The pass id to show while a token has no qs, or a qs of 0.
 */
const FIRST_PASS = 8002;
/**
 * The order has to agree with the numbers of RealmPass: a pass is used as a tab index, and the
 * selected index is read back as a pass.
 */
const PASSES = [RealmPass.Card, RealmPass.Power];

/** The passes of the realms: one for the stamina that is spent, one for the victories. */
@OrvaneViewReg(UIConstEnum.yaoLingMiJing_ZhanLing, LayerType.tipsLayer)
export class YaoLingMiJingZhanLingView extends component<typeof YaoLingMiJing.YaoLingMiJingZhanLingView>(
  'YaoLingMiJing',
  'YaoLingMiJingZhanLingView',
) {
  static readonly uiRes = ['ZhanLing'];

  override onConstruct(): void {
    // Makes the rows without waiting for a refresh, since registerEvent looks them up to find
    // their red dots.
    this.tab.numItems = PASSES.length;
    this.tab.on(UIEvent.CLICK_ITEM, this.refresh, this);
    this.leftBtn.on(UIEvent.CLICK, () => this.#turn(RealmPass.Card));
    this.rightBtn.on(UIEvent.CLICK, () => this.#turn(RealmPass.Power));
  }

  open(pass = RealmPass.Card): void {
    this.#turn(pass);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.yaolingmijing_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.yaolingmijing_zhanlin_update, this.refresh, this);
    ReddotMgr.registerEvent(on, ReddotEnum.yaoLingMiJing_mjzl_Red, this.tab.rowAt(RealmPass.Card)?.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.yaoLingMiJing_ylzl_Red, this.tab.rowAt(RealmPass.Power)?.redImg);
  }

  refresh(): void {
    // The pass id picks both picture and name: without a qs it is 8002, which gives jinhua8002zl
    // and row 8002 of the table.
    this.tab.show(PASSES, (tab, one) =>
      tab.setData(`jinhua${passIdOf(one)}zl`, Config.zl_010[passIdOf(one)]?.name),
    );
    const pass = this.tab.selectedIndex;
    const realms = YaoLingMiJingVo.gInst();
    showCountedPass(this.comp, {
      screen: UIConstEnum.yaoLingMiJing_ZhanLing,
      id: passIdOf(pass),
      count: realms.getTiliCount(pass),
      order: realms.getToken(pass),
      steps: realms
        .getYaolingmijingZlCfgData(pass)
        .map(({ gxcs: need, reward1: free, reward2: paid }) => ({ need, free, paid })),
      // Holds on to the pass that was drawn, so the claim goes to the pass on screen.
      claim: () => claim(pass),
    });
    this.numLb.text = realms.getTiliCount(pass);
  }

  #turn(pass: RealmPass): void {
    this.tab.selectedIndex = pass;
    this.refresh();
  }
}

function passIdOf(pass: RealmPass): number {
  return YaoLingMiJingVo.gInst().getToken(pass).qs || FIRST_PASS;
}

function claim(pass: RealmPass): void {
  if (pass === RealmPass.Card) YaoLingMiJingCtrl.gInst().CS_24207(0);
  else YaoLingMiJingCtrl.gInst().CS_24209(0);
}
