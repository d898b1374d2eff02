import { image, layout, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { CREAM, look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { ComXiXingZhiLuWarLingqu as NodeReward } from './ComXiXingZhiLuWarLingqu';

/** Over the battle, below the names of both sides. */
export const XiXingZhiLuWarCom = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    btn_zengyi: use<IconBtn1>('Common/IconBtn1', { at: [12, 232], title: '增益', icon: 'road-buffs' }),
    txt_desc: use<UILabel>('Common/TextPlate', { at: [180, 236], size: [360, 44] }),
    disc: image('disc-dark', { at: [140, 222], size: [72, 72] }),
    txt_num0: text({ ...look.itemName, color: CREAM, at: [140, 239], size: [72, 38], align: 'center' }),
    btn_comReward: use<NodeReward>('XiXingZhilu/ComXiXingZhiLuWarLingqu', { at: [612, 228] }),
  },
});

/** The next node's reward, and how far it is. */
export const ComXiXingZhiLuWarLingqu = layout({
  kind: 'button',
  size: [96, 128],
  pivot: [0.5, 0.5],
  controllers: { c1: ['ahead', 'ready'] },
  children: {
    disc: image('disc', { at: [4, 0], size: [88, 88] }),
    iconImg: loader({ at: [20, 14], size: [56, 56] }),
    txt_count: text({ ...look.onPicture, fontSize: 20, at: [8, 62], size: [84, 28], align: 'right' }),
    txt_boshu: text({
      ...look.onPicture,
      fontSize: 20,
      at: [-12, 92],
      size: [120, 28],
      align: 'center',
      show: { c1: 'ahead' },
    }),
    txt_kelingqu: text({
      ...look.onPicture,
      fontSize: 20,
      color: '#f6d98a',
      text: '可领取',
      at: [-12, 92],
      size: [120, 28],
      align: 'center',
      show: { c1: 'ready' },
    }),
    redImg: image('dot', { right: -2, top: -6, show: { c1: 'ready' } }),
  },
});
