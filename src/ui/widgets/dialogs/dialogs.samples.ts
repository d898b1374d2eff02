/*
 * Gives each dialog its view id and data to open it with. The data are getters, so the items are
 * made when a sample is read, and anew at each reading.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { makeItemListArr, makeItemVo } from '../common/itemLists';

export default {
  ViewComAlert: {
    id: UIConstEnum.com_alert,
    // Index 3 is the alert's cost page, which shows the first entry of costArr.
    get data() {
      const costArr = makeItemListArr([[4, 0, 200]]);
      return { text: '是否花费以下仙玉，扩充一行背包？', contentCtrlIndex: 3, costArr };
    },
  },
  ShopBuyDlg: {
    id: UIConstEnum.shop_buy,
    get data() {
      const text = '本日最大可购买5次';
      return { vo: makeItemVo(5, 0, 1), itemMaxCount: 5, text, moneyId: 4, labelCount: 20, showHave: true };
    },
  },
  ComSelect: {
    id: UIConstEnum.comSelect,
    get data() {
      const itemArr = [3, 4, 5].map((id) => makeItemVo(id, 0, 100));
      return { title: '选择奖励', itemArr, longPress: true, indexGou: 1 };
    },
  },
} satisfies Samples;
