import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** A slot for jades of one kind. */
export const TotemJadeCeilStruct = message('TotemJadeCeilStruct', {
  ceilType: int(1),
  /** The jade in it, or 0. */
  cfgId: int(2),
});

export const TotemStruct = message('TotemStruct', {
  type: int(1),
  level: int(2),
  star: int(3),
  awakeLevel: int(4),
  /** Its power. */
  fight: int(5),
  totemJadeList: repeated(6, TotemJadeCeilStruct),
});
export type TotemStruct = Of<typeof TotemStruct>;

/** What has changed a totem. */
export enum TotemChange {
  Level = 0,
  Star,
  Awakening,
  Jades,
}

/** One totem has changed. */
export const SC_30120 = message('SC_30120', { totems: one(1, TotemStruct), flag: int(2) });
export const SC_30122 = message('SC_30122', { totems: repeated(1, TotemStruct) });

/** The next level of a totem, its next star, and its next awakening. */
export const CS_30123 = message('CS_30123', { type: int(1) }, ['SC_30120', 'SC_30122']);
export const CS_30125 = message('CS_30125', { type: int(1) }, ['SC_30120', 'SC_30122']);
export const CS_30127 = message('CS_30127', { type: int(1) }, ['SC_30120', 'SC_30122']);

/** Sets a jade into a slot; jade 0 empties it, and without a slot as well all slots are filled. */
export const CS_30181 = message('CS_30181', { type: int(1), ceilType: int(2), cfgId: int(3) }, [
  'SC_30120',
  'SC_30122',
]);

/** Makes a jade, with the one in the totem's slot as one of the pieces; jade 0 does so in all its slots. */
export const CS_30183 = message('CS_30183', { type: int(1), useInlay: int(2), cfgId: int(3) }, [
  'SC_30120',
  'SC_30122',
]);
