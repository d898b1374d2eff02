/*
 * Defines the messages about the player's own role, payments, and the look and power of other
 * players. Each definition registers itself by name when the module loads, so a name may occur
 * only once in the whole program. The wire carries field numbers, not names: renaming a field
 * affects only the code that reads it, while renumbering it breaks the exchange with the other
 * side.
 */
import { bool, int, one, repeated, text } from './fields';
import { message } from './message';
import { GeneralStrut, KeyLongValue, MagicWeaponInfo, OriginalSpiritInfo, PlayerBaseStrut } from './structs';

/**
 * Stays private to this module, as only SC_108 carries it; it is registered by name all the same.
 */
const HuobiStrut = message('HuobiStrut', { huobiType: int(1), num: int(2) });

/**
 * The experience is vip_exp here but vipExp in SC_138, so a handler of both must read two
 * different names.
 */
export const SC_108 = message('SC_108', {
  heroId: int(1),
  name: text(2),
  level: int(3),
  exp: int(4),
  money: int(5),
  coin: int(6),
  guanqia: int(7),
  vipLevel: int(8),
  vip_exp: int(9),
  militaryRank: int(10),
  totalStrendth: int(11),
  titleId: int(12),
  unionId: int(13),
  unionName: text(14),
  huobi: repeated(15, HuobiStrut),
  totalOnline: int(16),
  totalRecharge: int(17),
  icon: int(18),
  frame: int(19),
  chatFrame: int(20),
  modelId: int(21),
});

export const SC_120 = message('SC_120', {
  /** The new values by attribute or currency, as JSON. */
  attrJson: text(1),
});

export const CS_135 = message('CS_135', { chargeId: int(1), speAgr: text(2) });

export const SC_136 = message('SC_136', { rtn: int(1), chargeId: int(2), orderId: text(3) });

const ChargeInfo = message('ChargeInfo', { chargeId: int(1), hadFirst: bool(2) });

export const SC_138 = message('SC_138', {
  vipLevel: int(1),
  vipExp: int(2),
  totalRecharge: int(3),
  chargeInfo: repeated(4, ChargeInfo),
});

export const SC_140 = message('SC_140', {
  /** 0 the account logged in elsewhere, 1 maintenance, 2 the network was lost. */
  type: int(1),
});

export const SC_164 = message('SC_164', { content: text(1) });

export const CS_191 = message('CS_191', { playerId: int(1), zoneId: int(2) });

/**
 * playerBase is null when it was not sent, whereas the lists are then empty, so a reader has to
 * check only the former.
 */
export const SC_192 = message('SC_192', {
  zoneId: int(1),
  playerBase: one(2, PlayerBaseStrut),
  magicWeaponInfo: repeated(3, MagicWeaponInfo),
  generals: repeated(4, GeneralStrut),
  wearSkinId: repeated(5, int),
  originalSpiritInfo: repeated(6, OriginalSpiritInfo),
});

export const CS_193 = message('CS_193', { hid: int(1) });

/**
 * The answer is named because its number, 452, does not follow from 197.
 */
export const CS_197 = message('CS_197', { battleId: int(1), type: int(2) }, ['SC_452']);

export const CS_199 = message('CS_199', { battleId: int(1), heroId: int(2), type: int(3) });

export const CS_2203 = message('CS_2203', { hid: int(1) });

/**
 * Both lists hold pairs of key and value, so the two sides are matched by key and not by their
 * position.
 */
export const SC_2204 = message('SC_2204', {
  /** The power by system id. */
  myFight: repeated(1, KeyLongValue),
  targetFight: repeated(2, KeyLongValue),
});

export const SC_31750 = message('SC_31750', { buy: int(1) });
