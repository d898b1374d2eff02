/*
 * Gathers the component classes of this package in one list and hands it to `binder` under the
 * name 'PengLaiGeBinder'. There is no logic beyond that, but the imports have an effect of their
 * own: loading this module loads each listed class, and the decorators on those classes run at
 * that moment. Panels such as `PengLaiGeTaView` and mere parts such as `PengLaiGeTower` stand side
 * by side in the list.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComPengLaiGeItem1 } from './ComPengLaiGeItem1';
import { ComPengLaiGeItem2 } from './ComPengLaiGeItem2';
import { ComPengLaiGeItem4 } from './ComPengLaiGeItem4';
import { ComPengLaiGeItem7 } from './ComPengLaiGeItem7';
import { ComPengLaiGeItem8 } from './ComPengLaiGeItem8';
import { ComPengLaiGeItem9 } from './ComPengLaiGeItem9';
import { ComPengLaiGeItem10 } from './ComPengLaiGeItem10';
import { ComPengLaiGeItem11 } from './ComPengLaiGeItem11';
import { ComPengLaiGeItem13 } from './ComPengLaiGeItem13';
import { ImmortalGate } from './ImmortalGate';
import { PengLaiGeDanMuView } from './PengLaiGeDanMuView';
import { PengLaiGeDuiHuanView } from './PengLaiGeDuiHuanView';
import { PengLaiGeGeRenTargetView } from './PengLaiGeGeRenTargetView';
import { PengLaiGeJieSuanView } from './PengLaiGeJieSuanView';
import { PengLaiGeLiBaoView } from './PengLaiGeLiBaoView';
import { PengLaiGeQuanfuTargetView } from './PengLaiGeQuanfuTargetView';
import { PengLaiGeRankView } from './PengLaiGeRankView';
import { PengLaiGeTaView } from './PengLaiGeTaView';
import { PengLaiGeTower } from './PengLaiGeTower';
import { PengLaiGeXunXianView } from './PengLaiGeXunXianView';
import { PengLaiGeZhanLingView } from './PengLaiGeZhanLingView';
import { RoundReward } from './RoundReward';

/**
 * The entries are the classes themselves, so the imports above must stay value imports; `import
 * type` would leave nothing to list. A class that is to go through this binder needs both an
 * import and an entry.
 */
export const PengLaiGeBinder = binder('PengLaiGeBinder', [
  PengLaiGeTaView,
  PengLaiGeTower,
  PengLaiGeDanMuView,
  PengLaiGeGeRenTargetView,
  RoundReward,
  PengLaiGeQuanfuTargetView,
  PengLaiGeDuiHuanView,
  PengLaiGeLiBaoView,
  PengLaiGeRankView,
  PengLaiGeJieSuanView,
  PengLaiGeXunXianView,
  ImmortalGate,
  PengLaiGeZhanLingView,
  ComPengLaiGeItem1,
  ComPengLaiGeItem2,
  ComPengLaiGeItem4,
  ComPengLaiGeItem7,
  ComPengLaiGeItem8,
  ComPengLaiGeItem9,
  ComPengLaiGeItem10,
  ComPengLaiGeItem11,
  ComPengLaiGeItem13,
]);
