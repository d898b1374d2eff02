import { award } from '@/player/Bag/Bag.zone';
import type { Goods } from '../goods';
import type { Player } from '../Player';
import { type StateMaker, watch } from '../states';
import { mailRest } from './mailRest';

export interface Gift {
  readonly id: number;
  readonly reward: readonly Goods[];
}

interface Terms {
  /** What the mail calls them that brings the rest. */
  readonly name: string;
  /** What begins them anew: `dailyState`, `activityState(id)`, …; with `playerState` they never end. */
  readonly state: StateMaker;
  /** All that the player has reached by now, claimed or not. */
  readonly reachedBy: (player: Player) => readonly Gift[];
}

interface Standing {
  readonly claimed: Set<number>;
  /** What was once reached stays so. */
  readonly reached: Map<number, Gift>;
}

/** Rewards that can be claimed once each. When their time is over, what was reached and not claimed comes by mail. */
export class Rewards {
  readonly #latest: (player: Player) => Standing;

  constructor(private readonly terms: Terms) {
    const look = (player: Player) => this.#standing(player);
    this.#latest = terms.state(
      (player): Standing => {
        watch(player, look);
        return { claimed: new Set(), reached: new Map() };
      },
      (player, former) => mailRest(player, terms.name, takeDue(former)),
    );
  }

  /** The ids of what the player has had. */
  claimedOf(player: Player): number[] {
    return [...this.#standing(player).claimed];
  }

  /** Gives one of them, if it is due, and says whether it was. */
  claim(player: Player, id: number): boolean {
    return this.claimAll(player, [id]);
  }

  /** Gives all that is due, or what is wanted of it, and says whether there was any. */
  claimAll(player: Player, wanted?: readonly number[]): boolean {
    const goods = takeDue(this.#standing(player), wanted);
    award(player, goods);
    return goods.length > 0;
  }

  #standing(player: Player): Standing {
    const standing = this.#latest(player);
    for (const gift of this.terms.reachedBy(player)) standing.reached.set(gift.id, gift);
    return standing;
  }
}

function takeDue({ claimed, reached }: Standing, wanted?: readonly number[]): Goods[] {
  const due = [...reached.values()].filter(({ id }) => !claimed.has(id) && (wanted?.includes(id) ?? true));
  for (const { id } of due) claimed.add(id);
  return due.flatMap(({ reward }) => reward);
}
