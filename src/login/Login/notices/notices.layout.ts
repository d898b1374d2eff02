/*
 * Describes four login dialogs as data: the notices, the age advice, the message that entry is
 * barred and the countdown. Each one fills a 720 by 1280 design and places its parts by fixed
 * coordinates, with panels and boards listed before the text that stands on them. The child keys
 * are the names by which other code reaches the parts, as the tests do with okBt, so they can't be
 * renamed here alone.
 */
import { drawing, image, layout, list, listOf, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';

const AGE_ADVICE = [
  '本游戏是一款仙侠题材的角色扮演游戏，适合年满12周岁的用户。',
  '未成年人应在家长的陪同下游戏，并遵守实名认证和游戏时间的规定。',
  '未满16周岁的用户每月消费不超过200元，未满18周岁的不超过400元。',
].join('\n\n');

/**
 * Three dialogs share this one drawing. ViewMaintainServer holds it under the key closeBg, while
 * the bg of ViewKaifuTime is a picture loader instead.
 */
const bg = drawing({ fill: 0 });
/**
 * The button is 200 wide, so x 260 centres it: 260 + 200 + 260 = 720. Only y varies, as the
 * dialogs differ in height.
 */
const okAt = (y: number) => use<UIButton>('Login/MainBtn', { title: '确定', at: [260, y] });

/** The operator's notices, a tab each. */
export const ViewLoginBroadcast = layout({
  size: [720, 1280],
  children: {
    bg,
    baseBg: use<UILabel>('Login/LoginDialog', { title: '公告', at: [40, 264], size: [640, 760] }),
    channel: image('track', { at: [72, 364], size: [576, 88] }),
    tabList: list<UIButton>('Login/LoginTab', { at: [80, 372], size: [560, 72], rows: 'across' }),
    lbContent: listOf(
      { at: [88, 472], size: [544, 424], rows: 'down', selection: 'none' },
      { words: text({ ...look.body, markup: true, left: 0, right: 0 }) },
    ),
    okBt: okAt(920),
  },
});

export const ViewLoginAge = layout({
  size: [720, 1280],
  children: {
    bg,
    baseBg: use<UILabel>('Login/LoginDialog', { title: '适龄提示', at: [40, 344], size: [640, 560] }),
    lbContent: text({ ...look.body, text: AGE_ADVICE, at: [88, 468], size: [544, 308] }),
    okBt: okAt(800),
  },
});

/** Says why there is no way in. */
export const ViewMaintainServer = layout({
  size: [720, 1280],
  children: {
    closeBg: bg,
    baseBg: image('pop', { at: [56, 444], size: [608, 360] }),
    plaque: image('title', { at: [210, 404], size: [300, 76] }),
    title: text({ ...look.title, text: '提示', at: [210, 404], size: [300, 76] }),
    lb: text({ ...look.body, at: [104, 500], size: [512, 176], align: 'center', verticalAlign: 'middle' }),
    okBt: okAt(692),
  },
});

/**
 * A unit stands 8 to the right of its board: the board for days covers 80 to 168, and its unit
 * starts at 176.
 */
const unit = (name: string, x: number) => text({ ...look.section, text: name, at: [x, 716] });
/**
 * Position and size equal those of board(x), so the centred digits stay on their board only while
 * both change together.
 */
const digits = (x: number) =>
  text({
    ...look.itemName,
    fontSize: 44,
    color: CREAM,
    at: [x, 696],
    size: [88, 72],
    align: 'center',
  });
const board = (x: number) => image('places/zone', { at: [x, 696], size: [88, 72] });

/** Counts down to the opening of a zone. */
export const ViewKaifuTime = layout({
  size: [720, 1280],
  children: {
    baseBg: image('pop', { at: [40, 344], size: [640, 592] }),
    bg: loader({ at: [104, 304], size: [512, 300] }),
    closeBtn: use<UIButton>('Login/CloseBtn', { at: [608, 304] }),
    contextLb: text({ ...look.section, centerX: 0, top: 632 }),
    dayBoard: board(80),
    daylb: digits(80),
    dayUnit: unit('天', 176),
    hourBoard: board(220),
    hourlb: digits(220),
    hourUnit: unit('时', 316),
    minBoard: board(360),
    minlb: digits(360),
    minUnit: unit('分', 456),
    secBoard: board(500),
    seclb: digits(500),
    secUnit: unit('秒', 596),
    noticeBtn: use<UIButton>('Login/SecondBtn', { title: '查看公告', at: [136, 820] }),
    shequBtn: use<UIButton>('Login/SecondBtn', { title: '玩家社区', at: [384, 820] }),
  },
});
