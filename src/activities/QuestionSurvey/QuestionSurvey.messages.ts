import { bool, int, repeated, text } from '@/protocol/fields';
import { message, type Of } from '@/protocol/message';

export const QuestionAnswer = message('QuestionAnswer', {
  questionId: int(1),
  /** The chosen option; 0 for a text. */
  choose: int(2),
  context: text(3),
});
export type QuestionAnswer = Of<typeof QuestionAnswer>;

export const QuestionPaper = message('QuestionPaper', {
  paperId: int(1),
  questAnswer: repeated(2, QuestionAnswer),
  /** Submitted. */
  isPush: bool(3),
  /** Its reward is claimed. */
  reward: bool(4),
});
export type QuestionPaper = Of<typeof QuestionPaper>;

export const SC_31980 = message('SC_31980', {
  papers: repeated(1, QuestionPaper),
  /** The period. */
  qs: int(2),
});

const answer = { paperId: int(1), questionId: int(2), choose: int(3), context: text(4) };

export const CS_31981 = message('CS_31981', answer);

/** An answer has arrived. */
export const SC_31982 = message('SC_31982', answer);
export type SC_31982 = Of<typeof SC_31982>;

/** Submits a paper. */
export const CS_31983 = message('CS_31983', { paperId: int(1) });

/** Claims the reward of a paper. */
export const CS_31985 = message('CS_31985', { paperId: int(1) });
