import { expect, test } from 'vitest';
import { ChatVo } from './ChatVo';
import { joinLines } from './joinLines';

const linesOf = (talk: string) => [...talk].map((content) => Object.assign(new ChatVo(), { content }));

test.each([
  ['nothing missed', 'abcdef', 'def', 'abcdef'],
  ['missed, and heard since', 'abcf', 'bcdef', 'abcdef'],
  ['more missed than is remembered', 'abc', 'xyz', 'abcxyz'],
  ['only the end heard', 'ef', 'abcdef', 'abcdef'],
  ['a notice that the server doesn’t remember', 'ab!c', 'abcd', 'ab!cd'],
  ['words that come again', 'abca', 'bcaba', 'abcaba'],
])('a talk after a lost line: %s', (_, heard, told, joined) => {
  const lines = joinLines(linesOf(heard), linesOf(told));
  expect(lines.map(({ content }) => content).join('')).toBe(joined);
});
