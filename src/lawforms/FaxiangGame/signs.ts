import { image, text } from '@/layer/layout';
import { look, VEIL } from '@/ui/look';

/** The points, the time that is left and, on the page "counting", the time until it begins. */
export const signs = {
  plate: image('name', { at: [16, 32], size: [208, 80] }),
  pointsLb: text({ ...look.body, fontSize: 22, text: '积分', at: [40, 55] }),
  addLb: text({ ...look.itemName, fontSize: 40, lineHeight: 52, at: [98, 46], size: [120, 52] }),
  clock: image('disc-plain', { centerX: 0, top: 16, size: [112, 112] }),
  timeLb: text({
    ...look.itemName,
    fontSize: 48,
    lineHeight: 60,
    centerX: 0,
    top: 41,
    size: [112, 60],
    align: 'center',
  }),
  timeCdLb: text({
    ...look.onPicture,
    fontSize: 160,
    lineHeight: 200,
    outline: [VEIL, 10],
    centerX: 0,
    top: 480,
    size: [300, 200],
    align: 'center',
    show: { c1: 'counting' },
  }),
};
