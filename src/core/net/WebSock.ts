import { SendResult } from '@/core/ctrl/Requests';
import { host } from '@/layer/host/currentHost';
import { type Socket, SocketState } from '@/layer/host/Socket';
import { messageOf } from '@/protocol/catalogue';
import { frame } from '@/protocol/frame';
import { NProtoNum } from '@/protocol/NProtoNum';

export interface ConnectOptions {
  readonly url?: string;
  readonly protocol?: string;
  readonly ip?: string;
  readonly port?: number;
  /** How often a lost connection is tried again. */
  readonly autoReconnect?: number;
}

export function addressOf({ url, protocol, ip, port }: ConnectOptions): string {
  return url ?? `${protocol}://${ip}:${port}`;
}

/** The platform's socket, one at a time, and the frames that go over it. */
export class WebSock {
  onConnected: () => void = () => {};
  onMessage: (frame: Uint8Array) => void = () => {};
  onError: () => void = () => {};
  onClosed: () => void = () => {};
  #socket: Socket | null = null;

  /** False, doing nothing, while the former socket still opens. */
  connect(options: ConnectOptions): boolean {
    if (this.#socket?.readyState === SocketState.Connecting) return false;
    const socket = host().openSocket(addressOf(options));
    this.#socket = socket;
    // A late event of a former socket must not hit this one.
    const ifCurrent = (event: () => void) => () => {
      if (this.#socket === socket) event();
    };
    socket.onopen = ifCurrent(() => this.onConnected());
    socket.onerror = ifCurrent(() => this.onError());
    socket.onclose = ifCurrent(() => this.onClosed());
    socket.onmessage = ({ data }) => ifCurrent(() => this.onMessage(new Uint8Array(data)))();
    return true;
  }

  send(id: number, fields?: object): SendResult {
    if (this.#socket?.readyState !== SocketState.Open) {
      console.warn('协议发送失败...send');
      return SendResult.Dropped;
    }
    if (id !== NProtoNum.CS_251) console.log('推送协议', id);
    this.#socket.send(frame(id, this.pack(id, fields)));
    return SendResult.Sent;
  }

  pack(id: number, fields?: object): Uint8Array {
    return messageOf('CS', id).encode(fields);
  }

  close(code?: number, reason?: string): boolean {
    this.#socket?.close(code, reason);
    return this.#socket !== null;
  }

  /** Of a dead line browsers tell the end only after a minute. */
  drop(): void {
    this.#socket?.close();
    this.#socket = null;
    this.onClosed();
  }
}
