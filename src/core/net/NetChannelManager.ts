/*
 * Creates, opens and closes the connection, and hands it to `Requests` as their channel.
 * `gameCreate` has to come before `gameConnect`, which otherwise does nothing.
 */
import { Requests } from '@/core/ctrl/Requests';
import { type RunMember, Singleton } from '@/layer/run';
import { NetNode } from './NetNode';

const ATTEMPTS = 5;

/** Owns the one connection to the game server. */
export class NetChannelManager extends Singleton implements RunMember {
  game: NetNode | null = null;

  gameCreate(): void {
    this.game ??= new NetNode();
    this.game.isDisconnect = true;
    Requests.gInst().channel = this.game;
  }

  gameConnect(url: string): void {
    this.game?.connect({ url, autoReconnect: ATTEMPTS });
  }

  /** Closes for good, without reconnection or dialog. */
  gameClose(): void {
    if (!this.game) return;
    // Cleared before closing, so that the socket's end is not taken for a loss; `gameCreate` sets
    // it again.
    this.game.isDisconnect = false;
    this.game.close();
  }

  endRun(): void {
    this.gameClose();
  }

  gameIsConnect(): boolean {
    return this.game?.getIsConnected() ?? false;
  }
}
