/*
 * Lays out the dialog with the contact's picture and a pop that shows the picture larger. Both
 * leave `photo` empty, since their view classes fill it on opening.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';

/**
 * The frame starts 16 before the photo and is 32 larger, which leaves an even border of 16.
 */
export const VipServiceView = layout({
  size: [560, 960],
  children: {
    sun: use('Common/Sun', { at: [70, 0], untouchable: true }),
    guide: image('people/guide', { at: [92, 12], size: [376, 501] }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 360], size: [560, 600], title: '专属客服' }),
    frame: image('row', { at: [110, 460], size: [340, 340] }),
    photo: loader({ at: [126, 476], size: [308, 308], fit: 'scale' }),
    wordsLb: text({
      ...look.body,
      text: '扫码添加你的专属客服\n点击图片可放大',
      at: [32, 828],
      size: [496, 72],
      align: 'center',
    }),
  },
});

export const VipServicePop = layout({
  size: [680, 680],
  children: {
    frame: image('row', { fill: 0 }),
    photo: loader({ fill: 20, fit: 'scale' }),
  },
});
