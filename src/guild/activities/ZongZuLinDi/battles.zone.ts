/*
 * Runs the fights for territories on the zone. challenge checks season, hour, attacks and target,
 * fight takes the attack and deals out goods and task progress, and attack holds the battle and
 * settles who owns the land. attack checks none of those conditions itself, so whoever calls it
 * has to. Counts of attacks are kept by day, reports by player.
 */
import type { Team } from '@zone/battle/Team';
import type { Wounds } from '@zone/battle/wounds';
import { structsOf } from '@zone/goods';
import { keepLatest } from '@zone/kit/keepLatest';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { enemyTeam, hasWon, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { Guild } from '../../core/ZongZuBase/Guilds.zone';
import { inGuild } from '../../core/ZongZuBase/ZongZuBase.zone';
import { Constant as ZongZuLieYaoConstant } from '../ZongZuLieYao/constants';
import { Constant } from './constants';
import { guardsOf } from './guards';
import { isFightTime } from './isFightTime';
import { LingdiType } from './LingdiType';
import {
  areAllied,
  FULL,
  hold,
  isSeason,
  leave,
  type Territory,
  TerritoryRefusal,
  tellPost,
  tellTerritory,
  territoryAt,
} from './territories.zone';
import { CS_21303, SC_21312, SC_21314, type TerritoryReportStruct } from './ZongZuLinDi.messages';

const { zzLingDi } = BuzhenType;
const ATTACKS = 5;
/** A defence that holds is weaker afterwards, but never weaker than this. */
const [WEAKENING, WEAKEST] = [20, 40];

const reportsOf = playerState(() => [] as Values<TerritoryReportStruct>[]);
/**
 * Each day starts with 5 attacks and 5 to buy. After one purchase the pair is 6 and 4.
 */
export const attacksOf = dailyState(() => ({ challengeNum: ATTACKS, buyNum: ATTACKS }));

export default (zone: Zone): void => {
  // Names the opponent for a territory: the holder if there is one, otherwise guards of its kind.
  // An unknown id is treated as zhongji, so there is an opponent even then.
  setFoe(zone, zzLingDi, (_, id) => {
    const { holder, kind = LingdiType.zhongji } = territoryAt(zone, id) ?? {};
    return holder ?? { name: rowIn(table('zzld_217'), kind).name, ...guardsOf(kind) };
  });
  zone.on(CS_21303, inGuild(challenge));
  zone.on(NProtoNum.CS_21311, buyAttack);
  zone.on(NProtoNum.CS_21313, (player) => player.send(SC_21314, { reportList: reportsOf(player) }));
};

function buyAttack(player: Player): void {
  const attacks = attacksOf(player);
  // The charge stands last on purpose: with nothing left to buy, the check ends before any goods
  // are taken.
  if (attacks.buyNum <= 0 || !player.charge(goodsIn(ZongZuLieYaoConstant.Price))) return;
  attacks.buyNum--;
  attacks.challengeNum++;
  player.send(SC_21312, attacks);
}

function challenge(player: Player, _guild: Guild, { territoryId }: Of<typeof CS_21303>): void {
  const territory = territoryAt(player.zone, territoryId);
  if (!territory) return;
  // Used last, after season, hour and attacks, so a player out of attacks is told that first,
  // whatever the target.
  const isTarget = territory.kind !== LingdiType.zhuanshu && !areAllied(territory, player);
  if (!isSeason(player.zone)) player.refuse(TerritoryRefusal.SeasonOver);
  else if (!isFightTime(player.zone.time)) player.refuse(TerritoryRefusal.Night);
  else if (attacksOf(player).challengeNum <= 0) player.refuse(TerritoryRefusal.NoAttack);
  else if (isTarget) fight(player, territory);
  else {
    // The player's map may be behind, for example if an ally has just taken the land, so the
    // refusal is followed by the territory's present state.
    player.refuse(TerritoryRefusal.Changed);
    tellTerritory(player.zone, territory);
  }
}

function fight(player: Player, territory: Territory): void {
  const attacks = attacksOf(player);
  // Taken before the battle and not given back on a defeat.
  attacks.challengeNum--;
  const battle = attack(player, territory);
  // The battle's record carries these goods in either case, but they are granted only on a win.
  if (hasWon(battle)) player.grant(goodsIn(Constant.Conquest));
  // Comes after attack, which may have ended the old post and begun a new one.
  tellPost(player);
  player.send(SC_21312, attacks);
  report(player, TaskKind.Battle);
  report(player, TaskKind.AttackTerritory);
  if (hasWon(battle)) report(player, TaskKind.HoldTerritory);
}

/** Whoever attacks leaves his former post; who wins holds the territory as strong as the battle has left him. */
export function attack(player: Player, territory: Territory): Values<SC_690> {
  // Read before the battle, so that the reports below still name the former holder after hold has
  // run.
  const { id, kind, holder, health } = territory;
  const wounds: Wounds = new Map();
  const own = ownTeam(player, zzLingDi);
  // A held territory is defended by the holder's own team for this kind of battle, a free one by
  // the opponent set up through setFoe.
  const defence = holder ? ownTeam(holder, zzLingDi) : enemyTeam(player, zzLingDi, id);
  const battle = recordBattle(player.zone, own, weakened(defence, health), {
    system: UIConstEnum.ZongZuLinDi_Main,
    wounds,
    details: { type: kind },
    rewards: structsOf(goodsIn(Constant.Conquest)),
  });
  player.send(SC_690, battle);
  // Done for winners and losers alike, and before hold, so that nobody has two posts at once.
  leave(player);
  const isWon = hasWon(battle);
  const left = lifeOf(own, wounds);
  if (isWon) hold(player, territory, left);
  else {
    // A defence at 100 drops to 80, 60 and 40 with each attack it withstands, and then stays at
    // 40.
    territory.health = Math.max(WEAKEST, health - WEAKENING);
    tellTerritory(player.zone, territory);
  }
  // Whoever loses is entered with 0. A defender who wins is entered with the strength after the
  // loss above, so 80 rather than 100.
  const entry = {
    time: player.zone.time,
    reportId: battle.battleUid,
    player: { playerInfo: player.card, maxHp: FULL, curHp: isWon ? left : 0 },
    bePlayer: { playerInfo: holder?.card, type: kind, maxHp: FULL, curHp: isWon ? 0 : territory.health },
  };
  keepLatest(reportsOf(player), { ...entry, isWin: isWon });
  // The holder gets the same entry with the result turned round; the attacker stays under player
  // in both. Guards have no holder and so get no report.
  if (holder) keepLatest(reportsOf(holder), { ...entry, isWin: !isWon });
  return battle;
}

/**
 * Works on copies, so the holder's own team stays as it was. At a health of 80 of 100, a warrior
 * with 1500 life enters with 1200.
 */
function weakened(team: Team, health: number): Team {
  const warriors = team.warriors.map((warrior) => {
    return { ...warrior, left: Math.round((warrior.life * health) / FULL) };
  });
  return { ...team, warriors };
}

/** What is left of a team, of a hundred. */
function lifeOf({ warriors }: Team, wounds: Wounds): number {
  // Wounds are shares of life. A warrior without an entry counts as 1, that is unhurt.
  const lives = warriors.map(({ guid = 0 }) => wounds.get(guid) ?? 1);
  // The average over the team: shares of 1, 0.5 and 0 give 50. The lower limit of 1 keeps a winner
  // from holding land with no strength at all.
  return Math.max(1, Math.round((FULL * lives.reduce((sum, life) => sum + life, 0)) / lives.length));
}
