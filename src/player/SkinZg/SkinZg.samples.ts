import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { SkinZgCtrl } from './SkinZgCtrl';

const { skin_shop, skin_shop_reward, skin_zhigou } = UIConstEnum;
export default {
  SkinZgView: {
    prepare: () => SkinZgCtrl.gInst().SC_31702({ buyList: [{ key: 3, value: 1 }] }),
    id: skin_zhigou,
    seconds: 1,
  },
  SkinShopView: {
    prepare: () => SkinZgCtrl.gInst().SC_31704({ buyList: [{ key: 2, value: 1 }] }),
    id: skin_shop,
    seconds: 1,
  },
  SkinShopRewardView: {
    prepare() {
      const [offer] = SkinZgCtrl.gInst().getShopCfgData();
      if (offer)
        ViewMgr.open(skin_shop_reward, CommonUtils.makeItemListArr([...offer.reward1, ...offer.reward2]));
    },
  },
} satisfies Samples;
