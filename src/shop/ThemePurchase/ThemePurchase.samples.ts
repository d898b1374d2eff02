/*
 * Prepares the theme page for sample pictures, one for each kind of show: portraits in turn on day
 * 17, an artefact on day 23 and a picture on day 31.
 */
import type { Samples } from '@test/samples';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31500 } from './ThemePurchase.messages';
import { ThemePurchaseCtrl } from './ThemePurchaseCtrl';

/** The server's day, and what is bought until then. */
const on =
  (day: number, ...bought: number[]) =>
  () => {
    // The first pack bought stays unclaimed: on(17, 1, 2) leaves pack 1 to be claimed and pack 2
    // done.
    GlobalCtrl.gInst().open08Days = day;
    ThemePurchaseCtrl.gInst().SC_31500(SC_31500.create({ buyList: bought, rewards: bought.slice(1) }));
  };

export default {
  ThemePurchaseView: { prepare: on(17, 1, 2), id: UIConstEnum.theme_purchase, sweep: 'decides' },
  'ThemePurchaseView.artefact': { prepare: on(23), id: UIConstEnum.theme_purchase },
  'ThemePurchaseView.feast': { prepare: on(31), id: UIConstEnum.theme_purchase, seconds: 1 },
} satisfies Samples;
