/*
 * Fills one row of the goal list from a RankRewardVo. The row remembers who reached the goal
 * first, since the link handler is attached once at construction and has to find the player of the
 * latest setData. Without such a player the link is hidden, the head greyed and the time left
 * empty.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as Rank from './Rank.pkg';
import { RankCtrl } from './RankCtrl';
import type { RankRewardVo } from './RankRewardVo';
import { showHead } from './showPlayer';

/** A goal of a board, who reached it first, and what that brings. */
export class RankRewardItem extends component<typeof Rank.RankRewardItem>('Rank', 'RankRewardItem') {
  #first: PlayerBaseStrut | null = null;

  override onConstruct(): void {
    this.cardLb.on(UIEvent.LINK, () => {
      if (this.#first) RoleCtrl.gInst().CS_191(this.#first.rid, this.#first.zoneId);
    });
  }

  setData({ cfg, statue, playData, time }: RankRewardVo): void {
    this.#first = playData;
    this.cardLb.visible = playData !== null;
    this.goalLb.text = cfg.mbtj;
    this.nameLb.text = playData?.name ?? '虚位以待';
    this.timeLb.text = playData ? DateUtil.formatTime(time) : '';
    this.headCom.greyed = !playData;
    showHead(this.headCom, playData);
    // One handler serves all reward cells of the row. It names the board and not the goal, as the
    // button of RankRewardView does with the same request.
    const claim = Handler.create(this, () => RankCtrl.gInst().CS_1455(cfg.leixing), [], true);
    this.list.show(CommonUtils.makeItemListArr(cfg.reward), (cell, item) => {
      cell.setData(item, statue, false, claim);
    });
  }
}
