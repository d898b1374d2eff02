/*
 * Checks the tips for feedings of 10 growth each; the last case makes 34.5, rounded to 35, and 115
 * is not named as critical.
 */
import { expect, test } from 'vitest';
import { feedingTip } from './feedingTip';

test.each([
  [[100], ''],
  [[150], '进行高级投喂，触发1.5倍暴击，获得15成长值'],
  [[100, 100], '进行2次高级投喂,获得20成长值'],
  [[120, 115, 110], '进行3次高级投喂,触发1次1.1倍暴击,触发1次1.2倍暴击,获得35成长值'],
])('feedings at %j say: %s', (rates, tip) => {
  expect(feedingTip('高级', rates, 10)).toBe(tip);
});
