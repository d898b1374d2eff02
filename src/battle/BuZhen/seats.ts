import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { YiShouSkinCtrl } from '@/pets/YiShouSkin/YiShouSkinCtrl';
import type { PositionStruct, TeamDataStruct } from '@/protocol/structs';
import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { BuzhenType } from './BuzhenType';
import { POSITIONS } from './positions';

/** A taken seat. */
export interface BuzhenSeatInfo {
  readonly pos: number;
  readonly yishouInfo: YiShouVo;
}

/** The taken seats of a team by their positions. */
export type Seats = Record<number, BuzhenSeatInfo>;

/** The numbers of a type's teams. */
export function teamsOf(type: BuzhenType): number[] {
  return Array.from({ length: Config.buzhendw_215[type]?.duiwuNum ?? 1 }, (_, team) => team);
}

/** A seat as the server tells it. */
export function seatOf(struct: PositionStruct): BuzhenSeatInfo {
  const yishouInfo = CommonUtils.yishouVoByStruct(struct);
  yishouInfo.power = YiShouCtrl.gInst().getVo(yishouInfo.id)?.power ?? 0;
  return { pos: struct.position, yishouInfo };
}

/** Seats one of the player's pets as it stands now, in the skin that its kind wears. */
export function ownSeat(pos: number, id: number, kind: number): BuzhenSeatInfo {
  const yishouInfo = YiShouVo.create(kind);
  const { power, star, lev } = YiShouCtrl.gInst().getVo(id) ?? yishouInfo;
  const skins = YiShouSkinCtrl.gInst();
  const skin_id = skins.getWearSkinId(kind);
  const skin_star = skin_id ? skins.getSkinStarLevel(skin_id) : 0;
  return { pos, yishouInfo: Object.assign(yishouInfo, { id, power, star, lev, skin_id, skin_star }) };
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

/** The pets of a team that is only shown. */
export function petsByPosition(team: TeamDataStruct | null | undefined): Map<number, YiShouVo> {
  return new Map(team?.pointData.map((struct) => [struct.position, seatOf(struct).yishouInfo]));
}
