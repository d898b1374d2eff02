/*
 * Answers a player's requests about law forms on the server and counts what the forms add to his
 * strength. Each request handler first checks form, table rows and conditions, then changes the
 * state, answers the client and, where attributes change, calls tellStrength. A request that fails
 * a check is dropped without an answer. The state is one map of forms and one set of registered
 * ids per player; tell sends both when he enters, and a regular beat clears out pets that he no
 * longer has.
 */
import { ITEM } from '@zone/goods';
import { strengthen } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { shareOfPets } from '@/growth/Fabao/growing.zone';
import { petsOf, tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { type AttributeList, attrCombin } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import {
  CS_10401,
  CS_10403,
  CS_10405,
  CS_10407,
  CS_10409,
  CS_10411,
  CS_10423,
  SC_10400,
  SC_10402,
  SC_10404,
  SC_10406,
  SC_10408,
  SC_10410,
  SC_10412,
  SC_10424,
  SC_10426,
} from './Faxiang.messages';

/**
 * Made by activate at level 1 with star and awakening 0; levels count from 1, the other two from
 * 0.
 */
interface LawForm {
  level: number;
  star: number;
  awakening: number;
  /**
   * Slot to the item id of the rune, which is also its row in fxdw_618.
   */
  readonly runes: Map<number, number>;
  /**
   * Number of the place, from 1 on, to the guid of the pet.
   */
  readonly pets: Map<number, number>;
}

/** A player's law forms by their ids, and those in the pictorial. */
export const formsOf = playerState(() => new Map<number, LawForm>());
/**
 * A set, so that registering a form twice doesn't count its attributes twice.
 */
const registered = playerState(() => new Set<number>());

export default (zone: Zone): void => {
  zone.onEnter(tell);
  zone.onBeat(forgetLostPets);
  zone.on(CS_10401, activate);
  zone.on(CS_10403, raiseLevel);
  zone.on(CS_10405, raiseStar);
  zone.on(CS_10407, awaken);
  // The form must be owned. A repeated request gets the same answer and changes nothing.
  zone.on(CS_10409, (player, { lawFormId }) => {
    if (!formsOf(player).has(lawFormId)) return;
    registered(player).add(lawFormId);
    player.send(SC_10410, { lawFormId });
    tellStrength(player);
  });
  zone.on(CS_10411, assist);
  zone.on(CS_10423, tellTotals);
  // What a form gives goes through shareOfPets, while the attributes of the pictorial are passed
  // on as they stand in the table.
  strengthen(zone, UIConstEnum.faxiang, (player) => [
    ...[...formsOf(player).keys()].map((id) => shareOfPets(gainsOf(player, id))),
    ...[...registered(player)].map((id) => rowIn(table('fx_618'), id).tjsx),
  ]);
};

function tell(player: Player): void {
  player.send(SC_10400, {
    lawFormId: [...registered(player)],
    lawFromInfo: [...formsOf(player)].map(([lawFormId, form]) => ({
      lawFormId,
      starLevel: form.star,
      level: form.level,
      wakeUpLevel: form.awakening,
      lawFromPosDaoInfo: [...form.runes].map(([pos, itemId]) => ({ pos, itemId })),
      lawFromHelpInfo: [...form.pets].map(([pos, guid]) => ({ pos, guid })),
    })),
  });
}

function activate(player: Player, { lawFormId }: Of<typeof CS_10401>): void {
  const row = table('fx_618')[lawFormId];
  // Shards are just checked here and taken below, once the client knows of the form.
  if (!row || formsOf(player).has(lawFormId) || !player.canPay([[ITEM, row.item, row.sl]])) return;
  formsOf(player).set(lawFormId, { level: 1, star: 0, awakening: 0, runes: new Map(), pets: new Map() });
  // Sent before the charge, so the client has the form as active when its bag changes. Otherwise
  // its bag handler could find too few shards and show the form as locked.
  player.send(SC_10402, { lawFormId });
  player.charge([[ITEM, row.item, row.sl]]);
  tellStrength(player);
}

function raiseLevel(player: Player, { lawFormId }: Of<typeof CS_10403>): void {
  const form = formsOf(player).get(lawFormId);
  const { pz } = table('fx_618')[lawFormId] ?? {};
  const rows = allRows('fxsj_618').filter((row) => row.pz === pz);
  // Row n holds level n + 1, so rows[form.level] is the next level and rows[form.level - 1] has
  // its price. At level 1 the first row is paid and the second must exist. The charge comes last,
  // so a refused request costs nothing.
  if (!form || !rows[form.level] || !player.charge(rows[form.level - 1]?.cost ?? [])) return;
  form.level++;
  player.send(SC_10404, { lawFormId, level: form.level });
  tellStrength(player);
}

function raiseStar(player: Player, { lawFormId }: Of<typeof CS_10405>): void {
  const form = formsOf(player).get(lawFormId);
  const rows = allRows('fxsx_618').filter(({ fxid }) => fxid === lawFormId);
  // The row of the present star has the price, and the next one proves that there is a higher
  // star. Without a form the slice takes all rows, and the check below refuses.
  const [row, next] = rows.slice(form?.star);
  if (!form || !row || !next || !player.charge(row.cost)) return;
  form.star++;
  player.send(SC_10406, { lawFormId, starLevel: form.star });
  tellStrength(player);
}

function awaken(player: Player, { lawFormId }: Of<typeof CS_10407>): void {
  const form = formsOf(player).get(lawFormId);
  const rows = allRows('fjjx_618').filter(({ fxid }) => fxid === lawFormId);
  const [row, next] = rows.slice(form?.awakening);
  // Forms that can't awaken have no rows in fjjx_618 and are refused here.
  if (!form || !row || !next || form.star < numberIn(Constant.AwakeningStar)) return;
  if (!player.charge(row.cost)) return;
  form.awakening++;
  player.send(SC_10408, { lawFormId, wakeUpLevel: form.awakening });
  tellStrength(player);
}

/** A pet assists a form in one place only. */
function assist(player: Player, { lawFormId, guid, pos }: Of<typeof CS_10411>): void {
  const form = formsOf(player).get(lawFormId);
  // Places count from 1, so 0 or a number past the last finds no row and is refused.
  const place = allRows('fxzz_618').filter(({ fx }) => fx === lawFormId)[pos - 1];
  const pet = petsOf(player).get(guid);
  if (!form || !place || !pet || pet.star < numberIn(Constant.PetStar)) return;
  if (form.star < place.open1 || form.awakening < place.open2) return;
  // Looks through this form alone. Sending a pet again to the place that it already holds passes.
  if ([...form.pets].some(([other, id]) => id === guid && other !== pos)) return;
  // Replaces a pet that was there before.
  form.pets.set(pos, guid);
  player.send(SC_10412, { lawFormId, guid, pos });
}

function forgetLostPets(player: Player): void {
  const lost = [...formsOf(player)].map(([lawFormId, { pets }]) => {
    // The places are gathered before they are deleted, because the message must name them.
    const pos = [...pets].filter(([, guid]) => !petsOf(player).has(guid)).map(([place]) => place);
    for (const place of pos) pets.delete(place);
    return { lawFormId, pos };
  });
  const lawFormClearInfo = lost.filter(({ pos }) => pos.length);
  // Stays quiet on beats without a loss.
  if (lawFormClearInfo.length) player.send(SC_10426, { lawFormClearInfo });
}

/** Of a form's level, stars, awakening and runes. */
function gainsOf(player: Player, lawFormId: number): AttributeList {
  // Level 0 stands for no form and finds no level row, while star 0 and awakening 0 still find
  // theirs.
  const { level = 0, star = 0, awakening = 0, runes = new Map() } = formsOf(player).get(lawFormId) ?? {};
  const { pz } = table('fx_618')[lawFormId] ?? {};
  // The key of a star is 100 times the form id plus the star, 102 for form 1 at star 2. The pairs
  // are joined, not summed, so an attribute may occur several times.
  return [
    allRows('fxsj_618').filter((row) => row.pz === pz)[level - 1]?.attr ?? [],
    table('fxsx_618')[100 * lawFormId + star]?.attr ?? [],
    table('fjjx_618')[100 * lawFormId + awakening]?.attr ?? [],
    ...[...runes.values()].map((rune: number) => table('fxdw_618')[rune]?.attr ?? []),
  ].flat();
}

/**
 * Tells what the form itself gives, without the share for pets that strengthen applies.
 */
function tellTotals(player: Player, { lawFormId }: Of<typeof CS_10423>): void {
  const kVLongValue = attrCombin([gainsOf(player, lawFormId)]).map(([key, value]) => ({ key, value }));
  player.send(SC_10424, { lawFormId, kVLongValue });
}
