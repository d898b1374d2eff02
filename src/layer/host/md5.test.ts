/*
 * Checks md5 against Node's own digest; 55 bytes still pad into one block, 56 need two.
 */
import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { md5 } from './md5';

test.each(['', 'abc', '灵兽 🐉', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(64), 'x'.repeat(1000)])(
  'the digest of "%s"',
  (text) => expect(md5(text)).toBe(createHash('md5').update(text).digest('hex')),
);
