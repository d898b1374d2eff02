/*
 * Describes the race's screens and their parts as data: the panel before a race, the course with
 * track, lanes and finish, the race screen with its bar and boost button, and the reward window.
 * Classes such as RaceCourse reach these children by name, so a child renamed here must be renamed
 * there too. The classes come in as types only, which are erased, so these imports make no cycle
 * at run time.
 */
import { column, drawing, foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { closeHint } from '@/ui/widgets/parts';
import type { RewardComp } from '@/ui/widgets/rewards/RewardComp';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import type { NorthFishRunGameJIan as Marker } from './NorthFishRunGameJIan';
import type { NorthFishRunItem as Swimmer } from './NorthFishRunItem';
import type { RaceCourse as Course } from './RaceCourse';

/**
 * One line of text to the right of the head, which ends at x 164. The three stand 42 apart, at
 * 844, 886 and 928, which leaves 8 between lines of 34.
 */
const fact = (top: number) => text({ ...look.section, at: [184, top], size: [340, 34] });

/** What the player's creature can do in a race. */
export const NorthFishRunView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 742], scale: 1.5, untouchable: true }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { centerX: 0, top: 204 }),
    helpBtn: use('Common/HelpBtn', { at: [16, 124] }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 808], size: [704, 336] }),
      head: use<HeadCom>('Common/HeadCom', { at: [36, 836], size: [128, 128] }),
      nameLb: fact(844),
      growthLb: fact(886),
      speedLb: fact(928),
      leftLb: text({ ...look.body, text: '剩余', at: [540, 840], size: [140, 34], align: 'center' }),
      countLb: text({
        ...look.itemName,
        fontSize: 48,
        lineHeight: 60,
        at: [540, 872],
        size: [140, 60],
        align: 'center',
      }),
      hintLb: text({ ...look.body, fontSize: 22, at: [32, 984], size: [656, 34], align: 'center' }),
      startBtn: use<MainBtn>('Common/MainBtn', { at: [180, 1032], size: [360, 84], title: '开始竞渡' }),
    }),
  },
});

/**
 * Height of one tile. Six of them, beginning at -1560, reach down to 7800; at the start, with the
 * track at -5840, the last one ends at 1960, still below a screen of 1280.
 */
const HEIGHT = 1560;
/** As often as it takes for the way of a race, the screen below it and what a phone shows above it. */
const TILES = Array.from({ length: 6 }, () => loader({ size: [720, HEIGHT] }));

/** The same picture over and over again. */
export const RaceTrack = layout({
  size: [720, TILES.length * HEIGHT],
  children: column(
    { at: [0, -HEIGHT] },
    Object.fromEntries(TILES.map((tile, index) => [`tile${index}`, tile])),
  ),
});

/**
 * x is the left edge of a lane 240 wide, so 0, 240 and 480 fill the 720. The y of 0 is replaced by
 * RaceCourse.draw.
 */
const lane = (x: number) => use<Swimmer>('NorthFish/NorthFishRunItem', { at: [x, 0] });

/** The player swims in the middle. */
export const RaceCourse = layout({
  size: [720, 1280],
  children: {
    track: use('NorthFish/RaceTrack'),
    finish: use('NorthFish/Finish'),
    racer2: lane(0),
    racer3: lane(480),
    racer1: lane(240),
  },
});

/** Between the lanes, where nobody swims over it. */
const sign = (x: number) =>
  use('Common/TextPlate', { title: '终点', at: [x - 56, 6], size: [112, 44], untouchable: true });

/**
 * RaceCourse.draw moves it along with the track. The signs are centred on the lane borders: the
 * left one spans 184 to 296 around 240.
 */
export const Finish = layout({
  size: [720, 56],
  children: { line: image('pieces/race-finish', { fill: 0 }), left: sign(240), right: sign(480) },
});

/** A creature in its lane, with its nose by the upper edge. */
export const NorthFishRunItem = layout({
  size: [240, 400],
  controllers: { c1: ['resting', 'swimming', 'boosted'] },
  children: {
    wake: image('pieces/wake', { at: [0, -36], show: { c1: ['swimming', 'boosted'] } }),
    wave: image('pieces/wake', { at: [-24, -84], size: [288, 480], show: { c1: 'boosted' } }),
    spineComp: use<UIRoleSpine>('Common/UIRoleSpine', {
      at: [250, 216],
      scale: [-1.25, 1.25],
      rotation: -68,
      untouchable: true,
    }),
    titleIcon: loader({ at: [72, -70], size: [96, 55] }),
    plate: image('plate', { at: [36, 312], size: [168, 44] }),
    nameLb: text({
      ...look.cream,
      bold: true,
      fontSize: 22,
      at: [40, 317],
      size: [160, 34],
      align: 'center',
    }),
    speedLb: text({ ...look.onPicture, fontSize: 24, at: [0, 358], size: [240, 34], align: 'center' }),
  },
});

