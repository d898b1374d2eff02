/*
 * Hands the page and its row, which JitianHaoLiView uses too, to the binding manager.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { ComLeijicongzhiItem } from './ComLeijicongzhiItem';
import { LeijiChongZhiView } from './LeijiChongZhiView';

export const LeijiChongZhiBinder = binder('LeijiChongZhiBinder', [LeijiChongZhiView, ComLeijicongzhiItem]);
