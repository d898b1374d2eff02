/*
 * Turns a camp number into a button's picture: setData(2) looks up the address of `camp2`, and
 * without one the picture's url becomes empty.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { NoticeButton } from '../buttons/NoticeButton';
import type * as Common from '../Common.pkg';

/** A camp as a tab. */
export class CampTab extends component<typeof Common.CampTab, NoticeButton>(
  'Common',
  'CampTab',
  NoticeButton,
) {
  setData(camp: number): void {
    this.campImg.url = CommonManager.getCommonUrl(`camp${camp}`) ?? '';
  }
}
