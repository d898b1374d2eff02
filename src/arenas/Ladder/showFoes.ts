/*
 * Fills a row with the two sides of a battle. Each field is written whether the player is known or
 * not, so a row that is used again keeps nothing of the battle it showed before.
 */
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

/** Shows who fought whom, and how strong they were; the side of somebody unknown stays empty. */
export function showFoes(
  row: BattleRow,
  left: PlayerBaseStrut | null | undefined,
  right: PlayerBaseStrut | null | undefined,
): void {
  showSide(left, row.head0, row.txt_leftserverName, row.txt_leftName);
  showSide(right, row.head1, row.txt_rightserverName, row.txt_rightName);
  // For somebody unknown this hands on the null or undefined itself, so no strength of 0 is
  // claimed.
  row.txt_leftpower.text = left && `战力:${left.fight}`;
  row.txt_rightpower.text = right && `战力:${right.fight}`;
}

function showSide(
  player: PlayerBaseStrut | null | undefined,
  head: HeadCom,
  zoneLb: UIText,
  nameLb: UIText,
): void {
  if (player) showHead(head, player);
  else head.setIcon(0);
  // Zone 0 stands in for an unknown player, as `zoneMark` is called in either case.
  zoneLb.text = zoneMark(player?.zoneId ?? 0);
  nameLb.text = player?.name;
}
