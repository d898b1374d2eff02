/*
 * Answers requests to activate, register, temper and raise artefacts, and keeps what a player owns
 * in one map of changeable records. Requests are checked before anything is paid or changed; raise
 * then writes the record and returns the artefact's strength for the reply. gainsOf reads the same
 * records together with the tables: a share of its result strengthens the pets, and the whole is
 * told on request. Some requests that do not apply end without a reply.
 */
import { type Goods, GoodsKind, ITEM } from '@zone/goods';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { type AttributeList, attrCombin, scaled } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import {
  CS_10301,
  CS_10303,
  CS_10305,
  CS_10307,
  CS_10309,
  CS_10321,
  SC_10302,
  SC_10304,
  SC_10306,
  SC_10308,
  SC_10310,
  SC_10322,
  Tempering,
} from './Fabao.messages';
import { gainOfStage, MATERIALS } from './growing';

/**
 * steps runs from 0 to 4, and the fifth payment turns into a star. A manual of 0 means registered
 * and undefined means not, so it has to be compared with undefined, not tested for truth.
 */
interface Artefact {
  star: number;
  /** The steps paid towards the next star. */
  steps: number;
  stage: number;
  /** What the stage has had of each material. */
  fed: Map<number, number>;
  /** Its level in the pictorial; none before it is registered. */
  manual?: number;
}

/** The master's gift to a newcomer. */
export const GIFT = 1;
/**
 * Has to match the number of rows that the table holds for one star; the payment at index 4
 * completes it.
 */
const STEPS_OF_A_STAR = 5;
/** A row of the table of status texts. */
const FED_ENOUGH = 10_307;
/** In hundredths of a percent. */
const WHOLE = 10_000;

/** A player's artefacts by their ids. */
export const ownedBy = playerState(
  () => new Map<number, Artefact>([[GIFT, { star: 0, steps: 0, stage: 0, fed: new Map() }]]),
);

export default (zone: Zone): void => {
  zone.on(CS_10301, activate);
  zone.on(CS_10303, register);
  zone.on(CS_10305, raisePage);
  zone.on(CS_10307, temper);
  zone.on(CS_10309, stepUp);
  zone.on(CS_10321, tellTotals);
  strengthen(zone, UIConstEnum.fabao, (player) =>
    [...ownedBy(player)].map(([id, artefact]) => shareOfPets(gainsOf(id, artefact))),
  );
};

export function progressOf({ fed }: Artefact) {
  return [...fed].map(([type, process]) => ({ type, process }));
}

/**
 * At pinzhi 4, star 3, stage 2 and page 1 this is 4 * (400 + 1800 + 300 + 50) = 10200. Steps and
 * partial feeding do not count, and registering a page at 0 leaves the strength as it was.
 */
export function strengthOf(id: number, { star, stage, manual = 0 }: Artefact): number {
  return artefactRow(id).pinzhi * (400 + 600 * star + 150 * stage + 50 * manual);
}

const artefactRow = (id: number) => rowIn(table('fabao_250'), id);

/**
 * Takes the star as a position among the artefact's rows, so these must run from star 0 without
 * gaps. A star below 0 or above the highest counts as not awakened.
 */
export function isAwakened(id: number, star: number): boolean {
  const rows = allRows('fbxj_250').filter(({ fabao }) => fabao === id);
  return rows[star]?.sfjx === 1;
}

/** Raises an artefact, and the player's pets with it; says how strong it is then. */
function raise(player: Player, id: number, values: Partial<Artefact>): number {
  const artefact = ownedBy(player).get(id);
  // An owned artefact is changed in place, so a caller that already holds it reads the new values
  // afterwards, as temper and stepUp do for their replies. Without one a fresh record is made,
  // which is how activate grants an artefact while passing no values.
  const raised = Object.assign(artefact ?? { star: 0, steps: 0, stage: 0, fed: new Map() }, values);
  ownedBy(player).set(id, raised);
  tellStrength(player);
  return strengthOf(id, raised);
}

function activate(player: Player, { weaponId }: Of<typeof CS_10301>): void {
  const cost = table('fabao_250')[weaponId]?.cost;
  if (!cost || ownedBy(player).has(weaponId)) return;
  // Checked ahead because the artefact is granted before the cost is charged.
  if (!player.canPay(cost)) {
    player.refuse(Refusal.NotEnough);
    return;
  }
  player.send(SC_10302, { weaponId, strength: raise(player, weaponId, {}) });
  player.charge(cost);
}

function register(player: Player, { weaponId }: Of<typeof CS_10303>): void {
  const artefact = ownedBy(player).get(weaponId);
  if (!artefact || artefact.manual !== undefined) return;
  player.send(SC_10304, { weaponId, strength: raise(player, weaponId, { manual: 0 }) });
}

/** The page follows the artefact's star. */
function raisePage(player: Player, { weaponId }: Of<typeof CS_10305>): void {
  const { manual, star = 0 } = ownedBy(player).get(weaponId) ?? {};
  if (manual === undefined || manual >= star) return;
  raise(player, weaponId, { manual: star });
  player.send(SC_10306, { weaponId, manualLevel: star });
}

