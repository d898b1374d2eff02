import { expect, test, vi } from 'vitest';
import { UIRoot } from '@/layer/stage/UIRoot';
import { MessageType } from '@/protocol/MessageType';
import { Config } from '@/tables/Config';
import type { TableName } from '@/tables/tableNames';
import { samples } from '../samples';
import { startRichly } from './beginRichly';
import { lookOf } from './lookOf';
import { open, ownFeatures, REAL } from './openings';
import { type Fault, provenFaults } from './provenFaults';

const UNKNOWN = 987_654_321;
/** Fields that name a row of a table. */
const ID = /id$|^key$/i;
/** What only adorns a page, or a battle, may be missing as well. */
const ADORNMENTS = ['h_124', 'zdlx_008', 'texiao_004', 'model_006', 'skillclj_625'] as const;
/** Mere notes that a row is missing name no error. */
const THROWN = /\b(Type|Range|)Error: (?!spine has no)/;

/** A server is newer than an open page for hours after each update. */
test.each(ownFeatures)(
  '%s lacks no more than the rows that its tables lack: %s',
  async (_feature, _names, openings) => {
    expect(await provenFaults(openings, showNews)).toEqual([]);
  },
);

async function showNews(openings: readonly string[]): Promise<Fault[]> {
  const before = await showAll(openings.filter(isAboutAll));
  const now = await amongNews(() => showAll(openings, ADORNMENTS));
  return [...now].flatMap(([opening, { errors, lengths }]) => {
    const known = [...(before.get(opening)?.lengths ?? [])];
    const shorter = known.filter(([list, length]) => (lengths.get(list) ?? 0) < length);
    const faults = [...errors, ...shorter.map(([list]) => `${list} gets shorter`)];
    return faults.map((fault) => ({ opening, fault }));
  });
}

/** What a sample makes up or chooses can be the news itself. */
function isAboutAll(opening: string): boolean {
  const sample = samples[opening.replace(REAL, '')] ?? {};
  return !('data' in sample) && (!sample.prepare || opening.endsWith(REAL));
}

interface Shown {
  readonly errors: readonly string[];
  /** Of all lists that stand on the screen itself, by the ways to them. */
  readonly lengths: ReadonlyMap<string, number>;
}

async function showAll(
  openings: readonly string[],
  missing: readonly TableName[] = [],
): Promise<Map<string, Shown>> {
  const game = await startRichly();
  for (const name of missing)
    for (const id of Object.keys(Config[name])) Reflect.deleteProperty(Config[name], id);
  const shown = new Map<string, Shown>();
  for (const opening of openings) {
    await open(game, opening).catch((error) => game.errors.push(String(error)));
    const errors = game.errors.splice(0).filter((error) => THROWN.test(error));
    shown.set(opening, { errors, lengths: listLengths() });
  }
  return shown;
}

function listLengths(): Map<string, number> {
  const lists = [...lookOf(UIRoot.gInst().view)].flatMap(([way, facts]) => {
    const [, length] = /(\d+) rows$/.exec(facts) ?? [];
    return length && !way.includes('[') ? [[way, Number(length)] as const] : [];
  });
  return new Map(lists);
}

/** Meanwhile every list that the server sends begins with a row that no table knows. */
async function amongNews<T>(play: () => Promise<T>): Promise<T> {
  const { decode, create } = MessageType.prototype;
  const spies = [
    vi.spyOn(MessageType.prototype, 'decode').mockImplementation(function (this: MessageType, bytes) {
      return withNews(this, decode.call(this, bytes));
    }),
    vi.spyOn(MessageType.prototype, 'create').mockImplementation(function (this: MessageType, values) {
      return withNews(this, create.call(this, values));
    }),
  ];
  try {
    return await play();
  } finally {
    for (const spy of spies) spy.mockRestore();
  }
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
