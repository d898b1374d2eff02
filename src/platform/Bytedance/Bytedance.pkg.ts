/*
 * Describes two reward dialogs as data. The state of a reward is a controller with three pages,
 * and `show` ties a child to some of them, so a view just sets an index and the right button or
 * text appears. The first dialog has one such controller; the second has one per row, and small
 * helpers build both rows from a top edge and a controller name. Views reach children and
 * controllers by the names given here.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/** How it stands with a reward: as `RewardPage` counts. */
const reward = ['away', 'claimable', 'claimed'] as const;

const cells = { rows: 'across', gap: 8, selection: 'none', opaque: false } as const;
const words = { ...look.body, align: 'center', verticalAlign: 'middle' } as const;
/**
 * Shared by two buttons and a text, each shown on a different page, so they never overlap. It is
 * centred: 190 + 260 leaves 190 of 640.
 */
const foot = { at: [190, 432], size: [260, 72] } as const;

export const BytedanceCeBianLan = layout({
  size: [640, 560],
  controllers: { stCtrl: reward },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '侧边栏' }),
    guide: text({ ...words, text: '从抖音首页侧边栏进入游戏，即可领取奖励', at: [48, 112], size: [544, 72] }),
    well: image('well', { at: [48, 208], size: [544, 176] }),
    list: list<GridCom>('Common/GridCom', { ...cells, at: [64, 240], size: [512, 112], align: 'middle' }),
    goBt: use<UIButton>('Common/ComBtn0', { ...foot, title: '前往侧边栏', show: { stCtrl: 'away' } }),
    drawBt: use<UIButton>('Common/ComBtn0', { ...foot, title: '领取', show: { stCtrl: 'claimable' } }),
    claimed: text({ ...words, ...foot, text: '已领取', show: { stCtrl: 'claimed' } }),
  },
});

/**
 * Top edges. A row is 192 high, so the first ends at 320, 16 above the second, which ends at 528.
 * The button at the foot begins at 656 - 32 - 72 = 552.
 */
const ROWS = [128, 336] as const;
const row = (y: number) => image('row', { at: [40, y], size: [560, 192] });
const rowTitle = (title: string, y: number) => text({ ...look.section, text: title, at: [64, y + 16] });
const rowList = (y: number) =>
  list<GridCom>('Common/GridCom', { ...cells, at: [64, y + 64], size: [336, 112] });
/**
 * Level with the list: its middle is y + 84 + 36 = y + 120, as is the list's, y + 64 + 56. The
 * list ends at x 400, 16 before this.
 */
const right = (y: number) => ({ at: [416, y + 84], size: [160, 72] }) as const;
/**
 * `pages` names the row's controller and serves as a computed key. On the claimable page the hint
 * is hidden, and the button from `rowClaim` takes the same place.
 */
const rowHint = (pages: string, way: string, y: number) =>
  text({
    ...words,
    ...look.label,
    ...right(y),
    text: way,
    show: { [pages]: ['away', 'claimed'] },
    when: { [pages]: { claimed: { text: '已领取' } } },
  });
const rowClaim = (pages: string, y: number) =>
  use<UIButton>('Common/ComBtn1', { ...right(y), title: '领取', show: { [pages]: 'claimable' } });

/**
 * The foot follows `stCtrl0` alone: the button on its first page, the text on the other two,
 * whatever the second reward's state.
 */
export const BytdanceAddShortcut = layout({
  size: [640, 656],
  controllers: { stCtrl0: reward, stCtrl1: reward },
  children: {
    paper: image('pop', { left: 0, right: 0, top: 40, bottom: 0 }),
    plaque: image('title', { centerX: 0, top: 0, size: [300, 76] }),
    title: text({ ...look.title, text: '桌面有礼', centerX: 0, top: 0, size: [260, 76] }),
    row0: row(ROWS[0]),
    title0: rowTitle('添加到桌面', ROWS[0]),
    list0: rowList(ROWS[0]),
    hint0: rowHint('stCtrl0', '添加后可领取', ROWS[0]),
    drawBt0: rowClaim('stCtrl0', ROWS[0]),
    row1: row(ROWS[1]),
    title1: rowTitle('从桌面进入游戏', ROWS[1]),
    list1: rowList(ROWS[1]),
    hint1: rowHint('stCtrl1', '添加后可领取', ROWS[1]),
    drawBt1: rowClaim('stCtrl1', ROWS[1]),
    goBt: use<UIButton>('Common/ComBtn0', {
      title: '添加到桌面',
      centerX: 0,
      bottom: 32,
      size: [260, 72],
      show: { stCtrl0: 'away' },
    }),
    added: text({
      ...words,
      text: '已添加到桌面',
      left: 48,
      right: 48,
      bottom: 32,
      size: [544, 72],
      show: { stCtrl0: ['claimable', 'claimed'] },
    }),
    btnCloseBase: use('Common/CloseBtn', { right: -16, top: 0 }),
  },
});
