/*
 * Checks how raw tables become rows and how rows are found again, through Config, DBRecord and
 * ConfigHelp. Most cases load a small table of their own with Config.init, giving column names in
 * key and rows in data; others load the real tables. Errors on the console are caught by a spy, so
 * that the cases can count them.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { ALL_TABLES } from './allTables';
import { Config } from './Config';
import { ConfigHelp } from './ConfigHelp';
import { ConfigTableNameEnum } from './ConfigTableNameEnum';
import { DBRecord } from './DBRecord';
import type { TableName } from './tableNames';

/**
 * Silences the console as well as recording it.
 */
const log = vi.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(() => {
  // Runs before each case, so tables loaded and errors logged by one do not count in the next.
  dropRun();
  log.mockClear();
});

it('decodes a table once, and none before the first load', () => {
  expect(Config.sx_005).toBeNull();
  Config.init(ALL_TABLES);
  const table = Config.sx_005;
  expect(table[101]?.name).toBe('生命');
  // A second load of the same tables must keep the decoded object, which toBe checks by identity.
  Config.init(ALL_TABLES);
  expect(Config.sx_005).toBe(table);
  // An id given as text finds the row with the numeric id.
  expect(DBRecord.fetchId(ConfigTableNameEnum.sx, '101')).toBe(table[101]);
  expect(log).not.toHaveBeenCalled();
});

it('logs every reading of a table that no file holds, but not of a name that is none', () => {
  Config.init({});
  // Two readings of the absent table give two log entries, while 'init' names no table and gives
  // none.
  expect([Config.buff_003, DBRecord._getRes('buff_003'), DBRecord._getRes('init')]).toEqual([
    null,
    undefined,
    undefined,
  ]);
  expect(log.mock.calls).toEqual([
    ['配置不存在:', 'buff_003'],
    ['配置不存在:', 'buff_003'],
  ]);
});

it('walks whole ids upwards, then the others from the end, and keeps the first of two equal ids or columns', () => {
  // Places serve as hero values and so show which row survived: id 2 stands at places 2 and 5, and
  // hero 2 remains. The second hero column, all -1, must not overwrite the first.
  const ids = ['b', 10, 2, 'a', 1, 2];
  Config.init({ B_115: { key: ['id', 'hero', 'hero'], data: ids.map((id, place) => [id, place, -1]) } });
  expect(DBRecord.fetchAll('B_115')).toEqual([
    { id: 1, hero: 4 },
    { id: 2, hero: 2 },
    { id: 10, hero: 1 },
    { id: 'a', hero: 3 },
    { id: 'b', hero: 0 },
  ]);
  // Looking up an id must not find what ordinary objects inherit.
  expect(Config.B_115.constructor).toBeUndefined();
});

it('reads lists that are written as JSON, and finds an empty one where a cell of theirs is empty', () => {
  // One real list makes the whole column a list column, where '' and 0 read as []. The text '0'
  // stays as it is, and so do texts that only begin like a list, such as '[1'.
  const data = [
    [1, '[[5,0,1200],[1,3100040,2]]', 0, '0', '[b]玉[/b]'],
    [2, '', [[101, 5]], '[[5, 0, 3]]', ''],
    [3, [[4, 0, 7]], '', 0, '[1'],
  ];
  Config.init({ Y_120: { key: ['id', 'cost', 'attr', 'loss', 'text'], data } });
  expect(DBRecord.fetchAll('Y_120').map(({ cost, attr, loss, text }) => [cost, attr, loss, text])).toEqual([
    [
      [
        [5, 0, 1200],
        [1, 3100040, 2],
      ],
      [],
      '0',
      '[b]玉[/b]',
    ],
    [[], [[101, 5]], [[5, 0, 3]], ''],
    [[[4, 0, 7]], [], [], '[1'],
  ]);
});

it('finds rows by strictly equal columns', () => {
  // Row 2 holds the text '4', so the number 4 passes it over.
  const data = [
    [1, 4, 'x'],
    [2, '4', 'x'],
    [3, 4, 'y'],
  ];
  Config.init({ B_115: { key: ['id', 'gk', 'hero'], data } });
  // Conditions must all hold, and an empty set of them admits every row.
  const idsWhere = (conditions: object) => ConfigHelp.fetchKvs(Config.B_115, conditions).map(({ id }) => id);
  expect([idsWhere({ gk: 4 }), idsWhere({ gk: 4, hero: 'x' }), idsWhere({})]).toEqual([
    [1, 3],
    [1],
    [1, 2, 3],
  ]);
  expect(DBRecord.fetchKvs('nothing' as TableName)).toEqual([]);
});

// The highest bound not above the level wins: 15 falls back to the row of 10, 20 meets its row
// exactly, and 9 lies below them all.
it.each([
  [9, undefined],
  [15, 1],
  [20, 2],
])('finds the row that a level of %i has reached', (level, id) => {
  const data = [
    [1, 10],
    [2, 20],
    [3, 30],
  ];
  Config.init({ Y_120: { key: ['id', 'level'], data } });
  expect(DBRecord.fetchKvCfg('Y_120', { level })?.id).toBe(id);
});

it('gives every product a name, which the cashier shows', () => {
  Config.init(ALL_TABLES);
  const nameless = Object.values(Config.chongzhi_602).filter(({ name }) => !name);
  // Compares ids instead of a count, so a failure names the products at fault.
  expect(nameless.map(({ id }) => id)).toEqual([]);
});
