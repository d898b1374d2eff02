import { guarded } from '@/layer/guarded';
import type { Socket } from '@/layer/host/Socket';
import type { MessageType, Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Tables';
import { Calendar } from './Calendar';
import { Connection } from './Connection';
import type { GoodsKind, Keeper } from './goods';
import { type Message, numberOf, typeOf } from './messages';
import { Player } from './Player';
import { Refusal } from './Refusal';
import { lookAtWatched } from './states';

/** What the client gets when it enters the game or comes back to it, in this order. */
export enum Turn {
  World,
  Role,
  /** What the client's unlock rules read: the progress on the main line. */
  First,
  Account,
  Feature,
  /** Lets the client in. */
  Complete,
  Last,
}

/** What a feature adds to the zone: the default export of its `<Feature>.zone.ts`. */
export type ZoneFeature = (zone: Zone) => void;

type Push = (player: Player) => void;
type Service = (player: Player, body: Uint8Array) => void;
type Count = (player: Player, product: Row<'chongzhi_602'>) => void;

const FIRST_ROLE_ID = 10_001;

/** Stands in for the game server: one world, in memory, for development and tests. */
export class Zone {
  readonly players: Player[] = [];
  /** Players of other zones, whom this one hears of. */
  readonly strangers: Player[] = [];
  readonly calendar: Calendar;
  /** The features' parts, by what makes them: see `zoneState`. */
  readonly states = new Map<unknown, object>();

  #services = new Map<NProtoNum, Service>();
  #questions = new Set<NProtoNum>();
  #pushes: { turn: Turn; push: Push }[] = [];
  #beats: Push[] = [];
  #looks: Push[] = [];
  #days: Push[] = [];
  #counts: Count[] = [];
  #keepers = new Map<GoodsKind, Keeper>();

  /** The clock gives milliseconds; tests hand over theirs. */
  constructor(now: () => number = Date.now) {
    this.calendar = new Calendar(now);
  }

  /** Server time in whole seconds. */
  get time(): number {
    return this.calendar.time;
  }

  /** Takes the server's end of a new connection. */
  connect(socket: Socket): Connection {
    return new Connection(this, socket);
  }

  /** Serves a request; one without fields is given by its number. */
  on(request: NProtoNum, serve: (player: Player) => void): void;
  on<T extends object>(request: MessageType<T>, serve: (player: Player, request: T) => void): void;
  on(request: Message, serve: (player: Player, request: object) => void): void {
    const id = numberOf(request);
    if (this.#services.has(id)) throw new Error(`${NProtoNum[id]} is served twice`);
    const type = typeOf(request);
    this.#services.set(id, (player, body) => serve(player, type.decode(body)));
  }

  /** The same for a question: nobody moves on by it. */
  onQuestion<T extends object>(request: MessageType<T>, answer: (player: Player, request: T) => void): void {
    this.on(request, answer);
    this.#questions.add(numberOf(request));
  }

  /** Tells every player who enters, or comes back, what he has to know of the feature. */
  onEnter(push: Push, turn = Turn.Feature): void {
    this.#pushes.push({ turn, push });
    this.#pushes.sort((a, b) => a.turn - b.turn);
  }

  /** Runs for each player who is present, every two seconds: for what depends on the time. */
  onBeat(push: Push): void {
    this.#beats.push(push);
  }

  /** Runs for everybody who is present whenever something may have changed: see `keepTold`. */
  onChange(look: Push): void {
    this.#looks.push(look);
  }

  /** Tells who enters, and everybody as soon as a new day begins at 08:00, what hangs on the day. */
  onDay(push: Push, turn = Turn.Feature): void {
    this.onEnter(push, turn);
    this.onMorning(push);
  }

  /** For what clients ask for by themselves when they enter. */
  onMorning(push: Push): void {
    this.#days.push(push);
  }

  /** Counts every payment, whatever was bought. */
  onPayment(count: Count): void {
    this.#counts.push(count);
  }

  /** From now on the keeper has the players' goods of this kind. */
  keep(kind: GoodsKind, keeper: Keeper): void {
    this.#keepers.set(kind, keeper);
  }

  keeperOf(kind: GoodsKind): Keeper {
    const keeper = this.#keepers.get(kind);
    if (!keeper) throw new Error(`Nobody in the zone keeps ${kind}`);
    return keeper;
  }

  /** A request that fails is answered, too. */
  serve(player: Player, id: NProtoNum, body: Uint8Array): void {
    const service = this.#services.get(id);
    if (!service) {
      console.info(`The zone does not serve ${NProtoNum[id] ?? id}`);
      return;
    }
    try {
      service(player, body);
    } catch (error) {
      console.error(error);
      player.refuse(Refusal.Failed);
    }
    if (this.#questions.has(id)) return;
    // It may have moved others on, too, and the day can end before the next beat.
    for (const other of this.#present) lookAtWatched(other);
    this.#lookAround();
  }

  welcome(player: Player): void {
    for (const { push } of this.#pushes) guarded(() => push(player));
  }

  beat(player: Player): void {
    lookAtWatched(player);
    for (const push of this.#beats) guarded(() => push(player));
    this.#lookAround();
  }

  #lookAround(): void {
    for (const player of this.#present) for (const look of this.#looks) guarded(() => look(player));
  }

  get #present(): Player[] {
    return this.players.filter(({ connection }) => connection);
  }

  beginDay(player: Player): void {
    for (const push of this.#days) guarded(() => push(player));
  }

  countPayment(player: Player, product: Row<'chongzhi_602'>): void {
    for (const count of this.#counts) guarded(() => count(player, product));
  }

  addPlayer(name: string, zoneId: number): Player {
    const player = new Player(this, FIRST_ROLE_ID + this.players.length, name, zoneId);
    this.players.push(player);
    return player;
  }

  find(id: number): Player | undefined {
    return [...this.players, ...this.strangers].find((player) => player.id === id);
  }

  /** Tells everyone who is present. */
  tellAll<T extends object>(message: MessageType<T>, values: Values<T>): void {
    for (const player of this.players) player.send(message, values);
  }
}
