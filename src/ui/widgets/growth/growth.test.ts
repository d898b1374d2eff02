/*
 * Opens the growth pop-ups on small tables and checks the text that a user would read, then
 * measures single rows on their own. The controllers registered at the top supply the player's
 * progress, and `beforeEach` provides the table rows and loads the package before a test opens a
 * view. The expected texts rest on both, so changing one star or row can alter several of them.
 */
import { User } from '@test/harness/User';
import { startPopUps } from '@test/startPopUps';
import { beforeEach, expect, test } from 'vitest';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { registered } from '@/layer/classes';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Singleton } from '@/layer/run';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { AttrChangeCom } from './AttrChangeCom';
import type { FabaoSkillDetailItem } from './FabaoSkillDetailItem';
import { FabaoSkillDetailView } from './FabaoSkillDetailView';
import { FabaoStarAttrItem } from './FabaoStarAttrItem';
import { type SkillOpening, SkillOwner } from './skillDetails';

const TALENTS = [[0], [1], [2]] as const;

/**
 * A star of 1 gives level 2, which is why artefact 1 and law form 5 both read lv.2.
 */
const getSkillLv = (_: number, star: number) => star + 1;

registered(
  class FaxiangCtrl extends Singleton {
    /**
     * Talent texts are looked up by this id and not by the opened one, so law form 6 lists the
     * talents of 5 as well.
     */
    selectFxId = 5;
    faxiangInfo = { 5: { star: 1, jie: 1 } };
    getSkillLv = getSkillLv;
  },
);
registered(
  class FabaoCtrl extends Singleton {
    fabaoInfo = { 1: { star: 1 } };
    getSkillLv = getSkillLv;
  },
);
registered(
  class LunarMasionCtrl extends Singleton {
    /**
     * Slot n has n + 1 entries, counted from level 0, with `xl` at 0, 10 and 20. Slot 1 therefore
     * ends at level 1 and slot 2 at level 2.
     */
    skillCfg = {
      3: [0, 1, 2].map((top) =>
        Array.from({ length: top + 1 }, (_, level) => ({
          name: '角木',
          icon: '1',
          xl: 10 * level,
          describe: `效果${level}`,
        })),
      ),
    };
    /**
     * At level 1, slot 1 is at its highest while slot 2 still asks for 10 to reach level 2.
     */
    getSkillLv = () => 1;
  },
);

const user = new User();

beforeEach(async () => {
  // Only law form 5 has rows in `fjjx_618`, so only it gets tabs. `sftx` equals the star, which
  // leaves the bonus of star 0 without the mark of a trait.
  await startPopUps({
    fabao_250: [
      {
        id: 1,
        fbid: 1,
        skill_icon: '1',
        fb_skill: [
          [11, 0],
          [12, 1],
        ],
      },
    ],
    skill_001: [
      { id: 11, name: '山河.1', desc: '一击' },
      { id: 12, name: '山河.2', desc: '两击' },
    ],
    fx_618: [5, 6].map((id) => ({ id, name: `法相${id}`, tb: '1', tianfu: TALENTS })),
    fxsx_618: TALENTS.map(([star]) => ({ id: star + 1, fxid: 5, star, tips: `天赋${star}`, sftx: star })),
    fjjx_618: [0, 1, 2].map((lv) => ({ id: lv + 1, fxid: 5, lv, tips: `觉醒${lv}` })),
    zjpf_267: [{ ID: 7, icon: '1' }],
    zjpfjn_267: [{ id: 1, pf: 7, star: 1, name: '御剑', ms: '[color=#00b143]更快[/color]' }],
    xtcs_206: [
      { id: 211004, num: 1000 },
      { id: 212704, num: 5 },
    ],
  });
  UIPackages.gInst().load('Fabao', () => {});
  await user.settle();
});

async function explain(opening: SkillOpening): Promise<void> {
  ViewMgr.open(UIConstEnum.fabao_skill_detail, opening);
  await user.settle();
}

const LAW_FORM = '法相助战后，可为异兽提供天赋效果';
const TALENT_ROWS = 'lv.1 天赋0 lv.2 天赋1 lv.3 天赋2';

