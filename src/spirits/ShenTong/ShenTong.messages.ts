import { int, one, repeated } from '@/protocol/fields';
import { ItemStruct } from '@/protocol/ItemStruct';
import { message, type Of } from '@/protocol/message';
import { KVLongValue } from '@/protocol/structs';

/** A unit that the player has activated. */
export const TheurgyUnitStruct = message('TheurgyUnitStruct', { unitId: int(1), star: int(2) });
export type TheurgyUnitStruct = Of<typeof TheurgyUnitStruct>;

/** A divine ability: its skill level, its units, and the pets that hold it. */
export const TheurgyStruct = message('TheurgyStruct', {
  id: int(1),
  star: int(2),
  tUnits: repeated(3, TheurgyUnitStruct),
  generalIds: repeated(4, int),
});
export type TheurgyStruct = Of<typeof TheurgyStruct>;

/** What the player has of each ability, after the login and after a reconnection. */
export const SC_31900 = message('SC_31900', { theurgys: repeated(1, TheurgyStruct) });

/** Activates a unit or raises its star; `cost` names the fragments that pay for it. */
export const CS_31901 = message('CS_31901', { id: int(1), unitId: int(2), cost: repeated(3, ItemStruct) });
export const SC_31902 = message('SC_31902', { theurgy: one(1, TheurgyStruct) });

/** Gives an ability to a pet. */
export const CS_31905 = message('CS_31905', { id: int(1), index: int(2), generalId: int(3) });
export const SC_31906 = message('SC_31906', { theurgy: one(1, TheurgyStruct) });

/** Chooses the prize that the tianshu pool leads to. */
export const CS_31907 = message('CS_31907', { wishId: int(1) });
export const SC_31908 = message('SC_31908', { wishId: int(1), baoDiNum: int(2) });

/** The draws: the wish, the counter towards a sure prize, and the packs bought in their periods. */
export const SC_31910 = message('SC_31910', {
  wishId: int(1),
  baoDiNum: int(2),
  buyMap: repeated(3, KVLongValue),
});

export enum Pool {
  Tianshu = 1,
  Guji = 2,
}

/** Draws; the prizes come with the bag. */
export const CS_31911 = message('CS_31911', { type: int(1), count: int(2) }, [
  'SC_31908',
  'SC_31910',
  'SC_202',
]);

/** Buys packs of draw items. */
export const CS_31913 = message('CS_31913', { buyCount: int(1) }, ['SC_31908', 'SC_202']);

/** Takes a free pack, or one that items pay for. */
export const CS_31915 = message('CS_31915', { giftId: int(1) });
export const SC_31916 = message('SC_31916', { buyMap: repeated(1, KVLongValue) });
