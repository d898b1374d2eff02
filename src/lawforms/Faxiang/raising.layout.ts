/*
 * Lays out the screen on which a form is raised: a frame with five tabs, one page that serves
 * runes, awakening, star and level, and another on which pets take places round the form. The
 * shared page keeps the figure and panel in place and swaps the parts on the panel by `tabCtrl`,
 * while its c2 tells whether there is anything left to raise. Skill icons, rune slots and pet
 * places are small buttons with layouts of their own, nested in these pages. Code elsewhere picks
 * the controller pages and fills in texts and pictures.
 */
import { foot, image, layout, loader, middle, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import { attributes, stars } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { FaxiangSkillItem as Skill } from './FaxiangSkillItem';
import type { FaxiangUpItem as Slot } from './FaxiangUpItem';
import type { FaxiangZhuItem as Place } from './FaxiangZhuItem';

/**
 * Only the background and the frame belong here. The five page names stand again, in the same
 * order, in `FaxiangUpView`, and its `show` conditions refer to them by name, so a renamed or
 * moved tab has to be changed in all these places together.
 */
export const FaxiangUpMainView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['assist', 'runes', 'awakening', 'star', 'level'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0 }),
  },
});

/** The form rises behind the paper, which hides its lower edge. */
const figure = {
  spineEff: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 450], untouchable: true }),
  spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 450], untouchable: true }),
  leftBtn: use<UIButton>('Common/PrevBtn', { at: [12, 352] }),
  rightBtn: use<UIButton>('Common/NextBtn', { at: [620, 352] }),
};
/**
 * Spread into both pages, outside their `middle` and `foot` parts, so the button keeps one place
 * when the tabs change. The figure is not shared in this way: among the pets it stands at 540
 * instead of 450, and its arrows lie lower too.
 */
const heading = {
  detailBtn: use<IconBtn1>('Common/IconBtn1', { at: [16, 28], title: '属性', icon: 'function-details' }),
};

/**
 * Gives the three raising buttons one common spot, centred as 180 + 360 / 2 = 360. They don't
 * cover each other because each asks for its own tab: `button('star')` shows on `star` while c2 is
 * `growing`. On `finished` it goes, and `maxIcon` takes over the same strip. The name passed must
 * be one of the pages of `tabCtrl`.
 */
const button = (page: string) =>
  ({ at: [180, 1036], size: [360, 92], show: { tabCtrl: page, c2: 'growing' } }) as const;

/**
 * With one cost, c1 is `one` and `cost1` sits in the middle, from 260 to 460. With two, it moves
 * to 140 and `cost2` appears at 380, which leaves 40 between them round the centre at 360. The
 * runes tab has neither costs nor the sign for the highest level, so c2 changes nothing there. Its
 * four slots step by 160 and end at 656, as far from the right edge as the first is from the left.
 * `xiangqianBtn` gets no title here, so code has to give it one. Panel and attributes stay on all
 * tabs.
 */
export const FaxiangUpView = layout({
  size: [720, 1280],
  controllers: {
    tabCtrl: ['assist', 'runes', 'awakening', 'star', 'level'],
    c1: ['one', 'two'],
    c2: ['growing', 'finished'],
  },
  children: {
    ...middle(figure),
    ...heading,
    ...foot({
      panel: use('Common/Panel', { at: [8, 624], size: [704, 540] }),
      leftStarskillItem: use<Skill>('Faxiang/FaxiangSkillItem', {
        at: [172, 644],
        show: { tabCtrl: ['awakening', 'star'] },
      }),
      skillGo: image('go', { at: [344, 682], size: [32, 42], show: { tabCtrl: ['awakening', 'star'] } }),
      rightStarskillItem: use<Skill>('Faxiang/FaxiangSkillItem', {
        at: [444, 644],
        show: { tabCtrl: ['awakening', 'star'] },
      }),
      levelMark: image('well', { at: [220, 696], size: [280, 88], show: { tabCtrl: 'level' } }),
      levelLb: text({
        ...look.itemName,
        at: [220, 721],
        size: [280, 38],
        align: 'center',
        show: { tabCtrl: 'level' },
      }),
      xiangqian1: use<Slot>('Faxiang/FaxiangUpItem', { at: [64, 684], show: { tabCtrl: 'runes' } }),
      xiangqian2: use<Slot>('Faxiang/FaxiangUpItem', { at: [224, 684], show: { tabCtrl: 'runes' } }),
      xiangqian3: use<Slot>('Faxiang/FaxiangUpItem', { at: [384, 684], show: { tabCtrl: 'runes' } }),
      xiangqian4: use<Slot>('Faxiang/FaxiangUpItem', { at: [544, 684], show: { tabCtrl: 'runes' } }),
      contentlb: text({
        ...look.body,
        markup: true,
        at: [40, 796],
        size: [640, 34],
        align: 'center',
        show: { tabCtrl: ['awakening', 'star'] },
      }),
      ...attributes(
        { at: [40, 836], width: 640 },
        { lb102: 'attack', lb101: 'life', lb103: 'armour', lb104: 'ward' },
      ),
      cost1: use<CostLb>('Common/CostLb', {
        at: [260, 968],
        size: [200, 48],
        show: { tabCtrl: ['awakening', 'star', 'level'], c2: 'growing' },
        when: { c1: { two: { at: [140, 968] } } },
      }),
      cost2: use<CostLb>('Common/CostLb', {
        at: [380, 968],
        size: [200, 48],
        show: { c1: 'two', tabCtrl: ['awakening', 'star', 'level'], c2: 'growing' },
      }),
      lvBtn: use<MainBtn>('Common/MainBtn', { ...button('level'), title: '升级' }),
      starBtn: use<MainBtn>('Common/MainBtn', { ...button('star'), title: '升星' }),
      juexingBtn: use<MainBtn>('Common/MainBtn', { ...button('awakening'), title: '觉醒' }),
      hechengBtn: use<ComBtn1>('Common/ComBtn1', {
        at: [64, 1036],
        size: [280, 84],
        title: '道纹合成',
        show: { tabCtrl: 'runes' },
      }),
      xiangqianBtn: use<ComBtn0>('Common/ComBtn0', {
        at: [376, 1036],
        size: [280, 84],
        show: { tabCtrl: 'runes' },
      }),
      maxIcon: use('Common/TextPlate', {
        centerX: 0,
        top: 1048,
        size: [320, 48],
        title: '已达最高',
        show: { c2: 'finished', tabCtrl: ['awakening', 'star', 'level'] },
      }),
    }),
  },
});

