/*
 * Declares the layouts of the loading screen: a group of pictures, two progress bars and the full
 * view. The view takes in the figures and the crane bar by their names under Login/, so a renamed
 * layout needs the same change in those strings. The fish bobs by itself, in two moves of 1.8
 * seconds each.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';

/** The great fish in its gate. These pictures come later than the package, while the login stands. */
export const LoadingFigures = layout({
  size: [720, 1280],
  pivot: [0.5, 0.5],
  children: {
    gate: loader({ fill: 0, url: 'loading/gate', bundle: 'fgui' }),
    fish: loader({ at: [64, 314], size: [626, 405], url: 'loading/fish', bundle: 'fgui' }),
    sill: loader({ at: [0, 0], size: [720, 820], url: 'loading/sill', bundle: 'fgui' }),
  },
  transitions: {
    bob: {
      auto: true,
      moves: {
        fish: [
          { seconds: 1.8, to: { y: -8 }, ease: 'sineOut' },
          { seconds: 1.8, from: { y: -8 }, ease: 'sineIn' },
        ],
      },
    },
  },
});

/**
 * Spread into both bars, so a new size changes the two together.
 */
const bar = { kind: 'bar', size: [576, 32] } as const;

/** A crane flies above the end of the bar. */
export const CraneBar = layout({
  ...bar,
  tells: 'percent',
  children: {
    track: image('bar', { fill: 0 }),
    bar: image('fill', { fill: 6 }),
    title: text({ ...look.onBar, fill: 0 }),
    grip: image('places/crane', { at: [0, -58] }),
  },
});

/** A figure runs above the end of the bar. */
export const LoadingBar = layout({
  ...bar,
  tells: 'nothing',
  grip: 'spineImg',
  children: {
    progressBg: image('bar', { fill: 0 }),
    bar: image('fill', { fill: 6 }),
    spineImg: loader({ at: [0, 0], size: [0, 0], scale: 0.5 }),
  },
});

/**
 * GameLoadingView's class reaches bg, figures, bar0 and txtProp by these names. Text, bar and
 * verse are placed from the bottom edge at 214, 272 and 388, so they keep their distances to each
 * other on a taller screen.
 */
export const GameLoadingView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    figures: use('Login/LoadingFigures', { centerX: 0, centerY: 0 }),
    verse: text({
      ...look.title,
      color: look.body.color,
      lineHeight: 64,
      text: '北冥有鱼　其名为鲲',
      centerX: 0,
      bottom: 388,
    }),
    bar0: use<UIBar>('Login/CraneBar', { centerX: 0, bottom: 272 }),
    txtProp: text({ ...look.body, centerX: 0, bottom: 214 }),
  },
});
