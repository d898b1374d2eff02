import { int } from './fields';
import { message, type Of } from './message';

/** A count of something: `type` 1 is an item, 2 a piece of equipment, any other the id of a currency. */
export const ItemStruct = message('ItemStruct', {
  type: int(1),
  configId: int(2),
  num: int(3),
});
export type ItemStruct = Of<typeof ItemStruct>;