function temper(player: Player, { weaponId, opType, costType }: Of<typeof CS_10307>): void {
  const artefact = ownedBy(player).get(weaponId);
  if (!artefact) return;
  const stages = allRows('fbsj_250').filter(({ sj_type }) => sj_type === artefactRow(weaponId).sj_type);
  // The last stage has a row of needs too, but no stage after it, so nothing is lacking there and
  // the request is refused.
  const needs = stages[artefact.stage + 1] ? (stages[artefact.stage]?.sjtj ?? []) : [];
  // Reads the fed amounts anew at each call, so it tells the remainder both before and after
  // feeding.
  const missing = ([material, amount]: readonly [number, number]) =>
    amount - (artefact.fed.get(material) ?? 0);
  const lacking = needs.filter((need) => costType.includes(need[0]) && missing(need) > 0);
  if (!lacking.length) {
    player.refuse(FED_ENOUGH);
    return;
  }
  const cost = lacking.map((need): Goods => {
    const [material] = need;
    const most = opType === Tempering.Once ? 1 : Math.max(1, heldBy(player, material));
    // Capped by the remainder: with 24 needed, 20 fed and 10 held, feeding all takes 4. The stage
    // is not overfed, which the later test for exactly 0 relies on.
    return [ITEM, material, Math.min(most, missing(need))];
  });
  if (!player.charge(cost)) return;
  for (const [, material, count] of cost)
    artefact.fed.set(material, (artefact.fed.get(material) ?? 0) + count);
  const isFull = needs.every((need) => missing(need) === 0);
  const strength = raise(player, weaponId, isFull ? { stage: artefact.stage + 1, fed: new Map() } : {});
  const stageProcessInfo = progressOf(artefact);
  player.send(SC_10308, { weaponId, stageProcessInfo, strength, stateLevel: artefact.stage });
}

function stepUp(player: Player, { weaponId }: Of<typeof CS_10309>): void {
  const artefact = ownedBy(player).get(weaponId);
  if (!artefact) return;
  const { star, steps } = artefact;
  const row = allRows('fbsxjd_250').filter(isStepTo(weaponId, star + 1))[steps];
  const isLast = steps === STEPS_OF_A_STAR - 1;
  // The charge stands last, so a missing row at the highest star or an awakening that still has to
  // wait costs nothing.
  if (!row || (isLast && !mayReach(player, weaponId, star + 1)) || !player.charge(row.cost)) return;
  const strength = raise(player, weaponId, isLast ? { star: star + 1, steps: 0 } : { steps: steps + 1 });
  player.send(SC_10310, { weaponId, starStage: artefact.steps, startLevel: artefact.star, strength });
}

const isStepTo = (id: number, wanted: number) => (row: Row<'fbsxjd_250'>) =>
  row.fabao === id && row.star === wanted;

/** The first awakened star has to wait for its day. */
function mayReach({ zone }: Player, id: number, star: number): boolean {
  const isFirst = isAwakened(id, star) && !isAwakened(id, star - 1);
  return !isFirst || zone.calendar.openDays >= numberIn(Constant.FirstDayOfAwakening);
}

function heldBy(player: Player, item: number): number {
  return player.zone.keeperOf(GoodsKind.Item).count(player, item);
}

/** What every pet has of an artefact's attributes, or of a law form's. */
export function shareOfPets(gains: AttributeList): AttributeList {
  return scaled(gains, numberIn(Constant.ShareOfPets) / WHOLE);
}

/** Of its stars, the steps to them and what tempering has fed it, all of which the stages of that raise. */
function gainsOf(id: number, { star, steps, stage, fed }: Artefact): AttributeList {
  const { pinzhi, sj_type } = artefactRow(id);
  const stars = allRows('fbxj_250').filter((row) => row.fabao === id && row.star <= star);
  // At star 3 with 2 steps paid, this takes the rows of stars 1 to 3 and steps 0 and 1 of star 4.
  const paid = allRows('fbsxjd_250').filter(
    (row) => row.fabao === id && (row.star <= star || (row.star === star + 1 && row.id % 10 < steps)),
  );
  // The fed amounts are cleared with each new stage, so what earlier stages ate is taken from
  // their needs in the table. Editing those needs also changes the gains of players who are
  // already past them.
  const past = allRows('fbsj_250').filter((row) => row.sj_type === sj_type && row.jie < stage);
  const eaten = [...past.flatMap(({ sjtj }) => sjtj), ...fed].map(([material, count]): AttributeList => {
    const { attribute = 0, value = 0 } = MATERIALS.find((one) => one.id === material) ?? {};
    return [[attribute, value * count]];
  });
  const gains = [...stars.map(({ tjsx }) => tjsx), ...paid.map(({ c_sx }) => c_sx), ...eaten].flat();
  // At pinzhi 5 and stage 4 the factor is 1 + 3 * 4 / 100 = 1.12.
  return scaled(gains, 1 + gainOfStage(pinzhi, stage) / 100);
}

function tellTotals(player: Player, { weaponId }: Of<typeof CS_10321>): void {
  const artefact = ownedBy(player).get(weaponId);
  if (!artefact) return;
  const totals = attrCombin([gainsOf(weaponId, artefact)]);
  // Rounded last, after the percentage, and told in full rather than as the share of the pets.
  const kVLongValue = totals.map(([key, value]) => ({ key, value: Math.round(value) }));
  player.send(SC_10322, { weaponId, kVLongValue });
}
