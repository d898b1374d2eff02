/*
 * Lays out the rank button, the task row and the main evolution view, whose two lists are made of
 * them. The classes reach the children by name and switch controller pages, and the show and when
 * entries turn a page into visibility, colour or position. A renamed child or page therefore needs
 * the same change in its class. The order of pages matters too: the task row is switched by index
 * with the task's state, so running, done and claimed must keep the order of those state numbers.
 */
import { foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { attributes } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { JinHuaName as Rank } from './JinHuaName';
import type { JinHuaTaskItem as Task } from './JinHuaTaskItem';

/**
 * A cell 112 wide comes out at 76, which with 10 above and below fills the 96 of a task row.
 */
const SMALL = 76 / 112;

/** A rank among its neighbours. */
export const JinHuaName = layout({
  kind: 'button',
  toggle: 'radio',
  size: [213, 80],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'], stateCtrl: ['reached', 'later'] },
  children: {
    slip: image('tab', { fill: 0, show: { selected: 'yes' } }),
    icon: loader({
      at: [24, 8],
      size: [64, 64],
      when: { stateCtrl: { later: { greyed: true, alpha: 0.55 } } },
    }),
    title: text({
      ...look.sign,
      fontSize: 36,
      at: [92, 0],
      size: [108, 80],
      color: ColorUtil.TEXT1,
      verticalAlign: 'middle',
      when: { selected: { yes: { color: look.sign.color } }, stateCtrl: { later: { alpha: 0.55 } } },
    }),
    redImg: image('dot', { right: 0, top: -8, hidden: true }),
  },
});

/** What a rank asks for. */
export const JinHuaTaskItem = layout({
  size: [656, 96],
  controllers: { stateCtrl: ['running', 'done', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { at: [10, 10], pivot: [0, 0], scale: SMALL }),
    contentLb: text({ ...look.section, at: [104, 12] }),
    bar: use<UIBar>('Common/BarCom0', { at: [104, 52], size: [340, 32] }),
    goBtn: use<ComBtn1>('Common/ComBtn1', {
      right: 16,
      centerY: 0,
      size: [136, 72],
      title: '前往',
      show: { stateCtrl: 'running' },
    }),
    claimBtn: use<ComBtn0>('Common/ComBtn0', {
      right: 16,
      centerY: 0,
      size: [136, 72],
      title: '领取',
      show: { stateCtrl: 'done' },
    }),
    tick: image('battle/tick', { right: 120, top: 30, size: [36, 36], show: { stateCtrl: 'claimed' } }),
    claimedLb: text({ ...look.section, text: '已领取', right: 28, top: 32, show: { stateCtrl: 'claimed' } }),
  },
});

/**
 * The two pass cells differ in x alone. They belong to passGroup, so the class hides them together
 * with the label and the dot by hiding the group. At a width of 76, the cell at 108 ends at 184,
 * which leaves 8 before the next at 192.
 */
const cell = (x: number) =>
  use<GridComStatue>('Common/GridComStatue', {
    at: [x, 1156],
    pivot: [0, 0],
    scale: SMALL,
    group: 'passGroup',
  });

/**
 * Sizes here follow from those of the rows. Three rank buttons of 213 take 639 of the list's 640,
 * matching the groups of three the class cuts. Three task rows of 96 with two gaps of 8 fill the
 * 304 of the task list exactly. The label for the top rank lies within the area of that list, so
 * it must not be visible while tasks are shown; the page alone does not ensure this, and the class
 * sets it as well.
 */
export const JinHuaView = layout({
  size: [720, 1280],
  controllers: { stateCtrl: ['busy', 'ready', 'highest'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stand: image('stand', { at: [170, 512], size: [380, 160] }),
      spineComp: use<UIRoleSpine>('Common/UIRoleSpine', { at: [360, 576], scale: 1.35, untouchable: true }),
      previewBtn: use<IconBtn1>('Common/IconBtn1', {
        at: [88, 416],
        title: '预览',
        icon: 'function-preview',
      }),
      skinBtn: use<IconBtn1>('Common/IconBtn1', { at: [544, 416], title: '皮肤', icon: 'function-skin' }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 616], size: [704, 656] }),
      track: image('track', { at: [32, 640], size: [656, 80] }),
      rankList: list<Rank>('JinHua/JinHuaName', {
        at: [40, 640],
        size: [640, 80],
        rows: 'across',
        align: 'middle',
        opaque: false,
      }),
      ...attributes(
        { at: [40, 728], width: 640 },
        { attrLb0: 'life', attrLb1: 'attack', attrLb2: 'defence', attrLb3: 'might' },
      ),
      taskList: list<Task>('JinHua/JinHuaTaskItem', {
        at: [32, 840],
        size: [656, 304],
        rows: 'down',
        gap: 8,
        selection: 'none',
      }),
      passGroup: group(),
      passLb: text({ ...look.section, text: '战令\n奖励', at: [44, 1162], group: 'passGroup' }),
      freeGrid: cell(108),
      paidGrid: cell(192),
      passRed: image('dot', { at: [174, 1146], hidden: true, group: 'passGroup' }),
      upBtn: use<MainBtn>('Common/MainBtn', {
        at: [300, 1154],
        size: [380, 84],
        title: '进化',
        show: { stateCtrl: ['busy', 'ready'] },
      }),
      highestLb: text({
        ...look.sign,
        text: '已登临绝顶',
        fontSize: 56,
        at: [32, 940],
        size: [656, 88],
        show: { stateCtrl: 'highest' },
      }),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '进化' }),
  },
});
