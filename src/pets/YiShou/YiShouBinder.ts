import { binder } from '@/ui/framework/binding/BinderManager';
import { SkillTalenItem } from './SkillTalenItem';
import { SkillTalentTips } from './SkillTalentTips';
import { TuJianView } from './TuJianView';
import { ViewYiShouData } from './ViewYiShouData';
import { YiShouAttrItem } from './YiShouAttrItem';
import { YiShouAttrTips } from './YiShouAttrTips';
import { YiShouJiBanView } from './YiShouJiBanView';
import { YiShouLevelBtn } from './YiShouLevelBtn';
import { YiShouProBar } from './YiShouProBar';
import { YiShouSelectComp } from './YiShouSelectComp';

export const YiShouBinder = binder('YiShouBinder', [
  TuJianView,
  SkillTalenItem,
  SkillTalentTips,
  YiShouAttrItem,
  YiShouAttrTips,
  ViewYiShouData,
  YiShouJiBanView,
  YiShouLevelBtn,
  YiShouProBar,
  YiShouSelectComp,
]);
