import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { MagicWeaponStruct, PlayerBaseStrut, TeamDataStruct } from '@/protocol/structs';

/** How far the player has come in a tower. */
export const LvoryTower = message('LvoryTower', {
  type: int(1),
  /** The highest floor cleared; 0 before the first one. */
  floorId: int(2),
  /** The highest row of `sxcj_261` that is claimed. */
  rewardFloor: int(3),
});
export type LvoryTower = Of<typeof LvoryTower>;

export const WatchStarStruct = message('WatchStarStruct', {
  /** Gazes so far, which the pass counts. */
  totalCount: int(1),
  leftSeeCount: int(2),
  /** The prize that waits, by its row of `gxjc_262`. */
  rewardId: int(3),
  freeFreshTime: int(4),
  payFreshTime: int(5),
});
export type WatchStarStruct = Of<typeof WatchStarStruct>;

/** A player whose team can fight for others. */
export const ZhuQuanHeroInfo = message('ZhuQuanHeroInfo', {
  playerBase: one(1, PlayerBaseStrut),
  /** How often he still fights for the player today. */
  leftZhuTime: int(2),
  /** 1 while the player lets him fight. */
  zhuZhan: int(3),
  /** How often he can still be invited today. */
  leftBeInvite: int(4),
  teamData: one(5, TeamDataStruct),
});
export type ZhuQuanHeroInfo = Of<typeof ZhuQuanHeroInfo>;

/** The team that the player lends to others. */
export const IvoryTeam = message('IvoryTeam', {
  teamData: one(1, TeamDataStruct),
  magicWeaponStruct: repeated(2, MagicWeaponStruct),
});
export type IvoryTeam = Of<typeof IvoryTeam>;

/** A pass whose steps unlock one after the other. */
export const ComOrderData = message('ComOrderData', {
  /** Its row of `zl_010`; 0 while none runs. */
  qs: int(1),
  /** Up to this count each track is claimed. */
  freeFloor: int(2),
  pubFloor: int(3),
  /** 1 once the paid track is bought. */
  buy: int(4),
  endTime: int(5),
});
export type ComOrderData = Of<typeof ComOrderData>;

export const SC_31820 = message('SC_31820', {
  tower: repeated(1, LvoryTower),
  /** Shared by all towers. */
  leftPassCount: int(2),
  auto: int(3),
  starStruct: one(4, WatchStarStruct),
  zhuQuanHero: one(5, ZhuQuanHeroInfo),
  uploadTeam: one(6, IvoryTeam),
  comOrder: one(7, ComOrderData),
  /** The player's place by power when the day began. */
  todayRank: int(8),
});
export type SC_31820 = Of<typeof SC_31820>;

export const SC_31822 = message('SC_31822', { starStruct: one(1, WatchStarStruct) });
export const SC_31824 = message('SC_31824', { starStruct: one(1, WatchStarStruct) });

/** Gazes at the stars. */
export const CS_31843 = message('CS_31843', {}, ['SC_31822', 'SC_31824']);

/** Fights the next floor of a tower. */
export const CS_31825 = message('CS_31825', { type: int(1) });
export const SC_31826 = message('SC_31826', {
  tower: one(1, LvoryTower),
  leftPassCount: int(2),
  zhuQuanHero: one(3, ZhuQuanHeroInfo),
});

/** Switches the automatic challenge. */
export const CS_31827 = message('CS_31827', { auto: int(1) });
export const SC_31828 = message('SC_31828', { auto: int(1) });

/** Claims all that a tower's floors have ready. */
export const CS_31829 = message('CS_31829', { type: int(1) });
export const SC_31830 = message('SC_31830', { tower: one(1, LvoryTower) });

/** Lets the invited player fight, or not. */
export const CS_31833 = message('CS_31833', { zhuZhan: int(1) });
export const SC_31834 = message('SC_31834', { zhuQuanHero: one(1, ZhuQuanHeroInfo) });

export const SC_31836 = message('SC_31836', { zhuQuanHeroInfo: repeated(1, ZhuQuanHeroInfo) });

/** Invites a player. */
export const CS_31837 = message('CS_31837', { hid: int(1) });
export const SC_31838 = message('SC_31838', { zhuQuanHeroInfo: one(1, ZhuQuanHeroInfo) });

export const SC_31840 = message('SC_31840', { team: one(1, IvoryTeam) });
export const SC_31842 = message('SC_31842', { comOrder: one(1, ComOrderData) });
