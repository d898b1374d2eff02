import type { Player } from '@zone/Player';
import { numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { all_realm, item_type } from '@/core/enums/ComConst';
import type { Of } from '@/protocol/message';
import type { GeneralStrut } from '@/protocol/structs';
import { rowIn } from '@/tables/rowIn';
import type { Row } from '@/tables/Tables';
import { Constant } from '../constants';
import { PetCost, type PetCosts } from '../PetCost';
import { CS_511, CS_515, CS_10005, SC_512, SC_516, SC_10006 } from '../YiShou.messages';
import { forOwn, kindOf, mayGive, petsOf, removePets, tellStrength } from '../YiShou.zone';

/**
 * Has to agree with the client's LAST_IMMORTAL_STAR. A pet with 20 stars still goes by steps, to
 * its 21st.
 */
const LAST_IMMORTAL = 20;
const IMMORTAL_STEPS = 4;
/** The sub-kind of items that stand in for pets. */
const STAND_IN = 3;

type Given = Pick<Of<typeof CS_511>, 'lossList' | 'itemList'>;
type Cost = Partial<Pick<ReturnType<typeof starRow>, 'item' | 'hero'>>;

/** Stars, the immortal steps between the late ones, and the stages of chaos pets. */
export default (zone: Zone): void => {
  zone.on(CS_511, forOwn(raiseStar));
  zone.on(CS_515, forOwn(takeStep));
  zone.on(CS_10005, forOwn(raiseStage));
};

const starRow = (star: number) => rowIn(table('ysstar_209'), star);

function raiseStar(player: Player, pet: GeneralStrut, given: Of<typeof CS_511>): void {
  const isTop = pet.star >= kindOf(pet).max_star;
  // pay comes last because it takes the goods as soon as it succeeds; a check after it could
  // refuse what is already paid.
  if (isTop || isImmortal(pet) || !pay(player, pet, starRow(pet.star), given)) return;
  pet.star++;
  tellStar(player, pet);
}

function isImmortal({ star }: GeneralStrut): boolean {
  return star >= numberIn(Constant.FirstImmortalStar) && star <= LAST_IMMORTAL;
}

/** The client shows the new power with the star, and the attributes after it. */
function tellStar(player: Player, pet: GeneralStrut): void {
  const { guid, star } = pet;
  tellStrength(player, [pet]);
  player.send(SC_512, { guid, star, strength: pet.strength });
}

function takeStep(player: Player, pet: GeneralStrut, { godLevel, ...given }: Of<typeof CS_515>): void {
  // The row is that of the star ahead: with 15 stars, step 2 is 100 × 16 + 2 = 1602.
  const row = table('ysxj_209')[100 * (pet.star + 1) + godLevel];
  const isOpen = isImmortal(pet) && pet.star < kindOf(pet).max_star;
  if (!row || !isOpen || pet.godLevel.includes(godLevel) || !pay(player, pet, row, given)) return;
  pet.godLevel = [...pet.godLevel, godLevel];
  // Steps may come in any order, as only their number counts. The fourth one at 15 stars makes it
  // 16 with no steps taken, and the answer below already carries the new star.
  if (pet.godLevel.length === IMMORTAL_STEPS) Object.assign(pet, { star: pet.star + 1, godLevel: [] });
  const { guid, star: starLevel, awakeLevel } = pet;
  player.send(SC_516, { guid, awakeLevel, starLevel, godLevel });
  tellStrength(player, [pet]);
}

function raiseStage(player: Player, pet: GeneralStrut, { lossList }: Of<typeof CS_10005>): void {
  // An empty cost marks the last stage, and a stage without a row counts the same.
  const hero = table('yshysj_209')[pet.hundunStage]?.ysxh ?? [];
  if (!hero.length || !pay(player, pet, { hero }, { lossList, itemList: [] })) return;
  pet.hundunStage++;
  player.send(SC_10006, { guid: pet.guid, newStageLevel: pet.hundunStage });
}

/** Takes what the player gives, if it is what the growth costs. */
function pay(player: Player, pet: GeneralStrut, { item = [], hero = [] }: Cost, given: Given): boolean {
  const pets = materialsIn(given, hero, pet, player);
  const standIns = given.itemList.map(({ itemId, itemNum }) => [1, itemId, itemNum] as const);
  // Items are charged before pets are removed, so a refused charge costs no pet.
  if (!pets || !player.charge([...item, ...standIns])) return false;
  removePets(player, pets);
  return true;
}

/**
 * The ids of the pets that a player gives for the growth of another, or null if they don't pay its cost to the last
 * entry, together with the items that stand in for pets.
 */
function materialsIn(
  { lossList, itemList }: Given,
  costs: PetCosts,
  pet: GeneralStrut,
  player: Player,
): number[] | null {
  const ids = lossList.flatMap(({ guid }) => guid);
  if (ids.includes(pet.guid) || !mayGive(player, ids) || itemList.some(({ itemNum }) => itemNum < 1))
    return null;
  // What is left of each stack is shared by all entries and counts down, so that no unit pays
  // twice.
  const standIns = itemList.map(({ itemId, itemNum: left }) => ({ item: table('daoju_201')[itemId], left }));
  const isPaid = costs.every(([kind, star, count], entry) => {
    const given = (lossList[entry]?.guid ?? []).flatMap((id) => petsOf(player).get(id) ?? []);
    let missing = count - given.length;
    for (const stack of standIns.filter(({ item }) => standsIn(item, kind, star, pet))) {
      // For two pets with one given, 1 is missing, and a stack of 3 gives 1 and keeps 2. With too
      // many pets given, missing is negative; the 0 keeps the stack from growing, and the entry
      // fails below.
      const taken = Math.max(0, Math.min(stack.left, missing));
      stack.left -= taken;
      missing -= taken;
    }
    return missing === 0 && given.every((other) => fits(other, kind, star, pet));
  });
  // The payment has to be exact: units left over or lists beyond the last entry refuse it as a
  // whole.
  return isPaid && standIns.every(({ left }) => !left) && lossList.length <= costs.length ? ids : null;
}

const campOf = (pet: GeneralStrut) => kindOf(pet).zhenying;

function fits(other: GeneralStrut, kind: PetCost, star: number, pet: GeneralStrut): boolean {
  // A star of 0 in the cost lets pets with any number of stars through.
  if (star && other.star !== star) return false;
  if (kind === PetCost.SameKind) return other.gid === pet.gid;
  return kind === PetCost.Any || campOf(other) === campOf(pet);
}

function standsIn(
  item: Row<'daoju_201'> | undefined,
  kind: PetCost,
  star: number,
  pet: GeneralStrut,
): boolean {
  if (item?.leixing !== item_type.cost || item.leixing2 !== STAND_IN || item.star !== star) return false;
  // Copies of the pet itself can't be replaced by items.
  if (kind === PetCost.SameKind) return false;
  return kind === PetCost.Any || item.realm === all_realm || item.realm === campOf(pet);
}
