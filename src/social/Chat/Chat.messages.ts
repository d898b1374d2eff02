import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** Who has written something. */
export const PlayerData = message('PlayerData', {
  rid: int(1),
  name: text(2),
  headId: int(3),
  /** The frame around the head. */
  headUi: int(4),
  level: int(5),
  titleid: int(6),
  militaryRank: int(7),
  /** The bubble that the writer has chosen, by the table of looks. */
  reincarnationLevel: int(8),
  zoneId: int(9),
  /** The writer's guild. */
  gangId: int(10),
});
export type PlayerData = Of<typeof PlayerData>;

const CHAT_FIELDS = {
  /** See `ChatChannel`. */
  type: int(1),
  /** What was typed; for cards and notices what they are about. */
  content: text(2),
  /** Missing on the server's own lines. */
  playerdata: one(3, PlayerData),
  /** See `ChatGid`. */
  gid: int(4),
};

export const ChatStruct = message('ChatStruct', CHAT_FIELDS);
export type ChatStruct = Of<typeof ChatStruct>;

/** A private message. */
export const ChatShowStruct = message('ChatShowStruct', {
  /** Who has written it. */
  playerId: int(1),
  content: text(2),
  time: int(3),
});
export type ChatShowStruct = Of<typeof ChatShowStruct>;

/** Writes in a channel. */
export const CS_451 = message('CS_451', { type: int(1), content: text(2) });
export const SC_452 = message('SC_452', CHAT_FIELDS);

/** A notice, by its row; its values are joined by "_". */
export const SC_456 = message('SC_456', { id: int(1), params: text(2) });

/** The status code of a refused message; 0 for none. */
export const SC_458 = message('SC_458', { result: int(1) });

/** Asks for what was said in a channel. */
export const CS_459 = message('CS_459', { type: int(1) });
export const SC_460 = message('SC_460', { type: int(1), contents: repeated(2, ChatStruct) });

/** Writes to one player. */
export const CS_463 = message('CS_463', { rid: int(1), content: text(2) }, ['SC_464', 'SC_458']);
export const SC_464 = message('SC_464', { chatMsg: one(1, ChatShowStruct) });

/** Reports what somebody has written. */
export const CS_465 = message('CS_465', { hid: int(1), name: text(2), type: int(3), msg: text(4) });
/** How many reports are left today. */
export const SC_466 = message('SC_466', { left: int(1) });
