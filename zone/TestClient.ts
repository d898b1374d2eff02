import { type Socket, SocketState } from '@/layer/host/Socket';
import { frame, unframe } from '@/protocol/frame';
import { CS_101, CS_105 } from '@/protocol/login.messages';
import type { MessageType, Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Connection } from './Connection';
import { type Message, numberOf, typeOf } from './messages';
import type { Player } from './Player';
import type { Zone } from './Zone';

/** Speaks with a zone without the game and without a line: for tests of the zone, and as another player. */
export class TestClient implements Socket {
  readyState = SocketState.Open;
  onopen: Socket['onopen'] = null;
  onmessage: Socket['onmessage'] = null;
  onerror: Socket['onerror'] = null;
  onclose: Socket['onclose'] = null;
  #heard: { id: number; body: Uint8Array }[] = [];
  readonly #connection: Connection;

  constructor(zone: Zone) {
    this.#connection = zone.connect(this);
  }

  /** A client in the game, whose account and role have that name. */
  static withRole(zone: Zone, name: string): TestClient {
    const client = TestClient.outside(zone, name);
    client.ask(NProtoNum.CS_103);
    return client;
  }

  /** The same before it enters, which takes its time. */
  static outside(zone: Zone, name: string, account = name, zoneid?: number): TestClient {
    const client = new TestClient(zone);
    client.logIn(account, zoneid);
    client.ask(CS_105, { type: 1, name });
    return client;
  }

  /** Who speaks here, as the zone knows him. */
  get player(): Player {
    const { player } = this.#connection;
    if (!player) throw new Error('This client has no role');
    return player;
  }

  logIn(openid: string, zoneid = 1): void {
    this.ask(CS_101, { loginData: JSON.stringify({ openid, zoneid }) });
  }

  ask(request: NProtoNum): void;
  ask<T extends object>(request: MessageType<T>, values: Values<T>): void;
  ask(request: Message, values?: object): void {
    const bytes = frame(numberOf(request), typeOf(request).encode(values));
    this.onmessage?.({ data: bytes.buffer as ArrayBuffer });
  }

  /** Two seconds pass for the player, whatever the clock says. */
  beat(): void {
    this.player.zone.beat(this.player);
  }

  /** The names of all messages since the last call. */
  takeHeard(): string[] {
    return this.#heard.splice(0).map(({ id }) => NProtoNum[id] as string);
  }

  /** The latest message of a kind. */
  latest<T extends object>(message: MessageType<T>): T | undefined {
    const found = this.#heard.findLast(({ id }) => id === numberOf(message));
    return found && message.decode(found.body);
  }

  send(bytes: Uint8Array): void {
    if (this.readyState === SocketState.Open) this.#heard.push(unframe(bytes));
  }

  close(): void {
    this.readyState = SocketState.Closed;
    this.onclose?.({ code: 1000, reason: '' });
  }
}
