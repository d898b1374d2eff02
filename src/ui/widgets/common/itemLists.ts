import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { EquipVo } from '@/core/items/EquipVo';
import { ItemVo } from '@/core/items/ItemVo';
import { ItemStruct } from '@/protocol/ItemStruct';

export type AnyItem = ItemVo | EquipVo;

/** Type, id and count: type 1 is an item, 2 a piece of equipment, any other the currency itself. */
export type Triple = readonly [type: number | string, id: number, count: number | string];

type Entry = Triple | readonly number[] | ItemStruct;

/** What rewards and costs are written as in tables and messages. The constants have plain lists of numbers. */
export type ItemList = string | readonly Entry[];

export function makeItemVo(type: number | string, id: number, count: number | string): AnyItem {
  const kind = Number(type);
  const item =
    kind === AttrNameConst.equip
      ? EquipVo.create(id)
      : ItemVo.create(kind === AttrNameConst.item ? id : kind);
  item.count = Number(count);
  return item;
}

/** One object an entry, in the order given. */
export function makeItemListArr<List extends readonly Entry[]>(
  list: List,
): { -readonly [K in keyof List]: AnyItem };
export function makeItemListArr(list: ItemList): AnyItem[];
export function makeItemListArr(list: ItemList): AnyItem[] {
  const entries = typeof list === 'string' ? (JSON.parse(list || '[]') as readonly Triple[]) : list;
  return entries.map((entry) =>
    ItemStruct.is(entry)
      ? makeItemVo(entry.type, entry.configId, entry.num)
      : makeItemVo(...(entry as Triple)),
  );
}

/** Merges lists by id, ordered by it. The first object of an id takes the counts of the others. */
export function combinItemData(...lists: readonly (readonly AnyItem[])[]): AnyItem[] {
  const byId = new Map<number | undefined, AnyItem>();
  for (const item of lists.flat()) {
    const first = byId.get(item.id);
    if (first) first.count += item.count;
    else byId.set(item.id, item);
  }
  return [...byId.values()].sort((a, b) => Number(a.id) - Number(b.id));
}

/** Sums records of the same thing. */
export function aggregateByArrElements(structs: readonly ItemStruct[] | null | undefined): ItemStruct[] {
  const sums = new Map<string, ItemStruct>();
  for (const { type, configId, num } of Array.isArray(structs) ? structs : []) {
    const key = `${type}_${configId}`;
    const sum = sums.get(key);
    if (sum) sum.num += num;
    else sums.set(key, ItemStruct.create({ type, configId, num }));
  }
  return [...sums.values()];
}

interface SkinRow {
  readonly ID: number;
  readonly cost?: readonly Triple[];
}

/** The skin that this item unlocks; 0 when there is none. */
export function getSkinIdByItemId(itemId: number, table: Readonly<Record<string, SkinRow>>): number {
  return Object.values(table).find((row) => row.cost?.[0]?.[1] === itemId)?.ID ?? 0;
}
