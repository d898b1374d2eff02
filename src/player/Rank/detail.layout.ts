/*
 * Describes the screen of a single board and the pieces it is built from: three podium places,
 * tabs, a list of further places and the player's own row at the foot. The places and rows are put
 * in by their names in the Rank package, so one description serves all three places, and another
 * both the list and the own row. What differs between rows is left to controllers, whose pages
 * move, recolour or hide parts.
 */
import { image, layout, list, listOf, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import { CREAM, look } from '@/ui/look';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { TitleComp } from '@/ui/widgets/heads/TitleComp';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { RankDetailItem as Row } from './RankDetailItem';
import type { RankRole as Place } from './RankRole';

/**
 * The order of children matters, for later ones lie over earlier ones. The panel follows the
 * places and so hides the feet of their blocks: role2 at 184 has a block that ends at 184 + 160 +
 * 320 = 664, while the panel begins at 568. The image own comes before myItem and lies behind it
 * at the same place. The list stops 144 above the bottom, as the own row reaches up to 32 + 98 =
 * 130, which leaves 14 between them.
 */
export const RankDetailView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    halo: image('halo', { at: [100, -12], size: [520, 520] }),
    role2: use<Place>('Rank/RankRole', { at: [20, 184] }),
    role3: use<Place>('Rank/RankRole', { at: [484, 196] }),
    role1: use<Place>('Rank/RankRole', { at: [252, 160] }),
    panel: use('Common/Panel', { left: 8, right: 8, top: 568, bottom: 8 }),
    channel: image('track', { at: [32, 592], size: [656, 80] }),
    tabList: list<SysTab>('Common/SysTab', { at: [40, 592], size: [640, 80], rows: 'across' }),
    placeLb: text({ ...look.label, text: '排名', at: [56, 680] }),
    playerLb: text({ ...look.label, text: '玩家', at: [220, 680] }),
    columnLb: text({ ...look.label, right: 56, top: 680, align: 'right' }),
    list: list<Row>('Rank/RankDetailItem', {
      left: 32,
      right: 32,
      top: 712,
      bottom: 144,
      rows: 'down',
      gap: 8,
      padding: [0, 4],
      virtual: true,
      selection: 'none',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 800, title: '暂无更多排名', hidden: true }),
    own: image('track', { left: 32, right: 32, bottom: 32, size: [656, 98] }),
    myItem: use<Row>('Rank/RankDetailItem', { left: 32, right: 32, bottom: 32 }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '排行' }),
  },
});

/** On the podium. The figure stands on a block whose foot the paper hides. */
export const RankRole = layout({
  size: [216, 440],
  opaque: false,

  children: {
    block: image('name', { at: [0, 160], size: [216, 320] }),
    headCom: use<HeadCom>('Common/HeadCom', { at: [28, -4], size: [160, 160] }),
    medal: loader({ at: [0, -20], size: [72, 72] }),
    titleComp: use<TitleComp>('Common/TitleComp', { at: [28, 162], size: [160, 50], untouchable: true }),
    names: listOf(
      {
        at: [8, 212],
        size: [200, 44],
        rows: 'line',
        gap: 4,
        align: 'middle',
      },
      {
        jinhuaCom: loader({ size: [44, 44] }),
        nameLb: text({ ...look.section, lineHeight: 44 }),
      },
    ),
    valueLb: text({ ...look.label, left: 4, right: 4, top: 256, align: 'center' }),
    likeBtn: use<UIButton>('Rank/LikeBtn', { centerX: 0, top: 304 }),
  },
});

/**
 * RankRole writes the number of likes into title. Between the thumb on the left and the edge, 136
 * - 52 - 12 = 72 remain for it.
 */
export const LikeBtn = layout({
  kind: 'button',
  size: [136, 60],
  pivot: [0.5, 0.5],
  children: {
    face: image('second', { fill: 0 }),
    thumb: image('rank-like', { at: [20, 12] }),
    title: text({ ...look.tab, fontSize: 22, color: CREAM, left: 52, right: 12, top: 10, align: 'center' }),
  },
});

/**
 * With a pet, the name and the value give up width. The value moves left and ends at 388 + 164 =
 * 552, just where the pet begins, and the name shrinks to end at 188 + 192 = 380, which keeps the
 * gap of 8 it has without a pet: 188 + 244 = 432 before 440. With a title, the name moves up from
 * 24 to 4 to make room for the title at 48. On the page for the player's own row the card
 * disappears, so something else has to lie behind it.
 */
export const RankDetailItem = layout({
  size: [656, 98],
  controllers: {
    state: ['pet', 'figure'],
    own: ['no', 'yes'],
    titled: ['no', 'yes'],
  },
  children: {
    card: image('row', { fill: 0, show: { own: 'no' } }),
    rankLb: text({
      ...look.itemName,
      at: [4, 30],
      size: [84, 38],
      align: 'center',
      fontSize: 26,
      when: { own: { yes: { color: CREAM } } },
    }),
    headCom: use<HeadCom>('Common/HeadCom', { at: [94, 10], size: [76, 76] }),
    names: listOf(
      {
        at: [188, 24],
        size: [244, 50],
        rows: 'line',
        gap: 8,
        when: { titled: { yes: { at: [188, 4] } }, state: { pet: { size: [192, 50] } } },
      },
      {
        nameLb: text({ ...look.section, lineHeight: 50 }),
        meImg: use('Rank/OwnMark'),
      },
    ),
    titleComp: use<TitleComp>('Common/TitleComp', {
      at: [182, 48],
      size: [140, 42],
      untouchable: true,
      show: { titled: 'yes' },
    }),
    value: listOf(
      {
        at: [440, 33],
        size: [192, 32],
        rows: 'line',
        align: 'end',
        gap: 4,
        when: { state: { pet: { at: [388, 33], size: [164, 32] } } },
      },
      {
        powerImg: image('power', { size: [28, 28] }),
        lb: text({ ...look.section }),
      },
    ),
    petCom: use<YiShouCom>('Common/YiShouCom', { at: [552, -7], scale: 0.7, show: { state: 'pet' } }),
  },
});

/** Tells the player that a row is his own. */
export const OwnMark = layout({
  size: [48, 48],
  children: {
    disc: image('disc-plain', { fill: 0 }),
    word: text({ ...look.sign, fontSize: 26, lineHeight: 46, text: '我', fill: 0 }),
  },
});
