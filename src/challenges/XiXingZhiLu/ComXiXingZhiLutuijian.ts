/*
 * Fills a card with a recommended lineup: who cleared the stage and when, with which pets and with
 * which buffs. The pets are converted once, and the same array is both shown and kept on the card.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { RecommendLineup } from './XiXingZhiLu.messages';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** How somebody has cleared the stage. */
export class ComXiXingZhiLutuijian extends component<typeof XiXingZhilu.ComXiXingZhiLutuijian>(
  'XiXingZhilu',
  'ComXiXingZhiLutuijian',
) {
  /**
   * Replaced as a whole by setData, and readable from outside the card.
   */
  listData: readonly YiShouVo[] = [];

  setData(lineup: RecommendLineup): void {
    const { type, playerName, playerHead, playerHeadFrame, playerLevel, time, buff } = lineup;
    // Types count from 1 and pages from 0, so type 1 selects the first page.
    this.c1.selectedIndex = type - 1;
    this.nameLb.text = playerName;
    this.head.setData(playerHead, playerHeadFrame, playerLevel);
    this.timeLb.text = DateUtil.formatTime(time);
    this.listData = lineup.lineup.map(YiShouVo.createByStruct);
    this.list.show(this.listData, (cell, pet) => cell.setData(pet));
    this.list_buff.show(buff, (row, id) => row.setData(id));
  }
}
