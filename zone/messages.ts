import { messageOf } from '@/protocol/catalogue';
import type { MessageType } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';

/** A message by its table of fields; one without fields also by its number. */
export type Message = NProtoNum | MessageType;

export function numberOf(message: Message): NProtoNum {
  return typeof message === 'number' ? message : NProtoNum[message.name as keyof typeof NProtoNum];
}

export function typeOf(message: Message): MessageType {
  if (typeof message !== 'number') return message;
  const name = NProtoNum[message] as string;
  return messageOf(name.startsWith('CS_') ? 'CS' : 'SC', message);
}
