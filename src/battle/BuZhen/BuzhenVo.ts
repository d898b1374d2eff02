import { Requests } from '@/core/ctrl/Requests';
import { registered } from '@/layer/classes';
import { Singleton } from '@/layer/run';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { MagicWeaponStruct, TeamDataStruct } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { CampData } from '../Fight/Fight.messages';
import { auraOf, type CampCounts, countCamps } from './auras';
import type { SC_770, SC_772 } from './BuZhen.messages';
import { BuzhenCtrl } from './BuzhenCtrl';
import type { BuzhenMapConfig } from './BuzhenMapConfig';
import { BuzhenType } from './BuzhenType';
import { BuzhenViewState } from './BuzhenViewState';
import { chooseType } from './chooseType';
import { POSITIONS } from './positions';
import { type BuzhenSeatInfo, ownSeat, positionIn, type Seats, seatOf, teamsOf, teamToSave } from './seats';

declare module '@/layer/classes' {
  interface Classes {
    BuzhenVo: typeof BuzhenVo;
  }
}

type Formation = Of<typeof SC_770>;

/** By game type and team. */
type Formations = Record<number, Record<number, Seats>>;

/** What stands beside the pets of a side. */
interface Companions {
  fabao: MagicWeaponStruct[];
  zhujueModel: number;
}

const MOST_PETS = 6;
const NOT_SEATED = -1;
const REFUSED = -3;

/** The formations of the player and of his enemies, and which one is being edited. */
@registered
export class BuzhenVo extends Singleton {
  readonly curChoose: Formations = {};
  readonly enemyChoose: Formations = {};
  readonly selfFabao: Record<number, Companions> = {};
  readonly enemyFabao: Record<number, Companions> = {};
  /** Of the enemy told last. */
  enemyBuzhenInfo = { fight: 0, name: '' };

  #type = BuzhenType.MainStory;
  #team = 0;
  /** Teams that the player has changed since he opened them: what the server tells of the saved ones leaves them. */
  readonly #changed = new WeakSet<Seats>();
  /** Pets that were taken off while a save was on its way, by game type: its answer still seats them. */
  readonly #leaving: Record<number, readonly number[]> = {};
  #openings: Record<number, BuzhenMapConfig> = {};

  setCurgamePlayType(type: BuzhenType): void {
    this.#type = type;
  }

  getCurgamePlayType(): BuzhenType {
    return this.#type;
  }

  setCurTeamID(team: number): void {
    this.#team = team;
  }

  getCurTeamID(): number {
    return this.#team;
  }

  setMapConfig(type: BuzhenType, config: BuzhenMapConfig): void {
    this.#openings[type] = config;
  }

  /** By game type, how it was opened last. */
  getMapConfig(): Readonly<Record<number, BuzhenMapConfig>> {
    return this.#openings;
  }

  getMapConfigByBuzhenType(type: BuzhenType): BuzhenMapConfig | undefined {
    return this.#openings[type];
  }

  getMapConfigBydeploymentStatus(): BuzhenViewState {
    return this.#openings[this.#type]?.deploymentStatus ?? BuzhenViewState.default;
  }

