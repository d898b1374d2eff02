/*
 * Checks which pictures, texts and calls the portrait, star and skill widgets yield for given
 * numbers. The tables are filled anew before each test, and ids without a row try the fallbacks.
 * Taps go to widgets on the root, while the request or the opening of a view is spied on.
 */
import { User } from '@test/harness/User';
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIRoot } from '@/layer/stage/UIRoot';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { HeadCom } from './HeadCom';
import { SkillComp, SkillKind } from './SkillComp';
import { StarComp } from './StarComp';

const HEAD = 1;
const FRAME = 2;
const OWN_HEAD = 3;
const FOX = 10;
const user = new User();

// The two rows of `xtcs_206` name the default portrait and frame, which the cases with id 404 fall
// back to.
beforeEach(() =>
  startWidgets({
    shezhi_210: [
      { ID: HEAD, resource: [2, 'plain'] },
      { ID: FRAME, resource: [3, 'ring'] },
      { ID: OWN_HEAD, resource: [2, 'fair'] },
    ],
    xtcs_206: [
      { id: 100003, num: HEAD },
      { id: 100002, num: FRAME },
    ],
    skill_001: [{ id: 7, ID: 70, type: 2 }],
    yishou_209: [{ ID: FOX, tfsx: 5 }],
  }),
);

// An unknown portrait gives the default one, but null with `setData2` gives "head/0". Level 0
// leaves no text.
test.each([
  ['setData', OWN_HEAD, 12, 'head/fair', '12'],
  ['setData', 404, 0, 'head/plain', ''],
  ['setData2', OWN_HEAD, undefined, 'head/fair', ''],
  ['setData2', null, 12, 'head/0', ''],
] as const)('%s of %s at level %s', (operation, id, level, picture, text) => {
  const head = HeadCom.createInstance();
  head[operation](id as number, 404, level);
  expect([head.headImg.url, head.frameImg.url]).toEqual([picture, 'head_frame/ring']);
  expect(user.read(head)).toBe(text);
});

test('a tap on a portrait asks for the card of the player it belongs to, if it is told', async () => {
  const asked = vi.spyOn(RoleCtrl.gInst(), 'CS_191').mockReturnValue();
  const head = UIRoot.gInst().view.addChild(HeadCom.createInstance());
  head.setData(HEAD, FRAME, 1, { playerId: 5, zoneId: '8' });
  await user.tap(head);
  expect(asked).toHaveBeenCalledExactlyOnceWith(5, 8);
  // Without a player the portrait must stop taking touches, even though the same instance took
  // them before.
  head.setData(HEAD, FRAME);
  await expect(user.tap(head)).rejects.toThrow('nothing there takes touches');
});

// Plain digits above 1 become effects, as 99 + 4 = 103; letters become numbered pictures with a
// shine, which changes at "h".
test.each([
  ['1', 'star/star', ''],
  ['2', null, 'UI/101'],
  ['4', null, 'UI/103'],
  ['a', 'star/star21', 'UI/111'],
  ['h', 'star/star28', 'UI/112'],
  ['t', 'star/star40', 'UI/112'],
])('the star "%s"', (character, picture, effect) => {
  const star = StarComp.createInstance();
  star.setData(character);
  expect([star.starIcon.visible ? star.starIcon.url : null, star.spineComp.pathUrl]).toEqual([
    picture,
    effect,
  ]);
});

// Skill 7 has a row whose `ID` names its picture; the others have none and use their own id. The
// unknown kind 9 opens the ordinary tips.
test.each([
  [7, SkillKind.Skill, 'skill/70', '', UIConstEnum.skill_tips],
  [8, SkillKind.Talent, 'skill/8', '5/5', UIConstEnum.yishou_tianfu],
  [9, SkillKind.Chaos, 'skill/9', '', UIConstEnum.hundun_tianfu],
  [10, 9 as SkillKind, 'skill/10', '', UIConstEnum.skill_tips],
])('the skill %i of kind %i', async (id, kind, icon, level, screen) => {
  const opened = vi.spyOn(ViewMgr, 'open').mockReset().mockReturnValue(true);
  const pet = Object.assign(YiShouVo.create(FOX), { star: 7 });
  const skill = UIRoot.gInst().view.addChild(SkillComp.createInstance());
  skill.setData(id, kind, pet);
  await user.tap(skill);
  expect([skill.skillIcon.url, user.read(skill)]).toEqual([icon, level]);
  expect(opened).toHaveBeenCalledExactlyOnceWith(screen, screen === UIConstEnum.skill_tips ? id : pet);
});
