import { findInstance } from '@/layer/classes';
import type { PositionStruct } from '@/protocol/structs';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ShownPet } from '@/ui/widgets/pets/ShownPet';

export interface SeatedPet extends ShownPet {
  id: number;
  base_id: number;
  power?: number;
  skin_star: number;
}

interface PetStore {
  getVo(id: number): SeatedPet | undefined;
}

interface Skins {
  getWearSkinId(baseId: number): number;
  getSkinStarLevel(skinId: number): number;
}

/** A taken seat. */
export interface BuzhenSeatInfo {
  readonly pos: number;
  readonly yishouInfo: SeatedPet;
}

/** The taken seats of a team by their positions. */
export type Seats = Record<number, BuzhenSeatInfo>;

/** In this order seats are given away. */
export const POSITIONS = [1, 2, 3, 4, 5, 6];

export function ownedPet(id: number): SeatedPet | undefined {
  return findInstance<PetStore>('YiShouCtrl')?.getVo(id);
}

export function seatOf(struct: PositionStruct): BuzhenSeatInfo {
  const yishouInfo = CommonUtils.yishouVoByStruct(struct) as unknown as SeatedPet;
  yishouInfo.power = ownedPet(yishouInfo.id)?.power;
  return { pos: struct.position, yishouInfo };
}

/** Seats one of the player's pets as it stands now, in the skin that its kind wears. */
export function ownSeat(position: number, id: number, kind: number): BuzhenSeatInfo {
  const skins = findInstance<Skins>('YiShouSkinCtrl');
  const skin = skins?.getWearSkinId(kind) ?? 0;
  const skinStar = (skin && skins?.getSkinStarLevel(skin)) || 0;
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
