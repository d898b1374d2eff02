/*
 * Lays out the city screen on a stage of 720 by 1280: the buildings with their signs, the lists
 * and the chat line at the foot, and the layer of current events on top. Small helpers at module
 * level hold what several children share, and the layouts refer to each other by names such as
 * City/TimelyBtn. The class imports are types only, so this module doesn't load the views it
 * describes.
 */
import { container, foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { JinHuaEnity } from '@/player/JinHua/JinHuaEnity';
import type { FirstRechargeTips as Bubble } from '@/shop/FirstRecharge/FirstRechargeTips';
import { look } from '@/ui/look';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';
import type { ComMain10lianItem as TenDraws } from './ComMain10lianItem';
import type { MainActView } from './MainActView';
import type { MainBigActIcon } from './MainBigActIcon';
import type { MainBuildBtn } from './MainBuildBtn';
import type { MainLeftDownIcon } from './MainLeftDownIcon';
import type { MainRightDownIcon } from './MainRightDownIcon';

/** Ten draws are ready. */
export const ComMain10lianItem = layout({
  size: [104, 88],
  children: {
    plate: image('plate', { at: [0, 0], size: [104, 44] }),
    word: text({ ...look.cream, bold: true, text: '十连', at: [0, 5], size: [104, 34], align: 'center' }),
    arrow: image('ui/arrow', { at: [34, 38], size: [36, 44] }),
  },
  transitions: {
    t0: {
      auto: true,
      moves: {
        arrow: [
          { to: { y: 8 }, seconds: 0.5 },
          { from: { y: 8 }, seconds: 0.5 },
        ],
      },
    },
  },
});

/**
 * The touch area over a building, without title or icon. What names the building is a separate
 * sign.
 */
const building = (at: readonly [number, number], size: readonly [number, number]) =>
  use<kongBtn>('Common/kongBtn', { at, size });
/**
 * Signs overlap the lower edge of their building, and most are centred on it: demonBtn has its
 * middle at 52 + 80 = 132, its sign at 72 + 60 = 132.
 */
const sign = (title: string, at: readonly [number, number], size: readonly [number, number] = [120, 64]) =>
  use<MainBuildBtn>('Common/MainBuildBtn', { title, at, size });
/**
 * Shared by both lists at the foot. What follows the spread wins, so the right list keeps the
 * width of 92 but is 256 high instead of 420. At 628 it ends exactly at the right edge, 720.
 */
const column = { size: [92, 420], rows: 'down', gap: 0, selection: 'none', opaque: false } as const;
/**
 * Takes its size from TimelyBtn, 80 by 84; steps of 84 between the positions therefore keep
 * neighbours from overlapping.
 */
const timely = (title: string, icon: string, at: readonly [number, number]) =>
  use<kongBtn>('City/TimelyBtn', { title, icon, at });
/**
 * One description serves both effects of the city. They are untouchable, so they don't take taps
 * meant for the buildings.
 */
const effect = use<SpineEffComp>('Common/SpineEffComp', { at: [0, 0], untouchable: true });

/** Stands in the city only at times. */
export const TimelyBtn = layout({
  kind: 'button',
  size: [80, 84],
  pivot: [0.5, 0.5],
  children: {
    disc: image('disc', { at: [0, 0], size: [80, 80] }),
    icon: loader({ at: [18, 16], size: [44, 44] }),
    title: text({ ...look.onLight, fontSize: 20, at: [-4, 54], size: [88, 28], align: 'center' }),
  },
});

/**
 * Starts hidden. The right side reuses it mirrored; as it turns about its middle, it still covers
 * 608 to 720.
 */
const haze = image('ui/haze-day', { at: [0, 113], size: [112, 250], hidden: true });

/** What is on at the moment: columns at both edges, lines between them, and one large icon. */
export const MainBtnView = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    leftBg: haze,
    rightBg: { ...haze, at: [608, 113], pivot: [0.5, 0.5], scale: [-1, 1] },
    middleGroup: container({ at: [110, 128], size: [500, 330] }),
    leftGroup: container({ at: [10, 128], size: [100, 440] }),
    rightGroup: container({ at: [610, 128], size: [100, 440] }),
    ...middle({ leftBottomGroup: container({ at: [100, 616], size: [500, 250] }) }),
    bigAct: use<MainBigActIcon>('Common/MainBigActIcon', { at: [424, 84], hidden: true }),
    FirstRechargeTips: use<Bubble>('Common/FirstRechargeTips', { at: [109, 58], hidden: true }),
  },
});

/**
 * The groups are spread into one set of children, so a name may occur only once among them. The
 * order matters as well: chatBt comes after the band and the text and covers both, from 1072 to
 * 1136 against 1080 to 1128 for the band. mainAct is tied to all four edges and lies over the
 * buildings, which is why MainBtnView isn't opaque.
 */
export const CityMain = layout({
  size: [720, 1280],
  children: {
    ...middle({
      bg: loader({ at: [0, 0], size: [720, 1280], endless: true }),
      spineComp: effect,
      spineComp1: effect,
      demonBtn: building([52, 300], [160, 300]),
      yijieBtn: building([506, 410], [180, 190]),
      btn_fuhua: building([124, 756], [200, 180]),
      fssBt: building([230, 360], [290, 320]),
      zongzuBt: building([346, 820], [260, 170]),
      demonBtn1: sign('妖塔', [72, 570]),
      yijieBtn1: sign('异界', [536, 570]),
      btn_fuhua1: sign('召唤', [164, 882]),
      fssBt1: sign('扶桑树', [292, 654], [160, 64]),
      zongzuBt1: sign('宗族', [416, 964]),
      com_10lianani: use<TenDraws>('City/ComMain10lianItem', {
        at: [196, 788],
        untouchable: true,
        hidden: true,
      }),
    }),
    ...foot({
      leftList: list<MainLeftDownIcon>('Common/MainLeftDownIcon', {
        ...column,
        at: [12, 636],
        padding: [4, 0],
      }),
      rightList: list<MainRightDownIcon>('Common/MainRightDownIcon', {
        ...column,
        at: [628, 804],
        size: [92, 256],
        padding: [4, 0],
      }),
      zzyqBt: timely('邀请', 'items/invitation', [544, 640]),
      zzldbaoBt: timely('领地', 'items/map', [628, 640]),
      xianMozzZhuduiBt: timely('战队', 'items/token', [628, 724]),
      jinHuaBtn: use<JinHuaEnity>('Common/JinHuaEnity', { at: [108, 964] }),
      chatBand: image('ink', { at: [24, 1080], size: [672, 48] }),
      chatLb: text({ ...look.cream, fontSize: 22, at: [64, 1087], size: [592, 34] }),
      chatBt: use<kongBtn>('Common/kongBtn', { at: [24, 1072], size: [672, 64] }),
    }),
    mainAct: use<MainActView>('City/MainBtnView', { left: 0, right: 0, top: 0, bottom: 0 }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
