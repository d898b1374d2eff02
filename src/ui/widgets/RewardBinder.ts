/*
 * Passes the level-up and reward classes to `binder` as RewardBinder; their layouts are exported
 * together by the Reward package file.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { comLvelUpbnylBtn } from './levelup/comLvelUpbnylBtn';
import { GetTitleView } from './levelup/GetTitleView';
import { LevelUpView } from './levelup/LevelUpView';
import { RewardComp } from './rewards/RewardComp';
import { ViewReward } from './rewards/ViewReward';

export const RewardBinder = binder('RewardBinder', [
  comLvelUpbnylBtn,
  GetTitleView,
  LevelUpView,
  RewardComp,
  ViewReward,
]);
