import './activity.messages';
import './fieldless';
import './login.messages';
import './role.messages';
import './server.messages';
import type { MessageType } from './MessageType';
import { proto } from './message';

/** Requests go from client to server, all else comes back. */
export type Direction = 'CS' | 'SC';

/** What the body of a frame holds, by the way it travels and its number. */
export function messageOf(direction: Direction, id: number): MessageType {
  const type = proto.get(`${direction}_${id}`);
  if (!type) throw new Error(`No message is named ${direction}_${id}`);
  return type;
}
