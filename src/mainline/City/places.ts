/*
 * Ties the clickable areas of the city to the red dot each shows and to what entering does. Most
 * places open one view straight away; the guild first asks whether it is unlocked and then picks
 * its view by membership.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** A building of the city. */
export interface Place {
  /** The building and its sign, which do the same. */
  readonly area: 'demonBtn' | 'yijieBtn' | 'btn_fuhua' | 'fssBt' | 'zongzuBt';
  readonly dot: ReddotKey;
  enter(): void;
}

export const PLACES: readonly Place[] = [
  {
    area: 'demonBtn',
    dot: ReddotEnum.jiuchongyaota_red,
    enter: () => ViewMgr.open(UIConstEnum.demon_tower),
  },
  { area: 'yijieBtn', dot: UIConstEnum.Yijie, enter: () => ViewMgr.open(UIConstEnum.Yijie) },
  {
    area: 'btn_fuhua',
    dot: ReddotEnum.fuhuaRed,
    enter: () => ViewMgr.open(UIConstEnum.fuhuaBase, UIConstEnum.fuhuaYeQian),
  },
  { area: 'fssBt', dot: UIConstEnum.fusangshu, enter: () => ViewMgr.open(UIConstEnum.fusangshu) },
  { area: 'zongzuBt', dot: UIConstEnum.zongzu, enter: enterGuild },
];

function enterGuild(): void {
  // Asked with the guild's own id, because the views opened below have ids of their own.
  if (!FuncOpenCtrl.gInst().isOpen(UIConstEnum.zongzu, true)) return;
  // Without role info, or with an empty or zero unionId, the player gets the list of guilds to
  // join.
  const isMember = RoleCtrl.gInst().getRoleInfo()?.unionId;
  ViewMgr.open(isMember ? UIConstEnum.zongzu_main : UIConstEnum.zongzu_join_list);
}
