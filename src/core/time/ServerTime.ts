import { Singleton } from '@/layer/run';

/** The server's clock and opening, in seconds, as the server's messages set them. */
export class ServerTime extends Singleton {
  serverTime = 0;
  openServerTime = 0;
  openDays = 1;
}
