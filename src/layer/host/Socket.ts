export enum SocketState {
  Connecting,
  Open,
  Closing,
  Closed,
}

/** A connection that carries binary frames: what browsers' own sockets offer, as far as it is needed. */
export interface Socket {
  readonly readyState: SocketState;
  onopen: (() => void) | null;
  onmessage: ((event: { readonly data: ArrayBuffer }) => void) | null;
  onerror: (() => void) | null;
  onclose: ((event: { readonly code: number; readonly reason: string }) => void) | null;
  send(bytes: Uint8Array): void;
  close(code?: number, reason?: string): void;
}
