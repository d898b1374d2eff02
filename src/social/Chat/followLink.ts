/*
 * Carries out what a tapped link in a chat line stands for. `followLink` looks its target up in
 * one table, and the entry takes what it needs, mostly a number in `content`, from the message.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { fightType } from '@/core/server/fightType';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { ChatVo } from './ChatVo';

type Follow = (vo: ChatVo) => void;

const { chat, zongzu_trial, hundun_trial, NorthFish_shilian } = UIConstEnum;
const { XianMoZhiZhan_porch, xianYuan_Qiang, xianYuan_lizeng } = UIConstEnum;

/** Links of notices, by their target. */
const LINKS: Readonly<Record<string, Follow>> = {
  // A line without a writer sends 0 for his id.
  qiecuo({ content, playerData, type }) {
    ViewMgr.close(chat);
    RoleCtrl.gInst().CS_199(Number(content), playerData?.rid ?? 0, type);
  },
  [zongzu_trial]: replayOf(zongzu_trial),
  [hundun_trial]: replayOf(hundun_trial),
  [NorthFish_shilian]: replayOf(NorthFish_shilian),
  // Refused during a fight; if the controller isn't found, nothing happens.
  [XianMoZhiZhan_porch]: ({ content }) => {
    if (fightType()) ViewMgr.gInst().showTips('战斗中无法加入队伍');
    else findInstance('XianMoZhiZhanCtrl')?.CG31625(Number(content));
  },
  [xianYuan_Qiang]: () => ViewMgr.open(xianYuan_Qiang),
  [xianYuan_lizeng]: () => {
    ViewMgr.open(xianYuan_lizeng);
    ViewMgr.close(chat);
  },
};

export function followLink(target: string, vo: ChatVo): void {
  // Unknown targets do nothing. The check for own keys keeps names like "toString" from reaching
  // an inherited function.
  if (Object.hasOwn(LINKS, target)) LINKS[target]?.(vo);
}

/**
 * Builds the entry for one system, as these differ only in the id they send.
 */
function replayOf(system: UIConstEnum): Follow {
  return ({ content }) => {
    GlobalCtrl.gInst().CS_707(system, Number(content));
    ViewMgr.close(chat);
  };
}
