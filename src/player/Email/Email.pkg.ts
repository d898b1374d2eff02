/*
 * Lays out the mailbox, its rows and the window of a single mail. The mailbox holds a virtual list
 * of `EmailItem` rows between its heading and two buttons for all mails; the window has the words
 * above, the attachments below them and one button. The names of the children are what the view
 * classes and the tests address, so renaming one means changing them too.
 */
import { image, layout, list, listOf, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { FrameCom } from '@/ui/widgets/frames/FrameCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { EmailItem as Mail } from './EmailItem';

/**
 * The layout takes the name `EmailItem` here, so the class of the row is imported as `Mail`.
 */
export const EmailItem = layout({
  kind: 'button',
  size: [640, 128],
  pivot: [0.5, 0.5],
  children: {
    paper: image('row', { fill: 0 }),
    emailImg: image('items/letter', { left: 24, centerY: 0, size: [72, 72] }),
    nameLb: text({ ...look.section, at: [120, 32], size: [376, 32] }),
    timeLb: text({ ...look.small, at: [120, 68] }),
    grid: use<GridCom>('Common/GridCom', { right: 16, centerY: 0 }),
  },
});

/**
 * On a height of 1280 the list gets 1280 - 312 - 156 = 812. The buttons end 44 + 72 = 116 above
 * the lower edge, which leaves 40 between them and the list.
 */
export const EmailView = layout({
  size: [720, 1280],
  children: {
    baseBg: use<FrameCom>('Common/FrameCom', { left: 0, right: 0, top: 96, bottom: 0, title: '邮件' }),
    list: list<Mail>('Email/EmailItem', {
      left: 32,
      right: 32,
      top: 312,
      bottom: 156,
      rows: 'down',
      gap: 8,
      padding: [8, 4],
      virtual: true,
      selection: 'none',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 600, title: '没有邮件' }),
    delBt: use<ComBtn1>('Common/ComBtn1', { left: 80, bottom: 44, size: [248, 72], title: '一键删除' }),
    drawBt: use<ComBtn0>('Common/ComBtn0', { right: 80, bottom: 44, size: [248, 72], title: '一键领取' }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});

/**
 * What stands below the words is measured from the lower edge: the button covers 48 to 120, the
 * time left starts at 136, and the attachments cover 184 to 304. They keep these distances when
 * the height changes.
 */
export const EmailContentView = layout({
  size: [640, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '邮件' }),
    titleLb: text({ ...look.itemName, left: 48, right: 48, top: 104, align: 'center' }),
    nameLb: text({ ...look.small, at: [48, 156] }),
    timeLb1: text({ ...look.small, right: 48, top: 156 }),
    page: listOf(
      { at: [48, 200], size: [544, 34], rows: 'down' },
      { contentLb: text({ ...look.body, markup: true, left: 0, right: 0 }) },
    ),
    list: list<GridCom>('Common/GridCom', {
      left: 48,
      right: 48,
      bottom: 184,
      size: [544, 120],
      rows: 'across',
      gap: 12,
      padding: [0, 4],
      align: 'middle',
      selection: 'none',
    }),
    timeLb0: text({ ...look.small, centerX: 0, bottom: 136 }),
    drawBt: use<ComBtn0>('Common/ComBtn0', { centerX: 0, bottom: 48, size: [248, 72] }),
  },
});
