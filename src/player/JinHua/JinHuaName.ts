/*
 * Fills one button of the rank row, and takes it as still to come when the player's rank is below
 * the row's id.
 */
import { component } from '@/layer/layout/component';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as JinHua from './JinHua.pkg';
import { JinHuaCtrl } from './JinHuaCtrl';

/** A rank of the path; those still to come are pale. */
export class JinHuaName extends component<typeof JinHua.JinHuaName, NoticeButton>(
  'JinHua',
  'JinHuaName',
  NoticeButton,
) {
  setData(row: Row<'jhrw_113'>): void {
    CommonManager.setJinHuaUrl(this.getChild('icon') as UILoader, row.id);
    this.title = row.name;
    // An equal id counts as reached: at rank 5, row 5 is 'reached' and row 6 is 'later'.
    this.stateCtrl.selectedPage = JinHuaCtrl.gInst().rank < row.id ? 'later' : 'reached';
    this.checkNotice = JinHuaCtrl.gInst().checkNameRed(row);
  }
}
