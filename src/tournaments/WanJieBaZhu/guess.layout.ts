/*
 * Lays out the betting dialog and the rows and buttons its lists repeat. Three tabs share two
 * bodies: the tabs for the first and second zone show one list of zones with a strip of picks and
 * a button below, while the tab for the champion shows a list of candidates that each have their
 * own button. A zone's row holds both its closed and its unfolded form and changes between them by
 * its controller c1.
 */
import { dialog, dialogTabs, rows } from '@/arenas/Ladder/ladderLists';
import { drawing, group, image, layout, list, loader, text, use } from '@/layer/layout';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { CREAM, look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { WanJieBaZhuGuessInfoItem as Candidate } from './WanJieBaZhuGuessInfoItem';
import type { WanJieBaZhuGuessItem as ZoneRow } from './WanJieBaZhuGuessItem';
import type { WanJieBaZhuGuessItem2 as Hero } from './WanJieBaZhuGuessItem2';
import type { ZonePick as Pick } from './ZonePick';

/**
 * Members of the group take their visibility from zonePage, so the condition on the tabs is
 * written once, there.
 */
const onZones = { group: 'zonePage' } as const;

/**
 * The first two tabs differ only in what code fills in, as both show the same parts. The reward
 * line has to move between the bodies: the zone list and the picks end at 932, so it sits at 948
 * above the button, but the candidates reach down to 192 + 836 = 1028, which would cover it, so on
 * the player tab it goes to 1044.
 */
export const WanJieBaZhuGuessView = layout({
  size: [720, 1120],
  controllers: { tab: ['first', 'second', 'player'] },
  children: {
    baseBg: dialog('霸主竞猜'),
    ...dialogTabs('tab', { firstTab: '冠军战区', secondTab: '亚军战区', playerTab: '个人霸主' }),
    zonePage: group({ show: { tab: ['first', 'second'] } }),
    list: list<ZoneRow>('WanJieBaZhu/WanJieBaZhuGuessItem', {
      at: [48, 192],
      size: [624, 660],
      rows: 'down',
      selection: 'none',
      opaque: false,
      ...onZones,
    }),
    pickBack: image('track', { at: [48, 860], size: [624, 72], ...onZones }),
    serList: list<Pick>('WanJieBaZhu/ZonePick', {
      at: [56, 860],
      size: [608, 72],
      rows: 'across',
      ...onZones,
    }),
    guessBtn: use<MainBtn>('Common/MainBtn', {
      at: [220, 1000],
      size: [280, 80],
      title: '竞 猜',
      ...onZones,
    }),
    infoList: list<Candidate>('WanJieBaZhu/WanJieBaZhuGuessInfoItem', {
      ...rows,
      at: [48, 192],
      size: [624, 836],
      show: { tab: 'player' },
    }),
    rewardLb: text({
      ...look.body,
      fontSize: 22,
      at: [40, 948],
      size: [640, 34],
      align: 'center',
      when: { tab: { player: { at: [40, 1044] } } },
    }),
  },
});

/**
 * One of the best players in an unfolded zone, hidden while the row is closed. The four stand 152
 * apart, which is their own width, so they fill 8 to 616 of the 624. They end at 71 + 200 = 271,
 * within the track that reaches 293, far below the 51 that the row itself declares as its height.
 */
const hero = (x: number) =>
  use<Hero>('WanJieBaZhu/WanJieBaZhuGuessItem2', { at: [x, 71], show: { c1: 'open' } });

/** A zone; once it is tapped its best players unfold below it. */
export const WanJieBaZhuGuessItem = layout({
  kind: 'button',
  size: [624, 51],
  controllers: { c1: ['closed', 'open'] },
  children: {
    rule: drawing({
      at: [0, 49],
      size: [624, 2],
      shape: 'rectangle',
      color: '#d2bb8a',
      show: { c1: 'closed' },
    }),
    plate: image('plate', { at: [0, 4], size: [624, 44], show: { c1: 'open' } }),
    serLb: text({ ...look.section, at: [24, 9], size: [200, 32], when: { c1: { open: { color: CREAM } } } }),
    powerLb: text({
      ...look.body,
      fontSize: 22,
      at: [304, 9],
      size: [256, 34],
      align: 'right',
      when: { c1: { open: { color: CREAM } } },
    }),
    go: image('go', { at: [580, 12], pivot: [0.5, 0.5], when: { c1: { open: { rotation: 90 } } } }),
    back: image('track', { at: [0, 53], size: [624, 240], show: { c1: 'open' } }),
    item1: hero(8),
    item2: hero(160),
    item3: hero(312),
    item4: hero(464),
  },
});

/**
 * Uses cream text because it stands on the track of the unfolded row. A wider box would overlap
 * its neighbour, as the places are set one width apart.
 */
export const WanJieBaZhuGuessItem2 = layout({
  size: [152, 200],
  children: {
    head: use<HeadCom>('Common/HeadCom', { at: [28, 8] }),
    nameLb: text({ ...look.cream, bold: true, at: [0, 116], size: [152, 32], align: 'center' }),
    powerLb: text({ ...look.cream, fontSize: 18, at: [0, 150], size: [152, 28], align: 'center' }),
  },
});

/** The zone on which the player bets. */
export const ZonePick = layout({
  kind: 'button',
  size: [80, 72],
  controllers: { selected: ['no', 'yes'] },
  children: {
    face: image('tab', { fill: 4, show: { selected: 'yes' } }),
    title: text({
      ...look.tab,
      fontSize: 20,
      color: CREAM,
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      align: 'center',
      verticalAlign: 'middle',
      when: { selected: { yes: { color: ColorUtil.TEXT } } },
    }),
    tick: image('battle/tick', { right: 0, top: 0, size: [30, 30], hidden: true }),
  },
});

/**
 * Medal and number take turns in one place: both are centred on x 52 and y 56, the middle of the
 * row's height, so changing rankCtr does not make the row jump.
 */
export const WanJieBaZhuGuessInfoItem = layout({
  size: [624, 112],
  controllers: { rankCtr: ['medal', 'number'] },
  children: {
    card: image('row', { fill: 0 }),
    indxeImg: loader({ at: [16, 20], size: [72, 72], show: { rankCtr: 'medal' } }),
    indexLb: text({
      ...look.itemName,
      at: [12, 37],
      size: [80, 38],
      align: 'center',
      show: { rankCtr: 'number' },
    }),
    head: use<HeadCom>('Common/HeadCom', { at: [100, 8] }),
    nameLb: text({ ...look.section, at: [212, 22], size: [170, 32] }),
    powerLb: text({ ...look.body, fontSize: 22, at: [212, 58], size: [180, 34] }),
    backed: image('cross-backed', { at: [384, 40] }),
    numLb: text({ ...look.section, at: [420, 40], size: [76, 32] }),
    guessBtn: use<ComBtn1>('Common/ComBtn1', { right: 16, centerY: 0, size: [116, 68], title: '竞猜' }),
  },
});
