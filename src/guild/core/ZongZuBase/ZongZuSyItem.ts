/*
 * Shows one inviting guild with emblem, name and power, and answers that guild alone. Both buttons
 * send CS_30035 with a list of one id, the same request that the view uses for the whole list.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { emblemOf } from './emblemOf';
import type { UnionSimpleStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** A guild that invites the player. */
export class ZongZuSyItem extends component<typeof ZongZuBase.ZongZuSyItem>('ZongZuBase', 'ZongZuSyItem') {
  /**
   * Set by setData before the buttons can mean anything; the click handlers read it late, so they
   * follow the row to another guild.
   */
  #id = 0;

  override onConstruct(): void {
    this.refuseBt.on(UIEvent.CLICK, () => ZongZuBaseCtrl.gInst().CS_30035([this.#id], 0));
    this.acceptBt.on(UIEvent.CLICK, () => ZongZuBaseCtrl.gInst().CS_30035([this.#id], 1));
  }

  setData({ id, name, flag, fight }: UnionSimpleStruct): void {
    this.#id = id;
    CommonManager.setZongZuIcon(this.emblem, emblemOf(flag));
    this.nameLb.text = name;
    this.powerLb.text = StringUtil.convertNumber(fight);
  }
}
