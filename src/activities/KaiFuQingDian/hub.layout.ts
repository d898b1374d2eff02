/*
 * Lays out the celebration's entrance: a large button for the seven-day targets above a grid of
 * smaller ways to the other events. The two button layouts at the end are what the entrance places
 * by name, so their sizes and the places in KaifuView depend on each other. The button classes are
 * imported as types under other names, because constants here bear theirs.
 */
import { image, layout, listOf, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { KaifuBtn as Way } from './KaifuBtn';
import type { sevenBtn as SevenDays } from './sevenBtn';

const way = (title: string, icon: string) => use<Way>('KaiFuQingDian/KaifuBtn', { title, icon });

/** A way to each event that celebrates the new server; one that hides leaves no gap. */
export const KaifuView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    festival: use<SpineEffComp>('Common/SpineEffComp', { at: [0, 0], untouchable: true }),
    ...middle({
      sevenBtn: use<SevenDays>('KaiFuQingDian/sevenBtn', { at: [24, 144], title: '七日目标' }),
      ways: listOf(
        {
          at: [24, 480],
          size: [672, 776],
          rows: 'grid',
          perLine: 2,
          gap: 16,
          selection: 'none',
          opaque: false,
        },
        {
          tehuiBtn: way('新服特惠', 'celebration-offers'),
          shengjiBtn: way('升级有礼', 'celebration-levels'),
          jubaoBtn: way('聚宝好礼', 'celebration-treasures'),
          limitExchangeBtn: way('限时兑换', 'celebration-exchange'),
          limitExchangeBtn2: way('限时兑换', 'celebration-exchange2'),
          ysxdBtn: way('限定元神', 'celebration-spirit'),
        },
      ),
    }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '开服庆典' }),
  },
});

/**
 * Shared by both buttons; sevenBtn overrides the font and line height after the spread, so the
 * order there matters.
 */
const sign = { ...look.sign, fontSize: 36, lineHeight: 48 } as const;

/**
 * Two of these and the gap of 16 fill the list's width of 672, and three lines of 248 with two
 * gaps fill its height of 776. Another size needs a new grid.
 */
export const KaifuBtn = layout({
  kind: 'button',
  size: [328, 248],
  pivot: [0.5, 0.5],
  children: {
    paper: image('row', { fill: 0 }),
    icon: loader({ fill: 12 }),
    slip: image('name', { centerX: 0, bottom: 14, size: [216, 60] }),
    title: text({ ...sign, centerX: 0, bottom: 20, size: [200, 48] }),
    redImg: image('dot', { right: -4, top: -4, hidden: true }),
  },
});

/**
 * As wide as the grid below; from 144 its height of 320 reaches 464, 16 above the ways.
 */
export const sevenBtn = layout({
  kind: 'button',
  size: [672, 320],
  pivot: [0.5, 0.5],
  children: {
    paper: image('row', { fill: 0 }),
    bg1: loader({ fill: 12 }),
    slip: image('name', { left: 32, bottom: 28, size: [248, 72] }),
    title: text({ ...sign, fontSize: 44, lineHeight: 56, left: 40, bottom: 36, size: [232, 56] }),
    redImg: image('dot', { right: -4, top: -4, hidden: true }),
  },
});
