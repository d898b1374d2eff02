import { component } from '@/layer/layout/component';
import { ComXianMoZhiZhanItem4 } from './ComXianMoZhiZhanItem4';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/** Somebody of the team that a packet comes from. */
export class ComXianMoZhiZhanItem5 extends component<
  typeof XianMoZhiZhan.ComXianMoZhiZhanItem5,
  ComXianMoZhiZhanItem4
>('XianMoZhiZhan', 'ComXianMoZhiZhanItem5', ComXianMoZhiZhanItem4) {}
