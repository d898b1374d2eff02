/*
 * Gathers the component classes of the camp battle, views as well as the cells and buttons inside
 * them, and hands them to the binder as one list. The imports do work of their own: loading a
 * view's module runs its decorator, such as the one that registers the rewards view under its id
 * and layer.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { BetBtn } from './BetBtn';
import { BtnCampCheck } from './BtnCampCheck';
import { CampBattleAwardItem } from './CampBattleAwardItem';
import { CampBattleAwardView } from './CampBattleAwardView';
import { CampBattleEliminateView } from './CampBattleEliminateView';
import { CampBattleGoPopup } from './CampBattleGoPopup';
import { CampBattleHead } from './CampBattleHead';
import { CampBattleHead2 } from './CampBattleHead2';
import { CampBattleLab } from './CampBattleLab';
import { CampBattleLineupItem } from './CampBattleLineupItem';
import { CampBattleLineupView } from './CampBattleLineupView';
import { CampBattleOverlordItem } from './CampBattleOverlordItem';
import { CampBattleOverlordView } from './CampBattleOverlordView';
import { CampBattlePickView } from './CampBattlePickView';
import { CampBattleRankItem } from './CampBattleRankItem';
import { CampBattleRankView } from './CampBattleRankView';
import { CampBattleResultItem } from './CampBattleResultItem';
import { CampBattleResultView } from './CampBattleResultView';
import { CampBattleScheduleItem } from './CampBattleScheduleItem';
import { CampBattleScheduleView } from './CampBattleScheduleView';
import { CampBattleSelectView } from './CampBattleSelectView';
import { CampBattleSignUpView } from './CampBattleSignUpView';
import { TransitionMask } from './TransitionMask';

/**
 * A new component of this feature needs both an import above and an entry here; with the import
 * alone its class is not handed over. Views and their parts stand in one flat list, each view
 * mostly followed by the cells it shows.
 */
export const CampBattleBinder = binder('CampBattleBinder', [
  CampBattleSignUpView,
  CampBattleLineupView,
  CampBattleLineupItem,
  CampBattleGoPopup,
  TransitionMask,
  CampBattleSelectView,
  CampBattleHead2,
  CampBattleScheduleView,
  CampBattleScheduleItem,
  CampBattleRankView,
  CampBattleRankItem,
  CampBattleEliminateView,
  CampBattleHead,
  CampBattleLab,
  BtnCampCheck,
  BetBtn,
  CampBattlePickView,
  CampBattleResultView,
  CampBattleResultItem,
  CampBattleOverlordView,
  CampBattleOverlordItem,
  CampBattleAwardView,
  CampBattleAwardItem,
]);
