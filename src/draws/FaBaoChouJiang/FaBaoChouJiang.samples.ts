/*
 * Prepares screens for samples by handing a made message straight to the controller, as if the
 * server had sent it. The pack screen needs no such step.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_10350 } from './FaBaoChouJiang.messages';
import { FaBaoChouJiangCtrl } from './FaBaoChouJiangCtrl';

const wish = () =>
  FaBaoChouJiangCtrl.gInst().SC_10350(SC_10350.create({ wishWeaPonId: 7, progress: 640, freeNum: 0 }));

export default {
  FaBaoChouJiangView: { prepare: wish, id: UIConstEnum.FaBaoChouJiang },
  FaBaoChouJiangTiHuanView: { prepare: wish, id: UIConstEnum.FaBaoChouJiangTiHuan },
  FaBaoChouJiangLiBaoView: { id: UIConstEnum.FaBaoChouJiangLiBao },
} satisfies Samples;