  setBuzhenInitData(message: Formation): void {
    const teams = this.#teamsOf(typeOf(message));
    for (const { teamIndex } of this.#unchanged(message)) teams[teamIndex] = {};
    this.pushdownBuzhenInitData(message);
  }

  /** What is saved counts again, as soon as the server tells it. */
  forgetChanges(type: BuzhenType): void {
    for (const seats of Object.values(this.#teamsOf(type))) this.#changed.delete(seats);
  }

  /** Seats that the message leaves out stay as they are. */
  pushdownBuzhenInitData(message: Formation): void {
    this.selfFabao[typeOf(message)] = companionsOf(message);
    this.#leaving[typeOf(message)] = [];
    this.#seat(typeOf(message), this.#unchanged(message));
  }

  upSaveBuzhenData(message: Of<typeof SC_772>): void {
    const type = typeOf(message);
    const told = message.teamData.flatMap(({ pointData }) => pointData.map((seat) => seat.generalOnlyKey));
    this.#leaving[type] = this.#leaving[type]?.filter((pet) => told.includes(pet)) ?? [];
    this.#seat(type, message.teamData);
    // A late answer must not turn the open screen back to the former type.
    if (type !== this.#type && ViewMgr.gInst().isShowById(UIConstEnum.buzhen)) return;
    this.#type = type;
    const [team, ...others] = message.teamData;
    if (team && !others.length) this.#team = team.teamIndex;
  }

  setBuzhenEnemyInitData(message: Formation): void {
    const type = typeOf(message);
    this.enemyFabao[type] = companionsOf(message);
    this.enemyChoose[type] ??= {};
    for (const { teamIndex, pointData, npc } of message.teamList) {
      const seats = pointData.filter(({ general }) => general).map(seatOf);
      this.enemyChoose[type][teamIndex] = Object.fromEntries(seats.map((seat) => [seat.pos, seat]));
      this.enemyBuzhenInfo = { fight: npc?.fight ?? 0, name: npc?.name || '0' };
    }
  }

  #teamsOf(type: BuzhenType): Record<number, Seats> {
    this.curChoose[type] ??= {};
    return this.curChoose[type];
  }

  #unchanged(message: Formation): readonly TeamDataStruct[] {
    const teams = this.#teamsOf(typeOf(message));
    return message.teamList.filter(({ teamIndex }) => !this.#changed.has(teams[teamIndex] ?? {}));
  }

  #seat(type: BuzhenType, teams: readonly TeamDataStruct[]): void {
    const known = this.#teamsOf(type);
    for (const { teamIndex, pointData } of teams) {
      known[teamIndex] ??= {};
      for (const struct of pointData.filter(({ general }) => general)) {
        if (this.#leaving[type]?.includes(struct.generalOnlyKey)) continue;
        // The player may have moved the pet since the server was asked.
        if (struct.generalOnlyKey)
          for (const seats of Object.values(known)) leave(seats, struct.generalOnlyKey);
        known[teamIndex][struct.position] = seatOf(struct);
      }
    }
  }

  getSelfBuzhenByType(type: BuzhenType): Seats {
    return this.getSelfBuzhenByTypeAndTeamId(type, this.#team);
  }

  getSelfBuzhenByTypeAndTeamId(type: BuzhenType, team: number): Seats {
    return this.curChoose[type]?.[team] ?? {};
  }

  getSelfBuzheninfo(): Seats {
    return this.getSelfBuzhenByType(this.#type);
  }

  getBuzhenEnemyinfoByType(type: BuzhenType): Seats {
    return this.enemyChoose[type]?.[this.#team] ?? {};
  }

  seatInfoByPos(position: number): BuzhenSeatInfo | undefined {
    return this.getSelfBuzheninfo()[position];
  }

  enemySeatInfoByPos(position: number): BuzhenSeatInfo | undefined {
    return this.getBuzhenEnemyinfoByType(this.#type)[position];
  }

  getSelfFaBaoinfoByType(type: BuzhenType): MagicWeaponStruct[] {
    return this.selfFabao[type]?.fabao ?? [];
  }

  getSelfFaBaoinfo(): MagicWeaponStruct[] {
    return this.getSelfFaBaoinfoByType(this.#type);
  }

  setSelfFaBaoinfo(fabao: MagicWeaponStruct[]): void {
    const { zhujueModel = 0 } = this.selfFabao[this.#type] ?? {};
    this.selfFabao[this.#type] = { fabao, zhujueModel };
  }

  getEnemyFaBaoinfo(): MagicWeaponStruct[] {
    return this.enemyFabao[this.#type]?.fabao ?? [];
  }

  getPosByUUid(petId: number): number {
    return positionIn(this.getSelfBuzheninfo(), petId) ?? NOT_SEATED;
  }

  /** The chaos pet that is linked to a pet. */
  getLianjieUUid(petId: number): number {
    return YiShouCtrl.gInst().getVo(petId)?.lianjieId ?? 0;
  }

  /** Whether a pet or else its linked one is seated, and in which team. */
  isChoose(petId: number, team: number): [chooseType, team: number] {
    const teams = teamsOf(this.#type);
    const searched = teams.length > 1 ? teams : [team];
    const teamWith = (id: number) =>
      searched.find((one) => positionIn(this.getSelfBuzhenByTypeAndTeamId(this.#type, one), id));
    const own = teamWith(petId);
    if (own !== undefined) return [chooseType.shengzhen, own];
    const linkedId = this.getLianjieUUid(petId);
    const linked = linkedId ? teamWith(linkedId) : undefined;
    return linked === undefined ? [chooseType.noshengzhen, 0] : [chooseType.linkedshengzhen, linked];
  }

  /** A number, to sort by it. */
  intheBuzhenbyUUID(petId: number): 0 | 1 {
    const teams = teamsOf(this.#type);
    const searched = teams.length > 1 ? teams : [this.#team];
    const isSeated = searched.some((team) => {
      return positionIn(this.getSelfBuzhenByTypeAndTeamId(this.#type, team), petId);
    });
    return isSeated ? 1 : 0;
  }

  hasSameName(type: BuzhenType, { base_id }: Pick<YiShouVo, 'base_id'>): boolean {
    return teamsOf(type).some((team) => {
      const seats = Object.values(this.getSelfBuzhenByTypeAndTeamId(type, team));
      return seats.some(({ yishouInfo }) => yishouInfo.base_id === base_id);
    });
  }

  isChooseMax(max = MOST_PETS): boolean {
    return this.#seated >= max;
  }

  isChooseExceed(max = MOST_PETS): boolean {
    return this.#seated > max;
  }

  get #seated(): number {
    return Object.keys(this.getSelfBuzheninfo()).length;
  }

  /** The first free seat; 0 when all are taken. */
  getBuzhenEmpty(): number {
    const seats = this.getSelfBuzheninfo();
    return POSITIONS.find((position) => !seats[position]) ?? 0;
  }

  /** Seats a pet where it is told, or else on the first free seat, and tells where it sits. */
  addChoose(petId: number, pet: Pick<YiShouVo, 'base_id'>, team: number, pos?: number): number | undefined {
    const teams = this.curChoose[this.#type];
    if (teams && teamsOf(this.#type).length > 1) teams[team] ??= {};
    const seats = teams?.[team];
    if (!seats) {
      console.log('什么情况下会为空');
      return undefined;
    }
    const position = pos ?? positionIn(seats, petId) ?? this.getBuzhenEmpty();
    if (!position) return 0;
    this.#changed.add(seats);
    leave(seats, petId);
    seats[position] = ownSeat(position, petId, pet.base_id);
    return position;
  }

  /** Tells where the pet sat. */
  removeChoose(petId: number, team: number): number {
    const seats = this.curChoose[this.#type]?.[team];
    if (!seats) return 0;
    this.#changed.add(seats);
    return this.#takeOff(this.#type, seats, petId);
  }

  #takeOff(type: BuzhenType, seats: Seats, petId: number): number {
    if (Requests.gInst().isWaiting(NProtoNum.CS_771))
      this.#leaving[type] = [...(this.#leaving[type] ?? []), petId];
    return leave(seats, petId);
  }

  /** A pet moves to another seat of the current team; who sits there takes its place. */
  swapSeats(from: number, to: number): void {
    const [moved, other] = [this.seatInfoByPos(from)?.yishouInfo, this.seatInfoByPos(to)?.yishouInfo];
    if (moved) this.addChoose(moved.id, moved, this.#team, to);
    if (other) this.addChoose(other.id, other, this.#team, from);
  }

  clearBuzhenDataByBuzhenType(type: BuzhenType): void {
    const empty: Seats = {};
    this.#changed.add(empty);
    this.#teamsOf(type)[this.#team] = empty;
  }

  /** Takes a pet that is about to be used up off a formation, and saves that. The last pet stays: −3. */
  removeChooseByGameType(type: BuzhenType, petId: number): number {
    this.#type = type;
    const team = teamsOf(type).length > 1 ? this.#team : 0;
    const seats = this.curChoose[type]?.[team];
    if (!seats) return 0;
    if (Object.keys(seats).length === 1 && positionIn(seats, petId)) {
      ViewMgr.gInst().showTips('最少上阵一位异兽');
      return REFUSED;
    }
    const position = this.#takeOff(type, seats, petId);
    BuzhenCtrl.gInst().saveBuzhenInfo({ sysId: type, teamData: [teamToSave(team, seats)] });
    return position;
  }

  getSelfZhenshiId(type: BuzhenType): number {
    return this.checkValue(campsIn(this.getSelfBuzhenByType(type)));
  }

  getEnemyZhenshiId(type: BuzhenType): number {
    return this.checkValue(campsIn(this.getBuzhenEnemyinfoByType(type)));
  }

  /** The aura of a side in the report of a battle. */
  getSelfFightZhenshiId(sides: readonly CampData[] | undefined, camp: number): number {
    if (!sides) return 0;
    const units = sides.filter((side) => side.camp === camp).flatMap(({ formStrut }) => formStrut);
    return this.checkValue(countCamps(units.map(({ gid }) => gid)));
  }

  checkValue(counts: CampCounts): number {
    return auraOf(counts);
  }
}

function typeOf({ sysId }: { readonly sysId: number }): BuzhenType {
  return sysId || BuzhenType.MainStory;
}

function companionsOf({ magicWeaponStruct, playerModelId }: Formation): Companions {
  return { fabao: magicWeaponStruct, zhujueModel: playerModelId };
}

function campsIn(seats: Seats): CampCounts {
  return countCamps(Object.values(seats).map(({ yishouInfo }) => yishouInfo.base_id));
}

function leave(seats: Seats, petId: number): number {
  const position = positionIn(seats, petId);
  if (position === undefined) return NOT_SEATED;
  delete seats[position];
  return position;
}
