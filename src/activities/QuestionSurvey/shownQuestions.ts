import type { Row } from '@/tables/Tables';
import type { QuestionAnswer } from './QuestionSurvey.messages';

type Question = Row<'dcwj_627'>;

/** The questions of a paper, without those that another answer would have to bring up. */
export function shownQuestions(
  table: Readonly<Record<number, Question>>,
  paper: number,
  answers: readonly QuestionAnswer[],
): Question[] {
  const questions = Object.values(table).filter(({ wj }) => wj === paper);
  return questions.filter(({ yc, xs: [number, option] }) => {
    const other = questions.find(({ tm }) => tm === number);
    return !yc || answers.some(({ questionId, choose }) => questionId === other?.KEY && choose === option);
  });
}
