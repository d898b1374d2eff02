/*
 * Shows an opponent and starts a challenge or a sweep against him. setData keeps his rank, which
 * both actions send to the server; the tickets and the player's own rank are read from
 * XiuLuoZhanChangVo.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { zoneMark } from '../Ladder/zoneMark';
import { buyTickets, hasPurchases } from './buyTickets';
import { isSeasonOver } from './isSeasonOver';
import { openCard } from './openCard';
import type { XiuLuoEnemy } from './XiuLuoZhanChang.messages';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';
import { XiuLuoZhanChangVo } from './XiuLuoZhanChangVo';

const MOST_SWEPT = 5;

/** An opponent on offer. One behind the player can be swept. */
export class ComXiuLuoZhanChangItem4 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem4>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem4',
) {
  #rank = 0;

  setData({ rank, playerData }: XiuLuoEnemy): void {
    // Leaves the card as it was, including the stored rank.
    if (!playerData) return;
    const { zoneId, name, fight, model } = playerData;
    const vo = XiuLuoZhanChangVo.gInst();
    const ownRank = vo.getMyRank();
    this.#rank = rank;
    this.txt_name.text = zoneMark(zoneId) + name;
    this.txt_rank.text = `排名：${rank}`;
    this.lab_power.text = StringUtil.convertNumber(fight);
    this.spineComp.person.setSetting({ id: model });
    // A smaller rank is better: at 20, rank 25 can be swept and rank 15 only challenged. An own
    // rank of 0 means unranked and always leads to a challenge.
    this.c1.selectedPage = ownRank > 0 && ownRank < rank ? 'sweep' : 'challenge';
    // With 3 tickets the title says 3, with 8 it says 5.
    this.btn_saodang.title = `扫荡 ${Math.min(MOST_SWEPT, vo.getChallgeNum())}次`;
    this.modelBtn.onClick(() => openCard(playerData));
    this.btn_challeng.onClick(this.#challenge, this);
    this.btn_saodang.onClick(this.#sweep, this);
  }

  #challenge(): void {
    if (isSeasonOver()) return;
    const vo = XiuLuoZhanChangVo.gInst();
    // Without tickets, buying comes first while purchases remain. Once there are none, the request
    // goes straight out, without the formation view.
    const isWithoutTicket = vo.getChallgeNum() === 0;
    if (isWithoutTicket && hasPurchases()) buyTickets();
    else if (isWithoutTicket || vo.getJumpState() === 1) {
      // The second argument tells the two requests apart: 0 challenges, 1 sweeps.
      if (!refusedInBattle()) XiuLuoZhanChangCtrl.gInst().CG31743(this.#rank, 0);
    } else {
      // The rank travels as the key, so the formation view knows whom the attack is meant for.
      BuzhenCtrl.gInst().openBuzhenViewByType({
        buzhenType: BuzhenType.xiuluozhanchang,
        deploymentStatus: BuzhenViewState.attack,
        key: this.#rank,
      });
    }
  }

  #sweep(): void {
    if (isSeasonOver()) return;
    // Any number of tickets above 0 is enough, even below the five of a full sweep.
    if (XiuLuoZhanChangVo.gInst().getChallgeNum()) XiuLuoZhanChangCtrl.gInst().CG31743(this.#rank, 1);
    else ViewMgr.gInst().showTips('扫荡次数不足');
  }
}
