/*
 * Shows the page in period 1, with 2.4 days left by the server's clock. Pack 1 has a limit of 1
 * and is bought once, so the sample includes a sold-out row.
 */
import type { Samples } from '@test/samples';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DAY } from '@/core/time/duration';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { XianShiActCtrl } from './XianShiActCtrl';

const DAYS = 2.4 * DAY;

function begin(): void {
  const endTime = GlobalCtrl.gInst().serverTime + DAYS;
  XianShiActCtrl.gInst().SC_10160({ qs: 1, endTime, giftInfo: [{ id: 1, buyNum: 1 }] });
}

export default {
  XianShiZhiGouView: { prepare: begin, id: UIConstEnum.xianshi_zhigou, seconds: 1 },
} satisfies Samples;
