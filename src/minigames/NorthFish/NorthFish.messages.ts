import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { KeyLongValue, PlayerBaseStrut, RecordStruct } from '@/protocol/structs';

/** A player's place by the growth of the creature, or by the damage in the trial. */
export const NorthFishRankStrut = message('NorthFishRankStrut', {
  rank: int(1),
  player: one(2, PlayerBaseStrut),
  num: int(3),
});
export type NorthFishRankStrut = Of<typeof NorthFishRankStrut>;

/** Somebody else's creature in a race. */
export const NorthFishMatchStrut = message('NorthFishMatchStrut', {
  stage: int(1),
  growth: int(2),
  player: one(3, PlayerBaseStrut),
});

/** A battle of the trial. */
export const NorthFishReport = message('NorthFishReport', { damage: int(1), record: one(2, RecordStruct) });

/** The blessing, with the one for purchases on its last day. */
export const SC_23800 = message('SC_23800', {
  qs: int(1),
  /** The rewards that are drawn. */
  rewardList: repeated(2, int),
  /** How many draws the server has granted. */
  hasDrawNum: int(3),
  recharge: int(4),
  /** The targets that are claimed. */
  blessList: repeated(5, int),
});
export type SC_23800 = Of<typeof SC_23800>;

/** The trial. */
export const SC_23802 = message('SC_23802', {
  qs: int(1),
  totalHurt: int(2),
  /** The milestones that are claimed. */
  rewardList: repeated(3, int),
  /** Which day of the event it is. */
  actDay: int(4),
});
export type SC_23802 = Of<typeof SC_23802>;

/** The first recharge, which pays on three days. */
export const SC_23804 = message('SC_23804', {
  qs: int(1),
  buy: int(2),
  actDay: int(3),
  /** The days that are claimed. */
  rewardList: repeated(4, int),
});
export type SC_23804 = Of<typeof SC_23804>;

/** The exchange. */
export const SC_23806 = message('SC_23806', {
  qs: int(1),
  /** The highest layer that is open. */
  stage: int(2),
  /** How often each offer was taken. */
  exchangeList: repeated(3, KeyLongValue),
});
export type SC_23806 = Of<typeof SC_23806>;

/** The week card. */
export const SC_23808 = message('SC_23808', {
  qs: int(1),
  buy: int(2),
  /** Whether the reward of the purchase is claimed. */
  buyReward: int(3),
  actDay: int(4),
  /** The days that are claimed, on either track. */
  freeList: repeated(5, int),
  buyList: repeated(6, int),
});
export type SC_23808 = Of<typeof SC_23808>;

/** The feeding. */
export const SC_23810 = message('SC_23810', {
  qs: int(1),
  stage: int(2),
  growth: int(3),
  /** How often each gift was taken. */
  giftList: repeated(4, KeyLongValue),
  /** The steps whose rewards are claimed. */
  stageGetList: repeated(5, int),
  /** 1 while a tap feeds all there is, of the normal and of the fine food. */
  allIn1: int(6),
  allIn2: int(7),
  /** Whose creature has grown most. */
  growthRank: one(8, NorthFishRankStrut),
});
export type SC_23810 = Of<typeof SC_23810>;

/** How many races are left. */
export const SC_23812 = message('SC_23812', { qs: int(1), num: int(2) });

/** Draws a blessing. */
export const CS_23851 = message('CS_23851', { qs: int(1) }, ['SC_23800', 'SC_23852']);
export const SC_23852 = message('SC_23852', {});

/** Fights in the trial. */
export const CS_23853 = message('CS_23853', { qs: int(1) });

/** Claims milestones of the trial. */
export const CS_23855 = message('CS_23855', { qs: int(1), id: int(2) }, ['SC_23802']);

/** Asks who has done most damage in the trial. */
export const CS_23857 = message('CS_23857', { qs: int(1) });
export const SC_23858 = message('SC_23858', {
  qs: int(1),
  rankList: repeated(2, NorthFishRankStrut),
  /** The player's own place and damage. */
  rank: int(3),
  hort: int(4),
});
export type SC_23858 = Of<typeof SC_23858>;

/** Asks for the player's battles in the trial. */
export const CS_23859 = message('CS_23859', { qs: int(1) });
export const SC_23860 = message('SC_23860', { qs: int(1), reportList: repeated(2, NorthFishReport) });
export type SC_23860 = Of<typeof SC_23860>;

/** Claims a day of the first recharge. */
export const CS_23861 = message('CS_23861', { qs: int(1), id: int(2) }, ['SC_23804']);

/** Exchanges an offer so many times. */
export const CS_23863 = message('CS_23863', { qs: int(1), id: int(2), num: int(3) }, ['SC_23806']);

/** Claims the days of the week card that are due, or with −1 the reward of the purchase. */
export const CS_23865 = message('CS_23865', { qs: int(1), id: int(2) }, ['SC_23808']);

/** Feeds the creature, with `all` as often as there is food. */
export const CS_23867 = message('CS_23867', { qs: int(1), type: int(2), all: int(3) });
export const SC_23868 = message('SC_23868', {
  qs: int(1),
  type: int(2),
  /** By how many hundredths of the usual each feeding has let the creature grow. */
  num: repeated(3, int),
});

/** Takes a gift that costs no money. */
export const CS_23869 = message('CS_23869', { qs: int(1), id: int(2) }, ['SC_23810']);

/** Asks whose creatures have grown most. */
export const CS_23871 = message('CS_23871', { qs: int(1) });
export const SC_23872 = message('SC_23872', {
  rankList: repeated(1, NorthFishRankStrut),
  /** The player's own place; −1 without one. */
  rank: int(2),
});
export type SC_23872 = Of<typeof SC_23872>;

/** Asks for two to race with. */
export const CS_23873 = message('CS_23873', { qs: int(1) });
export const SC_23874 = message('SC_23874', { qs: int(1), matchList: repeated(2, NorthFishMatchStrut) });

/** Pays for a boost. */
export const CS_23875 = message('CS_23875', { qs: int(1) });
export const SC_23876 = message('SC_23876', { qs: int(1) });

/** Tells the player's place in a race; −1 when he has left it. */
export const CS_23877 = message('CS_23877', { qs: int(1), rank: int(2) });
export const SC_23878 = message('SC_23878', { rank: int(1) });

/** Claims the reward of a step of growth. */
export const CS_23879 = message('CS_23879', { qs: int(1), id: int(2) }, ['SC_23810']);

/** Keeps whether a tap feeds all there is. */
export const CS_23881 = message('CS_23881', { qs: int(1), allIn1: int(2), allIn2: int(3) }, ['SC_23810']);

/** Shows a battle of the trial in a channel of the chat. */
export const CS_23883 = message('CS_23883', { qs: int(1), type: int(2), reportId: int(3) });
export const SC_23884 = message('SC_23884', {});

/** Claims a target of the blessing for purchases. */
export const CS_23885 = message('CS_23885', { qs: int(1), id: int(2) }, ['SC_23800']);
