/*
 * Gathers the resonance screen and the two components it is built from under one binder.
 */
import { binder } from '@/ui/framework/binding/BinderManager';
import { attrCom } from './attrCom';
import { gongmingSpineCom } from './gongmingSpineCom';
import { ResonanceView } from './ResonanceView';

export const GongMingBinder = binder('GongMingBinder', [ResonanceView, gongmingSpineCom, attrCom]);
