import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const { xianlingdian, xianlingdian_xianyuan } = UIConstEnum;

export default {
  ViewXianLingDian: { id: xianlingdian, taps: ['ViewXianYuanGet.okBt'] },
  ViewXianYuanGet: { id: xianlingdian },
  XianYuanUpLv: { id: xianlingdian_xianyuan, data: 4 },
} satisfies Samples;
