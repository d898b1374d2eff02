/*
 * Fills a pop-up about the pet of the running recruiting period, with two pairs of circling items,
 * the time left and today's recharge. Opening unticks the box, starts the orbits and calls
 * refresh, which looks the activity up afresh and hands it to the parts that need it. Closing
 * stops the countdown and the orbits and clears the spine. Ticking the box writes to local
 * storage, and unticking removes the entry again.
 */
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { ItemVo } from '@/core/items/ItemVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Orbits } from '@/ui/widgets/items/Orbits';
import { runningNow } from '../../container/runningNow';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';
import { showCall } from '../showCall';

const { hundun_zhaohuan, hundun_zhaohuan_tips } = UIConstEnum;
/**
 * The constant row whose `other` holds two pairs of item ids, one pair for each orbit.
 */
const CIRCLING = 212_803;

/** Praises the period's pet once a day. */
@OrvaneViewReg(hundun_zhaohuan_tips, LayerType.tipsLayer)
export class HunDunActTips extends component<typeof HunDunAct.HunDunActTips>('HunDunAct', 'HunDunActTips') {
  #orbits!: Orbits;
  readonly #left = new Countdown((seconds) => {
    this.timeLb.title = `剩余时间：${DateUtil.formatUsedTime2(seconds)}`;
  });

  static checkOpen(): boolean {
    return runningNow(hundun_zhaohuan) !== undefined;
  }

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'pailian_bg');
    // Items 1 and 3 share the first centre, 2 and 4 the second; #fillOrbits hands out the ids by
    // the same pairing, so change both together.
    this.#orbits = new Orbits([
      { centre: [124, 604], things: [this.item1, this.item3] },
      { centre: [506, 560], things: [this.item2, this.item4] },
    ]);
    this.checkBox.onClick(this.#mute, this);
    this.goBt.onClick(() => {
      ViewMgr.close(hundun_zhaohuan_tips);
      ViewMgr.open(hundun_zhaohuan);
    });
  }

  open(): void {
    this.checkBox.selected = false;
    this.#orbits.start();
    this.refresh();
  }

  /** What the player has ticked stays. */
  refresh(): void {
    const activity = runningNow(hundun_zhaohuan);
    // With no activity running, the texts and pictures stay as they were and the countdown is not
    // started.
    if (!activity) return;
    this.#left.startUntil(activity.endTime);
    this.#showPet(activity);
    this.#fillOrbits();
    this.czLb.text = `今日已充值：${HunDunActCtrl.gInst().data23550?.recharge ?? 0}`;
  }

  close(): void {
    this.#left.stop();
    this.#orbits.stop();
    this.spineComp.clearData();
  }

  /**
   * A period without a row, or with lh 0, leaves the pet's parts untouched. For lh 5 the praise
   * picture is 5_1, and showCall asks for 5_2.
   */
  #showPet({ qishu }: CustomActVo): void {
    const { lh = 0, pl_pic = '' } = Config.hdzhzs_258[qishu] ?? {};
    if (!lh) return;
    this.spineComp.setData({ id: lh });
    showCall(this, lh);
    CommonManager.setHunDunAct(this.praiseImg, `${lh}_1`);
    CommonManager.setHunDunAct(this.callImg, pl_pic);
    const { name } = rowIn(Config.yishou_209, lh);
    this.baseBg.title = `${name}降世`;
    this.desLb.text = `参与异兽招募，即有机会获得 [b]${name}[/b]\n更有四件珍宝随之降世`;
  }

  /**
   * The ids run by orbit, not by item number: [[a, b], [c, d]] gives items 1 to 4 the ids a, c, b,
   * d. A missing id becomes 0.
   */
  #fillOrbits(): void {
    const [first = [], second = []] = CommonUtils.getConstCfg(CIRCLING)?.other ?? [];
    const show = (cell: typeof this.item1, id = 0) => cell.setData(ItemVo.create(id, 1));
    show(this.item1, first[0]);
    show(this.item3, first[1]);
    show(this.item2, second[0]);
    show(this.item4, second[1]);
  }

  /**
   * Stores the server's open day instead of a plain flag, so a tick can be told from one left on
   * another day.
   */
  #mute(): void {
    const { saveDataManager } = MainManager.gInst();
    if (this.checkBox.selected)
      saveDataManager.set(LOCAL_STORE_KEY.hunduan_zhaohuan_tip, GlobalCtrl.gInst().openDays);
    else saveDataManager.remove(LOCAL_STORE_KEY.hunduan_zhaohuan_tip);
  }
}
