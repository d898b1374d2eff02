/*
 * Hands the activity's views and list items to the binder as one named group. Importing them also
 * runs their class decorators, such as the one that registers ZongZuLinDiChalView under its screen
 * id.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComZongZuLinDiItem0 } from './ComZongZuLinDiItem0';
import { ComZongZuLinDiItem1 } from './ComZongZuLinDiItem1';
import { ComZongZuLinDiItem3 } from './ComZongZuLinDiItem3';
import { ComZongZuLinDiItem4 } from './ComZongZuLinDiItem4';
import { ComZongZuLinDiMVPItem } from './ComZongZuLinDiMVPItem';
import { ComZongZuLinDiRankItem } from './ComZongZuLinDiRankItem';
import { ZongZuLinDiBaseView } from './ZongZuLinDiBaseView';
import { ZongZuLinDiChalView } from './ZongZuLinDiChalView';
import { ZongZuLinDiJieSuanView } from './ZongZuLinDiJieSuanView';
import { ZongZuLinDiMainView } from './ZongZuLinDiMainView';
import { ZongZuLinDiMVPView } from './ZongZuLinDiMVPView';
import { ZongZuLinDiNotOpenView } from './ZongZuLinDiNotOpenView';
import { ZongZuLinDiRecordView } from './ZongZuLinDiRecordView';
import { ZongZuLinDiTaskView } from './ZongZuLinDiTaskView';
import { ZongZuLinDiZhuShouView } from './ZongZuLinDiZhuShouView';

/**
 * A class belongs in this list as well as among the imports: an import alone loads it but does not
 * pass it on. The small item components stand beside the full views, since both kinds are bound in
 * the same way.
 */
export const ZongZuLinDiBinder = binder('ZongZuLinDiBinder', [
  ComZongZuLinDiMVPItem,
  ComZongZuLinDiRankItem,
  ZongZuLinDiJieSuanView,
  ZongZuLinDiNotOpenView,
  ComZongZuLinDiItem1,
  ZongZuLinDiChalView,
  ZongZuLinDiTaskView,
  ComZongZuLinDiItem3,
  ComZongZuLinDiItem0,
  ComZongZuLinDiItem4,
  ZongZuLinDiMVPView,
  ZongZuLinDiZhuShouView,
  ZongZuLinDiRecordView,
  ZongZuLinDiMainView,
  ZongZuLinDiBaseView,
]);
