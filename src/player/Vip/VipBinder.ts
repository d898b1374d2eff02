/*
 * Gathers the folder's six component classes into one binder; the layouts ClaimedMark and
 * Hairlines have no class here.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ChildVip } from './ChildVip';
import { VipLb } from './VipLb';
import { VipLevelUpView } from './VipLevelUpView';
import { VipReward } from './VipReward';
import { VipTab } from './VipTab';
import { VipUpLb } from './VipUpLb';

export const VipBinder = binder('VipBinder', [ChildVip, VipLevelUpView, VipUpLb, VipTab, VipLb, VipReward]);
