/*
 * Draws the idle figure and the pile it sits on. Page `c1` of the button decides about the pile:
 * `half` and `full` show one layout each at the same spot, and `few` shows neither. The parts of
 * the speech bubble belong to the group `img_talkbg`, so they can be hidden together, and the tail
 * is flipped upside down about its own middle.
 */
import { group, image, layout, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';

/** What the figure has gathered, as it grows. */
export const HalfPile = layout({
  size: [240, 160],
  children: {
    bag: image('items/luckybag', { at: [10, 34], size: [68, 68] }),
    jade: image('items/jade', { at: [54, 78], size: [58, 58] }),
    ingot: image('items/ingot', { at: [84, 90], size: [80, 80] }),
  },
});

/**
 * Bag, jade and ingot keep the exact places they have in `HalfPile`, so going from one page to the
 * other looks like a pile that grows. Move one of them in both layouts.
 */
export const FullPile = layout({
  size: [240, 160],
  children: {
    bag: image('items/luckybag', { at: [10, 34], size: [68, 68] }),
    chest: image('items/chest-gold', { at: [152, 32], size: [84, 84] }),
    left: image('items/ingot', { at: [0, 88], size: [64, 64] }),
    right: image('items/ingot', { at: [176, 92], size: [64, 64] }),
    pill: image('items/pill-violet', { at: [142, 82], size: [56, 56] }),
    jade: image('items/jade', { at: [54, 78], size: [58, 58] }),
    ingot: image('items/ingot', { at: [84, 90], size: [80, 80] }),
  },
});

/** Sits on what idling has earned, and talks now and then. */
export const ComMainLineRongren = layout({
  kind: 'button',
  size: [240, 312],
  pivot: [0.5, 0.5],
  controllers: { c1: ['few', 'half', 'full'] },
  children: {
    com_wa: use<SpineCom>('Common/SpineCom', { at: [112, 264], untouchable: true }),
    img_yiban: use('ZhuxianGuaji/HalfPile', { at: [0, 144], show: { c1: 'half' } }),
    img_man: use('ZhuxianGuaji/FullPile', { at: [0, 144], show: { c1: 'full' } }),
    img_talkbg: group(),
    bubble: image('name', { at: [24, 0], size: [184, 60], group: 'img_talkbg' }),
    tail: image('caret', {
      at: [92, 46],
      size: [48, 36],
      pivot: [0.5, 0.5],
      scale: [1, -1],
      group: 'img_talkbg',
    }),
    txt_talk: text({
      ...look.section,
      fontSize: 20,
      lineHeight: 26,
      at: [32, 0],
      size: [168, 56],
      align: 'center',
      verticalAlign: 'middle',
      group: 'img_talkbg',
    }),
  },
});
