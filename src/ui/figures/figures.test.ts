import { expect, test } from 'vitest';
import './common.figures';
import { figureAt, provideFigures } from './figureTables';

provideFigures({
  beasts: { 77: 'jiuwei', 78: 'fenghuang', 79: 'kun-coral' },
  people: {
    80: {
      hair: 'yueyao',
      face: 'biwu',
      robe: 'qingluan',
      sash: 'taibai',
      weapon: 'mochen',
      aura: 'yunhe',
    },
  },
  strikes: {
    Skill3: { hits: 3, reaction: 2, atHit: [{ name: 'sho', int: 6 }] },
    Heal2: { hits: 2, heals: true },
  },
});

test.each([
  'Monster/77',
  'Monster/78',
  'Monster/79',
  'lihui/79',
  'lihui_hx/78',
  'Monster/80',
  'Monster/1001',
])('%s is whole and can do what all can', (path) => {
  const figure = figureAt(path);
  const names = figure?.bones.map(({ name }) => name) ?? [];
  expect(figure?.bones.filter(({ parent }) => parent && !names.includes(parent))).toEqual([]);
  expect(new Set(names).size).toBe(names.length);
  for (const name of [
    'Idle',
    'Move',
    'Attack',
    'Attack1',
    'Hit',
    'Death',
    'Restand',
    'Idle2',
    'Skill3',
    'Heal2',
  ])
    expect(figure?.findAnimation(name)?.seconds, name).toBeGreaterThan(0);
});

test('a skill hits as often as its table says, within its length', () => {
  const events = (name: string) => figureAt('Monster/77')?.findAnimation(name)?.events ?? [];
  const told = (name: string) => events(name).map((event) => `${event.name}${event.int}${event.text ?? ''}`);
  expect(told('Skill3')).toEqual(['atk1', 'sho6', 'atk2', 'sho6', 'atk32', 'sho6']);
  expect(told('Heal2')).toEqual(['treat1', 'treat2']);
  expect(events('Skill3').at(-1)?.seconds).toBeLessThan(
    figureAt('Monster/77')?.findAnimation('Skill3')?.seconds ?? 0,
  );
});

test.each(['Monster/0', 'UI/0', 'toString', 'Monster/toString', ''])('there is nothing at "%s"', (path) => {
  expect(figureAt(path)).toBeUndefined();
});
