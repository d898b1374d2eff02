/*
 * Plays the server's side of the settings for each player. A profile holds what the player owns
 * and has used up, and a second store holds the client's settings; both are told on entering.
 * Handlers check first, then change the state, then send it, because the messages are built from
 * the state. Other features hand out looks and titles through the two exported functions, which
 * tell the profile and the strength anew.
 */
import type { Goods } from '@zone/goods';
import { strengthen } from '@zone/kit/strengthen';
import { faultOf } from '@zone/login';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, goodsIn, table } from '@zone/tables';
import { Turn, type Zone } from '@zone/Zone';
import { tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { award, onUse } from '../Bag/Bag.zone';
import { CS_143, CS_433, CS_1321, CS_23301, SC_144, SC_430, SC_1320, SC_1322 } from './Setting.messages';

const CODE = 'SHANHAI';
/**
 * The last number is the amount, so a gift adds 200.
 */
const GIFT: readonly Goods[] = [[4, 0, 200]];
/** Rows of the table of status texts. */
const WRONG_CODE = 23301;
const USED_CODE = 23302;
const OWNED_LOOK = 23303;

/** Of the person whose skin everybody has. */
const EVERYBODYS_FIGURE = 1002;

/** Which type of look is worn where. */
const PLACES = { modelId: 1, icon: 2, frame: 3, titleId: 4, chatFrame: 5 } as const;

/**
 * Starts with what the role wears, so that wearing the same looks again passes the ownership
 * check. Titles are kept apart because they can be taken away, while looks are only ever added.
 */
const profile = playerState(({ role }) => ({
  looks: new Set([role.modelId, EVERYBODYS_FIGURE, role.icon, role.frame, role.chatFrame]),
  /** Won from others, who may win them back. */
  titles: new Set<number>(),
  hasChosenName: false,
  hasRedeemed: false,
}));

/** What clients keep with the server, by `pro_433_key`. */
export const keptBy = playerState(() => new Map<number, number>());

export default (zone: Zone): void => {
  zone.onEnter(tellProfile, Turn.Role);
  zone.onEnter(tellKept);
  for (const { ID, condition } of allRows('shezhi_210')) {
    // A row without conditions gives an empty pair and is passed over. Only the first condition
    // counts, and only kind 3 with an item makes that item unlock the look.
    const [kind, item] = condition[0] ?? [];
    if (kind === 3 && item) onUse(zone, item, lookFor(ID));
  }
  strengthen(zone, UIConstEnum.SettingMain, (player) => {
    // Every look owned adds its attributes, whether worn or not; one without a row adds nothing.
    const { looks, titles } = profile(player);
    return [...looks, ...titles].map((look) => table('shezhi_210')[look]?.attr ?? []);
  });
  zone.on(CS_433, keep);
  zone.on(CS_1321, wear);
  zone.on(CS_143, rename);
  zone.on(CS_23301, redeem);
};

function tellProfile(player: Player): void {
  const { id, role } = player;
  const { looks, titles, hasChosenName } = profile(player);
  const owned = (type: number) =>
    [...looks, ...titles].filter((look) => typeOf(look) === type).map((key) => ({ key }));
  // The role is spread first so that the fields after it win. The flag is 0 until a name has been
  // chosen and 1 from then on.
  player.send(SC_1320, {
    ...role,
    hId: id,
    freeName: Number(hasChosenName),
    modelObjData: owned(PLACES.modelId),
    iconObjData: owned(PLACES.icon),
    frameObjData: owned(PLACES.frame),
    titleObjData: owned(PLACES.titleId),
    chatFrameObjData: owned(PLACES.chatFrame),
  });
}

/**
 * Undefined for an unknown look, which then matches no type and appears in none of the lists.
 */
function typeOf(look: number): number | undefined {
  return table('shezhi_210')[look]?.type;
}

function tellKept(player: Player): void {
  player.send(SC_430, { other: [...keptBy(player)].map(([key, value]) => ({ key, value })) });
}

function keep(player: Player, { key, value }: Of<typeof CS_433>): void {
  keptBy(player).set(key, value);
  tellKept(player);
}

/** Nobody needs a look twice. */
const lookFor = (look: number) => (player: Player, count: number) => {
  const { looks } = profile(player);
  // A count of 2 is refused too, since the second item would unlock nothing.
  if (looks.has(look) || count > 1) return OWNED_LOOK;
  // The change is handed back as a function, while a refusal is a plain number, so nothing has
  // been altered when the use is refused.
  return () => {
    looks.add(look);
    tellProfile(player);
    tellStrength(player);
  };
};

/** Looks that come by themselves, and for good, as soon as a player has earned them. */
export function giveLooks(
  zone: Zone,
  looks: readonly number[],
  hasEarned: (player: Player) => boolean,
): void {
  zone.onChange((player) => {
    const owned = profile(player).looks;
    // Once all are owned this returns early; otherwise every later change would send the profile
    // again. The condition is asked only while a look is still missing.
    if (looks.every((look) => owned.has(look)) || !hasEarned(player)) return;
    for (const look of looks) owned.add(look);
    tellProfile(player);
    tellStrength(player);
  });
}

/** Only one player has the title: who wore it before wears none. */
export function passTitle(title: number, winner: Player, former?: Player): void {
  // Taking comes before giving: if both are the same player, the title is still owned at the end.
  if (former) {
    profile(former).titles.delete(title);
    // Another title that the former holder wears is left alone.
    if (former.role.titleId === title) former.role.titleId = 0;
    tellProfile(former);
    tellStrength(former);
  }
  profile(winner).titles.add(title);
  tellProfile(winner);
  tellStrength(winner);
}

function wear(player: Player, worn: Of<typeof CS_1321>): void {
  const { looks, titles } = profile(player);
  const fits = (place: keyof typeof PLACES, look: number) =>
    (looks.has(look) || titles.has(look)) && typeOf(look) === PLACES[place];
  const places = Object.keys(PLACES) as (keyof typeof PLACES)[];
  // A 0 is let through and takes the look off. A single look that is not owned, or belongs in
  // another place, rejects the whole change without an answer, and the role stays as it was.
  if (places.some((place) => worn[place] && !fits(place, worn[place]))) return;
  Object.assign(player.role, worn);
  player.send(SC_1322, worn);
}

/** The first change is free. */
function rename(player: Player, { name }: Of<typeof CS_143>): void {
  const refusal = faultOf(name, player.zone);
  const state = profile(player);
  // The name is checked before the charge, so a refused name costs nothing. While the first change
  // is unused, the charge is not even tried.
  if (refusal) player.refuse(refusal);
  else if (!state.hasChosenName || player.charge(goodsIn(101301))) {
    state.hasChosenName = true;
    player.role.name = name;
    player.send(SC_144, { name });
    tellProfile(player);
  }
}

function redeem(player: Player, { cdkey }: Of<typeof CS_23301>): void {
  const state = profile(player);
  if (cdkey !== CODE) player.refuse(WRONG_CODE);
  else if (state.hasRedeemed) player.refuse(USED_CODE);
  else {
    // Marked before the award, so that the same code is refused from now on.
    state.hasRedeemed = true;
    award(player, GIFT);
  }
}
