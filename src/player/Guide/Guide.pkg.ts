/*
 * Lays out the guide's view with two sets of words, one for the figure and one for the portrait.
 * The controller c1 shows one set at a time, and neither on its page none. The pictures of both
 * sets are untouchable, so that a tap on them isn't caught before clickBg.
 */
import { drawing, group, image, layout, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { HeadCom } from '@/ui/widgets/heads/HeadCom';
import type { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';

/**
 * Spread into each part of the figure's words, so that their group and their page can't drift
 * apart.
 */
const byFigure = { group: 'oneGro', show: { c1: 'figure' } } as const;
const byPortrait = { group: 'twoGro', show: { c1: 'portrait' } } as const;

/**
 * Places count on a width of 720: the slip runs from 40 to 680 and leaves 40 free on both sides.
 */
export const GuideView = layout({
  size: [720, 1280],
  controllers: { c1: ['none', 'figure', 'portrait'] },
  children: {
    clickBg: drawing({ fill: 0 }),
    ...middle({
      oneGro: group(),
      roleImg: loader({ at: [0, 660], size: [330, 440], untouchable: true, ...byFigure }),
      paper: image('tips', { at: [8, 940], size: [704, 160], untouchable: true, ...byFigure }),
      namePlate: image('plate', { at: [372, 916], size: [144, 44], untouchable: true, ...byFigure }),
      nameLb: text({
        ...look.cream,
        bold: true,
        at: [372, 921],
        size: [144, 34],
        align: 'center',
        ...byFigure,
      }),
      oneLb: text({ ...look.body, fontSize: 28, lineHeight: 44, at: [48, 982], ...byFigure }),
      twoGro: group(),
      slip: image('tips', { at: [40, 550], size: [640, 144], untouchable: true, ...byPortrait }),
      head: use<HeadCom>('Common/HeadCom', { at: [62, 568], untouchable: true, ...byPortrait }),
      twoLb: text({
        ...look.body,
        fontSize: 26,
        lineHeight: 42,
        at: [192, 580],
        size: [460, 84],
        verticalAlign: 'middle',
        ...byPortrait,
      }),
    }),
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { at: [0, 0], untouchable: true }),
  },
});
