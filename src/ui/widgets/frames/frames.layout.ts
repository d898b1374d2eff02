import { image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { SysTab } from '../tabs/SysTab';

/** How a frame shows itself: with paper and jade, or only its background. */
const showCtrl = ['paper', 'open'] as const;

const plaque = {
  plaque: image('title', { centerX: 0, top: 32, size: [300, 76] }),
  title: text({ ...look.title, centerX: 0, top: 32, size: [260, 76] }),
};

const btnCloseBase = use('Common/CloseBtn', { right: 8, top: 24 });

/** The tabs lie in a channel of jade, which a frame without tabs does not have. */
const tabs = {
  channel: image('track', { at: [32, 124], size: [656, 80], hidden: true }),
  tabList: list<SysTab>('Common/SysTab', { at: [40, 124], size: [640, 80], rows: 'across' }),
};

export const CloseBtn = layout({
  kind: 'button',
  size: [88, 88],
  pivot: [0.5, 0.5],
  children: { face: image('close', { fill: 0 }) },
});

/** The frame of a full screen. */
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

/** The frame of a full screen with its tabs at the foot. */
export const FrameCom2 = layout({
  kind: 'label',
  size: [720, 1280],
  controllers: { showCtrl },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    paper: image('pop', { left: 8, right: 8, top: 80, bottom: 104, show: { showCtrl: 'paper' } }),
    ...plaque,
    channel: image('track', { left: 8, right: 8, bottom: 8, size: [704, 88], hidden: true }),
    tabList: list<SysTab>('Common/SysTab', {
      left: 16,
      right: 16,
      bottom: 12,
      size: [688, 80],
      rows: 'across',
    }),
    btnCloseBase,
  },
});

/** Title, tabs and close button alone. */
export const FrameCom3 = layout({
  kind: 'label',
  size: [720, 1280],
  children: { ...plaque, ...tabs, btnCloseBase },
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
