/*
 * Fills the head, names, renown and title of a chat row. The player's own id decides the side, and
 * the result lets the caller style the rest of the row to match.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import type { PageController } from '@/layer/pages/PageController';
import type { UIText } from '@/layer/text/UIText';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { RenownComp } from '@/ui/widgets/heads/RenownComp';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';
import { PlayerData } from './Chat.messages';
import type { ChatVo } from './ChatVo';

interface Names {
  readonly nameLb: UIText;
  readonly renownComp: RenownComp;
  readonly titleComp: TitleComp;
}

interface Line {
  readonly tabCtrl: PageController;
  readonly head: HeadCom;
  readonly names0: Names;
  readonly names1: Names;
}

/** Shows who has written a line, on his side of the chat, and says whether it is the player himself. */
export function showWriter(line: Line, { playerData }: ChatVo, hasTitle = true): boolean {
  // A message without a writer gets a default record, so the row is still filled and nothing is
  // left from its last use.
  const { rid, zoneId, name, headId, headUi, level, titleid, militaryRank } =
    playerData ?? PlayerData.create();
  const isOwn = rid === RoleCtrl.gInst().getRoleInfo()?.heroId;
  // Page 0 is 'other' and page 1 'own', in the order that `line` declares.
  line.tabCtrl.selectedIndex = Number(isOwn);
  line.head.setData(headId, headUi, level, { playerId: rid, zoneId });
  // The other side's list keeps its old contents, which is harmless while tabCtrl hides it.
  const { nameLb, renownComp, titleComp } = isOwn ? line.names1 : line.names0;
  nameLb.text = name;
  renownComp.visible = militaryRank > 0;
  if (militaryRank) renownComp.setData(militaryRank);
  titleComp.visible = hasTitle && titleid > 0;
  if (titleComp.visible) titleComp.setData(titleid);
  return isOwn;
}
