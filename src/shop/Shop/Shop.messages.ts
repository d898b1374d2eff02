import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export const CS_1181 = message('CS_1181', { shopId: int(1) });

export const CS_1183 = message('CS_1183', { shopId: int(1) });

const ShopItemStruct = message('ShopItemStruct', {
  position: int(1),
  goodId: int(2),
  /** How often it can still be bought, if that is limited. */
  count: int(3),
});
export type ShopItemStruct = Of<typeof ShopItemStruct>;

/** A whole shop. */
export const SC_1184 = message('SC_1184', {
  shopId: int(1),
  shopItems: repeated(2, ShopItemStruct),
  /** Free refreshes that are left. */
  leftFreshCount: int(3),
  /** Paid refreshes that are used up. */
  freshCount: int(4),
  /** 1 while the chosen goods are bought by themselves. */
  auto: int(5),
  goodIds: repeated(6, int),
});
export type ShopData = Of<typeof SC_1184>;

export const CS_1185 = message('CS_1185', {
  shopId: int(1),
  position: int(2),
  goodId: int(3),
  count: int(4),
});
export const SC_1186 = message('SC_1186', { shopId: int(1), shopItemStruct: one(2, ShopItemStruct) });

/** The goods to be bought by themselves, all of them. */
export const CS_1187 = message('CS_1187', { shopId: int(1), goodIds: repeated(2, int) });
export const SC_1188 = message('SC_1188', { goodIds: repeated(1, int) });

export const CS_1189 = message('CS_1189', { shopId: int(1), auto: int(2) });
export const SC_1190 = message('SC_1190', { shopId: int(1), auto: int(2) });
