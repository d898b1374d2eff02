import { group, image, layout, loader, text } from '@/layer/layout';
import { look } from '@/ui/look';
import { starList } from '@/ui/widgets/heads/starList.layout';

/** A round socket, and below it the name of its spirit or what it takes to use it. */
export const slotCell = layout({
  kind: 'button',
  size: [128, 148],
  pivot: [0.5, 0.5],
  controllers: { stateCtrl: ['locked', 'open', 'filled'] },
  children: {
    socket: image('disc-plain', {
      at: [8, 0],
      size: [112, 112],
      when: { stateCtrl: { locked: { alpha: 0.6 } } },
    }),
    lock: image('beings/lock', { at: [44, 30], size: [40, 48], show: { stateCtrl: 'locked' } }),
    addBt: image('plus', { at: [40, 32], size: [48, 48], show: { stateCtrl: 'open' } }),
    iconImg: loader({ at: [14, 6], size: [100, 100], show: { stateCtrl: 'filled' } }),
    starList: { ...starList, left: 8, right: 8, bottom: 36 },
    xdImg: image('cell-limited', { right: 8, top: 0, hidden: true }),
    nameGroup: group(),
    nameLb: text({
      ...look.label,
      left: -8,
      right: -8,
      bottom: 0,
      size: [144, 28],
      align: 'center',
      group: 'nameGroup',
    }),
    redImg: image('dot', { right: 6, top: -6, hidden: true }),
  },
});
