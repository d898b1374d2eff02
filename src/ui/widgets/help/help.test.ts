/*
 * Opens the rules and the skill tips through the view manager and checks what a player reads,
 * scrolls and taps.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test, vi } from 'vitest';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from './RuleView';

const user = new User();

beforeEach(() =>
  startPopUps({
    shuoming_603: [{ id: 1, neirong: `第一条\n${'很长。\n'.repeat(60)}最后一条` }],
    skill_001: [
      { id: 1, ID: 1, name: '焚天', type: 2, desc: '[url=12]【灼烧】[/url]@两回合' },
      { id: 2, ID: 1, name: '重击', type: 1, desc: '一下' },
      { id: 3, ID: 1, name: '灼烧', type: 2, desc: `[url=12]${'【灼烧】'.repeat(9)}[/url]` },
    ],
  }),
);

test('long rules scroll', async () => {
  RuleView.showRule(1);
  await user.settle();
  // Far past the end, so the view stops at its last line.
  await user.scroll('RuleView.page', 9999);
  expect(user.read('RuleView')).toMatch(/^规则说明 第一条[\s\S]*最后一条$/);
  expect(user.get(RuleView).page.scroll.position).toBeGreaterThan(1000);
  // Opened again without closing, the rules must start from the top.
  RuleView.showRule(1);
  expect(user.get(RuleView).page.scroll.position).toBe(0);
});

// Covers both names of a type, and "@" turned into a line break.
test.each([
  [1, '焚天 类型：怒气 【灼烧】\n两回合'],
  [2, '重击 类型：普攻 一下'],
])('skill %i is explained', (id, text) => {
  ViewMgr.open(UIConstEnum.skill_tips, id);
  expect(user.read('ViewSkillTips')).toBe(text);
});

// The description of skill 3 is one long link, so the tap lands on it.
test('a tap on a term asks for its explanation', async () => {
  const asked = vi.fn();
  MsgCenter.on(MsgType.SuperRichText, ({ id }) => asked(id));
  ViewMgr.open(UIConstEnum.skill_tips, 3);
  await user.settle();
  await user.tap('ViewSkillTips.desLb');
  // The id in the markup arrives as a number.
  expect(asked.mock.calls).toEqual([[12]]);
});
