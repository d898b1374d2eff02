import type { Player } from '../Player';
import { zoneState } from '../states';
import type { Zone } from '../Zone';

/** The seasons of a mode, one after the other without end. Each goes through stages of so many seconds. */
export class Season {
  number = 1;
  /** The present stage, from 0 on. */
  stage = 0;
  #stageBegin: number;

  /** Whatever it has gone through by now was before anybody came. */
  constructor(
    private readonly zone: Zone,
    private readonly stages: readonly number[],
    begin: number,
    /** Runs as each later stage begins. */
    private readonly turn: () => void,
  ) {
    this.#stageBegin = begin;
    while (zone.time >= this.stageEnd) this.#enterNext(this.stageEnd);
  }

  get stageEnd(): number {
    return this.#stageBegin + (this.stages[this.stage] ?? 0);
  }

  get begin(): number {
    return this.#stageBegin - sum(this.stages.slice(0, this.stage));
  }

  /** When the last of the stages up to this one is over; that of the whole season if it isn't said. */
  endOf(stage = this.stages.length - 1): number {
    return this.begin + sum(this.stages.slice(0, stage + 1));
  }

  /** Ends the present stage before its time. */
  moveOn(): void {
    this.#enterNext(this.zone.time);
    this.turn();
  }

  /** Catches up with the zone's clock. Of seasons that it has jumped over only the last one is played. */
  follow(): void {
    const length = sum(this.stages);
    const missed = Math.floor((this.zone.time - this.stageEnd) / length) - 1;
    if (missed > 0) {
      this.#stageBegin += missed * length;
      this.number += missed;
    }
    while (this.zone.time >= this.stageEnd) {
      this.#enterNext(this.stageEnd);
      this.turn();
    }
  }

  #enterNext(time: number): void {
    this.#stageBegin = time;
    this.stage = (this.stage + 1) % this.stages.length;
    if (!this.stage) this.number++;
  }
}

const seasons = zoneState(() => new Map<number, Season>());

/** Begins the first season of a mode, now or at another time. As every later stage begins, all players are told. */
export function keepSeasons(
  zone: Zone,
  system: number,
  stages: readonly number[],
  tell: (player: Player) => void,
  settle: (season: Season) => void = () => {},
  begin = zone.time,
): void {
  const season: Season = new Season(zone, stages, begin, () => {
    settle(season);
    for (const player of zone.players) tell(player);
  });
  seasons(zone).set(system, season);
  zone.onBeat(() => season.follow());
}

export function seasonOf(zone: Zone, system: number): Season {
  const season = seasons(zone).get(system);
  if (!season) throw new Error(`The system ${system} has no seasons`);
  return season;
}

/** The next stage of a mode begins at once, as tests and developers want it. */
export function moveSeasonOn(zone: Zone, system: number): void {
  seasons(zone).get(system)?.moveOn();
}

function sum(seconds: readonly number[]): number {
  return seconds.reduce((all, one) => all + one, 0);
}
