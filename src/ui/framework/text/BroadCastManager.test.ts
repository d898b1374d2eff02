/*
 * Checks how templates are filled: ids become names where a converter knows them, and other
 * arguments stay as they are, with their markup escaped.
 */
import { beforeEach, expect, it } from 'vitest';
import { escapeMarkup } from '@/layer/text/markup';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { BroadCastManager } from './BroadCastManager';

beforeEach(() => Config.init(mergeRows([{ daoju_201: [{ id: 7, name: '灵石' }] }])));

/**
 * Looks like markup and like a place to fill, yet must come out as plain text, without 'b' in its
 * {1}.
 */
const tricky = '[url=1]{1}';

it.each<[template: string, args: string[], paramCall: string | undefined, text: string]>([
  ['{0} {1}', ['a', '2'], '0_zongzuJob', 'a 副族长'],
  ['{0} {1}', ['7', '7'], 'itemName', '灵石 7'],
  ['{0}', ['8'], 'itemName', '8'],
  ['{0}', ['8'], 'yuanshenName', '8'],
  ['{0} {1}', [], undefined, '{0} {1}'],
  ['[b]{0}[/b] {1} {2}', [tricky, 'b'], undefined, `[b]${escapeMarkup(tricky)}[/b] b {2}`],
])('fills %s with %j and converters %s', (template, args, paramCall, text) => {
  expect(BroadCastManager.repText(template, args, paramCall)).toBe(text);
});

// The name keeps what the later places don't need: of three parts and two places, '林_月_3' gives
// '林_月' and '3'. A converter counts as a place too, so '0_itemName' takes the 7 off the name.
it.each([
  ['{0}抽到{1}倍', '林_月_3', undefined, '林_月抽到3倍'],
  ['{0}入门', '林_月_', undefined, '林_月_入门'],
  ['{0}获得灵石', '林_月_7', '0_itemName', '林_月获得灵石'],
  ['{0}与{1}', '林', undefined, '林与{1}'],
])('fills %s with what %j joins', (template, joined, paramCall, text) => {
  expect(BroadCastManager.fill(template, joined, paramCall)).toBe(text);
});
