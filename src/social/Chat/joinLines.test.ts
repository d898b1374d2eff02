/*
 * Checks how `joinLines` merges heard and told lines, with talks written as strings. Each row
 * holds a name, what was heard, what the server told and the expected result.
 */
import { expect, test } from 'vitest';
import { PlayerData, SC_452 } from './Chat.messages';
import { ChatVo } from './ChatVo';
import { joinLines } from './joinLines';

const NOTICE = '!';
const playerdata = PlayerData.create({ rid: 5 });
/**
 * Each letter becomes a line by the same writer, so only the content tells them apart; "!" has no
 * writer, as a notice.
 */
const linesOf = (talk: string) =>
  [...talk].map((content) =>
    ChatVo.create(SC_452.create({ content, playerdata: content === NOTICE ? null : playerdata })),
  );

test.each([
  ['nothing missed', 'abcdef', 'def', 'abcdef'],
  ['missed, and heard since', 'abcf', 'bcdef', 'abcdef'],
  ['more missed than is remembered', 'abc', 'xyz', 'abcxyz'],
  ['more missed, with words that are old, too', 'abcdef', 'xycz', 'abcdefxycz'],
  ['only the end heard', 'ef', 'abcdef', 'abcdef'],
  ['notices that the server doesn’t remember', 'ab!!!c', 'abcd', 'ab!!!cd'],
  ['words of somebody whom the player has blocked since', 'abXcd', 'abcde', 'abXcde'],
  ['words that come again', 'abca', 'bcaba', 'abcaba'],
])('a talk after a lost line: %s', (_, heard, told, joined) => {
  const lines = joinLines(linesOf(heard), linesOf(told));
  expect(lines.map(({ content }) => content).join('')).toBe(joined);
});
