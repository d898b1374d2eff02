import { image, layout, loader, use } from '@/layer/layout';

/** What the account service advertises by its float ball. */
export const KovaFloatView = layout({
  size: [600, 800],
  children: {
    paper: image('pop', { fill: 0 }),
    bg: loader({ fill: 26, fit: 'cover' }),
    btnCloseBase: use('Common/CloseBtn', { right: -16, top: -16 }),
  },
});
