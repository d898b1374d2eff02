/*
 * Gathers the minigame's tile, result window and main view in one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { Block } from './Block';
import { XiaoXiaoLeResult } from './XiaoXiaoLeResult';
import { XiaoXiaoLeView } from './XiaoXiaoLeView';

export const XiaoXiaoLeBinder = binder('XiaoXiaoLeBinder', [Block, XiaoXiaoLeResult, XiaoXiaoLeView]);
