import { image, layout, loader, text } from '@/layer/layout';
import { look } from '@/ui/look';

/** One of several passes. */
export const ZhanLingTab = layout({
  kind: 'button',
  toggle: 'radio',
  size: [160, 112],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    paper: image('row', { fill: 0 }),
    slip: image('tab', { fill: 0, show: { selected: 'yes' } }),
    icon: loader({ left: 12, right: 12, top: 8, size: [136, 64] }),
    lb: text({ ...look.label, left: 8, right: 8, bottom: 6, size: [144, 28], align: 'center' }),
    redImg: image('dot', { right: -4, top: -8, hidden: true }),
  },
});
