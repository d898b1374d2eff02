import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { PassTier } from '@/ui/widgets/pass/PassTier';
import { RealmPass } from './RealmPass';
import type * as YaoLingMiJing from './YaoLingMiJing.pkg';
import { YaoLingMiJingCtrl } from './YaoLingMiJingCtrl';
import { YaoLingMiJingVo } from './YaoLingMiJingVo';

const FIRST_PASS = 8002;
const PASSES = [RealmPass.Card, RealmPass.Power];

/** The passes of the realms: one for the fights, one for the levels of the spirits. */
@OrvaneViewReg(UIConstEnum.yaoLingMiJing_ZhanLing, LayerType.tipsLayer)
export class YaoLingMiJingZhanLingView extends component<typeof YaoLingMiJing.YaoLingMiJingZhanLingView>(
  'YaoLingMiJing',
  'YaoLingMiJingZhanLingView',
) {
  static readonly uiRes = ['ZhanLing'];

  override onConstruct(): void {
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
    this.tab.show(PASSES, (tab, one) =>
      tab.setData(`jinhua${passIdOf(one)}zl`, Config.zl_010[passIdOf(one)].name),
    );
    const pass = this.tab.selectedIndex;
    const realms = YaoLingMiJingVo.gInst();
    const { buy, endTime } = realms.getToken(pass);
    const steps = realms.getYaolingmijingZlCfgData(pass);
    const all = steps.flatMap(({ reward1, reward2 }) =>
      CommonUtils.makeItemListArr([...reward1, ...reward2]),
    );
    const claims = Handler.create(null, () => claim(pass));
    this.comp.setData(
      UIConstEnum.yaoLingMiJing_ZhanLing,
      passIdOf(pass),
      CommonUtils.combinItemData(all),
      buy === 1,
      claims,
      endTime,
    );
    this.comp.showTiers(
      steps.map((step) => tierOf(pass, step)),
      claims,
    );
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

function tierOf(pass: RealmPass, { gxcs, reward1, reward2 }: Row<'ylmjzl_271'>): PassTier {
  const realms = YaoLingMiJingVo.gInst();
  const { freeFloor, pubFloor, buy } = realms.getToken(pass);
  const stateOf = (floor?: number) =>
    realms.getYaolingMijingZLLingquState(floor, realms.getTiliCount(pass), gxcs);
  return {
    free: CommonUtils.makeItemListArr(reward1)[0],
    st_Free: stateOf(freeFloor),
    num: String(gxcs),
    awards: CommonUtils.makeItemListArr(reward2),
    st_awards: stateOf(pubFloor),
    isBuy: buy !== 1,
  };
}
