import { expect, onTestFinished, test, vi } from 'vitest';
import { UIRoot } from '@/layer/stage/UIRoot';
import { MessageType } from '@/protocol/MessageType';
import { samples } from '../samples';
import { startRichly } from './beginRichly';
import { lookOf } from './lookOf';
import { open, ownOpenings, REAL } from './openings';

const UNKNOWN = 987_654_321;
/** Fields that name a row of a table. */
const ID = /id$|^key$/i;
/** Mere notes that a row is missing name no error. */
const THROWN = /\b(Type|Range|)Error: (?!spine has no)/;

/** A server is newer than an open page for hours after each update. */
test.each(ownOpenings)('%s lacks no more than the rows that its tables lack', async (opening) => {
  const before = isAboutAll(opening) ? (await show(opening)).lengths : [];
  serveNews();
  const { lengths, errors } = await show(opening);
  const now = new Map(lengths);
  const shorter = before.filter(([list, length]) => (now.get(list) ?? 0) < length);
  expect([...errors, ...shorter]).toEqual([]);
});

/** What a sample makes up or chooses can be the news itself. */
function isAboutAll(opening: string): boolean {
  const sample = samples[opening.replace(REAL, '')] ?? {};
  return !('data' in sample) && (!sample.prepare || opening.endsWith(REAL));
}

/** The lengths of all lists that stand on the screen itself, by the ways to them. */
async function show(opening: string) {
  const game = await startRichly();
  await open(game, opening);
  const errors = game.errors.filter((error) => THROWN.test(error));
  game.errors.length = 0;
  const lengths = [...lookOf(UIRoot.gInst().view)].flatMap(([way, facts]) => {
    const [, length] = /(\d+) rows$/.exec(facts) ?? [];
    return length && !way.includes('[') ? [[way, Number(length)] as const] : [];
  });
  return { errors, lengths };
}

/** From now on every list that the server sends begins with a row that no table knows. */
function serveNews(): void {
  const { decode, create } = MessageType.prototype;
  const spies = [
    vi.spyOn(MessageType.prototype, 'decode').mockImplementation(function (this: MessageType, bytes) {
      return withNews(this, decode.call(this, bytes));
    }),
    vi.spyOn(MessageType.prototype, 'create').mockImplementation(function (this: MessageType, values) {
      return withNews(this, create.call(this, values));
    }),
  ];
  onTestFinished(() => {
    for (const spy of spies) spy.mockRestore();
  });
}

function withNews({ name }: MessageType, message: object): object {
  if (name.startsWith('SC_')) addNews(message);
  return message;
}

function addNews(message: object): void {
  for (const [name, part] of Object.entries(message)) {
    if (typeof part !== 'object' || !part) continue;
    addNews(part);
    if (Array.isArray(part) && part.length) Object.assign(message, { [name]: [newsLike(part[0]), ...part] });
  }
}

function newsLike(entry: unknown): unknown {
  if (typeof entry === 'number') return UNKNOWN;
  if (typeof entry !== 'object' || !entry) return entry;
  const ids = Object.entries(entry).filter(([name, value]) => typeof value === 'number' && ID.test(name));
  const copy = Object.assign(Object.create(Object.getPrototypeOf(entry)), entry);
  return Object.assign(copy, Object.fromEntries(ids.map(([name]) => [name, UNKNOWN])));
}
