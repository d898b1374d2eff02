import type { UIObject } from '@/layer/tree/UIObject';
import type { Tween } from '@/layer/tween/tween';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TabController } from '@/ui/framework/tabs/TabController';
import type { Screen } from '@/ui/framework/view/Screen';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { MainLineChalRewardView } from './MainLineChalRewardView';
import type { ResultRecord } from './ResultRecord';

/** What a system shows of a battle. It opens with the record itself. */
export interface ResultPage extends Screen {
  /** What pops up one after the other; groups stand for their members. */
  getAniNodes?(): readonly UIObject[] | null;
}

const VICTORY = 0;
const DEFEAT = 1;

/** Shows one of the two pages with which a battle can end. */
export class ResultPages extends TabController {
  #rising: Record<number, Tween> = {};

  show(host: MainLineChalRewardView, result: ResultRecord): void {
    const { sysid, failSysid = UIConstEnum.MainLineChalFail, isWin } = result;
    this.close();
    this.initView(host, host.viewCtrl, [{}, {}]);
    this.setPanelClassMap([sysid, failSysid].map((id) => ViewMgr.gInst().getUIVoById(id)?.cls ?? null));
    this.tabChange = (_, tab) => {
      tab.data = result;
      return true;
    };
    this.afterChange = () => this.#raise();
    this.registerEvent(true);
    this.forceUpdate(isWin ? VICTORY : DEFEAT);
  }

  close(): void {
    this.registerEvent(false);
    this.onHide();
    this.#settle();
  }

  /** A result is news: it stays as it was told. */
  override refresh(): void {}

  #raise(): void {
    this.#settle();
    const page: ResultPage | null = this.curPanel;
    CommonUtils.playRewardAni(page?.getAniNodes?.() ?? [], this.#rising);
  }

  /** What still grows has its full size at once, which the next page measures. */
  #settle(): void {
    for (const tween of Object.values(this.#rising)) tween.advance(Number.POSITIVE_INFINITY);
    this.#rising = {};
  }
}
