/*
 * Runs the zone's side of the sky palace: who holds each platform, how far it has been advanced,
 * its log, and how long each player must rest. A request to fight goes through `challenge`, which
 * checks it, and `fight`, which plays the battle, hands over platform and title, sets the rest,
 * writes the log and tells everyone. Platforms belong to the zone and rests to the player, so a
 * defeat at one platform bars the player from all of them.
 */
import { structsOf } from '@zone/goods';
import { keepLatest } from '@zone/kit/keepLatest';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { enemyTeam, hasWon, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { passTitle } from '@/player/Setting/Setting.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GoodsList } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ladderOf, rankOf } from '../TiandiBang/ladder.zone';
import { Constant } from './constants';
import {
  CS_30503,
  CS_30505,
  SC_30502,
  SC_30504,
  SC_30506,
  type SkyBattleRecordStruct,
} from './LingXiao.messages';

interface Platform {
  readonly cfgId: number;
  holder: Player | undefined;
  stage: number;
  readonly log: Values<SkyBattleRecordStruct>[];
}

const { Lingxiao } = BuzhenType;
/**
 * The ids of the `ztm_007` rows with the reasons for a refusal. They look like message numbers but
 * are used as text ids here.
 */
const [RESTING, TOO_LOW] = [30_503, 30_504];
/** Nobody has won the last platform yet. */
const FREE = 6;
/**
 * Shown as the foe while a platform has no holder.
 */
const GUARD = { name: '守台仙将', seed: 3, level: 12 };
const MERIT = AttrNameConst.zhan_gong;
/** How far a player may want to lift his platform at once. */
const STAGES = [1, 5, 10];
const REWARDS: GoodsList = [[MERIT, 0, 50]];

/** Each is held by the last one who might have fought for it. */
const platforms = zoneState((zone) =>
  allRows('dzlx_223').map(({ cfgId, tdb }): Platform => {
    // Places count from 1 and the ladder from 0: a worst place of 5 picks index 4. A ladder too
    // short for that leaves the platform free.
    const holder = cfgId === FREE ? undefined : ladderOf(zone)[tdb - 1];
    // A platform that starts with a holder is at stage 1, a free one at 0.
    return { cfgId, holder, stage: Number(holder !== undefined), log: [] };
  }),
);
/** When the player may fight again. */
const rest = playerState(() => ({ end: 0 }));

export default (zone: Zone): void => {
  setFoe(zone, Lingxiao, (_, key) => platformOf(zone, key)?.holder ?? GUARD);
  zone.on(NProtoNum.CS_30501, (player) => {
    // The time sent along is the moment when the rest ends, not how long it lasts.
    const skyBattleList = platforms(zone).map(structOf);
    player.send(SC_30502, { time: rest(player).end, skyBattleList, rank: rankOf(player) });
  });
  zone.on(CS_30503, challenge);
  zone.on(CS_30505, (player, { cfgId }) => {
    player.send(SC_30506, { logList: platformOf(zone, cfgId)?.log ?? [] });
  });
};

function platformOf(zone: Zone, id: number): Platform | undefined {
  return platforms(zone).find(({ cfgId }) => cfgId === id);
}

function structOf({ cfgId, holder, stage }: Platform) {
  return { cfgId, playerBase: holder?.card ?? null, position: cfgId, stage };
}

function challenge(player: Player, { cfgId, upStage }: Of<typeof CS_30503>): void {
  const platform = platformOf(player.zone, cfgId);
  const rank = rankOf(player);
  // An unknown platform, one's own platform, or an amount other than 1, 5 or 10 is dropped without
  // an answer.
  if (!platform || platform.holder === player || !STAGES.includes(upStage)) return;
  // Rest is checked before the place, so a resting player is told of the rest even if his place is
  // too low as well. At the very second of `end` he may fight again.
  if (player.zone.time < rest(player).end) player.refuse(RESTING);
  else if (!rank || rank > (table('dzlx_223')[cfgId]?.tdb ?? 0)) player.refuse(TOO_LOW);
  else fight(player, platform, upStage);
}

function fight(player: Player, platform: Platform, upStage: number): void {
  const { zone } = player;
  // Takes the old holder now, since a victory overwrites `platform.holder` before `passTitle`
  // needs to know whose title it was.
  const { cfgId, holder } = platform;
  const own = ownTeam(player, Lingxiao);
  const enemy = holder ? ownTeam(holder, Lingxiao) : enemyTeam(player, Lingxiao, cfgId);
  const battle = recordBattle(zone, own, enemy, {
    system: UIConstEnum.lingxiao,
    details: { cfgId },
    rewards: structsOf(REWARDS),
  });
  // Counts for the task whether the battle is won or lost.
  report(player, TaskKind.Battle);
  if (hasWon(battle)) {
    // The amount is added to the stage: 25 with a choice of 10 becomes 35. A defeat leaves both
    // holder and stage as they are.
    Object.assign(platform, { holder: player, stage: platform.stage + upStage });
    player.grant(REWARDS);
    passTitle(table('dzlx_223')[cfgId]?.ch ?? 0, player, holder);
  }
  // A victory clears the rest; a defeat sets it to now plus the constant, 300 seconds in the
  // tables.
  rest(player).end = hasWon(battle) ? 0 : zone.time + numberIn(Constant.Rest);
  const pointData = own.warriors.map(({ site: position, gid: general }) => ({ position, general }));
  const record = { reportId: battle.battleUid, playerInfo: player.card, time: zone.time, pointData };
  // Comes after the stage has changed, so a victory is logged with the new stage and a defeat with
  // the unchanged one.
  keepLatest(platform.log, { stage: platform.stage, record });
  player.send(SC_690, battle);
  // Each player gets his own end of rest, because the client overwrites its `countDown` with this
  // message. The fighter's time would make everybody rest.
  for (const one of zone.players)
    one.send(SC_30504, { time: rest(one).end, skyBattleList: structOf(platform) });
}
