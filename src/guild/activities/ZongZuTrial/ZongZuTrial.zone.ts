import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { formationOf, setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { enemyTeam, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { speak } from '@/social/Chat/Chat.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Guild, onMember } from '../../core/ZongZuBase/Guilds.zone';
import { inGuild } from '../../core/ZongZuBase/ZongZuBase.zone';
import { BEASTS } from './beasts';
import { achieved, placesFor, standingsOf } from './duel.zone';
import { trialAt } from './trialAt';
import { CS_21009, SC_21002, SC_21004, SC_21006, SC_21008, SC_21010 } from './ZongZuTrial.messages';

const { zzdssShiLian } = BuzhenType;
/** A row of the table of status texts, and one of the table of notices. */
const CLOSED = 21_003;
const SHARED_TRIAL = 4901;
/** So many of a player's battles are kept, the best ones. */
const KEPT = 10;
const MIDDLE_SEAT = 2;
const DAMAGE = 1;
/** The beast outlives everybody. */
const TOUGHNESS = 10_000;

export default (zone: Zone): void => {
  setFoe(zone, zzdssShiLian, beastFor);
  onMember(zone, tell);
  zone.onDay(inGuild(beginDay));
  zone.on(NProtoNum.CS_21001, inGuild(tell));
  zone.on(NProtoNum.CS_21003, inGuild(fight));
  zone.on(NProtoNum.CS_21005, inGuild(claim));
  zone.on(NProtoNum.CS_21007, inGuild(tellBattles));
  zone.on(CS_21009, inGuild(share));
};

function tell(player: Player, guild: Guild): void {
  const { type, begin, end } = trialAt(player.zone.time);
  const { getList } = achieved(player);
  player.send(SC_21002, { type, ...placesFor(player, guild), getList, openTime: begin, endTime: end });
}

function tellBattles(player: Player): void {
  player.send(SC_21008, { reportList: achieved(player).reports });
}

/** After a trial its fighters get what their guild's place brings. */
function beginDay(player: Player, guild: Guild): void {
  const state = achieved(player);
  if (!isOpen(player.zone) && state.damage && !state.isPaid) {
    const hasWon = standingsOf(guild).some(({ sectId, win }) => sectId === guild.id && win);
    const prize = Object.values(table('zzssph_217')).find(({ sf }) => (sf === 1) === hasWon);
    const content = hasWon ? '你的宗族在试炼中胜出，特奉上奖励。' : '你的宗族在试炼中惜败，来日再战。';
    sendMail(player, { title: '宗族试炼', content }, prize?.reward);
    state.isPaid = true;
  }
  tell(player, guild);
}

function isOpen({ time }: Zone): boolean {
  return time <= trialAt(time).end;
}

/** It grows with the pets that challenge it. */
function beastFor(player: Player) {
  const { type } = trialAt(player.zone.time);
  const { ssmz: name, ssmodel: general } = table('zzsssl_217')[type];
  const level = Math.max(1, ...seatsOf(player).map(({ feature }) => feature?.level ?? 1));
  const feature = { star: 1, level, skin: 0, skinStar: 0 };
  return { name, seed: type, level, beast: { position: MIDDLE_SEAT, general, generalOnlyKey: 0, feature } };
}

function fight(player: Player, guild: Guild): void {
  const { zone } = player;
  if (!isOpen(zone)) {
    player.refuse(CLOSED);
    return;
  }
  const state = achieved(player);
  const best = state.reports[0]?.damage ?? 0;
  const battle = recordBattle(zone, ownTeam(player, zzdssShiLian), beastTeam(player), {
    system: UIConstEnum.zongzu_trial,
    isTrial: true,
    details: (_, fought) => ({ damage: damageIn(fought), change: damageIn(fought) > best }),
  });
  const damage = damageIn(battle);
  const record = {
    reportId: battle.battleUid,
    playerInfo: player.card,
    time: zone.time,
    pointData: seatsOf(player),
  };
  state.reports = [...state.reports, { damage, record }].sort((a, b) => b.damage - a.damage).slice(0, KEPT);
  state.damage += damage;
  player.send(SC_690, battle);
  player.send(SC_21004, placesFor(player, guild));
  report(player, TaskKind.GuildTrial);
}

function seatsOf(player: Player) {
  return formationOf(player, zzdssShiLian).teamList[0]?.pointData ?? [];
}

function beastTeam(player: Player) {
  const { type } = trialAt(player.zone.time);
  const { might = 1 } = BEASTS[type - 1] ?? {};
  const beast = enemyTeam(player, zzdssShiLian, type);
  const warriors = beast.warriors.map((warrior) => {
    return { ...warrior, life: warrior.life * TOUGHNESS, attack: warrior.attack * might };
  });
  return { ...beast, warriors };
}

/** What the attackers have done. */
function damageIn({ battleCountStruct = [] }: Values<SC_690>): number {
  const counts =
    battleCountStruct[0]?.generalCountStruct?.flatMap(({ countStruct = [] }) => countStruct) ?? [];
  return counts
    .filter(({ countType }) => countType === DAMAGE)
    .reduce((sum, { countValue = 0 }) => sum + countValue, 0);
}

function claim(player: Player): void {
  const { damage, getList } = achieved(player);
  const { type } = trialAt(player.zone.time);
  const earned = Object.values(table('zzssjl_217')).filter(({ id, lx, shz }) => {
    return lx === type && shz <= damage && !getList.includes(id);
  });
  if (!earned.length) return;
  getList.push(...earned.map(({ id }) => id));
  award(
    player,
    earned.flatMap(({ reward }) => reward),
  );
  player.send(SC_21006, { getList });
}

/** The type is the channel. */
function share(player: Player, _: Guild, { reportId, type }: Of<typeof CS_21009>): void {
  if (!achieved(player).reports.some(({ record }) => record?.reportId === reportId)) return;
  speak(player, type, String(reportId), SHARED_TRIAL);
  player.send(SC_21010, {});
}
