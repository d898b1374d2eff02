/*
 * Draws the call of a guild from the values packed into the message, and lets a player without a
 * guild ask to join by its button.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { emblemOf } from '@/guild/core/ZongZuBase/emblemOf';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Chat from './Chat.pkg';
import type { ChatVo } from './ChatVo';
import { showWriter } from './showWriter';

/** A guild calls for members. */
export class ChatZongZuZmItem extends component<typeof Chat.ChatZongZuZmItem>('Chat', 'ChatZongZuZmItem') {
  setData(vo: ChatVo): void {
    showWriter(this, vo, false);
    const { id, flag, name, level } = guildIn(vo.content);
    CommonManager.setZongZuIcon(this.emblem, emblemOf(flag));
    this.nameLb.text = name;
    this.levelLb.text = `宗族：${level}级`;
    this.joinBt.onClick(() => join(id));
  }
}

/** Its values are joined by "_", which the name may have as well. */
function guildIn(content: string) {
  // The level is taken off the end, so what is left between is the name: "12_3_Red_Fox_5" gives id
  // 12, flag 3, name "Red_Fox" and level "5".
  const [id, flag, ...rest] = content.split('_');
  const level = rest.pop() ?? '';
  return { id: Number(id), flag: Number(flag), name: rest.join('_'), level };
}

function join(id: number): void {
  // Without role info the player counts as having no guild, and the request is sent.
  const { unionId = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
  if (!unionId) ZongZuBaseCtrl.gInst().CS_30027(id);
  else ViewMgr.gInst().showTips(unionId === id ? '您已在当前宗族内' : '您当前已有宗族');
}
