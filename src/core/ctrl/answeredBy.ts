import { messageOf } from '@/protocol/catalogue';
import { NProtoNum } from '@/protocol/NProtoNum';

interface Asked {
  readonly id: number;
  /** Whether its answer has begun. */
  readonly isAnswered: boolean;
}

/** A refusal, a gain and a battle don't say what they belong to. */
const GENERAL: readonly number[] = [NProtoNum.SC_250, NProtoNum.SC_210, NProtoNum.SC_690];

const tenOf = (id: number) => Math.floor(id / 10);

/** Whether a message is the answer to just this request: the one with the next number, if the request names none. */
export function isOwnAnswer(message: number, request: number): boolean {
  const { answers } = messageOf('CS', request);
  return answers ? answers.some((name) => name === NProtoNum[message]) : message === request + 1;
}

/** Answers may also tell the feature's state under one of the same ten. */
function mayAnswer(message: number, request: number): boolean {
  const isNamed = messageOf('CS', request).answers !== undefined;
  const isOfTen = !isNamed && tenOf(message) === tenOf(request);
  return isOfTen || GENERAL.includes(message) || isOwnAnswer(message, request);
}

/** The line keeps its order: a message answers the first request that it fits best, and what it fits before that. */
export function answeredBy<T extends Asked>(message: number, requests: readonly T[]): readonly T[] {
  const fitting = requests.filter(({ id }) => mayAnswer(message, id));
  const own = fitting.filter(({ id }) => isOwnAnswer(message, id));
  const isNext = ({ isAnswered }: T) => !isAnswered;
  // A gain may be the rest of an answer that has begun; a refusal is all of one.
  const first = message === NProtoNum.SC_250 ? fitting.find(isNext) : fitting[0];
  const best = own.find(isNext) ?? own[0] ?? first;
  return best ? fitting.slice(0, fitting.indexOf(best) + 1) : [];
}
