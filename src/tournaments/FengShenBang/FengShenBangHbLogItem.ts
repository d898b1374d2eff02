/*
 * Fills one row of the red packet log in one of two layouts. Each public method first turns
 * tabCtrl to its page and then hands player and item to #show, which draws what both layouts have
 * in common.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { showHead } from '@/player/Rank/showPlayer';
import type { ItemStruct } from '@/protocol/ItemStruct';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ChampionRedPacket, ChampionRedReward } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { FengShenBangCtrl } from './FengShenBangCtrl';

/** What somebody has drawn from a packet, or the player from one of his. */
export class FengShenBangHbLogItem extends component<typeof FengShenBang.FengShenBangHbLogItem>(
  'FengShenBang',
  'FengShenBangHbLogItem',
) {
  showRecord({ baseInfo, reward }: ChampionRedReward): void {
    this.tabCtrl.selectedPage = 'all';
    this.#show(baseInfo, reward);
  }

  showPacket({ baseInfo, round, group, myReward }: ChampionRedPacket): void {
    this.tabCtrl.selectedPage = 'own';
    // The round's name is set for the 'own' layout alone; a row filled by showRecord leaves
    // roundLb untouched.
    this.roundLb.text = FengShenBangCtrl.gInst().getNameByRound(round, group);
    this.#show(baseInfo, myReward?.reward);
  }

  #show(player: PlayerBaseStrut | null, reward: ItemStruct | null | undefined): void {
    showHead(this.head, player);
    this.nameLb.text = player?.name;
    this.powerLb.text = `战力 ${StringUtil.convertNumber(player?.fight ?? 0)}`;
    // Without a reward the grid is hidden and not cleared, so visibility has to be set on each
    // call, also when the row is used again.
    this.grid.visible = Boolean(reward);
    if (reward) this.grid.setData(CommonUtils.makeItemListArr([reward])[0]);
  }
}
