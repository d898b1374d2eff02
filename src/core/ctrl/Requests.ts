import { Singleton } from '@/layer/run';

/** What became of a request. */
export enum SendResult {
  Dropped = -1,
  Queued = 0,
  Sent = 1,
}

export interface RequestChannel {
  send(id: number, fields?: object): SendResult;
}

/** The way out of the game for the controllers' requests. The game channel puts itself here. */
export class Requests extends Singleton {
  channel: RequestChannel | null = null;

  send(id: number, fields?: object): SendResult {
    return this.channel?.send(id, fields) ?? SendResult.Dropped;
  }
}
