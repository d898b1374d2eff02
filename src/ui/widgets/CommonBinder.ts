/*
 * Gathers widget and screen classes into one list and passes it to `binder` under the name
 * CommonBinder. The buttons name their package and layout in their own `component` call, so the
 * list carries bare classes. Imported modules run before the call, which is why the classes exist
 * when the array is built; an import cycle from a widget back to here could break that order. The
 * buttons take their layout types through `import type`, which leaves nothing at run time and so
 * adds no such cycle. ViewLoadUI and ViewTemp come from the view framework, the others from the
 * folders beside this file.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ViewLoadUI } from '@/ui/framework/view/ViewLoadUI';
import { ViewTemp } from '@/ui/framework/view/ViewTemp';
import { ComBtn0 } from './buttons/ComBtn0';
import { ComBtn1 } from './buttons/ComBtn1';
import { ComBtn2 } from './buttons/ComBtn2';
import { ComCostBtn1 } from './buttons/ComCostBtn1';
import { ComCostBtn2 } from './buttons/ComCostBtn2';
import { IconBtn } from './buttons/IconBtn';
import { IconBtn1 } from './buttons/IconBtn1';
import { kongBtn } from './buttons/kongBtn';
import { MainBtn } from './buttons/MainBtn';
import { PayBtn } from './buttons/PayBtn';
import { PayBtn1 } from './buttons/PayBtn1';
import { ThingBtn } from './buttons/ThingBtn';
import { CostLb } from './costs/CostLb';
import { CostLb1 } from './costs/CostLb1';
import { MoneyPlate } from './costs/MoneyPlate';
import { NumComp } from './costs/NumComp';
import { NumComp1 } from './costs/NumComp1';
import { NumComp3 } from './costs/NumComp3';
import { ComSelect } from './dialogs/ComSelect';
import { ShopBuyDlg } from './dialogs/ShopBuyDlg';
import { ViewComAlert } from './dialogs/ViewComAlert';
import { KovaFloatView } from './floatball/KovaFloatView';
import { FrameCom } from './frames/FrameCom';
import { FrameCom2 } from './frames/FrameCom2';
import { FrameCom3 } from './frames/FrameCom3';
import { PlaceFrame } from './frames/PlaceFrame';
import { PathStep } from './growth/PathStep';
import { HeadCom } from './heads/HeadCom';
import { RenownComp } from './heads/RenownComp';
import { SkillComp } from './heads/SkillComp';
import { StarComp } from './heads/StarComp';
import { TitleComp } from './heads/TitleComp';
import { ReconnectView } from './help/ReconnectView';
import { RuleView } from './help/RuleView';
import { ViewSkillTips } from './help/ViewSkillTips';
import { BagGrid } from './items/BagGrid';
import { GridCom } from './items/GridCom';
import { GridComStatue } from './items/GridComStatue';
import { GridFabao } from './items/GridFabao';
import { ItemPao } from './items/ItemPao';
import { PackRow } from './packs/PackRow';
import { ZhanLingTab } from './pass/ZhanLingTab';
import { HunDunJieComp } from './pets/HunDunJieComp';
import { YiShouCard } from './pets/YiShouCard';
import { YiShouCom } from './pets/YiShouCom';
import { NamePlaque } from './places/NamePlaque';
import { SpineCom } from './spine/SpineCom';
import { SpineEffComp } from './spine/SpineEffComp';
import { UIRoleSpine } from './spine/UIRoleSpine';
import { CampTab } from './tabs/CampTab';
import { RechargeBtn } from './tabs/RechargeBtn';
import { SysTab } from './tabs/SysTab';
import { TabBtn3 } from './tabs/TabBtn3';
import { SuperRichText } from './terms/SuperRichText';
import { superLable } from './terms/superLable';
import { BroadcastTextSkin } from './tips/BroadcastTextSkin';
import { BrocastTxt } from './tips/BrocastTxt';
import { ChangePowerView } from './tips/ChangePowerView';
import { FloatTipsView } from './tips/FloatTipsView';
import { MainItemTips } from './tips/MainItemTips';
import { MainStrTips } from './tips/MainStrTips';
import { UITopItem } from './topbar/UITopItem';
import { VipBtn } from './topbar/VipBtn';
import { QuickUseItem } from './ways/QuickUseItem';
import { WayBtn } from './ways/WayBtn';

/**
 * A new widget needs both an import and an entry. With the import alone the class stays out of the
 * list, and TypeScript may drop the unused import, so the module would not even load from here.
 * NoticeButton, GlowingButton and PayButton are absent because they are bases without a layout of
 * their own; ComCostBtn2 has its own entry although it extends ComCostBtn1, since its layout
 * differs. ComBtn2 and MainBtn call methods of SpineEffComp on their child `spineComp`; the type
 * argument in their layout is gone at run time and cannot supply that class.
 */
export const CommonBinder = binder('CommonBinder', [
  BagGrid,
  BroadcastTextSkin,
  BrocastTxt,
  ChangePowerView,
  ComBtn0,
  ComBtn1,
  ComBtn2,
  ComCostBtn1,
  ComCostBtn2,
  ComSelect,
  CostLb,
  CostLb1,
  FloatTipsView,
  FrameCom,
  FrameCom2,
  FrameCom3,
  GridCom,
  GridComStatue,
  GridFabao,
  PackRow,
  PathStep,
  HeadCom,
  HunDunJieComp,
  IconBtn,
  IconBtn1,
  ItemPao,
  KovaFloatView,
  MainBtn,
  MainItemTips,
  MainStrTips,
  MoneyPlate,
  NamePlaque,
  NumComp,
  NumComp1,
  NumComp3,
  PayBtn,
  PayBtn1,
  PlaceFrame,
  ReconnectView,
  RenownComp,
  RuleView,
  ShopBuyDlg,
  SkillComp,
  SpineCom,
  SpineEffComp,
  StarComp,
  TitleComp,
  UIRoleSpine,
  UITopItem,
  ViewComAlert,
  ViewLoadUI,
  ViewSkillTips,
  ViewTemp,
  YiShouCard,
  YiShouCom,
  VipBtn,
  ZhanLingTab,
  CampTab,
  RechargeBtn,
  SuperRichText,
  SysTab,
  ThingBtn,
  QuickUseItem,
  WayBtn,
  TabBtn3,
  kongBtn,
  superLable,
]);
