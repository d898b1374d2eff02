import { int, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message } from '@/protocol/message';
import { ItemInfo, LossGeneralUidList } from '../YiShou/YiShou.messages';

const GeneralUpgrade = message('GeneralUpgrade', {
  /** The pet that is raised. */
  guid: int(1),
  /** First those of its kind, then those of its camp. */
  lossList: repeated(2, LossGeneralUidList),
  itemList: repeated(3, ItemInfo),
});

const UpgradeResult = message('UpgradeResult', { guid: int(1), star: int(2) });

/** Smelts equipment; answered without fields. */
export const CS_363 = message('CS_363', { equipIdList: repeated(1, int) });

/** Raises several pets of four stars at once. */
export const CS_1371 = message('CS_1371', { generalUpgrade: repeated(1, GeneralUpgrade) });
export const SC_1372 = message('SC_1372', { upgradeResult: repeated(1, UpgradeResult) });

/** Dismisses pets. */
export const CS_1373 = message('CS_1373', { guidList: repeated(1, int) });
export const SC_1374 = message('SC_1374', {});

/** Lets pets of three stars be dismissed as soon as they hatch, with 1, or keeps them, with 0. */
export const CS_1375 = message('CS_1375', { state: int(1) });
export const SC_1376 = message('SC_1376', { result: int(1) });
export const SC_1378 = message('SC_1378', { state: int(1) });

/** Decomposes items that belong to a system; those of activities to 1. */
export const CS_1379 = message('CS_1379', { sysType: int(1), itemStruct: repeated(2, ItemStruct) });
export const SC_1380 = message('SC_1380', {});
