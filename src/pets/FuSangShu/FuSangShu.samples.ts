import type { Samples } from '@test/samples';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const PHOENIX = 10_001;
const { fusangshu_fenjie, fusangshu_chongxiu, fusangshu_chongxiu_dia } = UIConstEnum;

export default {
  FuSangShuView: {
    id: fusangshu_fenjie,
    taps: ['ChildFuSangFenjie.list_sele[0]', 'ChildFuSangFenjie.list_sele[2]'],
  },
  'FuSangShuView.recultivate': { id: fusangshu_chongxiu },
  YiShouChongXiu: {
    id: fusangshu_chongxiu_dia,
    get data() {
      return YiShouCtrl.gInst().getVo(PHOENIX);
    },
  },
} satisfies Samples;
