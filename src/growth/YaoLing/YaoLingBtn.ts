/*
 * Gives an element's button its notice dot by the panel it stands on. The answer is taken from the
 * controller when setData is called, so a later change shows after the next call.
 */
import { component } from '@/layer/layout/component';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { PanelMode } from './PanelMode';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingCtrl } from './YaoLingCtrl';

/** An element. */
export class YaoLingBtn extends component<typeof YaoLing.YaoLingBtn, NoticeButton>(
  'YaoLing',
  'YaoLingBtn',
  NoticeButton,
) {
  setData(mode: PanelMode, element: number): void {
    const store = YaoLingCtrl.gInst();
    if (mode === PanelMode.Star) this.checkNotice = store.getStarTypeShow(element);
    else if (mode === PanelMode.Level) this.checkNotice = store.getUpgradeLvRedPoint(element);
    else this.checkNotice = store.getTalentTypeShow(element);
  }
}
