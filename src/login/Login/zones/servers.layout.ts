/*
 * Lays out the zone picker: two kinds of rows, the head inside one of them, and the view that
 * holds both lists. The component classes reach the children by the names given here, such as
 * flagImg, nameLb and list0, so a child is renamed in both places or in neither.
 */
import { drawing, group, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { LoginHead as Head } from './LoginHead';
import type { LoginServerItem as RecentRow } from './LoginServerItem';
import type { LoginServerItem1 as ZoneRow } from './LoginServerItem1';

/** The player's role in a zone, as far as the server list knows it. */
export const LoginHead = layout({
  size: [64, 64],
  controllers: { stateCtrl: ['level', 'plain'] },
  children: {
    frameImg: image('disc-dark', { fill: 0 }),
    headImg: image('login-head', { centerX: 0, top: 8 }),
    levelGroup: group(),
    loader_lev_bg: image('ink', { left: -8, right: -8, bottom: -4, size: [80, 26], group: 'levelGroup' }),
    levelLb: text({ ...look.onPicture, fontSize: 18, centerX: 0, bottom: -4, group: 'levelGroup' }),
  },
});

const row = { kind: 'button', size: [408, 88], pivot: [0.5, 0.5] } as const;
const board = image('places/zone', { fill: 0 });
const flagImg = loader({ right: 24, centerY: 0, size: [80, 32] });
/**
 * Each row adds its own left edge: 104 clears the head, which spans 20 to 84, while 32 serves the
 * row without one. On the right, 112 keeps the text 8 away from the flag, which takes 24 + 80 =
 * 104.
 */
const nameLb = {
  ...look.cream,
  fontSize: 26,
  bold: true,
  top: 0,
  bottom: 0,
  right: 112,
  verticalAlign: 'middle',
} as const;

export const LoginServerItem = layout({
  ...row,
  children: {
    board,
    head: use<Head>('Login/LoginHead', { left: 20, centerY: -2 }),
    nameLb: text({ ...nameLb, left: 104 }),
    flagImg,
  },
});

export const LoginServerItem1 = layout({
  ...row,
  children: { board, nameLb: text({ ...nameLb, left: 32 }), flagImg },
});

/**
 * Both lists lie in this one rectangle, so the view has to hide one of them. Six rows fit whole: 6
 * × 88 + 5 × 12 = 588 of 632.
 */
const rows = {
  at: [252, 344],
  size: [408, 632],
  rows: 'down',
  gap: 12,
  selection: 'none',
} as const;

/**
 * bg fills the view and takes the click that closes it. t0 fades the tip in and, after a wait, out
 * again; it moves tipGroup as a whole, so whatever belongs to the tip needs that group.
 */
export const ViewServerList = layout({
  size: [720, 1280],
  children: {
    bg: drawing({ fill: 0 }),
    baseBg: use<UILabel>('Login/LoginDialog', { title: '选择区服', at: [24, 224], size: [672, 800] }),
    channel: image('track', { at: [56, 336], size: [176, 648] }),
    list0: list<UIButton>('Login/LoginTab', { at: [68, 348], size: [152, 624], virtual: true, rows: 'down' }),
    list1: list<RecentRow>('Login/LoginServerItem', rows),
    list2: list<ZoneRow>('Login/LoginServerItem1', rows),
    noneLb: text({
      ...look.small,
      text: '这里还没有区服',
      at: [252, 640],
      size: [408, 40],
      align: 'center',
    }),
    tipGroup: group(),
    tipBand: image('ink', { at: [80, 1048], size: [560, 56], group: 'tipGroup' }),
    lblTips: text({
      ...look.cream,
      text: '只能选择最近登录的或最新的区服',
      centerX: 0,
      top: 1059,
      group: 'tipGroup',
    }),
  },
  transitions: {
    t0: {
      moves: {
        tipGroup: [
          { seconds: 0.2, from: { alpha: 0 } },
          { wait: 1.6, seconds: 0.4, to: { alpha: 0 } },
        ],
      },
    },
  },
});
