import { zoneMark } from '@/arenas/Ladder/zoneMark';
import { component } from '@/layer/layout/component';
import { showPerson } from './showPerson';
import type { PlayerInfo } from './WanJieBaZhu.messages';
import type * as WanJieBaZhu from './WanJieBaZhu.pkg';

/** In which match a fighter stands. */
export interface MatchRecord {
  readonly pkId: number;
}

/** A fighter in the bracket, or the place of one. */
export class WanJieBaZhuHead extends component<typeof WanJieBaZhu.WanJieBaZhuHead>(
  'WanJieBaZhu',
  'WanJieBaZhuHead',
) {
  record: MatchRecord | undefined;

  setData(player: PlayerInfo | undefined, record: MatchRecord | undefined, isLeft: boolean): void {
    this.record = record;
    this.c1.selectedPage = player ? 'filled' : 'empty';
    this.c2.selectedPage = isLeft ? 'first' : 'second';
    showPerson(this.head, player);
    this.nameLb.text = player?.name;
    this.serLb.text = player && zoneMark(player.zoneid);
    this.winLb1.text = this.winLb2.text = player?.winNum;
  }

  /** He has won all his matches. */
  crown(player: PlayerInfo | undefined, record: MatchRecord | undefined): void {
    this.setData(player, record, true);
    this.winLb1.text = this.winLb2.text = '';
  }
}
