/*
 * Lays out two dialogs for aid in the guild, one to choose resources and one to list requests, and
 * the card of a single request. Both views get their frame from dialog, so a view's height is the
 * paper's top plus the height passed, as in 344 + 720 = 1064. Component classes are imported as
 * types only, so this module does not load them while they take their types from here.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods, line } from '@/ui/widgets/parts';
import type { ComZongzuYuanZhuListItem as Request } from './ComZongzuYuanZhuListItem';

/** A maiden of the guild rises from the paper. */
const dialog = (title: string, height: number) => ({
  sun: use('Common/Sun', { at: [124, 0], untouchable: true }),
  maiden: image('people/maiden', { at: [164, 16], size: [360, 480] }),
  baseBg: use<UILabel>('Common/DialogComp', { at: [0, 344], size: [688, height], title }),
});

/**
 * Shared by both lists of resources. A list of 608 by 136 lies in a well of 640 by 152, so it is
 * placed 16 further right and 8 further down: 40, 488 against 24, 480.
 */
const resources = {
  size: [608, 136],
  rows: 'across',
  align: 'middle',
  gap: 8,
  padding: [0, 12],
  selection: 'none',
} as const;

/** What is chosen stands between two lines. */
const before = (top: number) => image('rule-l', { at: [56, top + 10] });
/**
 * Takes the heading's top, like its counterpart on the left, so the three stay level when a group
 * moves.
 */
const behind = (top: number) => image('rule-r', { at: [432, top + 10] });

const well = { size: [640, 152] } as const;

/** Asks the guild for two resources. */
export const ZongzuYuanZhuchooseView = layout({
  size: [688, 1064],
  children: {
    ...dialog('发起求助', 720),
    luxuryLeft: before(440),
    luxuryRight: behind(440),
    luxuryLb: text({ ...look.section, centerX: 0, top: 440 }),
    luxuryWell: image('well', { ...well, at: [24, 480] }),
    luxuryList: list<GridComStatue>('Common/GridComStatue', { ...resources, at: [40, 488] }),
    basicLeft: before(660),
    basicRight: behind(660),
    basicLb: text({ ...look.section, centerX: 0, top: 660 }),
    basicWell: image('well', { ...well, at: [24, 700] }),
    basicList: list<GridComStatue>('Common/GridComStatue', { ...resources, at: [40, 708] }),
    sendBtn: use<MainBtn>('Common/MainBtn', { centerX: 0, top: 908, size: [320, 88], title: '发送求助' }),
  },
});

/** Who of the guild asks for aid. */
export const ZongzuYuanZhuListView = layout({
  size: [688, 1176],
  children: {
    ...dialog('宗族援助', 832),
    countLb: text({ ...look.body, fontSize: 26, centerX: 0, top: 440 }),
    list: list<Request>('ZongZuYuanZhu/ComZongzuYuanZhuListItem', {
      at: [24, 492],
      size: [640, 644],
      rows: 'down',
      gap: 8,
      selection: 'none',
      virtual: true,
    }),
    emptyTip: use<UILabel>('Common/EmptyTip', { centerX: 0, top: 700, title: '暂无族人求助' }),
  },
});

/**
 * Both buttons share this place and size, as stateCtrl shows one at a time.
 */
const help = { ...line.action, size: [136, 72] } as const;

/**
 * The class of the same name is imported as Request, since this constant takes the name here. The
 * card sets its page by name, so free and paid must match what showHelp returns.
 */
export const ComZongzuYuanZhuListItem = layout({
  size: [640, 152],
  controllers: { stateCtrl: ['free', 'paid'] },
  children: {
    card: image('row', { fill: 0 }),
    nameLb: text({ ...look.section, at: [24, 36], size: [212, 32] }),
    bar: use<UIBar>('Common/BarCom0', { at: [20, 84], size: [208, 32] }),
    rewardList: goods([244, 20], 2, 106),
    btnHelp: use<ComBtn1>('Common/ComBtn1', { ...help, title: '援助', show: { stateCtrl: 'free' } }),
    btn_yuanbaohelp: use<ComCostBtn2>('Common/ComCostBtn2', { ...help, show: { stateCtrl: 'paid' } }),
  },
});
