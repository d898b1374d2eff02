import { Clock } from '../time/Clock';
import { type Socket, SocketState } from './Socket';

const NO_CODE = 1005;
const LINE_LOST = 1006;

/** One end of a connection within this process. Every event comes in a turn of its own on the clock. */
export class MemorySocket implements Socket {
  readyState = SocketState.Connecting;
  onopen: Socket['onopen'] = null;
  onmessage: Socket['onmessage'] = null;
  onerror: Socket['onerror'] = null;
  onclose: Socket['onclose'] = null;
  /** How long messages are on their way to it. */
  delay = 0;
  #peer: MemorySocket = this;

  /** The client's end, about to open, and the server's, already open. */
  static pair(): [client: MemorySocket, server: MemorySocket] {
    const client = new MemorySocket();
    const server = new MemorySocket();
    client.#peer = server;
    server.#peer = client;
    server.readyState = SocketState.Open;
    later(() => client.#open());
    return [client, server];
  }

  /** The client's end of a connection that nobody takes. */
  static refused(): MemorySocket {
    const [client] = MemorySocket.pair();
    client.cut();
    return client;
  }

  send(bytes: Uint8Array): void {
    if (this.readyState === SocketState.Connecting) throw new Error('The socket is still connecting');
    if (this.readyState !== SocketState.Open) return;
    const data = new Uint8Array(bytes).buffer;
    later(() => this.#peer.#receive(data), this.#peer.delay);
  }

  close(code = NO_CODE, reason = ''): void {
    if (this.readyState >= SocketState.Closing) return;
    this.readyState = SocketState.Closing;
    later(() => this.#peer.#end(code, reason));
    later(() => this.#end(code, reason));
  }

  /** The line breaks: both ends fail. */
  cut(): void {
    for (const end of [this, this.#peer]) {
      if (end.readyState === SocketState.Closed) continue;
      end.readyState = SocketState.Closing;
      later(() => end.#fail());
      later(() => end.#end(LINE_LOST, ''));
    }
  }

  #open(): void {
    if (this.readyState !== SocketState.Connecting) return;
    this.readyState = SocketState.Open;
    this.onopen?.();
  }

  #receive(data: ArrayBuffer): void {
    if (this.readyState === SocketState.Open) this.onmessage?.({ data });
  }

  #fail(): void {
    if (this.readyState !== SocketState.Closed) this.onerror?.();
  }

  #end(code: number, reason: string): void {
    if (this.readyState === SocketState.Closed) return;
    this.readyState = SocketState.Closed;
    this.onclose?.({ code, reason });
  }
}

function later(event: () => void, ms = 0): void {
  Clock.gInst().after(ms, event);
}
