import { madeUpDamage } from '@zone/core/madeUpPets';
import { isNeighbour } from '@zone/core/neighbours';
import { damageIn, loneBeast } from '@zone/kit/DamageTrial';
import { mailRest } from '@zone/kit/mailRest';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { enemyTeam, hasWon, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { kindCalled } from '@/pets/YiShou/kinds';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type Guild, onLeave } from '../../core/ZongZuBase/Guilds.zone';
import { Constant } from './constants';
import { CAVES, PREY } from './prey';
import { BoxRewardStruct } from './ZongZuLieYao.messages';

export interface Boss {
  readonly id: number;
  readonly stage: number;
  /** What is left of it, from 1 down to 0. */
  health: number;
  readonly boxes: readonly BoxRewardStruct[];
}

interface Hunt {
  stage: number;
  /** Those of all stages so far. */
  readonly bosses: Boss[];
  /** What each member has done to them, the former ones left out. */
  readonly hurts: Map<Player, number>;
}

interface Blow {
  readonly damage: number;
  /** What it leaves of the boss. */
  readonly health: number;
}

const { zzdtLieyao } = BuzhenType;
/** What is left at least of a boss that still stands. */
const REMNANT = 0.01;
/** Made-up members leave the other boxes to those who play. */
const MOST_TAKEN = 5;

/** The stages whose reward the player has had, and the bosses of whose boxes he has opened one, in whatever guild. */
export const claimed = playerState(() => ({ stages: [] as number[], bosses: [] as number[] }));
const hunts = zoneState(() => new Map<Guild, Hunt>());

export default (zone: Zone): void => {
  setFoe(zone, zzdtLieyao, (player, id) => {
    const prey = PREY.find((one) => one.id === id);
    return prey && loneBeast(player, zzdtLieyao, prey.name, kindCalled(prey.beast));
  });
  onLeave(zone, (player, guild) => hunts(zone).get(guild)?.hurts.delete(player));
};

/** Guilds that have grown have hunted, too. */
export function huntOf(guild: Guild): Hunt {
  const known = hunts(guild.zone).get(guild);
  if (known) return known;
  const hunt = beginHunt(guild);
  while (hunt.stage < Math.min(guild.level, CAVES.length)) passStage(hunt, guild.members.filter(isNeighbour));
  return hunt;
}

function beginHunt(guild: Guild): Hunt {
  const hunt: Hunt = { stage: 0, bosses: [], hurts: new Map() };
  hunts(guild.zone).set(guild, hunt);
  openNextStage(hunt);
  return hunt;
}

function passStage(hunt: Hunt, hunters: readonly Player[]): void {
  for (const boss of hunt.bosses.filter(({ health }) => health)) {
    for (const hunter of hunters) {
      addHurt(hunt, hunter, madeUpDamage(hunter));
      takeBox(hunter, boss);
    }
    boss.health = 0;
  }
  openNextStage(hunt);
}

function addHurt({ hurts }: Hunt, member: Player, damage: number): void {
  hurts.set(member, (hurts.get(member) ?? 0) + damage);
}

function openNextStage(hunt: Hunt): void {
  hunt.stage++;
  const prey = PREY.filter(({ stage }) => stage === hunt.stage);
  hunt.bosses.push(...prey.map(({ id, stage }) => ({ id, stage, health: 1, boxes: closedBoxes() })));
}

function closedBoxes(): BoxRewardStruct[] {
  const num = numberIn(Constant.Boxes);
  return Array.from({ length: num }, (_, index) => BoxRewardStruct.create({ index: index + 1 }));
}

/** Says whether another stage is open now; after the last one the hunt begins anew. */
export function strike(guild: Guild, member: Player, boss: Boss, { damage, health }: Blow): boolean {
  const hunt = huntOf(guild);
  addHurt(hunt, member, damage);
  boss.health = health;
  if (hunt.bosses.some((one) => one.health)) return false;
  if (hunt.stage < CAVES.length) openNextStage(hunt);
  else {
    for (const one of guild.members) settle(one, hunt);
    beginHunt(guild);
  }
  return true;
}

function settle(member: Player, hunt: Hunt): void {
  if (!isNeighbour(member)) payRest(member, hunt);
  const { stages, bosses } = claimed(member);
  stages.length = bosses.length = 0;
}

/** The boxes and the rewards of stages that a member hasn't taken. */
function payRest(member: Player, { bosses }: Hunt): void {
  const { stages } = claimed(member);
  const rewards = allRows('zzlyjd_217').filter(({ jd }) => !stages.includes(jd));
  const boxes = bosses.flatMap((boss) => {
    const box = boss.boxes.find(({ memberId }) => !memberId);
    if (!box || hasBoxOf(member, boss)) return [];
    openBox(member, boss, box);
    return rowIn(table('zzlyjc_217'), box.rewardId).reward;
  });
  mailRest(member, '洞天猎妖', [...rewards.flatMap(({ reward }) => reward), ...boxes]);
}

/** The beast grows with whoever fights it, so that its guild shares only how much of its life is left. */
export function fightBoss(player: Player, boss: Boss): Blow {
  const beast = enemyTeam(player, zzdtLieyao, boss.id);
  const warriors = beast.warriors.map((one) => {
    const life = one.life * toughnessIn(boss.stage);
    return { ...one, life, left: Math.ceil(life * boss.health) };
  });
  const battle = recordBattle(
    player.zone,
    ownTeam(player, zzdtLieyao),
    { ...beast, warriors },
    {
      system: UIConstEnum.zongzu_dtLieYao,
      details: (_, fought) => ({ hurt: damageIn(fought) }),
    },
  );
  player.grant(goodsIn(Constant.Rewards));
  player.send(SC_690, battle);
  const damage = damageIn(battle);
  const [{ life } = { life: 1 }] = warriors;
  return { damage, health: hasWon(battle) ? 0 : Math.max(REMNANT, boss.health - damage / life) };
}

/** It takes two battles to bring down a boss of the first stage, and more in each of the next. */
function toughnessIn(stage: number): number {
  return 45 + 12 * stage;
}

/** Opens a box for a made-up member, if there is one for him. */
export function takeBox(member: Player, boss: Boss): BoxRewardStruct | undefined {
  const free = boss.boxes.filter(({ memberId }) => !memberId);
  if (hasBoxOf(member, boss) || boss.boxes.length - free.length >= MOST_TAKEN) return undefined;
  const box = free[member.id % free.length];
  if (box) openBox(member, boss, box);
  return box;
}

export function hasBoxOf(member: Player, { id }: Boss): boolean {
  return claimed(member).bosses.includes(id);
}

export function openBox(member: Player, boss: Boss, box: BoxRewardStruct): void {
  claimed(member).bosses.push(boss.id);
  const contents = Object.keys(table('zzlyjc_217')).length;
  const rewardId = 1 + ((boss.id + member.id * box.index) % contents);
  Object.assign(box, { memberId: member.id, name: member.role.name, rewardId });
}
