/*
 * Describes the windows for choosing and replacing a spirit, along with the tabs and rows that
 * fill them. The component classes reach the children and controllers by the names given here,
 * such as headCtrl, typeList or selImg, so a rename has to be made on both sides. Looks that
 * depend on state hang on controllers, while ticks and flags are switched by the classes. The rows
 * are 16 narrower than their lists, which leaves room for the padding: 640 - 2 * 8 = 624 for a
 * spirit, 624 - 2 * 8 = 608 for a wearer.
 */
import { image, layout, list, loader, row, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { YuanShenCom } from '../slots/YuanShenCom';
import type { YuanShenGrid } from '../slots/YuanShenGrid';
import type { YuanShenChangeItem as Choice } from './YuanShenChangeItem';
import type { YuanShenReplaceItem as Wearer } from './YuanShenReplaceItem';
import type { YuanShenTab as SlotTab } from './YuanShenTab';
import type { YuanShenTypeTab as TypeTab } from './YuanShenTypeTab';

/**
 * Ties a tab to a page of headCtrl, counted from 0, so the third tab is slot(2). Picking a tab
 * turns the controller, and YuanShenChange listens to that rather than to the tabs. The pages are
 * named 1 to 8, but the same tabs also serve the slots from 9 on, for which the class adds its
 * offset.
 */
const slot = (page: number) => use<SlotTab>('YuanShen/YuanShenTab', { opens: { headCtrl: page } });

/** The slots of a page, and the spirits for the chosen one. */
export const YuanShenChange = layout({
  size: [688, 1080],
  controllers: { headCtrl: ['1', '2', '3', '4', '5', '6', '7', '8'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '更换元神' }),
    bg: loader({ at: [17, 930], size: [654, 133], fit: 'cover' }),
    shelf: image('track', { at: [24, 96], size: [640, 104] }),
    ...row(
      { at: [32, 104] },
      {
        item0: slot(0),
        item1: slot(1),
        item2: slot(2),
        item3: slot(3),
        item4: slot(4),
        item5: slot(5),
        item6: slot(6),
        item7: slot(7),
      },
    ),
    typeList: list<TypeTab>('YuanShen/YuanShenTypeTab', {
      at: [32, 212],
      size: [624, 64],
      rows: 'across',
      gap: 8,
      opaque: false,
    }),
    list: list<Choice>('YuanShen/YuanShenChangeItem', {
      at: [24, 284],
      size: [640, 760],
      rows: 'down',
      gap: 8,
      padding: [8, 8],
      virtual: true,
      selection: 'none',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 440, title: '还没有这类元神' }),
  },
});

/** A slot as a tab. */
export const YuanShenTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [78, 88],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    slip: image('tab', { fill: 0, show: { selected: 'yes' } }),
    comp: use<YuanShenGrid>('Common/YuanShenGrid', {
      at: [-25, -22],
      scale: 0.58,
      untouchable: true,
    }),
  },
});

/**
 * The keys are the names of iconCtrl's pages after the first. That first page, all, needs no word
 * here because the title's own text covers it. YuanShenTypeTab sets the page by number, so the
 * order of the pages decides which type a tab shows: 1 is attack, 2 guard, 3 support.
 */
const WORDS = { attack: '攻击', guard: '守护', support: '辅助' } as const;

/** What spirits are good for, as a tab. */
export const YuanShenTypeTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [150, 64],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'], iconCtrl: ['all', 'attack', 'guard', 'support'] },
  children: {
    face: image('second', { fill: 0, when: { selected: { yes: { sprite: 'main' } } } }),
    icon: image('Common/camp0', {
      at: [24, 14],
      size: [32, 32],
      when: {
        iconCtrl: {
          attack: { sprite: 'Common/pos1' },
          guard: { sprite: 'Common/pos2' },
          support: { sprite: 'Common/pos3' },
        },
      },
    }),
    title: text({
      ...look.label,
      fontSize: 22,
      color: CREAM,
      text: '全部',
      at: [64, 0],
      size: [64, 58],
      verticalAlign: 'middle',
      when: {
        selected: { yes: { color: look.label.color } },
        iconCtrl: {
          attack: { text: WORDS.attack },
          guard: { text: WORDS.guard },
          support: { text: WORDS.support },
        },
      },
    }),
    redImg: image('dot', { right: -4, top: -6, hidden: true }),
  },
});

/** A spirit that could be worn. */
export const YuanShenChangeItem = layout({
  kind: 'button',
  size: [624, 136],
  pivot: [0.5, 0.5],
  children: {
    paper: image('row', { fill: 0 }),
    comp: use<YuanShenCom>('Common/YuanShenCom', { at: [14, 12], untouchable: true }),
    nameLb: text({ ...look.itemName, fontSize: 26, at: [144, 16], size: [220, 36] }),
    numLb: text({ ...look.small, text: '佩戴 {arg}', at: [372, 20], size: [140, 28], align: 'right' }),
    desLb: text({ ...look.body, markup: true, fontSize: 22, lineHeight: 30, at: [144, 56], size: [360, 64] }),
    flagLb: text({ ...look.label, text: '已佩戴', at: [520, 88], size: [88, 28], align: 'center' }),
    selImg: image('battle/tick', { at: [540, 32], size: [48, 48] }),
    wearBtn: use('Common/JumpBtn', { right: 16, bottom: 18, title: '佩戴', untouchable: true }),
  },
});

/** Those who wear a spirit that has no room for one more. */
export const YuanShenReplace = layout({
  size: [672, 728],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '替换佩戴' }),
    yscomp: use<YuanShenCom>('Common/YuanShenCom', { at: [40, 104], untouchable: true }),
    nameLb: text({ ...look.itemName, at: [172, 104], size: [280, 40] }),
    numLb: text({ ...look.small, text: '佩戴 {arg}', right: 40, top: 110, size: [160, 28], align: 'right' }),
    desLb: text({ ...look.body, markup: true, at: [172, 148], size: [460, 68] }),
    list: list<Wearer>('YuanShen/YuanShenReplaceItem', {
      at: [24, 236],
      size: [624, 452],
      rows: 'down',
      gap: 8,
      padding: [8, 8],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * Unlike the row of a spirit this is no button as a whole: only btn acts, and its handler sits in
 * YuanShenReplaceItem. In YuanShenChangeItem it is the other way round, where wearBtn is
 * untouchable and the tap goes to the row. The paper comes first among the children so that it
 * lies behind the rest.
 */
export const YuanShenReplaceItem = layout({
  size: [608, 136],
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<YiShouCom>('Common/YiShouCom', { at: [14, 12] }),
    nameLb: text({ ...look.itemName, fontSize: 26, at: [148, 48], size: [200, 40] }),
    btn: use<ComBtn0>('Common/ComBtn0', { right: 20, centerY: 0, size: [168, 72], title: '替换' }),
  },
});
