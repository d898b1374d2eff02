import { int, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message } from '@/protocol/message';
import { AttrKeyValue, GeneralStrut } from '@/protocol/structs';

const GeneralAttr = message('GeneralAttr', {
  guid: int(1),
  strength: int(2),
  attrList: repeated(3, AttrKeyValue),
});

const GeneralUpdateInfo = message('GeneralUpdateInfo', {
  /** The pet's kind. */
  gid: int(1),
  guid: int(2),
  level: int(3),
  stageLevel: int(4),
  starLevel: int(5),
  strength: int(6),
});

/** The pets given for one entry of a cost list. */
export const LossGeneralUidList = message('LossGeneralUidList', { guid: repeated(1, int) });

/** An item that stands in for pets. */
export const ItemInfo = message('ItemInfo', { itemId: int(1), itemNum: int(2) });

const GeneralSiteRefresh = message('GeneralSiteRefresh', { guid: int(1), fmSite: int(2) });

const ManualRewardGid = message('ManualRewardGid', { gid: int(1), rewardState: int(2) });

const RecommendReward = message('RecommendReward', { id: int(1), rewads: repeated(2, int) });

/** The player's pets. Those that it leaves out stay as they are. */
export const SC_500 = message('SC_500', { generalBagData: repeated(1, GeneralStrut) });

/** Raises a pet's level. */
export const CS_503 = message('CS_503', { guid: int(1) });
export const SC_504 = message('SC_504', { guid: int(1), level: int(2) });

/** New attributes and powers. */
export const SC_506 = message('SC_506', { generalAttrList: repeated(1, GeneralAttr) });

/** New pets. */
export const SC_508 = message('SC_508', { generalUpdateInfo: repeated(1, GeneralUpdateInfo) });

/** Raises a pet's step. */
export const CS_509 = message('CS_509', { guid: int(1) });
export const SC_510 = message('SC_510', { guid: int(1), stageLevel: int(2) });

/** Raises a pet's star. */
export const CS_511 = message('CS_511', {
  guid: int(1),
  lossList: repeated(2, LossGeneralUidList),
  itemList: repeated(3, ItemInfo),
});
export const SC_512 = message('SC_512', { guid: int(1), star: int(2), strength: int(3) });

/** Takes one of the immortal steps, 1 to 4, towards the next star. */
export const CS_515 = message('CS_515', {
  guid: int(1),
  godLevel: int(2),
  lossList: repeated(3, LossGeneralUidList),
  itemList: repeated(4, ItemInfo),
});
export const SC_516 = message('SC_516', {
  guid: int(1),
  awakeLevel: int(2),
  starLevel: int(3),
  godLevel: int(4),
});

/** Rebirth: the pet begins anew. */
export const CS_517 = message('CS_517', { guid: int(1) });
export const SC_518 = message('SC_518', { guid: int(1) });

/** Re-cultivation: gives back what a pet has cost. */
export const CS_519 = message('CS_519', { guid: int(1) });
export const SC_520 = message('SC_520', {
  itemStruct: repeated(1, ItemStruct),
  /** One kind for each pet. */
  gid: repeated(2, int),
});

/** Locks a pet with 1 and unlocks it with 0. */
export const CS_521 = message('CS_521', { guid: int(1), lockState: int(2) });
export const SC_522 = message('SC_522', { guid: int(1), lockState: int(2) });

/** Chooses the potential of a star. */
export const CS_523 = message('CS_523', { guid: int(1), star: int(2), potencyId: int(3) });
export const SC_524 = message('SC_524', { guid: int(1), star: int(2), potencyId: int(3) });

/** Pets that are gone. */
export const SC_530 = message('SC_530', { deleteGuid: repeated(1, int) });

/** New seats in the formation of the main line; 0 for none. */
export const SC_540 = message('SC_540', { generalSiteRefresh: repeated(1, GeneralSiteRefresh) });

/** Kinds in the pictorial: 1 while the reward waits, 2 once it is taken. */
export const SC_542 = message('SC_542', { manualRewardGid: repeated(1, ManualRewardGid) });

/** Takes the pictorial's reward for a kind. */
export const CS_543 = message('CS_543', { gid: int(1) });
export const SC_544 = message('SC_544', { gid: int(1) });

/** Evolves a pet. */
export const CS_545 = message('CS_545', { guid: int(1) });
export const SC_546 = message('SC_546', { newGuid: int(1) });

export const SC_548 = message('SC_548', { stateCode: int(1) });

/** Takes a reward of the lineup guide, named by the number of kinds that it needs. */
export const CS_2201 = message('CS_2201', { id: int(1), num: int(2) });

/** The rewards taken, by row of the guide. */
export const SC_2202 = message('SC_2202', { list: repeated(1, RecommendReward) });

/** Pets that have changed. */
export const SC_10000 = message('SC_10000', { generalBagData: repeated(1, GeneralStrut) });

/** Links a chaos pet to another. */
export const CS_10001 = message('CS_10001', { fromGuid: int(1), targetGuid: int(2) });
export const SC_10002 = message('SC_10002', { fromGuid: int(1), targetGuid: int(2) });

/** Undoes a chaos pet's link. */
export const CS_10003 = message('CS_10003', { fromGuid: int(1) });
export const SC_10004 = message('SC_10004', { fromGuid: int(1) });

/** Raises the stage of a chaos pet. */
export const CS_10005 = message('CS_10005', { guid: int(1), lossList: repeated(2, LossGeneralUidList) });
export const SC_10006 = message('SC_10006', { guid: int(1), newStageLevel: int(2) });
