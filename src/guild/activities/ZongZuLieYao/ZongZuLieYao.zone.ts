/*
 * Runs the guild hunt on the zone's side: it takes requests from guild members, changes the hunt
 * that their guild shares and tells the clients. The hunt itself lives with the guild, while
 * challenges and purchases are counted for each player and day. A challenge passes from the fight
 * to the strike on the boss and then to a message for each member, with the whole hunt following
 * when a stage is over. Requests are checked before anything is spent or handed out.
 */
import { isNeighbour } from '@zone/core/neighbours';
import { claimOnce } from '@zone/kit/claimOnce';
import { keepTold } from '@zone/kit/keepTold';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { dailyState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { type Guild, guildOf, ifMember, onMember } from '../../core/ZongZuBase/Guilds.zone';
import { inGuild } from '../../core/ZongZuBase/ZongZuBase.zone';
import { Constant } from './constants';
import { type Boss, claimed, fightBoss, hasBoxOf, huntOf, openBox, strike } from './hunt.zone';
import * as messages from './ZongZuLieYao.messages';

/** Rows of the table of status texts. */
enum HuntRefusal {
  Defeated = 30101,
  NoChallenge = 30102,
  BoxTaken = 30103,
}

const CHALLENGES = 3;

/**
 * Both counts start anew each day, so unused purchases do not carry over.
 */
export const today = dailyState(() => ({ used: 0, bought: 0 }));

export default (zone: Zone): void => {
  // A guild of made-up members alone has nothing to remember yet.
  onMember(zone, (player, guild) => {
    if (!isNeighbour(player)) tell(player, guild);
  });
  zone.onMorning(ifMember(tell));
  zone.on(NProtoNum.CS_30101, inGuild(tell));
  zone.on(messages.CS_30103, inGuild(open));
  zone.on(messages.CS_30105, inGuild(claim));
  zone.on(messages.CS_30107, inGuild(challenge));
  zone.on(NProtoNum.CS_30109, inGuild(buy));
  zone.on(NProtoNum.CS_30111, inGuild(tellHurts));
  keepTold(
    zone,
    (player) => {
      const guild = guildOf(player);
      // Without a guild there is no damage list to tell.
      return guild && hurtsIn(guild);
    },
    (player, hurtList) => player.send(messages.SC_30112, { hurtList }),
  );
};

function tell(player: Player, guild: Guild): void {
  const { stage, bosses } = huntOf(guild);
  player.send(messages.SC_30102, {
    stage,
    bossList: bosses.map((boss) => structOf(boss, player)),
    stepRewardSet: claimed(player).stages,
    challengeTime: challengesOf(player),
    hurtList: hurtsIn(guild),
  });
}

/** Its boxes are listed, closed ones too, once it is defeated. */
function structOf(boss: Boss, member: Player) {
  const { id, health } = boss;
  const rewards = health ? [] : boxesFor(member, boss);
  // Health is a share of 1 and is rounded up: 0.004 becomes 1 percent, so a boss that still lives
  // never shows 0.
  return { id, hpPer: Math.ceil(100 * health), state: Number(health > 0), rewards };
}

/** A box that he has opened in another guild stands beside them: there is none left for him. */
function boxesFor(member: Player, boss: Boss): readonly messages.BoxRewardStruct[] {
  const { boxes } = boss;
  // The list as it stands would make the client offer him a box that he cannot have. The added
  // entry is in a copy, so the boss keeps its own boxes.
  const isElsewhere = hasBoxOf(member, boss) && boxes.every(({ memberId }) => memberId !== member.id);
  return isElsewhere ? [...boxes, messages.BoxRewardStruct.create({ memberId: member.id })] : boxes;
}

export function challengesOf(player: Player) {
  const { used, bought } = today(player);
  // After one purchase and two battles 3 + 1 - 2 = 2 challenges are left.
  return { key: CHALLENGES + bought - used, value: bought };
}

function hurtsIn(guild: Guild) {
  // The entries are spread into a new array first, so sorting leaves the hunt's own order alone.
  const hurts = [...huntOf(guild).hurts].sort(([, a], [, b]) => b - a);
  return hurts.map(([{ id: memberId }, hurt]) => ({ memberId, hurt }));
}

function tellHurts(player: Player, guild: Guild): void {
  player.send(messages.SC_30112, { hurtList: hurtsIn(guild) });
}

function challenge(player: Player, guild: Guild, { id }: Of<typeof messages.CS_30107>): void {
  const boss = huntOf(guild).bosses.find((one) => one.id === id);
  // An unknown boss is refused like a defeated one, and neither costs a challenge.
  if (!boss?.health) player.refuse(HuntRefusal.Defeated);
  else if (challengesOf(player).key <= 0) player.refuse(HuntRefusal.NoChallenge);
  else {
    today(player).used++;
    // The strike changes the boss and reports whether the stage ended with it, so it has to come
    // before the members are told.
    const isStageOver = strike(guild, player, boss, fightBoss(player, boss));
    tellStrike(guild, boss, isStageOver);
    player.send(messages.SC_30108, { challengeTime: challengesOf(player) });
    report(player, TaskKind.GuildHunt);
  }
}

/** A new stage changes everything. */
export function tellStrike(guild: Guild, boss: Boss, isStageOver: boolean): void {
  for (const member of guild.members) {
    // Built for each member separately, since the boxes listed can differ between them.
    member.send(messages.SC_30100, { bossStruct: structOf(boss, member) });
    if (isStageOver) tell(member, guild);
  }
}

function buy(player: Player): void {
  const day = today(player);
  // The limit is checked before the charge, and the purchase counts only once the charge has
  // succeeded.
  if (day.bought >= numberIn(Constant.Purchases)) player.refuse(Refusal.NotForSale);
  else if (player.charge(goodsIn(Constant.Price))) {
    day.bought++;
    player.send(messages.SC_30110, { challengeTime: challengesOf(player) });
  }
}

function open(player: Player, guild: Guild, { id, index }: Of<typeof messages.CS_30103>): void {
  // Only a defeated boss is found, so boxes cannot be opened while it lives.
  const boss = huntOf(guild).bosses.find((one) => one.id === id && !one.health);
  const box = boss?.boxes.find((one) => one.index === index);
  // The next hunt takes the boxes of the last one away.
  if (!boss || !box || box.memberId || hasBoxOf(player, boss)) {
    player.refuse(HuntRefusal.BoxTaken);
    return;
  }
  // The box is opened first, so that the message names its owner and the award follows the reward
  // that it now holds.
  openBox(player, boss, box);
  guild.tell(messages.SC_30104, { id, rewards: box });
  award(player, rowIn(table('zzlyjc_217'), box.rewardId).reward);
}

function claim(player: Player, guild: Guild, { step }: Of<typeof messages.CS_30105>): void {
  const bosses = huntOf(guild).bosses.filter(({ stage }) => stage === step);
  const gift = allRows('zzlyjd_217').find(({ jd }) => jd === step);
  // The check for an empty list matters: no boss of an unreached stage would be found alive, and
  // its reward could be claimed.
  if (!gift || !bosses.length || bosses.some(({ health }) => health)) return;
  // The player's list of claimed stages decides, so a second claim for the same step gets neither
  // goods nor an answer.
  if (claimOnce(player, claimed(player).stages, step, gift.reward)) player.send(messages.SC_30106, { step });
}
