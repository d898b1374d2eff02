/*
 * Runs the fishing game on screen: a cast starts the float, a lift stops it, and the verdict goes
 * to the server through the controller. A round leads from `#cast` by way of `#run` to `#tell`,
 * then to `#catch` when the catch comes or to `#follow` when it does not; both end in `#goOn`,
 * which rests and, in automatic mode, casts again. `#ticks` is set while the float runs and
 * `#isWaiting` while the answer is out, and `#stop` clears both.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainManager } from '@/core/start/MainManager';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { buyBaits } from './buyBaits';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';
import { Constant } from './constants';
import { drawRodStars } from './drawRodStars';
import { TimingBar } from './TimingBar';

const {
  chuidiao_zhutian,
  chuidiao_chengjiu,
  chuidiao_tujian,
  chuidiao_shuiyu,
  chuidiao_yugan_upstar,
  chuidiao_zhanling,
  chuidiao_piaoliuping,
} = UIConstEnum;

const RULES = 3001;

const WATER = 226;
/**
 * The quality of the item is added: quality 4 plays effect 234.
 */
const CATCH = 230;

const store = () => ChuiDiaoCtrl.gInst();

/** The player casts, and lifts the rod when the float runs through the zone. */
@OrvaneViewReg(chuidiao_zhutian)
export class ChuiDiaoMainView extends component<typeof ChuiDiao.ChuiDiaoMainView>(
  'ChuiDiao',
  'ChuiDiaoMainView',
) {
  #bar = new TimingBar();
  #ticks: ScheduleEntry | undefined;
  /** The rod is lifted, and the catch still to come. */
  #isWaiting = false;

  override onConstruct(): void {
    this.diaoyuBtn.onClick(this.#begin, this);
    // A lift counts from the press, not the release, since the float moves on meanwhile.
    this.tiganBtn.on(UIEvent.TOUCH_BEGIN, this.#lift, this);
    this.checkBt.on(UIEvent.CHANGED, this.#toggle, this);
    this.addBtn.onClick(buyBaits);
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.changeBt.onClick(() => ViewMgr.open(chuidiao_shuiyu));
    this.yuganBtn.onClick(() => ViewMgr.open(chuidiao_yugan_upstar));
    this.zhanLingBtn.onClick(() => ViewMgr.open(chuidiao_zhanling));
    this.pingziImg0.onClick(() => ViewMgr.open(chuidiao_piaoliuping, 0));
    this.pingziImg1.onClick(() => ViewMgr.open(chuidiao_piaoliuping, 1));
    this.functions.goalsBtn.onClick(() => ViewMgr.open(chuidiao_chengjiu));
    this.functions.bookBtn.onClick(() => ViewMgr.open(chuidiao_tujian));
    this.functions.watersBtn.onClick(() => ViewMgr.open(chuidiao_shuiyu));
  }

  open(): void {
    this.checkBt.selected = false;
    this.angler.setModel({ id: 'diaoyu1' });
    this.angler.play('Idle');
    this.waterEff.setUIEff(WATER);
    this.#rest();
  }

  /** Whatever comes anew, a cast goes on. */
  refresh(): void {
    this.#draw();
  }

  close(): void {
    // Ends the ticks and the pending animation callback first, so that the round does not go on in
    // a closed view.
    this.#stop();
    this.angler.removeModel();
    this.waterEff.clearSpineEff();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.chuidiao_update, this.#follow, this);
    GameWorld.control.register(on, MsgType.chuidiao_diaoyu_update, this.#catch, this);
    ReddotMgr.registerEvent(on, chuidiao_shuiyu, this.diaoyuBtn.redImg);
    ReddotMgr.registerEvent(on, chuidiao_yugan_upstar, this.yuganBtn.redImg);
    ReddotMgr.registerEvent(on, chuidiao_zhanling, this.zhanLingBtn.redImg);
    ReddotMgr.registerEvent(on, chuidiao_chengjiu, this.functions.goalsBtn.redImg);
    ReddotMgr.registerEvent(on, chuidiao_tujian, this.functions.bookBtn.redImg);
  }

  /** A series goes on after a lost line, but not against a refusal. */
  #follow(): void {
    const { awaitsCatch, isRefused } = store();
    // A catch clears `awaitsCatch` after its `chuidiao_update`, so that update ends here as a
    // plain redraw. Waiting with no catch awaited means that the cast came to nothing.
    if (!this.#isWaiting || awaitsCatch) {
      this.#draw();
      return;
    }
    if (isRefused) this.checkBt.selected = false;
    this.#goOn();
  }

  #draw(): void {
    const state = store().chuidiaoData;
    if (!state) return;
    const { lv, exp, waterArea, rodStar, tokenInfo } = state;
    CommonManager.setBg(this.bg, `chuidiao${waterArea}`);
    this.baseBg.title = Config.cdsy_255[waterArea]?.name ?? '';
    this.levelLb.text = `垂钓等级 ${lv}`;
    // A level without a row makes the bar full, as its maximum is then the value itself.
    this.expBar.max = Config.cdlv_255[lv]?.exp ?? exp;
    this.expBar.value = exp;
    CommonManager.setItemIconUrl(this.baitImg, Config.daoju_201[store().itemId]?.icon ?? '');
    this.baitLb.text = `${store().baits}/${CommonUtils.getConstNum(Constant.MostBaitsShown)}`;
    drawRodStars(this.starList, rodStar);
    this.pingziImg0.visible = store().hasBottle(0);
    this.pingziImg1.visible = store().hasBottle(1);
    this.zhanLingBtn.visible = !!tokenInfo;
  }

  #stop(): void {
    this.#stopBar();
    this.#isWaiting = false;
    // Without this the callback left by `#act` could still start a new step after the stop.
    this.angler.spineCompleteCb = null;
    this.angler.resetSpineSocket();
    this.catchEff.clearSpineEff();
  }

  #rest(): void {
    this.#stop();
    this.stateCtrl.selectedPage = 'idle';
    this.diaoyuBtn.enabled = true;
    this.#draw();
  }

  #begin(): void {
    if (store().baits > 0) this.#cast();
    else ViewMgr.gInst().showTips('道具不足');
  }

  #cast(): void {
    this.#bar = new TimingBar(CommonUtils.getConstCfg(Constant.ZoneWidths)?.other?.[0]);
    this.stateCtrl.selectedPage = 'casting';
    // The lift stays disabled until the throw has played out and the float begins to run.
    this.tiganBtn.enabled = false;
    this.xuliImg.x = this.#bar.left;
    this.xuliImg.width = this.#bar.width;
    this.jdImg.x = this.#bar.at;
    this.#act('Attack', () => {
      this.tiganBtn.enabled = true;
      this.#ticks = SchedulerManager.gInst().schedule(() => this.#run(), 0);
    });
  }

  /** The angler does something once, and then sits again. */
  #act(animation: string, done: () => void): void {
    this.angler.spineCompleteCb = () => {
      // Cleared before 'Idle' starts, or its completion would call this again, and before `done`,
      // which may begin another action with a callback of its own.
      this.angler.spineCompleteCb = null;
      this.angler.play('Idle');
      done();
    };
    this.angler.play(animation, false);
  }

  #run(): void {
    this.#bar.run();
    this.jdImg.x = this.#bar.at;
    // Automatic mode waits for the middle and then reports a hit; by hand the float runs on until
    // the lift.
    if (!this.checkBt.selected || !this.#bar.isPastMiddle) return;
    this.tiganBtn.enabled = false;
    this.#tell(true);
  }

  #lift(): void {
    // A touch while the float is not running has no effect.
    if (!this.#ticks) return;
    this.stateCtrl.selectedPage = 'idle';
    // No new cast may begin before this one is settled; `#rest` enables the button again.
    this.diaoyuBtn.enabled = false;
    this.#tell(this.#bar.isInZone);
  }

  #tell(isHit: boolean): void {
    this.#stopBar();
    // Set before sending, because `#follow` and `#catch` go by it when the answer comes.
    this.#isWaiting = true;
    this.#judge(isHit);
    store().CS_23101(Number(isHit));
  }

  #judge(isHit: boolean): void {
    if (isHit) MainManager.gInst().soundManager.playEffect('ui/clear');
    this.verdict.selectedPage = isHit ? 'hit' : 'miss';
    // The fade of an earlier verdict may still run and would hide the new one.
    stopTweens(this.verdictLb);
    this.verdictLb.setScale(0.6, 0.6);
    this.verdictLb.alpha = 1;
    tween(this.verdictLb).to({ scaleX: 1, scaleY: 1 }, 0.2, 'backOut').wait(0.6).to({ alpha: 0 }, 0.3);
  }

  #stopBar(): void {
    SchedulerManager.gInst().unschedule(this.#ticks);
    this.#ticks = undefined;
  }

  #catch(id: number): void {
    if (!this.#isWaiting) return;
    // Cleared before the animation, so that an update coming meanwhile just redraws instead of
    // ending the round early.
    this.#isWaiting = false;
    const item = Config.daoju_201[id];
    if (item) {
      this.catchEff.setUIEff(CATCH + item.quality);
      this.angler.showSpineSocket(item.icon);
    }
    this.#act('Attack1', () => this.#goOn());
  }

  /** An automatic series lasts as long as the baits do. */
  #goOn(): void {
    this.checkBt.selected &&= store().baits > 0;
    // Has to come before the next cast: it clears the last round's callback and effects, and would
    // stop a cast already begun.
    this.#rest();
    if (this.checkBt.selected) this.#cast();
  }

  #toggle(): void {
    // Unticking needs no check: `#goOn` finds the box empty and starts no further cast.
    if (!this.checkBt.selected) return;
    const { lv = 0, tokenInfo } = store().chuidiaoData ?? {};
    const least = CommonUtils.getConstNum(Constant.AutomaticFrom);
    // A bought pass opens automatic mode below the required level.
    const isAllowed = lv >= least || tokenInfo?.token === 1;
    // The tick is taken back if the mode is locked or the baits are gone. A tick during a running
    // round starts no cast of its own; the round picks it up.
    this.checkBt.selected = isAllowed && store().baits > 0;
    if (!isAllowed) ViewMgr.gInst().showTips(`垂钓等级${least}级解锁自动提竿`);
    else if (!this.checkBt.selected) ViewMgr.gInst().showTips('鱼饵数量不足');
    else if (this.stateCtrl.selectedPage === 'idle' && this.diaoyuBtn.enabled) this.#cast();
  }
}
