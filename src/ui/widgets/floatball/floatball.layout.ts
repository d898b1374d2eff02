import { layout, loader, use } from '@/layer/layout';

/** What the account service advertises by its float ball. */
export const KovaFloatView = layout({
  size: [600, 800],
  children: {
    bg: loader({ fill: 0 }),
    btnCloseBase: use('Common/CloseBtn', { right: -16, top: -16 }),
  },
});
