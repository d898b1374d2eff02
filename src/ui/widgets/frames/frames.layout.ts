import { image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import { dock } from '../parts/dock';
import type { SysTab } from '../tabs/SysTab';

/** How a frame shows itself: with paper and jade, or only its background. */
const showCtrl = ['paper', 'open'] as const;

const plaque = {
  plaque: image('title', { centerX: 0, top: 32, size: [300, 76], hidden: true }),
  title: text({ ...look.title, centerX: 0, top: 32, size: [260, 76] }),
};

const btnCloseBase = use('Common/CloseBtn', { right: 8, top: 24 });

/** The tabs lie in a channel of jade, which a frame without tabs does not have. */
const tabs = {
  channel: image('track', { at: [32, 124], size: [656, 80], hidden: true }),
  tabList: list<SysTab>('Common/SysTab', { at: [40, 124], size: [640, 80], rows: 'across' }),
};

const paperAboveDock = image('pop', { left: 8, right: 8, top: 80, bottom: 116, show: { showCtrl: 'paper' } });

export const CloseBtn = layout({
  kind: 'button',
  size: [88, 88],
  pivot: [0.5, 0.5],
  children: { face: image('close', { fill: 0 }) },
});

/** The frame of a full screen whose tabs turn pages of paper. */
export const FrameCom = layout({
  kind: 'label',
  size: [720, 1280],
  controllers: { showCtrl },
  children: {
    bg1: loader({ fill: 0, fit: 'cover' }),
    bg: loader({ fill: 0, fit: 'cover' }),
    paper: image('pop', { left: 8, right: 8, top: 80, bottom: 8, show: { showCtrl: 'paper' } }),
    ...plaque,
    ...tabs,
    btnCloseBase,
  },
});

/** The frame of a screen that is a place: its scenery, and its tabs in the dock. */
export const PlaceFrame = layout({
  kind: 'label',
  size: [720, 1280],
  controllers: { showCtrl: ['open', 'paper'] },
  children: {
    bg1: loader({ fill: 0, fit: 'cover' }),
    bg: loader({ fill: 0, fit: 'cover' }),
    paper: paperAboveDock,
    ...plaque,
    ...dock,
    btnCloseBase,
  },
});

/** Paper, and the tabs in the dock. */
export const FrameCom2 = layout({
  kind: 'label',
  size: [720, 1280],
  controllers: { showCtrl },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    paper: paperAboveDock,
    ...plaque,
    ...dock,
    btnCloseBase,
  },
});

/** Title, dock and close button alone, over a place that the screen brings itself. */
export const FrameCom3 = layout({
  kind: 'label',
  size: [720, 1280],
  children: { ...plaque, ...dock, btnCloseBase },
});

/** Stands where a list has nothing to show. */
export const EmptyTip = layout({
  kind: 'label',
  size: [400, 176],
  children: {
    mark: image('empty', { centerX: 0, top: 0 }),
    title: text({ ...look.body, left: 0, right: 0, bottom: 0, align: 'center' }),
  },
});

/** Places for a film, with and without a picture behind it. */
export const UIVideoCom1 = layout({ size: [720, 1280], children: { render: loader({ fill: 0 }) } });
export const UIVideoCom2 = layout({
  size: [720, 1280],
  children: { sptBg: loader({ fill: 0, fit: 'cover' }), render: loader({ fill: 0 }) },
});
