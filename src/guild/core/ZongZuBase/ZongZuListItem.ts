/*
 * Fills one row of the guild list with emblem, name, level, member count, power and leader.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { emblemOf } from './emblemOf';
import { roomOf } from './showGrowth';
import { type UnionApplyStruct, UnionSimpleStruct } from './ZongZuBase.messages';
import type * as ZongZuBase from './ZongZuBase.pkg';

/** A guild of the server. */
export class ZongZuListItem extends component<typeof ZongZuBase.ZongZuListItem>(
  'ZongZuBase',
  'ZongZuListItem',
) {
  /**
   * The member count needs both num and level, as roomOf works from the two. An entry without a
   * guild falls back to a default struct, so the row still draws.
   */
  setData({ union, num }: UnionApplyStruct): void {
    const { name, level, flag, fight, leadName } = union ?? UnionSimpleStruct.create();
    CommonManager.setZongZuIcon(this.emblem, emblemOf(flag));
    this.nameLb.text = name;
    this.levelLb.text = `等级：${level}`;
    this.countLb.text = `成员：${roomOf(num, level)}`;
    this.powerLb.text = StringUtil.convertNumber(fight);
    this.leaderLb.text = `族长：${leadName}`;
  }
}
