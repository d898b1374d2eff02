/*
 * Maps the buttons of a player's card to what they do and when they are offered. PlayerInfoSkin
 * walks the table, hides what isOffered refuses and calls run on a click. Friend and blacklist
 * buttons come in opposite pairs, so one of each pair shows at a time; the guild buttons depend on
 * the rights of the player's own job.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { LoginParams } from '@/core/start/LoginParams';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { rankOf } from '@/guild/core/ZongZuBase/ZongZuConst';
import { Config } from '@/tables/Config';
import { BETWEEN_FIGHTS } from '@/ui/framework/view/battleScreens';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { FriendType } from '../Friend/FriendConst';
import { FriendCtrl } from '../Friend/FriendCtrl';
import { tellSuccess } from '../Friend/tellSuccess';
import type { PlayerCard } from './PlayerCard';

export interface CardAction {
  /** By itself it is always offered. */
  isOffered?(rid: number, card: PlayerCard): boolean;
  run(rid: number, card: PlayerCard): void;
}

/**
 * A function rather than a constant, so the controller is fetched when an action needs it and not
 * while the module loads.
 */
const guild = () => ZongZuBaseCtrl.gInst();
const friends = () => FriendCtrl.gInst();

/** What the card offers, by its buttons. */
export const CARD_ACTIONS = {
  btn_lh: {
    isOffered: (rid) => !friends().isIn(FriendType.BLACK_LIST, rid),
    run: (rid) => friends().CS837([rid]),
  },
  btn_qxlh: {
    isOffered: (rid) => friends().isIn(FriendType.BLACK_LIST, rid),
    run: (rid) => friends().CS839([rid]),
  },
  btn_qc: { run: spar },
  btn_tjhy: {
    isOffered: (rid) => !friends().isIn(FriendType.FRIEND, rid),
    run: (rid) => tellSuccess(friends().CG827([rid]), '已发送申请好友'),
  },
  btn_schy: {
    isOffered: (rid) => friends().isIn(FriendType.FRIEND, rid),
    run: (rid) => friends().CG833([rid]),
  },
  btn_yqrb: { isOffered: mayInvite, run: (rid) => guild().CS_30033([rid]) },
  btn_qlzz: { isOffered: mayRemove, run: (rid) => guild().CS_30037(rid) },
  btn_zldb: { run: (_, card) => RoleCtrl.gInst().CS_2203(card) },
} satisfies Readonly<Record<string, CardAction>>;

function spar(rid: number): void {
  // PlayerInfoSkin is registered on this layer too; it still closes itself by id once run returns.
  ViewMgr.gInst().closeViewsByLayer(ViewMgr.gInst().tipsLayer, BETWEEN_FIGHTS);
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.qiecuo,
    deploymentStatus: BuzhenViewState.attack,
    skipArray: false,
    key: rid,
  });
}

function rights() {
  // Only undefined means that no job is known; a job numbered 0 is still looked up.
  const job = guild().myData?.personData.job;
  return job === undefined ? undefined : Config.zzzwqx_217[job];
}

/** Guilds belong to a zone. */
function mayInvite(_: number, { zoneId }: PlayerCard): boolean {
  const isMember = (RoleCtrl.gInst().getRoleInfo()?.unionId ?? 0) > 0;
  // Both zones are turned into strings, so 3 and '3' count as the same zone.
  return isMember && String(zoneId) === String(LoginParams.gInst().zoneid) && rights()?.yq === 1;
}

function mayRemove(rid: number): boolean {
  const member = guild().getMemDataById(rid);
  const own = rights();
  // The own post must be strictly lower than the member's rank: post 2 may remove rank 3, but not
  // rank 2. Somebody who isn't found among the members can't be removed.
  return member !== undefined && own?.kc === 1 && own.post < rankOf(member.job);
}
