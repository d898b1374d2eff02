/*
 * Fills the parts that rows about a player have in common, whatever else the row holds, from one
 * player record.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import type { UIText } from '@/layer/text/UIText';
import type { PlayerBaseStrut } from '@/protocol/structs';
import type { HeadCom, HeadOwner } from '@/ui/widgets/heads/HeadCom';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';

interface PlayerRow {
  readonly head: HeadCom;
  readonly names: { readonly nameLb: UIText; readonly titleComp: TitleComp };
  readonly powerLb: UIText;
}

/** Head, name, title and power; a tap on the head of an owner opens his card. */
export function showPlayer(row: PlayerRow, player: PlayerBaseStrut, owner?: HeadOwner): void {
  const { nameLb, titleComp } = row.names;
  row.head.setData(player.head, player.headIcon, 0, owner);
  nameLb.text = player.name;
  // Visibility is set both ways, so a row that is used again for a player without a title hides
  // the old one.
  titleComp.visible = player.titleId > 0;
  if (player.titleId) titleComp.setData(player.titleId);
  row.powerLb.text = StringUtil.convertNumber(player.fight);
}
