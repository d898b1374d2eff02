import type { Emitter } from '../events/Emitter';
import type { Socket } from './Socket';

export enum HostEvent {
  Hidden = 'hidden',
  Shown = 'shown',
}

export interface HostKind {
  readonly native: boolean;
  readonly mobile: boolean;
  readonly miniGame: boolean;
  readonly preview: boolean;
  readonly system: 'Android' | 'iOS' | 'HarmonyOS' | 'other';
}

/** Texts by key that outlive the run. */
export type KeyValueStore = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

export interface HttpRequest {
  readonly method: 'GET' | 'POST';
  readonly address: string;
  readonly headers?: Readonly<Record<string, string>>;
  readonly body?: string;
  readonly limitMs?: number;
}

export interface HttpReply {
  readonly status: number;
  readonly statusText: string;
  readonly text: string;
}

/** What the game asks of whatever it runs in. */
export interface Host {
  /** Launch parameters. */
  readonly params: Readonly<Record<string, unknown>>;
  /** What the page, the app or the platform around the game puts beside it, by name; the game adds its own. */
  readonly globals: Record<string, unknown>;
  readonly kind: HostKind;
  readonly store: KeyValueStore;
  /** Raises the `HostEvent`s. */
  readonly events: Emitter;
  readonly online: boolean;
  /** Fails when no reply comes, whatever its status. */
  request(request: HttpRequest): Promise<HttpReply>;
  openSocket(address: string): Socket;
  /** Fails while a reload would find no client: a page comes from its server. */
  findClient(): Promise<void>;
  /** Whether a reload would bring a younger client. Fails while there is none. */
  isOutdated(): Promise<boolean>;
  /** Starts the client anew: a run of its own, to which nothing of the present one is left. */
  reload(): void;
  /** Opens web pages only, and keeps them from reaching back. */
  openPage(address: string): void;
  /** Leaves the game for a web page. */
  leaveFor(address: string): void;
  /** Whether the text was copied. */
  copyText(text: string): boolean;
}
