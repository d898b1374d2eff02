/*
 * Keeps the tabs in step with the current home screen and opens another home when its tab is
 * tapped. HOMES ties each tab to a system id and mostly a red dot. The selection is derived from
 * sysId in GlobalCtrl: registerEvent hooks refresh to two messages and runs it once, and a tap
 * ends in refresh too, whether or not goHome opened anything.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { fightType } from '@/core/server/fightType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { EventUtil } from '@/core/utils/EventUtil';
import type { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Common from './Common.pkg';
import { fetchHomes } from './fetchHomes';
import { HOMES } from './homes';

/** Who has cleared this stage may leave a running battle. */
const FREE_FROM_STAGE = 101209;

/** The foot of the game leads from one home screen to the other. */
@OrvaneViewReg(UIConstEnum.main_bottom, LayerType.mainBottomLayer)
export class MainBottomSkin extends component<typeof Common.MainBottomSkin>('Common', 'MainBottomSkin') {
  open(): void {
    // Not awaited, since the fetching waits for idle moments and the foot need not.
    void fetchHomes();
  }

  refresh(): void {
    // The order of HOMES must match the pages of tabCtrl; a system that is no home gives -1.
    this.tabCtrl.selectedIndex = HOMES.findIndex(({ id }) => id === GlobalCtrl.gInst().sysId);
    for (const { id, tab, dot } of HOMES) {
      const isOpen = FuncOpenCtrl.gInst().isOpen(id);
      this[tab].lockGroup.visible = !isOpen;
      if (dot) ReddotMgr.registerEvent(isOpen, dot, this[tab].redImg);
    }
  }

  registerEvent(on: boolean): void {
    for (const { tab, dot } of HOMES) {
      EventUtil.register(on, this[tab], EventUtil.TOUCH, this.#switch, this);
      // Only the removal happens here, because refresh adds the dots and knows which homes are
      // open.
      if (dot && !on) ReddotMgr.registerEvent(false, dot, this[tab].redImg);
    }
    GameWorld.control.register(on, MsgType.main_bottom_select_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.role_level_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.SCContent, this.#print, this);
    if (on) this.refresh();
  }

  #switch({ currentTarget }: UIEvent): void {
    const home = HOMES.find(({ tab }) => this[tab] === currentTarget);
    if (home && home.id !== GlobalCtrl.gInst().sysId) goHome(home.id);
    // The touch alone has selected the tab, wherever it leads.
    this.refresh();
  }

  #print(text: string): void {
    CommonUtils.print({ title: '后端返回提示字符串', arg: text });
  }
}

function goHome(id: number): void {
  if (!FuncOpenCtrl.gInst().isOpen(id, true)) return;
  // The order matters: isKeptInBattle shows a tip, so it is asked only while a battle runs.
  if (!fightType() || !isKeptInBattle()) ViewMgr.open(id);
}

function isKeptInBattle(): boolean {
  const stage = CommonUtils.getConstNum(FREE_FROM_STAGE);
  if (MainLineGuajiVo.gInst().getCurGuankaId() >= stage) return false;
  // A stage of 1010 becomes 1-10: 1010 / 1000 rounds down to 1, and the remainder is 10.
  const name = `${Math.floor(stage / 1000)}-${stage % 1000}`;
  ViewMgr.gInst().showTips(`通关${name}后可切出战斗,请耐心跟随指引行动哦`);
  return true;
}
