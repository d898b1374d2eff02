/*
 * Lays out the main screen and the purchase pop-up that both announced events share. The main
 * screen takes its common parts from scene and adds the row for unlimited draws, the countdown and
 * the way to the pop-up.
 */
import { foot, layout, listOf, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import { goods } from '@/ui/widgets/parts';
import { aboveButton, aboveButtonLb, scene } from './scene';

const parts = scene('天命千抽', '天命所归 无尽抽取', '福运临门 四中择一');

/**
 * The order of the children matters: btn_zhaohuan follows the spread parts and so replaces the
 * common button by one that shows only while c1 is on drawing. On waiting, the countdown shows
 * instead.
 */
export const TianMingQianChouMainView = layout({
  size: [720, 1280],
  controllers: { c1: ['waiting', 'drawing'] },
  children: {
    ...parts,
    btn_zhaohuan: { ...parts.btn_zhaohuan, show: { c1: 'drawing' } },
    ...foot({
      btn_chongzhi: use<IconBtn1>('Common/IconBtn1', {
        at: [620, 564],
        title: '重置礼包',
        icon: 'function-refresh',
      }),
      unlimitedRow: listOf(aboveButton, {
        txt_wuxian: text({ ...aboveButtonLb, text: '不限次数抽卡' }),
        txt_wuxianchou: text({ ...aboveButtonLb, markup: true }),
      }),
      txt_chongzhiTime: use<UILabel>('Common/TextPlate', {
        at: [136, 1144],
        size: [448, 56],
        show: { c1: 'waiting' },
      }),
    }),
  },
});

/**
 * Rewards and price are left open here, as they differ by event; the view fills them in when it
 * opens.
 */
export const TianMingQianChouBuyTipsView = layout({
  size: [640, 560],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '重置礼包' }),
    hint: text({
      ...look.body,
      text: '购买后立得以下奖励\n今日还可多抽一轮，多领一个结果',
      at: [40, 116],
      size: [560, 72],
      align: 'center',
    }),
    list_reward: goods([146, 216], 3, 112),
    btn_chongzhi: use<PayBtn>('Common/PayBtn', { centerX: 0, bottom: 64, size: [280, 116] }),
  },
});
