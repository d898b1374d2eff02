import { int, repeated } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

/** The whole state of the path. */
export const SC_180 = message('SC_180', {
  militaryRank: int(1),
  /** The ranks whose free reward is claimed, and those whose paid one is. */
  reward: repeated(2, int),
  puReward: repeated(3, int),
  /** The terms of the pass that are bought, by their rows in `zl_010`. */
  zlIds: repeated(4, int),
});
export type SC_180 = Of<typeof SC_180>;

/** A new rank, asked for with CS_183. */
export const SC_184 = message('SC_184', { militaryRank: int(1) });

/** Claims a task of the path. */
export const CS_185 = message('CS_185', { taskId: int(1) }, ['SC_30200']);

export enum PassTrack {
  Both,
  Free,
  Paid,
}

/** Claims what the pass has ready. */
export const CS_187 = message('CS_187', { type: int(1), militaryRank: int(2) });

/** One reward of the pass: 0 for the free one of this rank. */
export const SC_188 = message('SC_188', { type: int(1), militaryRank: int(2) });
