/*
 * Describes the main screen of the arena, one milestone and one player's card. The names of the
 * children are the fields that the view classes read, so renaming one here breaks the class behind
 * it. The player's card serves both the best and the opponents: its plain values suit an opponent,
 * and the best page of its mode controller overrides places and sizes. Those pages are chosen by
 * index, so best must stay before opponent.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { TicketLb } from '@/ui/widgets/costs/TicketLb';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { functionDock, powerLine } from '@/ui/widgets/parts';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { TiandiBangItem as Milestone } from './TiandiBangItem';
import type { TiandiBangRole as Role } from './TiandiBangRole';

/**
 * Spread after a text style, this colour replaces the style's own, so the key has to come after
 * the spread.
 */
const GAIN = ColorUtil.GREEN;

/**
 * Places a player's card by its top left corner. The opponents stand at 12, 246 and 480: a card is
 * 228 wide, which leaves gaps of 6 and a margin of 12 on both sides of the 720. The best stand at
 * 96, 272 and 448, exactly 176 apart, the width of their smaller card. The first of them is in the
 * middle and 12 higher than the others.
 */
const role = (left: number, top: number) => use<Role>('TiandiBang/TiandiBangRole', { at: [left, top] });
/**
 * The player's own figures form two columns of two lines. A line is 30 high, so tops of 968 and
 * 998 follow each other without a gap. The first column ends at 40 + 184 = 224 and the second
 * begins at 228. A longer text needs a new size here, and then a new left for the second column
 * too.
 */
const own = (left: number, top: number) =>
  text({ ...look.body, fontSize: 22, at: [left, top], size: [184, 30] });

/** The three best stand far back, the opponents on their cards. */
export const TiandiBangView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      best1: role(96, 154),
      best0: role(272, 142),
      best2: role(448, 154),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 116, size: [300, 44], title: '赛季剩余' }),
    rankBtn: use<IconBtn1>('Common/IconBtn1', { at: [12, 160], title: '排行', icon: 'function-ranking' }),
    teamBtn: use<IconBtn1>('Common/IconBtn1', { at: [620, 160], title: '布阵', icon: 'function-formation' }),
    refreshBtn: use<IconBtn1>('Common/IconBtn1', { at: [620, 280], title: '刷新', icon: 'function-refresh' }),
    ...foot({
      opponent0: role(12, 456),
      opponent2: role(480, 456),
      opponent1: role(246, 456),
      paper: image('tips', { at: [8, 952], size: [704, 196] }),
      scoreLb: own(40, 968),
      myRankLb: own(40, 998),
      freeLb: own(228, 968),
      fightsLb: own(228, 998),
      ticketLb: use<TicketLb>('Common/TicketLb', { at: [392, 975], size: [140, 44] }),
      buyBtn: use<UIButton>('Common/PlusBtn', { at: [500, 969] }),
      skipBox: use<UIButton>('Common/CheckBox', { at: [562, 966], title: '跳过战斗', scale: 0.84 }),
      fightsBar: use<UIBar>('Common/PlainBar', { at: [40, 1055], size: [620, 32] }),
      countLb: text({ ...look.onBar, at: [52, 1056], align: 'left' }),
      list: list<Milestone>('TiandiBang/TiandiBangItem', {
        at: [126, 1031],
        size: [580, 108],
        rows: 'across',
        gap: 48,
        selection: 'none',
        opaque: false,
      }),
    }),
    ...functionDock({
      shopBtn: ['商店', 'dock-shop'],
      recordBtn: ['战报', 'dock-records'],
      rewardBtn: ['奖励', 'dock-rewards'],
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '万妖斗法' }),
    helpBtn: use<UIButton>('Common/HelpBtn', { at: [540, 28] }),
  },
});

/** What so many fights bring. */
export const TiandiBangItem = layout({
  size: [76, 108],
  children: {
    grid: use<GridComStatue>('Common/GridComStatue', { at: [0, 0], pivot: [0, 0], scale: 76 / 112 }),
    lb: text({ ...look.label, left: -20, right: -20, bottom: 0, size: [116, 28], align: 'center' }),
  },
});

/**
 * The lines of an opponent's card span its whole width of 228, so that centring puts them in the
 * middle of the card. Places are given at each use: name at 263, strength at 308, score at 334 and
 * gain at 362, above the button at 404. The constant assertion keeps the alignment a literal
 * instead of a plain string.
 */
const line = { align: 'center', size: [228, 30] } as const;
/**
 * Narrows the lines to the 176 of the smaller card when one of the best is shown. There the score
 * comes first, at 238, and the strength below it at 268, the reverse of an opponent's card. The
 * strength ends at 298, just inside the card, which reaches from 200 to 304. The name does not use
 * this size: it takes 114, starting at 31, and so is centred on the same 88.
 */
const best = { size: [176, 30] } as const;

/** One of the three best, or an opponent. The figure stands behind the card. */
export const TiandiBangRole = layout({
  size: [228, 488],
  opaque: false,
  controllers: { mode: ['best', 'opponent'] },
  children: {
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [114, 292],
      scale: 1.06,
      untouchable: true,
      when: { mode: { best: { at: [88, 208], scale: 0.7 } } },
    }),
    cardBtn: use<kongBtn>('Common/kongBtn', {
      at: [14, 30],
      size: [200, 230],
      when: { mode: { best: { at: [18, 20], size: [140, 180] } } },
    }),
    card: image('row', {
      at: [0, 280],
      size: [228, 208],
      when: { mode: { best: { at: [0, 200], size: [176, 104] } } },
    }),
    medal: loader({ at: [-26, 170], size: [60, 60], show: { mode: 'best' } }),
    plate: image('plate', { at: [24, 258], size: [180, 44], show: { mode: 'opponent' } }),
    nameLb: text({
      ...look.cream,
      ...line,
      bold: true,
      at: [0, 263],
      when: { mode: { best: { at: [31, 208], size: [114, 30], color: look.body.color } } },
    }),
    power: powerLine({ ...line, at: [0, 308], when: { mode: { best: { ...best, at: [0, 268] } } } }),
    scoreLb: text({
      ...look.body,
      ...line,
      fontSize: 22,
      at: [0, 334],
      when: { mode: { best: { ...best, at: [0, 238] } } },
    }),
    gainLb: text({
      ...look.section,
      ...line,
      fontSize: 22,
      color: GAIN,
      at: [0, 362],
      show: { mode: 'opponent' },
    }),
    fightBtn: use<UIButton>('Common/PickBtn', {
      at: [28, 404],
      size: [172, 72],
      title: '挑战',
      show: { mode: 'opponent' },
    }),
  },
});
