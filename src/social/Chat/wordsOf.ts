import { parseMarkup } from '@/layer/text/parseMarkup';
import type { Run } from '@/layer/text/Run';
import { Config } from '@/tables/Config';
import { BroadCastManager } from '@/ui/framework/text/BroadCastManager';
import type { ChatVo } from './ChatVo';
import { withEmoji } from './withEmoji';

/** Notices whose content only says what their link is about. */
const LINKS = [2011, 2021, 4010, 4011, 4901, 5401];
/** A notice with two names. */
const BOND = 5201;

/** What a message says. Markup counts in notices alone, and never in what players have typed or are called. */
export function wordsOf({ gid, content, playerData }: ChatVo): Run[] {
  const notice = Config.guangbo_207[gid]?.notice2 ?? '';
  if (gid === BOND) return withEmoji(parseMarkup(bondOf(notice, content, playerData?.name)));
  return withEmoji(LINKS.includes(gid) ? parseMarkup(notice) : [{ text: content, marks: {} }]);
}

/** The names are joined by "_", which both may have. The first is the writer's own. */
function bondOf(notice: string, names: string, writer = ''): string {
  if (!writer || !names.startsWith(`${writer}_`)) return BroadCastManager.fill(notice, names);
  return BroadCastManager.repText(notice, [writer, names.slice(writer.length + 1)]);
}
