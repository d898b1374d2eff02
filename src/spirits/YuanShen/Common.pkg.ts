import { image, layout, loader } from '@/layer/layout';
import { starList } from '@/ui/widgets/heads/starList.layout';

/** A spirit in the frame of its quality, or alone. */
export const YuanShenCom = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  controllers: { frame: ['cell', 'none'] },
  children: {
    gridBg: loader({ fill: 0, show: { frame: 'cell' } }),
    iconImg: loader({
      at: [14, 13],
      size: [84, 84],
      when: { frame: { none: { at: [0, 0], size: [112, 112] } } },
    }),
    starList: { ...starList, show: { frame: 'cell' } },
    xdImg: image('cell-limited', { right: 4, top: 4, hidden: true }),
  },
});

/** A slot of a pet for a spirit. */
export { slotCell as YuanShenGrid } from './slots/slotCell.layout';
