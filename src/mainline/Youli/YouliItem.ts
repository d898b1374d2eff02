/*
 * Shows one job on the board and turns taps on it into requests. setData keeps the job and draws
 * all of it, while updateTime redraws only the time and asks the server for news once the job is
 * ready. A tap on the card opens the dialog for an offered job or tells why it can't; the two
 * buttons act on the stored job without reaching the card.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { DateUtil } from '@/core/time/DateUtil';
import type { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { askToSpeedUp } from './askToSpeedUp';
import { isReady, leftOf } from './leftOf';
import { TourConst } from './TourConst';
import { Accepted, isOut, MINUTE } from './times';
import type { TourStruct } from './Youli.messages';
import type * as Youli from './Youli.pkg';
import { YouliCtrl } from './YouliCtrl';

const NEW_JOB = 209;
const SENT_OUT = 202;

/** A place of the board, with the job that it offers. */
export class YouliItem extends component<typeof Youli.YouliItem>('Youli', 'YouliItem', UIButton) {
  #job: TourStruct | undefined;

  override onConstruct(): void {
    this.onClick(this.#tap, this);
    this.speedBtn.onClick((event) => this.#serve(event, askToSpeedUp));
    this.getBtn.onClick((event) => this.#serve(event, ({ key }) => YouliCtrl.gInst().CS_30607(key)));
    GameWorld.control.on(MsgType.youli_paiqian, this.#celebrate, this);
  }

  override dispose(): void {
    // Must name the same function and target as in onConstruct, or the control would go on calling
    // a disposed card.
    GameWorld.control.off(MsgType.youli_paiqian, this.#celebrate, this);
    super.dispose();
  }

  setData(job: TourStruct, row: Row<'yljc_221'>): void {
    this.#job = job;
    this.colorCtrl.selectedIndex = row.pz;
    for (const label of [this.nameLb, this.nameLb1]) label.text = row.name;
    this.bar.max = MINUTE * row.ylsc;
    this.#showReward(job);
    this.#showTime(job);
    this.#showState(job);
    const store = YouliCtrl.gInst();
    // The counter is shared by all cards, and each setData takes one off: at 6, the next six calls
    // play the effect and the seventh returns here.
    if (store.isReflashNum <= 0) return;
    store.isReflashNum--;
    this.spineComp.setUIEff(NEW_JOB, false);
  }

  /** Every second: the server says whether pets are back. */
  updateTime(): void {
    if (!this.#job) return;
    // Only #showState shows the dot, so a ready job is asked about again every second until
    // setData brings a job drawn as ready.
    if (isReady(this.#job) && !this.red.visible) YouliCtrl.gInst().CS_30609();
    this.#showTime(this.#job);
  }

  #showReward({ reward }: TourStruct): void {
    const item = reward && CommonUtils.makeItemVo(reward.type, reward.configId, reward.num);
    this.countLb.text = reward?.num;
    CommonManager.setItemIconUrl(this.itemIcon, item?.cfg?.icon ?? CommonUtils.getConstNum(TourConst.Permit));
  }

  #showState(job: TourStruct): void {
    this.red.visible = isReady(job);
    // acceptTime doubles as a state: Never and Done are markers and must be ruled out before the
    // rest is split by isReady.
    if (job.acceptTime === Accepted.Never) this.c2.selectedPage = 'offered';
    else if (job.acceptTime === Accepted.Done) this.c2.selectedPage = 'collected';
    else this.c2.selectedPage = isReady(job) ? 'finished' : 'running';
  }

  #showTime(job: TourStruct): void {
    const left = leftOf(job);
    // The layout shows timeLb while the job is offered and leftLb while it runs or is finished, so
    // both get the text.
    for (const label of [this.timeLb, this.leftLb]) label.text = DateUtil.formatUsedTime(left);
    this.bar.value = left;
  }

  #celebrate(place: number): void {
    if (place === this.#job?.index) this.spineEff.setUIEff(SENT_OUT, false);
  }

  #tap(): void {
    if (!this.#job) return;
    if (this.#job.acceptTime === Accepted.Never) ViewMgr.open(UIConstEnum.youli_detail, this.#job);
    else ViewMgr.gInst().showTips(isOut(this.#job) ? '派遣中' : '奖励已领取');
  }

  /** The card below doesn't hear of it. */
  #serve(event: UIEvent, act: (job: TourStruct) => void): void {
    event.stop();
    if (this.#job) act(this.#job);
  }
}
