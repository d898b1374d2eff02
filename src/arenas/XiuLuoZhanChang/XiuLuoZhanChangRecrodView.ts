/*
 * Shows the reports of attacks and defences in two lists, one for each tab. A press on a tab asks
 * the server for that kind and draws at once what is already held. The update event draws again
 * when the answer has been stored.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

/**
 * These numbers serve as the index of the tab, as the type sent to the server and as the key of
 * the stored reports, so they must change together.
 */
const ATTACKS = 0;
const DEFENCES = 1;

/** The player's attacks and defences. */
@OrvaneViewReg(UIConstEnum.xiuLuoZhanchang_recrod, LayerType.tipsLayer)
export class XiuLuoZhanChangRecrodView extends component<typeof XiuLuoZhanChang.XiuLuoZhanChangRecrodView>(
  'XiuLuoZhanChang',
  'XiuLuoZhanChangRecrodView',
) {
  override onConstruct(): void {
    this.btn_jingong.on(UIEvent.CLICK, () => this.#turnTo(ATTACKS));
    this.btn_fangshou.on(UIEvent.CLICK, () => this.#turnTo(DEFENCES));
  }

  open(tab = ATTACKS): void {
    this.tab.selectedIndex = tab;
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.XiuLuoZhanchang_Record_update, this.#draw, this);
    ReddotMgr.registerEvent(on, ReddotEnum.XiuLuoZhanchang_fangshouzhanbaoRed, this.btn_fangshou.redImg);
  }

  /** Asks again for what may have been lost with the line. */
  refresh(): void {
    XiuLuoZhanChangCtrl.gInst().CG31745(this.tab.selectedIndex);
  }

  #turnTo(type: number): void {
    XiuLuoZhanChangCtrl.gInst().CG31745(type);
    // Looking at the defences puts out their red dot, here and on the button of the main view.
    if (type === DEFENCES) ReddotMgr.setValue(ReddotEnum.XiuLuoZhanchang_fangshouzhanbaoRed, 0);
    this.#draw();
    // Only the answer tells that there are none.
    this.emptyTip.visible = false;
  }

  #draw(): void {
    const vo = XiuLuoZhanChangVo.gInst();
    const [attacks, defences] = [ATTACKS, DEFENCES].map((type) => vo.getRecordInfoByType(type));
    // Both lists are filled each time, whichever tab is open, but the tip for an empty list goes
    // by the open tab alone.
    this.list_jingong.show(attacks ?? [], (row, report) => row.setData(report));
    this.list_fangshou.show(defences ?? [], (row, report) => row.setData(report));
    this.emptyTip.visible = !vo.getRecordInfoByType(this.tab.selectedIndex).length;
  }
}
