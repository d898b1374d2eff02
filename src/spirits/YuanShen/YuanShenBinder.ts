/*
 * Gathers the 35 classes from the folders change, library, refining, resonance, slots, star and
 * tips into one list and hands it to binder() under the name of the constant that keeps the
 * result. The call stands at the top level, so it runs once, when the module is first loaded.
 * Apart from that one exported value there is no function and no state here.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { YuanShenChange } from './change/YuanShenChange';
import { YuanShenChangeItem } from './change/YuanShenChangeItem';
import { YuanShenReplace } from './change/YuanShenReplace';
import { YuanShenReplaceItem } from './change/YuanShenReplaceItem';
import { YuanShenTab } from './change/YuanShenTab';
import { YuanShenTypeTab } from './change/YuanShenTypeTab';
import { ChildYuanShen } from './library/ChildYuanShen';
import { YuanShenGrid1 } from './library/YuanShenGrid1';
import { YuanShenView } from './library/YuanShenView';
import { LianShenAttrChangeCom } from './refining/LianShenAttrChangeCom';
import { LianShenAttrItem } from './refining/LianShenAttrItem';
import { LianShenAttrTips } from './refining/LianShenAttrTips';
import { LianShenCostView } from './refining/LianShenCostView';
import { LianShenGrid } from './refining/LianShenGrid';
import { LianShenItem } from './refining/LianShenItem';
import { LianShenPaoItem } from './refining/LianShenPaoItem';
import { LianShenStarSucc } from './refining/LianShenStarSucc';
import { LianShenView } from './refining/LianShenView';
import { YuanShenAttrItem } from './resonance/YuanShenAttrItem';
import { YuanShenAttrSkin } from './resonance/YuanShenAttrSkin';
import { YuanShenGmAttr } from './resonance/YuanShenGmAttr';
import { YuanShenGmAttrItem } from './resonance/YuanShenGmAttrItem';
import { YuanShenGongMing } from './resonance/YuanShenGongMing';
import { YuanShenGongMingItem } from './resonance/YuanShenGongMingItem';
import { ChildYsYuanShen } from './slots/ChildYsYuanShen';
import { YuanShenCom } from './slots/YuanShenCom';
import { YuanShenGrid } from './slots/YuanShenGrid';
import { YuanShenGrid2 } from './slots/YuanShenGrid2';
import { YuanShenSpine } from './slots/YuanShenSpine';
import { YuanShenStarItem } from './star/YuanShenStarItem';
import { YuanShenStarSelect } from './star/YuanShenStarSelect';
import { YuanShenUpStar } from './star/YuanShenUpStar';
import { YuanShenUpStarSucc } from './star/YuanShenUpStarSucc';
import { YuanShenTips } from './tips/YuanShenTips';
import { YuanShenTipsItem } from './tips/YuanShenTipsItem';

/**
 * A further class takes two edits, its import and its entry here; the import alone does not put it
 * in the list. The entries are the classes themselves, so the type check notices a renamed one,
 * whereas the string in front is plain text that a rename of the constant does not reach. Imports
 * are ordered by folder and entries by name: YuanShenGrid1 comes from library, yet stands between
 * YuanShenGrid and YuanShenGrid2 from slots.
 */
export const YuanShenBinder = binder('YuanShenBinder', [
  ChildYsYuanShen,
  ChildYuanShen,
  LianShenAttrChangeCom,
  LianShenAttrItem,
  LianShenAttrTips,
  LianShenCostView,
  LianShenGrid,
  LianShenItem,
  LianShenPaoItem,
  LianShenStarSucc,
  LianShenView,
  YuanShenAttrItem,
  YuanShenAttrSkin,
  YuanShenChange,
  YuanShenChangeItem,
  YuanShenCom,
  YuanShenGmAttr,
  YuanShenGmAttrItem,
  YuanShenGongMing,
  YuanShenGongMingItem,
  YuanShenGrid,
  YuanShenGrid1,
  YuanShenGrid2,
  YuanShenReplace,
  YuanShenReplaceItem,
  YuanShenSpine,
  YuanShenStarItem,
  YuanShenStarSelect,
  YuanShenTab,
  YuanShenTips,
  YuanShenTipsItem,
  YuanShenTypeTab,
  YuanShenUpStar,
  YuanShenUpStarSucc,
  YuanShenView,
]);
