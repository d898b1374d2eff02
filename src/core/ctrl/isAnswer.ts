import { messageOf } from '@/protocol/catalogue';
import { NProtoNum } from '@/protocol/NProtoNum';

/** A refusal, a gain and a battle don't say what they belong to. */
const GENERAL: readonly number[] = [NProtoNum.SC_250, NProtoNum.SC_210, NProtoNum.SC_690];

const tenOf = (id: number) => Math.floor(id / 10);

/** Answers bear the next number, or tell the feature's state under one of the same ten, if the request names none. */
export function isAnswer(message: number, request: number): boolean {
  if (GENERAL.includes(message)) return true;
  const { answers } = messageOf('CS', request);
  if (answers) return answers.some((name) => name === NProtoNum[message]);
  return message === request + 1 || tenOf(message) === tenOf(request);
}
