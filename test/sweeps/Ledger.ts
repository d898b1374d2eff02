import { numberOf } from '@zone/messages';
import { Clock } from '@/layer/time/Clock';
import { messageOf } from '@/protocol/catalogue';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Game } from '../harness/Game';

/** A request that has brought or cost the player something. */
export interface Deed {
  readonly request: string;
  readonly at: number;
  /** For money. */
  readonly isOrder: boolean;
  readonly costs: boolean;
}

/** They tell what the player has, not what he has got. */
const COUNTS = new Set([NProtoNum.SC_200, NProtoNum.SC_202]);
/** What follows them shows the goods: a battle's result, what pets bring, the club's wheel, who steps out of the mist. */
const SHOWN = new Set([NProtoNum.SC_690, NProtoNum.SC_538, NProtoNum.SC_22604, NProtoNum.SC_31864]);

/** Notes what the zone gives to the player and takes from him, request by request. */
export class Ledger {
  readonly deeds: Deed[] = [];
  /** Something has been given or taken since the game began. */
  isGameUsed = false;
  /** They have brought something that no message names. */
  readonly silentGifts = new Set<string>();
  /** Of the request that is being served. */
  #answers: number[] = [];
  #amounts: number[] = [];
  #isTold = false;

  constructor(game: Game) {
    this.watch(game);
  }

  /** From its begin on; what was noted before is forgotten. */
  watch({ zone, player }: Game): void {
    this.deeds.length = 0;
    this.isGameUsed = false;
    this.silentGifts.clear();
    const { connection } = player;
    const serve = zone.serve.bind(zone);
    const keeperOf = zone.keeperOf.bind(zone);
    const send = connection?.send.bind(connection);
    zone.serve = (who, id, body) => {
      this.#answers = [];
      this.#amounts = [];
      this.#isTold = false;
      serve(who, id, body);
      if (who === player) this.#note(id, body);
    };
    zone.keeperOf = (kind) => {
      const { count, change } = keeperOf(kind);
      return {
        count,
        change: (who, amounts) => {
          if (who === player) this.#amounts.push(...amounts.values());
          change(who, amounts);
        },
      };
    };
    if (!connection || !send) return;
    connection.send = (message, values) => {
      this.#answers.push(numberOf(message));
      this.#isTold ||= names(numberOf(message), values);
      send(message, values);
    };
  }

  #note(id: NProtoNum, body: Uint8Array): void {
    const type = messageOf('CS', id);
    const isOrder = id === NProtoNum.CS_135 && !this.#answers.includes(NProtoNum.SC_250);
    const costs = isOrder || this.#amounts.some((amount) => amount < 0);
    const request = type.name + JSON.stringify(type.decode(body));
    if (costs || this.#amounts.length) {
      this.deeds.push({ request, at: Clock.gInst().now, isOrder, costs });
      this.isGameUsed = true;
    }
    if (this.#amounts.some((amount) => amount > 0) && !this.#isTold) this.silentGifts.add(type.name);
  }
}

/** Whether the player sees by the message that he has got something. */
function names(message: NProtoNum, values: unknown): boolean {
  const hasGoods = JSON.stringify(values)?.includes('"configId"') ?? false;
  return SHOWN.has(message) || (hasGoods && !COUNTS.has(message));
}
