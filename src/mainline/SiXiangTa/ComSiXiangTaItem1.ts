/*
 * Binds its layout to a class that adds no behaviour.
 */
import { component } from '@/layer/layout/component';
import type * as SiXiangTa from './SiXiangTa.pkg';

export class ComSiXiangTaItem1 extends component<typeof SiXiangTa.ComSiXiangTaItem1>(
  'SiXiangTa',
  'ComSiXiangTaItem1',
) {}
