/*
 * Gathers the component classes of the totem screens into one binder. The layouts name these
 * classes by path and import them as types only, so this is where the classes themselves are
 * imported for use at run time.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { TotemAwakeningPage } from './TotemAwakeningPage';
import { TotemJadePage } from './TotemJadePage';
import { TotemLevelPage } from './TotemLevelPage';
import { TuTengAttr } from './TuTengAttr';
import { TuTengByEquipItem } from './TuTengByEquipItem';
import { TuTengByEquipView } from './TuTengByEquipView';
import { TuTengByGrid } from './TuTengByGrid';
import { TuTengByGrid1 } from './TuTengByGrid1';
import { TuTengByHcView } from './TuTengByHcView';
import { TuTengByTjView } from './TuTengByTjView';
import { TuTengGrid } from './TuTengGrid';
import { TuTengJieSuo } from './TuTengJieSuo';
import { TuTengUpStarSucc } from './TuTengUpStarSucc';
import { ZongZuByTipItem } from './ZongZuByTipItem';
import { ZongZuByTips } from './ZongZuByTips';
import { ZongZuTuTeng } from './ZongZuTuTeng';
import { ZongZuTuTengCard } from './ZongZuTuTengCard';

/**
 * Each layout of the totem package has a class of the same name here: the path
 * 'ZongZuTuTeng/TuTengGrid' goes with TuTengGrid.
 */
export const ZongZuTuTengBinder = binder('ZongZuTuTengBinder', [
  ZongZuTuTeng,
  ZongZuTuTengCard,
  TotemLevelPage,
  TotemAwakeningPage,
  TotemJadePage,
  TuTengAttr,
  TuTengJieSuo,
  TuTengUpStarSucc,
  TuTengGrid,
  TuTengByGrid,
  TuTengByEquipView,
  TuTengByEquipItem,
  ZongZuByTips,
  ZongZuByTipItem,
  TuTengByHcView,
  TuTengByTjView,
  TuTengByGrid1,
]);
