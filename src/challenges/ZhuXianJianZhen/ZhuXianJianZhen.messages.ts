import { orderTimeStruct } from '@/player/Task/Task.messages';
import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** A cell of the board and what lies under it. */
export const CeilFormStruct = message('CeilFormStruct', {
  /** Its place, from 1 on. */
  index: int(1),
  /** Its row of `zxjz_219`; 0 for nothing. */
  id: int(2),
  /** 1 once it is uncovered. */
  opened: int(3),
  /** 1 once its event is spent. */
  used: int(4),
  /** Above 0 while its enemy lives. */
  npcHp: int(5),
  /** The buffs offered after its fight. */
  buffs: repeated(6, int),
});
export type CeilFormStruct = Of<typeof CeilFormStruct>;

/** A pet as the run sees it. */
export const GeneralTempData = message('GeneralTempData', {
  /** The player's own id of the pet. */
  generals: int(1),
  star: int(2),
  /** In hundredths; 0 is dead. */
  generalHp: int(3),
});
export type GeneralTempData = Of<typeof GeneralTempData>;

/** A spirit as the run sees it, by the row of its star. */
export const SpirtTempData = message('SpirtTempData', { spirtId: int(1), starSpirtId: int(2) });
export type SpirtTempData = Of<typeof SpirtTempData>;

/** What the merchant offers, and how often it can still be bought. */
export const SwordShopStruct = message('SwordShopStruct', { id: int(1), leftNum: int(2) });
export type SwordShopStruct = Of<typeof SwordShopStruct>;

const cell = { index: int(1) };
const told = one(1, CeilFormStruct);

/** The whole run, with pass and achievements. */
export const SC_31000 = message('SC_31000', {
  nextRestTime: int(1),
  ceils: repeated(2, CeilFormStruct),
  shopIds: repeated(3, SwordShopStruct),
  floor: int(4),
  bossFloor: int(5),
  generals: repeated(6, GeneralTempData),
  spirts: repeated(7, SpirtTempData),
  buffs: repeated(8, int),
  sweep: int(9),
  passAll: int(10),
  newOne: int(11),
  totalFloor: int(12),
  rewardFloor: int(13),
  rewardPusFloor: int(14),
  orders: repeated(15, int),
  dueTime: repeated(16, orderTimeStruct),
  passCont: int(17),
  passRewards: repeated(18, int),
});

/** Uncovers a cell. */
export const CS_31001 = message('CS_31001', cell);
export const SC_31002 = message('SC_31002', { ceil: told });

/** Fights the enemy of a cell. */
export const CS_31003 = message('CS_31003', cell);
export const SC_31004 = message('SC_31004', { ceil: told });

/** Fights the guardian of the layer. */
export const CS_31005 = message('CS_31005', {});
export const SC_31006 = message('SC_31006', {});

/** Buys from the merchant: the index is the id of the goods. */
export const CS_31007 = message('CS_31007', cell);
export const SC_31008 = message('SC_31008', { shopIds: repeated(1, SwordShopStruct) });

/** Raises a pet for the run. */
export const CS_31009 = message('CS_31009', { index: int(1), generalId: int(2) });
export const SC_31010 = message('SC_31010', { ceil: told, general: one(2, GeneralTempData) });

export const SC_31012 = message('SC_31012', { sweep: int(1) });

/** Claims the achievement for so many clears. */
export const CS_31013 = message('CS_31013', { passCont: int(1) });
export const SC_31014 = message('SC_31014', { passRewards: repeated(1, int) });

/** Keeps a buff that was offered after a cell's fight: `buffIndex` is its id. */
export const CS_31015 = message('CS_31015', { index: int(1), buffIndex: int(2) });
export const SC_31016 = message('SC_31016', { ceil: told, buffs: repeated(2, int) });

/** Claims all that the pass has ready. */
export const CS_31017 = message('CS_31017', { floor: int(1) });
export const SC_31018 = message('SC_31018', { rewardFloor: int(1), rewardPusFloor: int(2) });

/** Opens a box, heals or revives. */
export const CS_31021 = message('CS_31021', cell);
export const SC_31022 = message('SC_31022', { ceil: told, general: repeated(2, GeneralTempData) });

/** The merchant has come, with new goods. */
export const SC_31024 = message('SC_31024', { shopIds: repeated(1, SwordShopStruct) });

export const SC_31026 = message('SC_31026', { general: repeated(1, GeneralTempData) });

/** Enters the next layer. */
export const CS_31031 = message('CS_31031', {}, ['SC_31000']);

/** Raises a spirit for the run. */
export const CS_31027 = message('CS_31027', { index: int(1), id: int(2) });
export const SC_31028 = message('SC_31028', { ceil: told, spirt: one(2, SpirtTempData) });

export const SC_31030 = message('SC_31030', { spirts: repeated(1, SpirtTempData) });
