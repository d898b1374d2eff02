/*
 * Picks the component for a chat row. The two special gids are tested before the writer, so they
 * win even when playerData is there; a missing message, or a writer without a rid, gets the system
 * row.
 */
import { ChatGid } from './ChatConst';
import { ChatItem } from './ChatItem';
import { ChatPacktItem } from './ChatPacktItem';
import { ChatSysItem } from './ChatSysItem';
import type { ChatVo } from './ChatVo';
import { ChatZongZuZmItem } from './ChatZongZuZmItem';

/** The address of the component that shows a message. */
export function lineFor(vo: ChatVo | undefined): string {
  if (vo?.gid === ChatGid.ZongZuRecruit) return ChatZongZuZmItem.URL;
  if (vo?.gid === ChatGid.ZongZuHongBao) return ChatPacktItem.URL;
  return vo?.playerData?.rid ? ChatItem.URL : ChatSysItem.URL;
}
