import { int, one, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** A member asks for aid. */
export const AssistData = message('AssistData', {
  memberId: int(1),
  /** The resources that he needs, by their rows. */
  ids: repeated(2, int),
  /** How often he was helped. */
  count: int(3),
  /** 1 once he has taken them. */
  isReward: int(4),
});
export type AssistData = Of<typeof AssistData>;

/** Somebody asks, or was helped. */
export const SC_30080 = message('SC_30080', { assistData: one(1, AssistData) });

/** Asks for two resources. */
export const CS_30081 = message('CS_30081', { ids: repeated(1, int) });
export const SC_30082 = message('SC_30082', { assistData: one(1, AssistData) });

/** All who ask. */
export const SC_30084 = message('SC_30084', { assistData: repeated(1, AssistData) });

/** Helps a member. */
export const CS_30085 = message('CS_30085', { memberId: int(1) });
export const SC_30086 = message('SC_30086', { helpCount: int(1) });

/** The player has taken what he had asked for. */
export const SC_30088 = message('SC_30088', { assistData: one(1, AssistData) });
