/*
 * Fills the star event with made-up server messages, one with a chosen pet and one with none, for
 * the main view and the dialog.
 */
import type { Samples } from '@test/samples';
import { kindCalled } from '@/pets/YiShou/kinds';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_22300 } from './ZiXuanShenXing.messages';
import { ZiXuanShenXingCtrl } from './ZiXuanShenXingCtrl';

const { zixuan_shengxing, zixuan_shengxing_select } = UIConstEnum;

/** One reward is claimed and one bought. */
function choose(): void {
  const gid = kindCalled('kun');
  // Both claims belong to the first step: row 101 has product 223101. Six stars also reach row
  // 102, which stays unclaimed.
  ZiXuanShenXingCtrl.gInst().SC_22300({ qs: 1, gid, maxStar: 6, freeList: [101], rechargeId: [223_101] });
}

export default {
  ZiXuanShenXingView: { prepare: choose, id: zixuan_shengxing },
  'ZiXuanShenXingView.nobody': {
    // Only the period is given, so no pet is chosen.
    prepare: () => ZiXuanShenXingCtrl.gInst().SC_22300(SC_22300.create({ qs: 1 })),
    id: zixuan_shengxing,
  },
  ZiXuanShenXingChooseView: { prepare: choose, id: zixuan_shengxing_select, sweep: 'decides' },
} satisfies Samples;
