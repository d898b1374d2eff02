/*
 * Plays the server's part of the survey: it keeps the papers of each player, stores answers, lets
 * a complete paper be submitted and pays a submitted one once. A single answer is confirmed by
 * itself, while entering, submitting and claiming are answered with all the papers.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { CS_31981, CS_31983, CS_31985, QuestionPaper, SC_31980, SC_31982 } from './QuestionSurvey.messages';
import { shownQuestions } from './shownQuestions';

const PERIOD = 1;

const papers = playerState(() => new Map<number, QuestionPaper>());

export default (zone: Zone): void => {
  zone.onEnter(tell);
  zone.on(CS_31981, (player, answer) => {
    const { paperId, ...own } = answer;
    // This drops unknown questions as well, since their row is undefined and matches no paper.
    if (table('dcwj_627')[own.questionId]?.wj !== paperId) return;
    const paper = papers(player).get(paperId) ?? QuestionPaper.create({ paperId });
    // What has been submitted can no longer be changed.
    if (paper.isPush) return;
    papers(player).set(paperId, paper);
    // Taking out the earlier answer first keeps one entry for each question.
    paper.questAnswer = [...paper.questAnswer.filter(({ questionId }) => questionId !== own.questionId), own];
    player.send(SC_31982, answer);
  });
  zone.on(CS_31983, (player, { paperId }) => {
    const paper = papers(player).get(paperId);
    if (paper && isComplete(paper)) paper.isPush = true;
    // Told even if the paper was not complete, so the client can tell from isPush how it went.
    tell(player);
  });
  zone.on(CS_31985, (player, { paperId }) => {
    const paper = papers(player).get(paperId);
    if (!paper?.isPush || paper.reward) return;
    paper.reward = true;
    award(player, allRows('dcwjjl_627').find(({ wj }) => wj === paperId)?.reward ?? []);
    tell(player);
  });
};

function tell(player: Player): void {
  player.send(SC_31980, { papers: [...papers(player).values()], qs: PERIOD });
}

/**
 * Counts the questions that the present answers bring up. An answer to a question that is no
 * longer asked is ignored, while a question newly brought up holds the paper back until it is
 * answered. The detail view uses the same shownQuestions, so both sides agree on what is missing.
 */
function isComplete({ paperId, questAnswer }: QuestionPaper): boolean {
  const questions = shownQuestions(table('dcwj_627'), paperId, questAnswer);
  return questions.every(({ KEY }) => questAnswer.some(({ questionId }) => questionId === KEY));
}
