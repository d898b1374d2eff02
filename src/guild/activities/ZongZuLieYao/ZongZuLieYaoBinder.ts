/*
 * Puts the main view of the hunt, its four further views and its five components into one named
 * list for the binding framework.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComZongZuLieYao1 } from './ComZongZuLieYao1';
import { ComZongZuLieYao2 } from './ComZongZuLieYao2';
import { ComZongZuLieYao3 } from './ComZongZuLieYao3';
import { ComZongZuLieYao4 } from './ComZongZuLieYao4';
import { ComZongZuLieYao5 } from './ComZongZuLieYao5';
import { ZongZuLieYaoBaoxiangView } from './ZongZuLieYaoBaoxiangView';
import { ZongZuLieYaoJieSuanView } from './ZongZuLieYaoJieSuanView';
import { ZongZuLieYaoRankView } from './ZongZuLieYaoRankView';
import { ZongZuLieYaoStageView } from './ZongZuLieYaoStageView';
import { ZongZuLieYaoView } from './ZongZuLieYaoView';

/**
 * Nothing is collected automatically: a new view or component needs both an import above and an
 * entry here to be part of this binder.
 */
export const ZongZuLieYaoBinder = binder('ZongZuLieYaoBinder', [
  ZongZuLieYaoView,
  ZongZuLieYaoBaoxiangView,
  ZongZuLieYaoStageView,
  ZongZuLieYaoJieSuanView,
  ZongZuLieYaoRankView,
  ComZongZuLieYao1,
  ComZongZuLieYao2,
  ComZongZuLieYao3,
  ComZongZuLieYao4,
  ComZongZuLieYao5,
]);
