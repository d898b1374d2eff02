/*
 * Describes how the command panel, its rows, its tip and two test windows are drawn, each as a
 * size with named children placed in it. The classes of these parts reach the children by name, so
 * a child renamed here has to be renamed there as well. Lists name their rows by strings such as
 * "GM/ChildGm", and the classes are imported as types only, which keeps the two sides from loading
 * each other in a circle.
 */
import { image, input, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom } from '@/ui/widgets/frames/FrameCom';
import type { PlaceFrame } from '@/ui/widgets/frames/PlaceFrame';
import { tabs } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { ChildActivityGm as ActivityCommand } from './ChildActivityGm';
import type { ChildGm as Command } from './ChildGm';
import type { ChildGmTip as Suggestion } from './ChildGmTip';
import type { GMCameraView as Stage } from './GMCameraView';
import type { GmBar as Bar } from './GmBar';
import type { ViewGmTip as Suggestions } from './ViewGmTip';

/**
 * Shared by both lists of the panel, which take turns in the same place. The margins leave 720 -
 * 32 - 32 = 656, the width of both kinds of row.
 */
const commands = {
  left: 32,
  right: 32,
  top: 288,
  bottom: 40,
  rows: 'down',
  gap: 8,
  virtual: true,
  selection: 'none',
} as const;

/**
 * The pages of c1 are the tabs: the first five show list, the last shows activityList.
 */
export const ViewGmPanel = layout({
  size: [720, 1280],
  controllers: { c1: ['roles', 'systems', 'servers', 'battle', 'others', 'activities'] },
  children: {
    baseBg: use<FrameCom>('Common/FrameCom', { left: 0, right: 0, top: 0, bottom: 0, title: '调试' }),
    ...tabs(128, 'c1', {
      rolesTab: '角色',
      systemsTab: '系统',
      serversTab: '时间',
      battleTab: '战斗',
      othersTab: '其他',
      activitiesTab: '活动',
    }),
    openDay: text({ ...look.section, at: [40, 232] }),
    btn_openView: use<ComBtn1>('Common/ComBtn1', { right: 32, top: 216, size: [200, 64], title: '打开界面' }),
    list: list<Command>('GM/ChildGm', {
      ...commands,
      show: { c1: ['roles', 'systems', 'servers', 'battle', 'others'] },
    }),
    activityList: list<ActivityCommand>('GM/ChildActivityGm', { ...commands, show: { c1: 'activities' } }),
    tip: use<Suggestions>('GM/ViewGmTip', { hidden: true }),
  },
});

const typed = { ...look.body, verticalAlign: 'middle' } as const;
/**
 * Both kinds of row have this button. It begins at 656 - 16 - 120 = 520, to the right of the
 * fields.
 */
const btnSend = use<UIButton>('Common/ComBtn1', { right: 16, bottom: 16, size: [120, 64], title: '发送' });

/**
 * The pages on which a row shows its first field; "none" is absent, for commands that take no
 * input.
 */
const filled = { fieldCtrl: ['one', 'two', 'wide'] } as const;

/**
 * pageOf in ChildGm.ts chooses the page by these names. The input keeps 16 clear on each side of
 * its well, 36 to 312 within 20 to 328. On "wide" the well grows to 484 and ends at 504, just
 * where the second well ends on "two".
 */
export const ChildGm = layout({
  size: [656, 128],
  controllers: { fieldCtrl: ['one', 'two', 'wide', 'none'] },
  children: {
    paper: image('row', { fill: 0 }),
    lbTitle: text({ ...look.small, at: [24, 14], size: [488, 28] }),
    lbTitle0: text({ ...look.small, at: [344, 14], size: [160, 28] }),
    well: image('well', {
      at: [20, 50],
      size: [308, 60],
      show: filled,
      when: { fieldCtrl: { wide: { size: [484, 60] } } },
    }),
    well0: image('well', { at: [340, 50], size: [164, 60], show: { fieldCtrl: 'two' } }),
    lbInput: input({
      ...typed,
      at: [36, 50],
      size: [276, 60],
      show: filled,
      when: { fieldCtrl: { wide: { size: [452, 60] } } },
    }),
    lbInput0: input({ ...typed, at: [356, 50], size: [132, 60], show: { fieldCtrl: 'two' } }),
    btnSend,
  },
});

/**
 * The list is as wide as a GmBar. The drawn height counts only until setData works it out from the
 * fitted list.
 */
export const ChildActivityGm = layout({
  size: [656, 128],
  children: {
    paper: image('row', { fill: 0 }),
    list: list<Bar>('GM/GmBar', { at: [20, 16], size: [488, 96], rows: 'down', gap: 8, selection: 'none' }),
    btnSend,
  },
});

export const GmBar = layout({
  size: [488, 56],
  children: {
    lbTitle: text({ ...look.small, at: [4, 14], size: [260, 28] }),
    well: image('well', { at: [272, 0], size: [216, 56] }),
    lbInput: input({ ...typed, at: [288, 0], size: [184, 56] }),
  },
});

/**
 * The list leaves 16 free on every side: 16 + 368 + 16 = 400 and 16 + 168 + 16 = 200.
 */
export const ViewGmTip = layout({
  size: [400, 200],
  opaque: true,
  children: {
    paper: image('tips', { fill: 0 }),
    list: list<Suggestion>('GM/ChildGmTip', {
      at: [16, 16],
      size: [368, 168],
      rows: 'down',
      selection: 'none',
    }),
  },
});

/**
 * The name ends at 12 + 232 = 244, just where the number begins: 368 - 12 - 112 = 244.
 */
export const ChildGmTip = layout({
  kind: 'button',
  size: [368, 56],
  children: {
    lbName: text({ ...look.section, at: [12, 12], size: [232, 32] }),
    idLb: text({ ...look.small, right: 12, top: 14, size: [112, 28], align: 'right' }),
  },
});

/**
 * The list is 720 - 48 - 48 = 624 wide, as much as three buttons of 200 with 12 between them.
 */
export const GmTestView = layout({
  size: [720, 1280],
  children: {
    baseBg: use<FrameCom>('Common/FrameCom', { left: 0, right: 0, top: 0, bottom: 0, title: '界面' }),
    list: list<UIButton>('Common/ComBtn1', {
      left: 48,
      right: 48,
      top: 144,
      bottom: 32,
      rows: 'grid',
      perLine: 3,
      gap: [12, 16],
      selection: 'none',
    }),
  },
});

export const GmskillTest = layout({
  size: [720, 1280],
  children: {
    baseBg: use<PlaceFrame>('Common/PlaceFrame', { left: 0, right: 0, top: 0, bottom: 0, title: '技能' }),
    CameraView: use<Stage>('GM/GMCameraView', { centerX: 0, top: 560 }),
  },
});

/** All look to the left by themselves. */
const pet = (x: number, y: number) =>
  use<UIRoleSpine>('Common/UIRoleSpine', { at: [x, y], scale: [x < 360 ? -1 : 1, 1], untouchable: true });

/**
 * The sides mirror each other about the middle at 360: 232 and 488 are 128 away from it, 136 and
 * 584 are 224 away. pet flips those on the left, so that they look to the right.
 */
export const GMCameraView = layout({
  size: [720, 480],
  children: {
    spineComp0: pet(232, 120),
    spineComp1: pet(136, 280),
    spineComp2: pet(232, 440),
    spineComp4: pet(488, 120),
    spineComp5: pet(584, 280),
    spineComp6: pet(488, 440),
  },
});
