/*
 * Draws a kind in the pictorial according to its entry in tujianData: veiled with a reward
 * showing, veiled without one, or clear. TuJianItem fills the card and handles taps on it, while
 * the card itself handles only its lens button.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { Collected } from '../YiShou/Collected';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import type { YiShouVo } from '../YiShou/YiShouVo';
import type * as YiShouBag from './YiShouBag.pkg';

/** A kind in the pictorial, veiled until its reward is taken. */
export class YsTuJianCard extends component<typeof YiShouBag.YsTuJianCard, UIButton>(
  'YiShouBag',
  'YsTuJianCard',
  UIButton,
) {
  /**
   * Kept from the last setData1 for the lens button, whose listener is set once, before any data
   * comes.
   */
  #camp = 0;

  override onConstruct(): void {
    this.card.form.selectedIndex = 1;
    this.lookBt.on(UIEvent.CLICK, (event: UIEvent) => {
      // Keeps the tap from reaching the list as well, where it would also take the reward or open
      // the other view.
      event.stop();
      ViewMgr.open(UIConstEnum.yishou_tujian_info, { vo: this.card.vo, camp: this.#camp });
    });
  }

  setData1(vo: YiShouVo, camp: number): void {
    this.#camp = camp;
    this.card.setData(vo);
    this.card.isShowlevelorRace(false);
    this.card.names.jieComp.visible = false;
    const state = YiShouCtrl.gInst().tujianData.get(vo.base_id);
    // Only a taken reward lifts the veil; a kind without an entry stays veiled too, but shows no
    // reward.
    this.maskBg.visible = state !== Collected.RewardTaken;
    CommonManager.setItemIconUrl(this.iconImg, AttrNameConst.xian_yu);
    this.rewardGroup.visible = state === Collected.RewardWaits;
  }
}