/** A form's talent or its awakening. */
export const FaxiangSkillItem = layout({
  kind: 'button',
  size: [104, 144],
  pivot: [0.5, 0.5],
  controllers: { c1: ['none', 'talent', 'awakening', 'plain'] },
  children: {
    skillIcon: loader({ at: [8, 8], size: [88, 88] }),
    ring: image('ring', { at: [0, 0], size: [104, 104] }),
    levelLb: text({ ...look.onPicture, right: -6, top: 76, show: { c1: 'talent' } }),
    starList: stars([-28, 112], 160, 28),
    grayStar: image('star-off', { at: [38, 112], size: [28, 28], hidden: true }),
    jieLb: text({ ...look.label, at: [0, 112], size: [104, 28], align: 'center', show: { c1: 'awakening' } }),
  },
});

/** A slot for a rune. */
export const FaxiangUpItem = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  children: {
    hollow: image('cell-empty', { fill: 0 }),
    cellImg: loader({ fill: 0 }),
    pzIcon: loader({ fill: 16 }),
    starList: stars([6, 84], 100, 24),
    addImg: image('plus', { fill: 30 }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});

/**
 * Takes the upper left corner, not the middle, of a place 192 wide. The first one is centred, 264
 * + 96 = 360, and the others form mirrored pairs: 64 and 464 have their middles at 160 and 560, 24
 * and 504 at 120 and 600. When one of a pair moves, its partner must move the other way to keep
 * the ring even.
 */
const place = (x: number, y: number) => use<Place>('Faxiang/FaxiangZhuItem', { at: [x, y] });

/** The places lie round the form. */
export const FaxiangZhuView = layout({
  size: [720, 1280],
  controllers: { c1: ['three', 'seven', 'allOpen'] },
  children: {
    ...middle({
      spineEff: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 540], untouchable: true }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 540], untouchable: true }),
      leftBtn: use<UIButton>('Common/PrevBtn', { at: [12, 480] }),
      rightBtn: use<UIButton>('Common/NextBtn', { at: [620, 480] }),
      role1: place(264, 872),
      role2: place(64, 760),
      role3: place(464, 760),
      role4: place(24, 560),
      role5: place(504, 560),
      role6: place(64, 200),
      role7: place(464, 200),
    }),
    ...heading,
    zhuzhenImg: text({
      ...look.onPicture,
      text: '助战的异兽为法相添力',
      at: [160, 112],
      size: [400, 28],
      align: 'center',
    }),
  },
});

/** A place for a pet that assists: locked, open or taken. */
export const FaxiangZhuItem = layout({
  kind: 'button',
  size: [192, 184],
  pivot: [0.5, 0.5],
  controllers: { c1: ['locked', 'open', 'taken'], c2: ['star', 'awakening'], c3: ['left', 'right'] },
  children: {
    stand: image('stand', { at: [0, 96], size: [192, 80] }),
    jianyingImg: image('beings/lock', { at: [66, 40], size: [60, 68], show: { c1: 'locked' } }),
    addBtn: image('plus', { at: [60, 36], size: [72, 72], show: { c1: 'open' } }),
    lockStar: image('star', { at: [60, 128], size: [32, 32], show: { c1: 'locked', c2: 'star' } }),
    lockMark: text({
      ...look.onPicture,
      text: '觉醒',
      at: [36, 130],
      show: { c1: 'locked', c2: 'awakening' },
    }),
    lockLb: text({ ...look.onPicture, at: [100, 130], show: { c1: 'locked' } }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [96, 132], untouchable: true }),
  },
});
