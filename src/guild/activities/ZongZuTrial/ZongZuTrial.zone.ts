/*
 * Runs the server side of the guild trial: it answers the client's requests, settles a finished
 * trial and lets members claim milestones. Requests pass through inGuild, which hands the handlers
 * the player's guild, and the places and totals come from duel.zone.ts. The handlers share the
 * latest trial record and the trial state in beast.zone.ts. A finished trial must be paid before
 * that record moves on, because the damage is looked up through it.
 */
import { isNeighbour } from '@zone/core/neighbours';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import { Turn, type Zone } from '@zone/Zone';
import { DAY } from '@/core/time/duration';
import { sendMail } from '@/player/Email/Email.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type Guild, ifMember, onMember } from '../../core/ZongZuBase/Guilds.zone';
import { inGuild } from '../../core/ZongZuBase/ZongZuBase.zone';
import { latestTrial, trial, trialState } from './beast.zone';
import { damageOf, placesFor, standingsOf } from './duel.zone';
import { trialAt } from './trialAt';
import { CS_21009, SC_21002, SC_21004, SC_21006, SC_21008, SC_21010 } from './ZongZuTrial.messages';

/** A row of the table of status texts. */
const CLOSED = 21_003;

/** For the damage that a member has done. */
const milestones = new Rewards({
  name: '宗族试炼',
  state: trialState,
  reachedBy(player) {
    // The beast type comes from the latest trial and not from the clock, so the rows match the
    // damage, which is kept for that same trial. Damage equal to shz already reaches the row.
    const { type } = trialAt(latestTrial(player.zone).begin);
    return allRows('zzssjl_217').filter(({ lx, shz }) => lx === type && shz <= trial.damageOf(player));
  },
});

export default (zone: Zone): void => {
  onMember(zone, tell);
  zone.onDay(() => followTrials(zone), Turn.World);
  zone.onDay(ifMember(tell));
  zone.on(NProtoNum.CS_21001, inGuild(tell));
  zone.on(NProtoNum.CS_21003, inGuild(fight));
  zone.on(NProtoNum.CS_21005, inGuild(claim));
  zone.on(NProtoNum.CS_21007, inGuild(tellBattles));
  zone.on(CS_21009, inGuild(share));
};

function tell(player: Player, guild: Guild): void {
  const { type, begin, end } = trialAt(player.zone.time);
  const getList = milestones.claimedOf(player);
  player.send(SC_21002, { type, ...placesFor(player, guild), getList, openTime: begin, endTime: end });
}

function tellBattles(player: Player): void {
  player.send(SC_21008, { reportList: trial.reportsOf(player) });
}

/** After a trial its fighters get what their guild's place brings, also those who are away. */
function followTrials(zone: Zone): void {
  const latest = latestTrial(zone);
  // A trial is due from one full day after its begin. The flag is set before the mails go out, so
  // a second call in the same trial pays nobody twice.
  if (zone.time >= latest.begin + DAY && !latest.isPaid) {
    latest.isPaid = true;
    // Neighbours are skipped: their damage counts towards a guild's total, but they get no mail.
    for (const player of zone.players) if (!isNeighbour(player)) ifMember(pay)(player);
  }
  const { begin } = trialAt(zone.time);
  // This has to follow the payment, since pay still reads the damage and standings of the old
  // trial. While the begin is unchanged the record stays as it is, and isPaid with it.
  if (begin !== latest.begin) Object.assign(latest, { begin, isPaid: false });
}

function pay(player: Player, guild: Guild): void {
  // Damage done for a former guild is already taken off here: someone who did 500 before changing
  // guilds and nothing since has 0 and gets no mail.
  if (!damageOf(player)) return;
  const hasWon = standingsOf(guild).some(({ sectId, win }) => sectId === guild.id && win);
  // A winner gets the first row with sf 1, a loser the first row with any other sf. Two guilds
  // level on damage above 0 both count as winners.
  const prize = allRows('zzssph_217').find(({ sf }) => (sf === 1) === hasWon);
  const content = hasWon ? '你的宗族在试炼中胜出，特奉上奖励。' : '你的宗族在试炼中惜败，来日再战。';
  sendMail(player, { title: '宗族试炼', content }, prize?.reward);
}

function isOpen({ time }: Zone): boolean {
  return time <= trialAt(time).end;
}

function fight(player: Player, guild: Guild): void {
  if (!isOpen(player.zone)) {
    player.refuse(CLOSED);
    return;
  }
  // The fight must count for the current trial, so an older one is paid and replaced first, even
  // if the daily turn has not done so yet.
  followTrials(player.zone);
  if (!trial.fight(player)) return;
  player.send(SC_21004, placesFor(player, guild));
  report(player, TaskKind.GuildTrial);
}

function claim(player: Player): void {
  if (milestones.claimAll(player)) player.send(SC_21006, { getList: milestones.claimedOf(player) });
}

/** The type is the channel. */
function share(player: Player, _: Guild, { reportId, type }: Of<typeof CS_21009>): void {
  if (trial.share(player, reportId, type)) player.send(SC_21010, {});
}
