/*
 * Turns the picture of the guild's ground into a menu: clicks on buildings and on the leader open
 * views, and red dots are bound to the same buttons. The owner of the component drives the rest
 * from outside, with setData for banners and leader, glow for the effects and registerEvent for
 * the dots. The territory has a handler of its own, since its view depends on the season.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { findInstance } from '@/layer/classes';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { emblemOf } from './emblemOf';
import type { MemberStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** The ground before the hall: a building for all that members do together, and their leader. */
export class ZongZuYard extends component<typeof ZongZuBase.ZongZuYard>('ZongZuBase', 'ZongZuYard') {
  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'zongzuBg');
    for (const [button, id] of this.#ways) button.on(UIEvent.CLICK, () => ViewMgr.open(id));
    this.lingdiBt.on(UIEvent.CLICK, openTerritory);
  }

  /**
   * Pairs a button with the view it opens; a new building with a plain view needs one more line
   * here. The const assertion keeps the pairs as tuples, so that the loop gets a button and an id
   * with their own types.
   */
  get #ways() {
    return [
      [this.leader, UIConstEnum.zongzu_member],
      [this.jisiBt, UIConstEnum.zongzu_jisi],
      [this.hongbaoBt, UIConstEnum.zongzu_hongbao],
      [this.lieyaoBt, UIConstEnum.zongzu_dtLieYao],
      [this.trialBt, UIConstEnum.zongzu_trial],
    ] as const;
  }

  /** The incense and the light behind the leader. */
  glow(on: boolean): void {
    if (on) {
      this.smoke.setUIEff(231);
      this.halo.setUIEff(232);
    } else for (const effect of [this.smoke, this.halo]) effect.clearSpineEff();
  }

  registerEvent(on: boolean): void {
    // Some dots go by the id of a view and others by a ReddotEnum, so the key must be the one
    // under which the dot is reported. The leader carries the dot of zongzu_info, although his
    // click opens zongzu_member.
    ReddotMgr.registerEvent(on, UIConstEnum.zongzu_jisi, this.jisiBt.redImg);
    ReddotMgr.registerEvent(on, UIConstEnum.zongzu_hongbao, this.hongbaoBt.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.zongzu_dtlieyao, this.lieyaoBt.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.zongzu_trial, this.trialBt.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.zongzuLingdiRed, this.lingdiBt.redImg);
    ReddotMgr.registerEvent(on, UIConstEnum.zongzu_info, this.leader.redImg);
  }

  /** While there is no leader, the last one stays. */
  setData(flag: number, leader: MemberStruct | undefined): void {
    // Comes before the check for a leader, so both banners follow a change of emblem even when
    // name and figure stay as they are.
    for (const banner of [this.flag0, this.flag1]) CommonManager.setZongZuIcon(banner, emblemOf(flag));
    if (!leader?.info) return;
    this.leader.nameLb.text = `族长 ${leader.info.name}`;
    this.leader.roleSpine.setSetting({ id: leader.info.model });
  }
}

/** Outside of a season there is something else to see. */
function openTerritory(): void {
  if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.ZongZuLinDi_Main, true)) return;
  const season = findInstance('ZongZuLinDiVo');
  // If no ZongZuLinDiVo instance is found, season is undefined and the choice falls to the view
  // for a closed territory, as it does outside of a season.
  ViewMgr.open(season?.saiJiIsOpen() ? UIConstEnum.ZongZuLinDi_Main : UIConstEnum.ZongZuLinDi_NotOpen);
}
