import type { ServerList, ZoneRecord } from './ZoneRecord';

export interface ZoneGroup {
  readonly name: string;
  /** The newest first. */
  readonly zones: readonly ZoneRecord[];
}

const FIRST_GROUP = 1;
export const NAMELESS = '大区名字';

/** The zones by their groups; the group of the newest zone comes first. */
export function zoneGroups({ formal = [], bigZones = [] }: ServerList): ZoneGroup[] {
  const groups = new Map<number, ZoneRecord[]>();
  for (const zone of formal.toSorted((a, b) => b.zoneid - a.zoneid)) {
    const id = zone.bigZoneId ?? FIRST_GROUP;
    groups.set(id, [...(groups.get(id) ?? []), zone]);
  }
  return [...groups].map(([id, zones]) => {
    const name = bigZones.find(({ bigZoneId }) => bigZoneId === id)?.bigZoneName;
    return { name: name ?? NAMELESS, zones };
  });
}
