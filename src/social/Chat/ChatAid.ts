/*
 * Fills the card of a request for aid from the member's id alone, so the request itself is looked
 * up afresh on each `setData`.
 */
import { showHelp } from '@/guild/core/ZongZuYuanZhu/showHelp';
import { showRequest } from '@/guild/core/ZongZuYuanZhu/showRequest';
import { ZongzuYuanZhuVo } from '@/guild/core/ZongZuYuanZhu/ZongzuYuanZhuVo';
import { component } from '@/layer/layout/component';
import type * as Chat from './Chat.pkg';

/** The aid that a member of the guild asks for. */
export class ChatAid extends component<typeof Chat.ChatAid>('Chat', 'ChatAid') {
  setData(memberId: number, isOwn: boolean): void {
    showRequest(this, ZongzuYuanZhuVo.gInst().getInfo(memberId));
    const page = showHelp(this, memberId);
    // `showHelp` runs for an own request as well; only the page it returns gives way to 'own'.
    this.helpCtrl.selectedPage = isOwn ? 'own' : page;
  }
}
