/*
 * Lays out the knockout bracket, with one set of heads serving both a group and the last eight.
 * Positions come from the tables in slots, which give centres, while the layout needs corners; the
 * small helpers convert them. The tab for the last eight adds the match for third place, its
 * replay button and two medals. Lines between the heads belong into the drawing called ways, which
 * lies beneath them because it is listed earlier.
 */
import { drawing, image, layout, list, loader, middle, type Pair, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import { tabs } from '@/ui/widgets/parts';
import type { FengShenBangHead1 as Fighter } from './FengShenBangHead1';
import { REPLAYS, SLOTS, THIRD, THIRD_SLOTS, WINNER } from './slots';

/**
 * Half of the 140 by 140 that FengShenBangHead1 measures; both have to change together.
 */
const HALF = 70;
/**
 * Ties the row of group buttons and its track to the first tab.
 */
const onGroups = { show: { tabCtrl: 'groups' } } as const;
/**
 * For what a group lacks: the match for third place and the medals.
 */
const onEight = { show: { tabCtrl: 'eight' } } as const;

/**
 * Turns a centre into a corner: 360, 400 becomes 290, 330.
 */
const head = ([x, y]: Pair = [0, 0], options = {}) =>
  use<Fighter>('FengShenBang/FengShenBangHead1', { at: [x - HALF, y - HALF], ...options });
/**
 * Roles count from 1, the table from 0, so role 1 takes the first slot.
 */
const role = (number: number) => head(SLOTS[number - 1]?.at);
/**
 * Matches count from 0 here, unlike the roles. Subtracting 24 centres a button 48 wide on its
 * point.
 */
const lookBt = (match: number, options = {}) => {
  const [x, y] = REPLAYS[match] ?? [0, 0];
  return use<UIButton>('Common/PlayBtn', { at: [x - 24, y - 24], ...options });
};

/** The bracket of a group, or of the last eight. */
export const Child_FengShenBang_SC = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['groups', 'eight'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    paper: image('pop', { left: 8, right: 8, top: 216, bottom: 120 }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 196, size: [340, 44] }),
    ...tabs(256, 'tabCtrl', { groupTab: '小组赛', eightTab: '八强赛' }),
    groupBack: image('track', { left: 32, right: 32, bottom: 144, size: [656, 72], ...onGroups }),
    groupList: list<UIButton>('Common/TabBtn4', {
      left: 36,
      right: 36,
      bottom: 144,
      size: [648, 72],
      rows: 'across',
      ...onGroups,
    }),
    ...middle({
      halo: image('halo', { at: [200, 312], size: [320, 320], pivot: [0.5, 0.5] }),
      ways: drawing({ at: [0, 0], size: [720, 1280] }),
      role1: role(1),
      role2: role(2),
      role3: role(3),
      role4: role(4),
      role5: role(5),
      role6: role(6),
      role7: role(7),
      role8: role(8),
      role9: role(9),
      role10: role(10),
      role11: role(11),
      role12: role(12),
      role13: role(13),
      role14: role(14),
      role15: head(WINNER),
      role23: head(THIRD_SLOTS[0]?.at, onEight),
      role24: head(THIRD_SLOTS[1]?.at, onEight),
      role25: head(THIRD, onEight),
      firstImg: image('ranks/1', { at: [262, 374], size: [76, 76], ...onEight }),
      thirdImg: image('ranks/3', { at: [296, 830], size: [52, 52], ...onEight }),
      lookBt0: lookBt(0),
      lookBt1: lookBt(1),
      lookBt2: lookBt(2),
      lookBt3: lookBt(3),
      lookBt4: lookBt(4),
      lookBt5: lookBt(5),
      lookBt6: lookBt(6),
      lookBt7: lookBt(7, onEight),
    }),
  },
});

/** A fighter in the bracket, or the place of one; the numbers at the heads name the round reached. */
export const FengShenBangHead1 = layout({
  size: [140, 140],
  opaque: false,
  controllers: { size: ['usual', 'winner'] },
  children: {
    head: use<HeadCom>('Common/HeadCom', {
      at: [22, 22],
      size: [96, 96],
      when: { size: { winner: { at: [-14, -14], size: [168, 168] } } },
    }),
    nameLb: text({
      ...look.onLight,
      at: [16, 124],
      size: [108, 28],
      align: 'center',
      when: { size: { winner: { at: [-6, 158], size: [152, 28] } } },
    }),
    posLb: text({
      ...look.onLight,
      at: [18, 14],
      when: { size: { winner: { at: [-6, -12] } } },
    }),
    vacantLb: text({ ...look.onLight, text: '待定', at: [-6, 124], size: [152, 28], align: 'center' }),
  },
});
