import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';
import { isIosHide } from '../common/hostText';

/** The way that leads nowhere in particular. */
const ANYWHERE = 9999;
/** The mark of systems that live as announced activities. */
const ACTIVITY = 2;

/** Leads to the system where something is to be had. */
export class WayBtn extends component<typeof Common.WayBtn>('Common', 'WayBtn', UIButton) {
  sysId = 0;

  override onConstruct(): void {
    this.on(UIEvent.CLICK, this.#go, this);
  }

  setData(sysId: number): void {
    this.sysId = sysId;
    const row = FuncOpenCtrl.gInst().getCfgById(sysId);
    this.visible = !row || !!row.ios || !isIosHide();
    this.title = row?.name ?? '';
    CommonManager.setWayIcon(this.wayIcon, row?.icon || sysId);
  }

  #go(): void {
    const { sysId } = this;
    if (sysId === ANYWHERE) {
      ViewMgr.gInst().showTips('请多积极参与游戏活动');
      return;
    }
    // A refusal leaves the player where he is.
    if (!FuncOpenCtrl.gInst().isOpen(sysId, true)) return;
    ViewMgr.gInst().closeAllExceptMainView();
    if (FuncOpenCtrl.gInst().getCfgById(sysId)?.or === ACTIVITY) openActivity(sysId);
    else ViewMgr.open(sysId);
  }
}

function openActivity(sysId: number): void {
  const activities = CustomActCtrl.gInst();
  if (activities.getActVoBySysId(sysId).length) ViewMgr.open(sysId);
  else if (activities.getEntryActs(sysId)) ViewMgr.open(sysId, { sysId });
  else ViewMgr.gInst().showTips('活动未开启');
}
