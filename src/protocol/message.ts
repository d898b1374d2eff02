import { type Fields, type Message, MessageType } from './MessageType';
import type { NProtoNum } from './NProtoNum';
import type { StructName } from './StructName';

/** What handlers get of a message: `SC_202(message: Of<typeof SC_202>)`. */
export type Of<M> = M extends MessageType<infer T> ? T : never;

/** Every message and structure by name. It fills while the files that define them load. */
export const proto = new Map<string, MessageType>();

/**
 * Defines a message, or a structure that messages carry, by its fields. A request names its answers where their numbers
 * don't tell them: see `answeredBy`. With an empty list it waits for none.
 */
export function message<F extends Fields>(
  name: keyof typeof NProtoNum | StructName,
  fields: F,
  answers?: readonly (keyof typeof NProtoNum)[],
): MessageType<Message<F>> {
  if (proto.has(name)) throw new Error(`Two messages are named ${name}`);
  const numbers = new Set(Object.values(fields).map(({ id }) => id));
  if (numbers.size < Object.keys(fields).length) throw new Error(`Two fields of ${name} share a number`);
  const type = new MessageType<Message<F>>(name, fields, answers);
  proto.set(name, type);
  return type;
}
