import { ComOrderData } from '@/mainline/SiXiangTa/SiXiangTa.messages';
import { RankStruct } from '@/player/Rank/Rank.messages';
import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KeyLongValue, PlayerBaseStrut } from '@/protocol/structs';

/** News of the tower: a row of `guangbo_207`, and what fills it. */
export const PengLaiMsg = message('PengLaiMsg', { brocastId: int(1), params: repeated(2, text) });
export type PengLaiMsg = Of<typeof PengLaiMsg>;

/** Who has finished a floor. */
export const PengLaiBuilder = message('PengLaiBuilder', {
  playerBase: one(1, PlayerBaseStrut),
  /** Set when the floor is golden. */
  gold: int(2),
});
export type PengLaiBuilder = Of<typeof PengLaiBuilder>;

/** The tower that everybody builds. */
export const SC_31870 = message('SC_31870', {
  actId: int(1),
  curFloor: int(2),
  /** How often the player has built in this period. */
  curBuildTime: int(3),
  /** After so many more of them a floor of his is golden. */
  godLeftTime: int(4),
  /** Of the floors on show, the highest first. */
  topBuilders: repeated(5, PengLaiBuilder),
  /** The oldest first. */
  msgList: repeated(6, PengLaiMsg),
  /** How often each gift was taken. */
  giftMap: repeated(7, KeyLongValue),
});
export type SC_31870 = Of<typeof SC_31870>;

export const SC_31852 = message('SC_31852', { msg: one(1, PengLaiMsg) });

/** A floor is finished, whoever has built it. */
export const SC_31882 = message('SC_31882', {
  curTower: int(1),
  topBuilders: repeated(2, PengLaiBuilder),
});

// What others do is told under neighbouring numbers, so these requests name their answers.

/** Builds once or ten times. */
export const CS_31853 = message('CS_31853', { time: int(1) }, ['SC_31854']);
export const SC_31854 = message('SC_31854', { curTower: int(1), curBuildTime: int(2), godLeftTime: int(3) });

/** Takes a gift that costs no money. */
export const CS_31855 = message('CS_31855', { giftId: int(1) }, ['SC_31856']);
export const SC_31856 = message('SC_31856', { giftMap: repeated(1, KeyLongValue) });

/** Asks for a page of the ranking by builds; the first one is 1. */
export const CS_31857 = message('CS_31857', { page: int(1) }, ['SC_31858']);
export const SC_31858 = message('SC_31858', {
  page: int(1),
  myRank: one(2, RankStruct),
  rankList: repeated(3, RankStruct),
});
export type SC_31858 = Of<typeof SC_31858>;

/** The player's own targets, round by round. */
export const SC_31872 = message('SC_31872', {
  actId: int(1),
  round: int(2),
  /** What is claimed, of targets and of rounds. */
  perRewardIds: repeated(3, int),
});
export type SC_31872 = Of<typeof SC_31872>;

/** Claims a target, or the reward of the round. */
export const CS_31859 = message('CS_31859', { id: int(1) }, ['SC_31860']);
export const SC_31860 = message('SC_31860', { perRewardIds: repeated(1, int) });

/** The targets of the whole server. */
export const SC_31874 = message('SC_31874', {
  actId: int(1),
  /** How often everybody has built. */
  serverFloor: int(2),
  serverRewardIds: repeated(3, int),
});
export type SC_31874 = Of<typeof SC_31874>;

export const CS_31879 = message('CS_31879', { id: int(1) });
export const SC_31880 = message('SC_31880', { serverRewardIds: repeated(1, int) });

/** Somebody has built. */
export const SC_31894 = message('SC_31894', { serverFloor: int(1) });

/** The exchange: how often each offer was taken. */
export const SC_31876 = message('SC_31876', { actId: int(1), convertMap: repeated(2, KeyLongValue) });

export const CS_31861 = message('CS_31861', { convertId: int(1) });
export const SC_31862 = message('SC_31862', { convertMap: repeated(1, KeyLongValue) });

/** The search for immortals. */
export const SC_31878 = message('SC_31878', {
  actId: int(1),
  /** Who was met, by his row in `plxx_263`. */
  xunXianId: int(2),
  /** What he proposes, by its row in `plxxsj_263`. */
  eventId: int(3),
  /** The searches of this period, which the pass counts. */
  totalTime: int(4),
  leftXunTime: int(5),
  /** When the next search comes back. */
  nextTime: int(6),
  /** True immortals who wait at the gate. */
  puXunTime: int(7),
  /** How many searches can still be bought. */
  leftBuyTime: int(8),
  comOrder: one(9, ComOrderData),
});
export type SC_31878 = Of<typeof SC_31878>;

/** Seeks an immortal, or with 1 lets in one who waits. */
export const CS_31863 = message('CS_31863', { pub: int(1) });
export const SC_31864 = message('SC_31864', {
  xunXianId: int(1),
  eventId: int(2),
  totalTime: int(3),
  leftXunTime: int(4),
  nextTime: int(5),
  puXunTime: int(6),
});

/** Takes the gamble with 1, and with 2 what there is. */
export const CS_31865 = message('CS_31865', { choose: int(1) });
/** 1 when the gamble was won. */
export const SC_31866 = message('SC_31866', { type: int(1) });

export const SC_31868 = message('SC_31868', { comOrder: one(1, ComOrderData) });

export const SC_31890 = message('SC_31890', {
  leftXunTime: int(1),
  nextTime: int(2),
  xunXianId: int(3),
  eventId: int(4),
});

/** Buys searches. */
export const CS_31891 = message('CS_31891', { buyCount: int(1) }, ['SC_31892']);
export const SC_31892 = message('SC_31892', { leftXunTime: int(1), leftBuyTime: int(2) });
