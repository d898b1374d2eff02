/*
 * Runs the server side of the demon spirit realms: daily stamina, fights, sweeps, boxes and two
 * monthly passes. A request is checked first, then paid for, and only then rewarded, after which
 * the client is sent the new state. Fights and sweeps share spendStamina, which also moves the
 * card pass on, while wins alone move the power pass. A spirit's level names the stage to be
 * fought next, and the stage row found from it decides the rewards.
 */
import { claimOnce } from '@zone/kit/claimOnce';
import { Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { dailyState, monthlyState, playerState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { formationOf, setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { enemyTeam, ownTeam, startBattle } from '@/battle/Fight/Fight.zone';
import { hundun_realm } from '@/core/enums/ComConst';
import { SPIRITS } from '@/growth/YaoLing/spirits';
import { award } from '@/player/Bag/Bag.zone';
import { giveLooks } from '@/player/Setting/Setting.zone';
import type { Of } from '@/protocol/message';
import { JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { spiritsOf, stageOf } from './realms';
import {
  CS_24201,
  CS_24203,
  CS_24205,
  CS_24207,
  CS_24209,
  CS_24211,
  SC_24200,
  SC_24202,
  SC_24208,
  SC_24210,
} from './YaoLingMiJing.messages';

/**
 * Bought stamina is added to the same daily counter as these six.
 */
const STAMINA_A_DAY = 6;
const FOR_SALE_A_DAY = 10;
const SPIRITS_FOR_BOX = 4;
const FIRE = 1;
const FLAME_FRAME = 3003;
const LEVEL_FOR_FRAME = 10;
const [CARD_PASS, POWER_PASS] = [8002, 8003];
/** Rows of the table of status texts. */
const [EXHAUSTED, CLOSED, UNWELCOME, UNBEATEN] = [24_201, 24_203, 24_205, 24_211];
const { yaolingMijing } = BuzhenType;

/**
 * Spirits start at level 1, the stage still to be beaten, so level 3 means that two stages are
 * won. The boxes are the ids of those already claimed.
 */
const realms = playerState(() => ({
  levels: new Map(SPIRITS.map(({ id }) => [id, 1])),
  boxes: [] as number[],
}));
const today = dailyState(() => ({ stamina: STAMINA_A_DAY, forSale: FOR_SALE_A_DAY }));
/** What moves the passes on. */
const month = monthlyState(() => ({ spent: 0, won: 0 }));

/**
 * Both passes differ only in their row, their table of steps and the count that moves them. A step
 * is reached when the points come up to its gxcs.
 */
const passFor = (id: number, steps: 'ylmjzl_271' | 'ylzl_271', pointsOf: (player: Player) => number) =>
  new Pass({
    name: rowIn(table('zl_010'), id).name,
    state: monthlyState,
    pointsOf,
    offersFor: () => [rowIn(table('zl_010'), id)],
    stepsFor: () =>
      allRows(steps).map(({ gxcs: at, reward1: free, reward2 }) => {
        // The paid reward is filed under the id of the offer, the same id by which stateOf asks
        // whether the pass is bought and how far its paid track is claimed.
        return { at, free, paid: { [id]: reward2 } };
      }),
  });
/**
 * Spent stamina counts here whether it went into a win, a loss or a sweep.
 */
const cardPass = passFor(CARD_PASS, 'ylmjzl_271', (player) => month(player).spent);
const powerPass = passFor(POWER_PASS, 'ylzl_271', (player) => month(player).won);

export default (zone: Zone): void => {
  zone.onDay(tell);
  // The foe grows by four levels with each level of the spirit: 8 at level 1, 16 at level 3. The
  // seed rests on element and spirit alone, so it stays the same from level to level.
  setFoe(zone, yaolingMijing, (player, spirit) => {
    const { name, element } = spiritBy(spirit) ?? { name: '', element: 1 };
    return { name, seed: 7 * element + spirit, level: 4 + 4 * levelOf(player, spirit) };
  });
  zone.on(CS_24201, buyStamina);
  zone.on(CS_24203, fight);
  zone.on(CS_24205, claimBox);
  // A claim that yields nothing is not answered.
  zone.on(CS_24207, (player) => {
    if (cardPass.claim(player).length) tellCardPass(player);
  });
  zone.on(CS_24209, (player) => {
    if (powerPass.claim(player).length) tellPowerPass(player);
  });
  zone.on(CS_24211, sweep);
  // Level 10 is reached by beating level 9, and every fire spirit has to be there.
  giveLooks(zone, [FLAME_FRAME], (player) =>
    spiritsOf(FIRE).every(({ id }) => levelOf(player, id) >= LEVEL_FOR_FRAME),
  );
  cardPass.serve(zone, tellCardPass);
  powerPass.serve(zone, tellPowerPass);
};

const spiritBy = (id: number) => SPIRITS.find((spirit) => spirit.id === id);
/**
 * An unknown spirit has level 0, below any that a known one can have.
 */
const levelOf = (player: Player, spirit: number) => realms(player).levels.get(spirit) ?? 0;
/**
 * Undefined when the table has no such stage; fight and sweep then stop before anything is checked
 * or spent.
 */
const stageNow = (player: Player, spirit: number): Row<'ylmjfb_271'> | undefined =>
  table('ylmjfb_271')[stageOf(spirit, levelOf(player, spirit))];

/**
 * The value sent for a spirit is the id of its stage row, not its level; the client looks the
 * level up in that row. Claimed boxes are kept in one list and are split by realm here.
 */
function tell(player: Player): void {
  const { levels, boxes } = realms(player);
  const { stamina, forSale } = today(player);
  player.send(SC_24200, {
    typeList: allRows('ylmjlx_271').map(({ bh: type, dyyl }) => ({
      type,
      ylCard: dyyl.map((key) => ({ key, value: stageOf(key, levels.get(key) ?? 1) })),
      giftList: boxes.filter((box) => table('ylmjbx_271')[box]?.mjlx === type),
    })),
    power: stamina,
    remainBuyTimes: forSale,
    cardToken: stateOf(player, cardPass, CARD_PASS),
    cardTokenProgress: month(player).spent,
    powerToken: stateOf(player, powerPass, POWER_PASS),
    powerTokenProgress: month(player).won,
  });
}

/**
 * Without an id claimedUpTo answers for the free track, with the id for the paid one.
 */
function stateOf(player: Player, pass: Pass, id: number) {
  return {
    qs: id,
    buy: Number(pass.isOpen(player, id)),
    endTime: player.zone.calendar.monthEnd,
    freeFloor: pass.claimedUpTo(player),
    pubFloor: pass.claimedUpTo(player, id),
  };
}

function tellCardPass(player: Player): void {
  player.send(SC_24208, { cardToken: stateOf(player, cardPass, CARD_PASS) });
}

function tellPowerPass(player: Player): void {
  player.send(SC_24210, { powerToken: stateOf(player, powerPass, POWER_PASS) });
}

function buyStamina(player: Player, { num }: Of<typeof CS_24201>): void {
  const day = today(player);
  // The charge stands last because it takes the jade: a number below 1 or above what is left for
  // sale must fail before it. Buying 3 of 10 leaves 7 for sale and adds 3 stamina.
  if (num < 1 || num > day.forSale || !player.charge([[JADE, 0, num * numberIn(Constant.StaminaPrice)]]))
    return;
  day.forSale -= num;
  day.stamina += num;
  player.send(SC_24202, { remainBuyTimes: day.forSale, power: day.stamina });
}

/** Takes what a fight or a sweep costs, or says why there is none. */
function spendStamina(player: Player, spirit: number): boolean {
  const realm = table('ylmjlx_271')[spiritBy(spirit)?.element ?? 0];
  const day = today(player);
  // A realm that isn't found counts as closed. The day is checked before the stamina, so a closed
  // realm says so even to a player who has none.
  if (!realm?.kq.includes(player.zone.calendar.weekday)) player.refuse(CLOSED);
  else if (!day.stamina) player.refuse(EXHAUSTED);
  else {
    day.stamina--;
    month(player).spent++;
    return true;
  }
  return false;
}

function fight(player: Player, { id }: Of<typeof CS_24203>): void {
  const stage = stageNow(player, id);
  if (!stage) return;
  // Has to come before spendStamina, or a team that is turned away would still pay.
  if (!isTeamAdmitted(player, id)) {
    player.refuse(UNWELCOME);
    return;
  }
  // Paid before the battle, so a loss costs stamina too, and leftCount below is already what
  // remains.
  if (!spendStamina(player, id)) return;
  const hasWon = startBattle(player, ownTeam(player, yaolingMijing), enemyTeam(player, yaolingMijing, id), {
    system: UIConstEnum.yaoLingMiJing_Main,
    details: { leftCount: today(player).stamina, id: stage.id },
    rewards: stage.reward2.map(([type, configId, num]) => ({ type, configId, num })),
  });
  if (hasWon) {
    player.grant(stage.reward2);
    month(player).won++;
    // The level rises only if the table holds a row right after this stage. Otherwise the spirit
    // stays where it is and can be beaten again for the same reward.
    if (table('ylmjfb_271')[stage.id + 1]) realms(player).levels.set(id, levelOf(player, id) + 1);
  }
  // Sent after a loss as well, since the stamina has changed.
  tell(player);
}

/** A realm admits one camp, and a few chaos pets. Until others are seated, those of the main line stand there. */
function isTeamAdmitted(player: Player, spirit: number): boolean {
  const { zdzy, tszy } = rowIn(table('ylmjlx_271'), spiritBy(spirit)?.element ?? 0);
  const seats = formationOf(player, yaolingMijing).teamList.flatMap(({ pointData }) => pointData);
  const camps = seats.map(({ general }) => rowIn(table('yishou_209'), general).zhenying);
  const chaosPets = camps.filter((camp) => camp >= hundun_realm);
  // Chaos pets are exempt from the camp rule but limited in number: with a tszy of 2, two of them
  // beside members of camp zdzy are admitted, a third is not.
  return chaosPets.length <= tszy && camps.every((camp) => camp === zdzy || camp >= hundun_realm);
}

function sweep(player: Player, { id }: Of<typeof CS_24211>): void {
  const stage = stageNow(player, id);
  if (!stage) return;
  // At level 1 nothing has been beaten yet. The refusal comes before spendStamina, so it is free.
  if (stage.mjdj === 1) player.refuse(UNBEATEN);
  else if (spendStamina(player, id)) {
    award(player, stage.reward1);
    tell(player);
  }
}

function claimBox(player: Player, { id }: Of<typeof CS_24205>): void {
  const box = table('ylmjbx_271')[id];
  if (!box) return;
  const { dyyl } = rowIn(table('ylmjlx_271'), box.mjlx);
  // The spirits of the realm are counted one by one: with a tj of 2 and levels 2, 2, 2 and 1 there
  // are three, one too few.
  const isEarned = dyyl.filter((spirit) => levelOf(player, spirit) >= box.tj).length >= SPIRITS_FOR_BOX;
  // The list of claimed boxes goes along with the claim, so that a second request for the same box
  // is not paid again.
  if (isEarned && claimOnce(player, realms(player).boxes, id, box.reward)) tell(player);
}
