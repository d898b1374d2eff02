/*
 * Gathers the components of the realm views under one binder, so that the layouts of the package
 * get their classes.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComYaoLingMiJingItem0 } from './ComYaoLingMiJingItem0';
import { ComYaoLingMiJingItem1 } from './ComYaoLingMiJingItem1';
import { ComYaoLingMiJingItem6 } from './ComYaoLingMiJingItem6';
import { ComYaoLingMiJingItem7 } from './ComYaoLingMiJingItem7';
import { YaoLingMiJingBuZhenCom } from './YaoLingMiJingBuZhenCom';
import { YaoLingMiJingJieSuanView } from './YaoLingMiJingJieSuanView';
import { YaoLingMiJingMainView } from './YaoLingMiJingMainView';
import { YaoLingMiJingRewardView } from './YaoLingMiJingRewardView';
import { YaoLingMiJingZhanLingView } from './YaoLingMiJingZhanLingView';

/**
 * The main view names YaoLingMiJingBuZhenCom by a string and doesn't import it; among these views
 * it is this list that brings the class in.
 */
export const YaoLingMiJingBinder = binder('YaoLingMiJingBinder', [
  ComYaoLingMiJingItem1,
  YaoLingMiJingMainView,
  ComYaoLingMiJingItem6,
  ComYaoLingMiJingItem7,
  YaoLingMiJingRewardView,
  YaoLingMiJingZhanLingView,
  ComYaoLingMiJingItem0,
  YaoLingMiJingBuZhenCom,
  YaoLingMiJingJieSuanView,
]);
