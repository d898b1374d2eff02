/*
 * Lists the components of the path in one binder, so that importing it loads their modules and
 * hands the classes to the binder manager together.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { JinHuaEnity } from './JinHuaEnity';
import { JinHuaName } from './JinHuaName';
import { JinHuaSucc } from './JinHuaSucc';
import { JinHuaTaskItem } from './JinHuaTaskItem';
import { JinHuaView } from './JinHuaView';
import { JinHuaYuLan } from './JinHuaYuLan';
import { JinHuaYuLanItem } from './JinHuaYuLanItem';
import { JinHuaZlView } from './JinHuaZlView';

export const JinHuaBinder = binder('JinHuaBinder', [
  JinHuaEnity,
  JinHuaYuLanItem,
  JinHuaView,
  JinHuaName,
  JinHuaTaskItem,
  JinHuaYuLan,
  JinHuaZlView,
  JinHuaSucc,
]);
