import type { Player } from '../Player';
import { zoneState } from '../states';
import type { Zone } from '../Zone';

/** What players have done in the present season of a mode. */
export class Standings<Standing extends object> {
  readonly #all = zoneState((zone) => new Map(this.begin(zone)));

  constructor(
    /** Who has played before anybody comes. */
    private readonly begin: (zone: Zone) => Iterable<readonly [Player, Standing]>,
    private readonly newcomer: () => Standing,
  ) {}

  in(zone: Zone): ReadonlyMap<Player, Standing> {
    return this.#all(zone);
  }

  of(player: Player): Standing {
    const all = this.#all(player.zone);
    const standing = all.get(player) ?? this.newcomer();
    all.set(player, standing);
    return standing;
  }

  /** A new season begins. */
  restart(zone: Zone): void {
    const all = this.#all(zone);
    all.clear();
    for (const [player, standing] of this.begin(zone)) all.set(player, standing);
  }
}
