/*
 * Gathers the four windows of the spirit draw and three of its item components into one binder for
 * the UI framework.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComYuanShengChoujiangItem1 } from './ComYuanShengChoujiangItem1';
import { ComYuanShengChoujiangItem5 } from './ComYuanShengChoujiangItem5';
import { ComYuanShengChoujiangItem6 } from './ComYuanShengChoujiangItem6';
import { YuanShengChoujiangChangeView } from './YuanShengChoujiangChangeView';
import { YuanShengChoujiangChooseView } from './YuanShengChoujiangChooseView';
import { YuanShengChoujiangView } from './YuanShengChoujiangView';
import { YuanShengLiBaoView } from './YuanShengLiBaoView';

/**
 * A component class added for this draw has to be entered here to belong to the binder; the import
 * alone does not do it.
 */
export const YuanShengChoujiangBinder = binder('YuanShengChoujiangBinder', [
  YuanShengChoujiangView,
  YuanShengChoujiangChangeView,
  YuanShengChoujiangChooseView,
  YuanShengLiBaoView,
  ComYuanShengChoujiangItem1,
  ComYuanShengChoujiangItem5,
  ComYuanShengChoujiangItem6,
]);
