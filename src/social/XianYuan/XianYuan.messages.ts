import { TaskStruct } from '@/player/Task/Task.messages';
import { int, one, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';
import { PlayerBaseStrut } from '@/protocol/structs';

/** One of both partners. */
export const FormPlayerStruct = message('FormPlayerStruct', {
  person: one(1, PlayerBaseStrut),
  /** The number of the ring that he wears. */
  ring: int(2),
  /** When he left the game; 0 while he is in it. */
  logoutTime: int(3),
  /** 1 when he has bought the gift, and when the other one has bought it for him. */
  buyGift: int(4),
  otherBuyGift: int(5),
  /** When the gift that he has bought runs out. */
  dayGiftEnd: int(6),
  taskInfo: repeated(7, TaskStruct),
});
export type FormPlayerStruct = Of<typeof FormPlayerStruct>;

export const FormTiesStruct = message('FormTiesStruct', {
  level: int(1),
  exp: int(2),
  FormPlayers: repeated(3, FormPlayerStruct),
});
export type FormTiesStruct = Of<typeof FormTiesStruct>;

/** Who seeks a partner. */
export const FormTiesPerson = message('FormTiesPerson', {
  rid: int(1),
  zoneId: int(2),
  name: text(3),
  head: int(4),
  /** The frame around the head. */
  headIcon: int(5),
  level: int(6),
  vipLv: int(7),
  fight: int(8),
});

export const FormTiesOffer = message('FormTiesOffer', {
  formPlayer: one(1, FormTiesPerson),
  /** The lowest VIP level that the partner must have. */
  vipLv: int(2),
});
export type FormTiesOffer = Of<typeof FormTiesOffer>;

/** Everything about the player's bond. */
export const SC_31940 = message('SC_31940', {
  /** Null without a bond. */
  formTiesData: one(1, FormTiesStruct),
  /** The numbers of the rings that the player has, and of those that he may claim. */
  hasRing: repeated(2, int),
  canRing: repeated(3, int),
  /** 1 when the partner's gift is claimed, and when what the player got for his own one is. */
  rewardGift: int(4),
  rewardActiveGift: int(5),
  /** So many wishes until the great prize is certain. */
  baoDi: int(6),
  /** The items of the rings that the player has got. */
  getRings: repeated(7, int),
});

/** Publishes an offer. */
export const CS_31941 = message('CS_31941', { vipLv: int(1), ring: int(2) });
export const SC_31942 = message('SC_31942', {});

/** Asks for the offers: 0 as the wall opens, 1 for others. */
export const CS_31943 = message('CS_31943', { flag: int(1) });
export const SC_31944 = message('SC_31944', { formTiesList: repeated(1, FormTiesOffer) });

/** Accepts the offer of a player. */
export const CS_31945 = message('CS_31945', { hid: int(1), ring: int(2) });

/** Claims what comes with a ring. */
export const CS_31947 = message('CS_31947', { ring: int(1) });
export const SC_31948 = message('SC_31948', { hasRing: repeated(1, int), canRing: repeated(2, int) });

/** Buys a ring. */
export const CS_31949 = message('CS_31949', { ring: int(1) });
export const SC_31950 = message('SC_31950', { hasRing: repeated(1, int), canRing: repeated(2, int) });

/** Reminds the partner of the gift, by a private message. */
export const CS_31953 = message('CS_31953', {}, ['SC_464']);

/** Claims the partner's gift with type 0, with 1 what the player's own one has brought him. */
export const CS_31955 = message('CS_31955', { type: int(1) });
export const SC_31956 = message('SC_31956', { rewardGift: int(1), rewardActiveGift: int(2) });

/** Makes one wish, or ten. */
export const CS_31957 = message('CS_31957', { type: int(1) });
export const SC_31958 = message('SC_31958', { baoDi: int(1) });

/** Breaks the bond. */
export const CS_31959 = message('CS_31959', {}, ['SC_31940', 'SC_31960']);

export const SC_31960 = message('SC_31960', { formTiesData: one(1, FormTiesStruct) });

/** Claims a task or an achievement. */
export const CS_31963 = message('CS_31963', { taskId: int(1) });

export const SC_31966 = message('SC_31966', {
  hid: int(1),
  /** 1 when it replaces all that was told of both. */
  cover: int(2),
  taskInfo: repeated(3, TaskStruct),
});

/** A partner has come, gone, or put on another ring. */
export const SC_31968 = message('SC_31968', {
  hid: int(1),
  logoutTime: int(2),
  ring: int(3),
  person: one(4, PlayerBaseStrut),
});
