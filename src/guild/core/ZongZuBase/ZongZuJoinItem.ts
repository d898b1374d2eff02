/*
 * Shows one guild of the joining list with its emblem, size, level and power, and applies to it
 * when the button is clicked.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { emblemOf } from './emblemOf';
import { roomOf } from './showGrowth';
import { type UnionApplyStruct, UnionSimpleStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';
import { ZongZuBaseCtrl } from './ZongZuBaseCtrl';

/** A guild to apply to. */
export class ZongZuJoinItem extends component<typeof ZongZuBase.ZongZuJoinItem>(
  'ZongZuBase',
  'ZongZuJoinItem',
) {
  /**
   * The click handler is attached once but reads this at the click, so a row that is given another
   * guild applies to the one it shows now.
   */
  #id = 0;

  override onConstruct(): void {
    this.applyBt.on(UIEvent.CLICK, () => ZongZuBaseCtrl.gInst().CS_30027(this.#id));
  }

  setData({ union, apply, num }: UnionApplyStruct): void {
    // An entry without a guild is drawn from a default struct instead of failing.
    const { id, name, level, flag, fight } = union ?? UnionSimpleStruct.create();
    this.#id = id;
    CommonManager.setZongZuIcon(this.emblem, emblemOf(flag));
    this.names.nameLb.text = name;
    this.names.countLb.text = `(${roomOf(num, level)})`;
    this.levelLb.text = `Lv.${level}`;
    this.powerLb.text = StringUtil.convertNumber(fight);
    this.applyCtrl.selectedIndex = apply;
  }
}