/** How far the player has come: his creature's head stands at the end of the filled part. */
export const RaceBar = layout({
  kind: 'bar',
  size: [560, 32],
  children: {
    track: image('bar', { fill: 0 }),
    bar: image('fill', { fill: 6 }),
    grip: use<Marker>('NorthFish/NorthFishRunGameJIan', { at: [0, -24] }),
  },
});

/**
 * It is 80 tall and hangs at -24 in RaceBar, so its middle lies at 16, the middle of a bar of 32.
 */
export const NorthFishRunGameJIan = layout({
  size: [80, 80],
  children: { head: use<HeadCom>('Common/HeadCom', { size: [80, 80] }) },
});

/**
 * Shared by the distance and boost texts. `as const` keeps size a pair and align a literal, which
 * a plain object would widen to number[] and string.
 */
const band = { ...look.cream, markup: true, size: [720, 44], align: 'center' } as const;

/**
 * Seen from the upper edge, the finish lies at 100, or at 170 once the screen is 70 or more
 * taller. The board ends at -360 + 460 = 100, so whoever has finished rests at or below its edge.
 * The circle is placed at 360, 1110, the middle of boostBtn (274 + 86 and 1024 + 86), and is
 * untouchable so that it does not take the button's taps.
 */
export const NorthFishRunGameView = layout({
  size: [720, 1280],
  controllers: { c1: ['counting', 'racing'] },
  children: {
    sea: drawing({ fill: 0, shape: 'rectangle', color: '#256a82' }),
    ...foot({ course: use<Course>('NorthFish/RaceCourse', { at: [0, 0] }) }),
    // Whoever is ahead swims below this board.
    board: drawing({ at: [0, -360], size: [720, 460], shape: 'rectangle', color: '#103c32' }),
    boardEdge: image('dock', { at: [0, 92], size: [720, 144], pivot: [0.5, 0.5], scale: [1, -1] }),
    bar: use<UIBar & { readonly grip: Marker }>('NorthFish/RaceBar', { at: [56, 120] }),
    distanceLb: text({ ...band, at: [0, 168] }),
    quitBtn: use<UIButton>('Common/CloseBtn', { right: 8, top: 24 }),
    ...foot({
      countLb: text({
        ...look.onPicture,
        font: 'title',
        fontSize: 180,
        lineHeight: 200,
        at: [210, 770],
        size: [300, 200],
        align: 'center',
        show: { c1: 'counting' },
      }),
      boostInk: image('ink', { at: [0, 976], size: [720, 44] }),
      boostLb: text({ ...band, at: [0, 981] }),
      boostBtn: use<UIButton>('NorthFish/BoostBtn', { at: [274, 1024] }),
      circle: drawing({ at: [360, 1110], alpha: 0.5, untouchable: true }),
      costLb: use<CostLb>('Common/CostLb', { at: [276, 1200], size: [168, 44], untouchable: true }),
    }),
  },
});

export const BoostBtn = layout({
  kind: 'button',
  size: [172, 172],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc', { fill: 0 }),
    icon: image('items/thunder', { at: [39, 35], size: [94, 94] }),
  },
});

/**
 * The paper spans 32 to 688 across and 524 to 900 down; text and list run from 64 to 656, which
 * leaves 32 on either side. NorthFishRunRewardView fills textLb, list and comp by these names.
 */
export const NorthFishRunRewardView = layout({
  size: [720, 900],
  opaque: false,
  children: {
    paper: image('pop', { left: 32, right: 32, top: 524, bottom: 0 }),
    textLb: text({ ...look.section, at: [64, 592], size: [592, 72], align: 'center' }),
    list: list<GridCom>('Common/GridCom', {
      at: [64, 696],
      size: [592, 112],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    comp: use<RewardComp>('Reward/RewardComp', { at: [0, 0] }),
    hint: closeHint,
  },
});
