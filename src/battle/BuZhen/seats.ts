import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { YiShouSkinCtrl } from '@/pets/YiShouSkin/YiShouSkinCtrl';
import type { PositionStruct } from '@/protocol/structs';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

/** A taken seat. */
export interface BuzhenSeatInfo {
  readonly pos: number;
  readonly yishouInfo: YiShouVo;
}

/** The taken seats of a team by their positions. */
export type Seats = Record<number, BuzhenSeatInfo>;

/** In this order seats are given away. */
export const POSITIONS = [1, 2, 3, 4, 5, 6];

export function ownedPet(id: number): YiShouVo | undefined {
  return YiShouCtrl.gInst().getVo(id);
}

export function seatOf(struct: PositionStruct): BuzhenSeatInfo {
  const yishouInfo = CommonUtils.yishouVoByStruct(struct);
  yishouInfo.power = ownedPet(yishouInfo.id)?.power ?? 0;
  return { pos: struct.position, yishouInfo };
}

/** Seats one of the player's pets as it stands now, in the skin that its kind wears. */
export function ownSeat(position: number, id: number, kind: number): BuzhenSeatInfo {
  const skins = YiShouSkinCtrl.gInst();
  const skin = skins.getWearSkinId(kind);
  const skinStar = skin && skins.getSkinStarLevel(skin);
  const { star = 0, lev: level = 0 } = ownedPet(id) ?? {};
  const feature = { star, level, skin, skinStar };
  return seatOf({ position, general: kind, generalOnlyKey: id, feature });
}

/** A team as it is saved: the pets by their ids, then the empty seats. */
export function teamToSave(teamIndex: number, seats: Seats) {
  const taken = Object.values(seats).map(({ pos, yishouInfo }) => ({
    position: pos,
    general: yishouInfo.id,
  }));
  const free = POSITIONS.filter((position) => !seats[position]);
  return { teamIndex, pointData: [...taken, ...free.map((position) => ({ position, general: 0 }))] };
}

export function positionIn(seats: Seats, petId: number): number | undefined {
  return Object.values(seats).find(({ yishouInfo }) => yishouInfo.id === petId)?.pos;
}
