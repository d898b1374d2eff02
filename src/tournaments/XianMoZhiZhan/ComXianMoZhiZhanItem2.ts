/*
 * Shows a fighter's head, cut to the shape of the hole, and whether he has fallen. The mask is set
 * up once, and setData changes only picture and page.
 */
import { component } from '@/layer/layout/component';
import { maskWith } from '@/layer/pictures/masks';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { SingleHeadData } from './XianMoZhiZhan.messages';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

const FALLEN = 1;

/** Somebody who fights for his side. */
export class ComXianMoZhiZhanItem2 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhanItem2>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhanItem2',
) {
  override onConstruct(): void {
    maskWith(this.headImg, this.hole);
  }

  setData({ head, dead }: SingleHeadData): void {
    // The id may lack a row in shezhi_210, but a row that exists must have its resource list.
    CommonManager.setHeadIcon(this.headImg, Config.shezhi_210[head]?.resource[1] ?? '');
    this.c1.selectedPage = dead === FALLEN ? 'fallen' : 'standing';
  }
}
