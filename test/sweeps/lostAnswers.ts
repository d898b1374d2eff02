import { beginRichly, startRichly } from './beginRichly';
import { buttonsOnScreen } from './buttonsOnScreen';
import { Firsts } from './Firsts';
import { differences, type Look } from './lookOf';
import { lookOfScreens } from './lookOfScreens';
import { open, REAL } from './openings';
import type { Fault } from './provenFaults';
import { walkThrough } from './walks';

const ANSWER_SECONDS = 1;
const OUTAGE_SECONDS = 12;

interface Question {
  readonly opening: string;
  readonly button: string;
}

const asked = new Firsts();

/** What is shown otherwise when answers are lost. Each kind of question is asked once. */
export async function newsMissed(names: readonly string[]): Promise<Fault[]> {
  const questions: Question[] = [];
  for (const opening of names) {
    const { requests } = await walkThrough(opening + REAL);
    const own = [...requests].filter(([button, ids]) =>
      asked.isAt(`${opening} ${button}`, `${button.replace(/\d+/g, '')} ${ids}`),
    );
    questions.push(...own.map(([button]) => ({ opening, button })));
  }
  if (!questions.length) return [];
  const heard = await looksAfterOutages(questions);
  const missed = await looksAfterOutages(questions, Number.POSITIVE_INFINITY);
  return questions.flatMap(({ opening, button }, index) => {
    const changes = differences(heard[index] ?? new Map(), missed[index] ?? new Map());
    // Some screens open or close only with the answer.
    const parts = changes.filter((change) => /^\w+\./.test(change));
    return parts.length ? [{ opening, fault: `${button}: ${parts}` }] : [];
  });
}

/** Taps all buttons in one game, as long as they can be reached there, and breaks the line behind each. */
async function looksAfterOutages(questions: readonly Question[], delay = 0): Promise<Look[]> {
  const looks: Look[] = [];
  const game = await startRichly();
  const show = async ({ opening, button }: Question) => {
    await open(game, opening + REAL);
    return buttonsOnScreen('last').get(button);
  };
  for (const question of questions) {
    const place = (await show(question)) ?? (await beginRichly(game).then(() => show(question)));
    if (!place) throw new Error(`${question.button} is out of reach`);
    game.delayAnswers(delay);
    await game.hurry(place, [0]);
    await game.wait(ANSWER_SECONDS);
    game.line?.cut();
    await game.wait(OUTAGE_SECONDS);
    // Fights may have gone on, and asked in vain.
    game.errors.length = 0;
    looks.push(lookOfScreens());
  }
  return looks;
}
