import { StringUtil } from '@/core/utils/StringUtil';
import type { UIText } from '@/layer/text/UIText';
import { showHead } from '@/player/Rank/showPlayer';
import type { PlayerBaseStrut } from '@/protocol/structs';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { zoneMark } from './zoneMark';

/** A row that has the parts `foes`. */
interface BattleRow {
  readonly head0: HeadCom;
  readonly txt_leftserverName: UIText;
  readonly txt_leftName: UIText;
  readonly txt_leftpower: UIText;
  readonly head1: HeadCom;
  readonly txt_rightserverName: UIText;
  readonly txt_rightName: UIText;
  readonly txt_rightpower: UIText;
}

/** Shows who fought whom; the side of somebody unknown stays empty. */
export function showFoes(row: BattleRow, left: PlayerBaseStrut | null, right: PlayerBaseStrut | null): void {
  showSide(left, row.head0, row.txt_leftserverName, row.txt_leftName, row.txt_leftpower);
  showSide(right, row.head1, row.txt_rightserverName, row.txt_rightName, row.txt_rightpower);
}

function showSide(
  player: PlayerBaseStrut | null,
  head: HeadCom,
  zoneLb: UIText,
  nameLb: UIText,
  powerLb: UIText,
): void {
  if (player) showHead(head, player);
  else head.setIcon(0);
  zoneLb.text = zoneMark(player?.zoneId ?? 0);
  nameLb.text = player?.name;
  powerLb.text = player ? `战力:${StringUtil.convertNumber(player.fight)}` : '';
}