// Each case has a name, the data to open with and the text after the title. Law form 6 has no
// entry in `faxiangInfo`, so its star counts as 0 and its level is 1.
test.each<[string, SkillOpening, string]>([
  [
    'an artefact',
    { id: 1, star: 1 },
    'lv.2 山河.2 法宝技能伤害与己方战力最高的6个异兽的平均属性相关 lv.1 一击 lv.2 两击',
  ],
  [
    'a constellation',
    { type: SkillOwner.Constellation, id: 3, xuhao: 2 },
    'lv.1 角木 星力达到10后可激活2级技能 lv.1 效果1 lv.2 效果2',
  ],
  [
    'a constellation at its highest',
    { type: SkillOwner.Constellation, id: 3, xuhao: 1 },
    'lv.1 角木 已满级 lv.1 效果1',
  ],
  [
    'a law form without an awakening',
    { type: SkillOwner.LawForm, id: 6 },
    `lv.1 法相6 ${LAW_FORM} ${TALENT_ROWS}`,
  ],
  ['a law form', { type: SkillOwner.LawForm, id: 5 }, `lv.2 法相5 ${LAW_FORM} 天赋 觉醒 ${TALENT_ROWS}`],
  [
    'a skin that the player lacks',
    { type: SkillOwner.Skin, id: 7 },
    'lv.0 御剑 主角皮肤技能对全体上阵异兽生效 lv.1 更快',
  ],
])('the skill of %s is explained level by level', async (_, opening, text) => {
  await explain(opening);
  expect(user.read('FabaoSkillDetailView')).toBe(`技能详情 ${text}`);
});

test('a law form has a second tab for its awakening', async () => {
  await explain({ type: SkillOwner.LawForm, id: 5 });
  await user.tap('FabaoSkillDetailView.tabList[1]');
  // The level is now `jie`, which is 1, and the row of step 0 is left out.
  expect(user.read('FabaoSkillDetailView')).toBe(
    '技能详情 1 法相5 法相5星以上解锁法相觉醒功能 天赋 觉醒 1 觉醒1 2 觉醒2',
  );
});

test('levels still to come lose their colours', async () => {
  // No MainSkinCtrl is registered here, so the skin's level is 0 and its row for star 1 is still
  // ahead.
  await explain({ type: SkillOwner.Skin, id: 7 });
  const [row] = user.get(FabaoSkillDetailView).list.children as FabaoSkillDetailItem[];
  expect(row?.superLable.title).toBe('[color=#677976]更快[/color]');
});

test('the stars of a law form add up, and say what each of them gives', async () => {
  // Only two of the four attributes are given; the other two must read 0.
  const kVLongValue = [
    { key: 101, value: 500 },
    { key: 104, value: 9 },
  ];
  ViewMgr.open(UIConstEnum.fabao_star_attr, { lawFormId: 5, kVLongValue });
  await user.settle();
  expect(user.read('FabaoStarAttrView')).toBe(
    '星级属性 500 0 0 9 所有法相属性的10%将加成给全体异兽 ' +
      '【初始激活】天赋0 【特性】【1星激活】天赋1 【特性】【2星激活】天赋2',
  );
});

test.each([
  [1, 34],
  [2, 60],
  [3, 86],
  [4, 116],
  [5, 140],
])('a star bonus of %i lines is %i high', (lines, height) => {
  const row = FabaoStarAttrItem.createInstance();
  // The heading for star 0 fills the first line, so the tips add one line fewer than the case
  // counts. Five lines pass the last fixed step, and the row takes the text's own height.
  row.setData({ star: 0, tips: '\n一行'.repeat(lines - 1) }, 0);
  expect([row.height, row.bg.height]).toEqual([height, height + 3]);
});

test.each([
  [100, 100, false],
  [100, 120, true],
])('an attribute that goes from %i to %i has an arrow: %s', (left, right, hasArrow) => {
  const row = AttrChangeCom.createInstance();
  row.setData({ index: AttrNameConst.att, left, right });
  expect([row.c1.selectedPage, row.upImg.visible]).toEqual(['attack', hasArrow]);
});
