import { guarded } from '@/layer/guarded';
import type { Socket } from '@/layer/host/Socket';
import { frame, unframe } from '@/protocol/frame';
import { SC_140 } from '@/protocol/role.messages';
import { loginSteps } from './login';
import { type Message, numberOf, typeOf } from './messages';
import type { Kick, Player } from './Player';
import type { Zone } from './Zone';

/** The zone's end of a client's connection. */
export class Connection {
  /** Empty until the client has logged in. */
  account = '';
  zoneId = 0;
  /** Null as long as the account has no role in the zone. */
  player: Player | null = null;

  constructor(
    readonly zone: Zone,
    private readonly socket: Socket,
  ) {
    socket.onmessage = ({ data }) => guarded(() => this.#receive(new Uint8Array(data)));
    socket.onclose = () => {
      if (this.player?.connection === this) this.player.connection = null;
    };
  }

  send(message: Message, values?: object): void {
    this.socket.send(frame(numberOf(message), typeOf(message).encode(values)));
  }

  close(): void {
    this.socket.close();
  }

  /** Sends a client away that plays no role. */
  refuse(reason: Kick): void {
    this.send(SC_140, { type: reason });
    this.close();
  }

  #receive(bytes: Uint8Array): void {
    const { id, body } = unframe(bytes);
    const step = loginSteps.get(id);
    if (step) step(this, body);
    else if (this.player) this.zone.serve(this.player, id, body);
    else console.warn(`The zone got request ${id} from a client that has not logged in`);
  }
}
