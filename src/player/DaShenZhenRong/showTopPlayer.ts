/*
 * Fills one slot of the showcase from an entry of the ranking. Name, page and tap are set whether
 * or not there is a player, the model and the pets only if there is one.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ComDaShenZhenRongItem2 } from './ComDaShenZhenRongItem2';
import type { ComDaShenZhenRongItem5 } from './ComDaShenZhenRongItem5';
import type { StrengthRankStruct } from './DaShenZhenRong.messages';

/** One of the strongest players with his team; a tap opens his card. */
export function showTopPlayer(
  slot: ComDaShenZhenRongItem2 | ComDaShenZhenRongItem5,
  entry: StrengthRankStruct | undefined,
): void {
  const player = entry?.rank?.playerInfo;
  slot.c1.selectedPage = player ? 'taken' : 'empty';
  slot.txt_name.text = player?.name ?? '虚位以待';
  // Null for an empty slot, which has no card to open.
  slot.onClick(player ? () => RoleCtrl.gInst().CS_191(player.rid, player.zoneId) : null);
  if (!player || !entry) return;
  slot.spineComp.setSetting({ id: player.model });
  slot.list_yishou.show(entry.positionList, (row, seat) => {
    row.pet.setData(CommonUtils.yishouVoByStruct(seat));
  });
}
