import { parseJson } from '@/core/utils/parseJson';

interface ClubData {
  readonly dataList: readonly { readonly dataType: { readonly type: number }; readonly value: number }[];
}

/** Says since when the player is a member. */
const JOINED = 1;

/** What counts for each task, in the order in which it was asked for. */
export function clubProgress(data: string, ids: readonly number[]): { key: number; value: number }[] {
  const { dataList = [] } = (parseJson(data) ?? {}) as Partial<ClubData>;
  return dataList.slice(0, ids.length).map(({ dataType, value }, index) => ({
    key: ids[index] ?? 0,
    value: dataType.type === JOINED ? Number(value !== 0) : value,
  }));
}
