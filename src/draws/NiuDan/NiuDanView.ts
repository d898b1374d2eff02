/*
 * Runs the panel of the capsule machine: it paints what `NiuDanVo` holds, sends taps through
 * `NiuDanCtrl` and leaves the rolling ball to `CapsuleMachine`. A draw is only requested by the
 * tap; the server's result comes back as a message and starts `#play`, whose callback shows the
 * news and the reward at the end. The other messages repaint the panel and move the progress bar.
 */
import { panel } from '@/activities/container/panel';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { CapsuleMachine } from './CapsuleMachine';
import { Constant } from './constants';
import type * as NiuDan from './NiuDan.pkg';
import { NiuDanCtrl } from './NiuDanCtrl';
import { NiuDanVo } from './NiuDanVo';

const RULES = 4301;
const FIRST_DRAW = 1001;
const BAR_SECONDS = 0.5;

/** The capsule machine: each ball says how often the price comes back. */
@panel(UIConstEnum.NiuDang_Main)
export class NiuDanView extends component<typeof NiuDan.NiuDanView>('NiuDan', 'NiuDanView') {
  readonly #machine = new CapsuleMachine(this);

  override onConstruct(): void {
    CommonManager.setBg(this.baseBg, UIConstEnum.NiuDang_Main);
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.btn_chongzhi.onClick(() => ViewMgr.open(UIConstEnum.NiuDang_DaiJingQuan));
    this.btn_chouqu.onClick(this.#draw, this);
    this.btn_lingqu.onClick(claim);
    this.btn_jump.onClick(this.#toggleSkip, this);
  }

  open(): void {
    // The machine is put to rest before the first paint, since `#showNews` looks at whether it is
    // playing.
    this.#machine.rest();
    this.refresh();
  }

  refresh(): void {
    const balls = CommonUtils.getConstCfg(Constant.Balls)?.other ?? [];
    this.list_desc.show(balls, (row, [ball = 1, times = 0]) => row.setData(ball, times));
    this.#show();
    // On opening the bar jumps to its value; later changes glide there in `#update`.
    this.bar_jindu.value = NiuDanVo.gInst().niudanInfo.progress;
  }

  close(): void {
    this.#machine.stop();
    stopTweens(this.bar_jindu);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.nieDan_update, this.#update, this);
    GameWorld.control.register(on, MsgType.nieDan_Msgupdate, this.#update, this);
    GameWorld.control.register(on, MsgType.nieDan_lingqu_update, this.#update, this);
    GameWorld.control.register(on, MsgType.nieDan_chouJiangupdate, this.#play, this);
    ReddotMgr.registerEvent(on, ReddotEnum.niuDan_lingquBi_red, this.redImg);
  }

  #show(): void {
    const machine = NiuDanVo.gInst();
    const { actId } = machine.niudanInfo;
    // An activity that isn't found counts as having no time left.
    const left = CustomActCtrl.gInst().getActVoByUid(actId)?.surTime ?? 0;
    this.txt_acttime.title = `剩余时间：${DateUtil.formatUsedTime2(left)}`;
    this.#showNews();
    // The bar ends at the next step: with steps at 10 and 20, a progress of 15 fills 15 of 20.
    this.bar_jindu.max = machine.getJinduMaxCfg().lc;
    this.btn_jump.selected = machine.isJumpState();
    this.#showPrice();
  }

  /** They would tell what is in the ball that still rolls. */
  #showNews(): void {
    if (this.#machine.isPlaying) return;
    const { records } = NiuDanVo.gInst().niudanInfo;
    this.list_wenben.show(records, (row, record) => row.setData(record));
    // The newest record is the last one. An empty list would give -1, so the index is held at 0.
    this.list_wenben.scrollTo(Math.max(0, records.length - 1));
  }

  #update(): void {
    this.#show();
    // A draw brings both a news message and the full info, and each leads here. Without the stop,
    // two tweens would move the same bar.
    stopTweens(this.bar_jindu);
    tween(this.bar_jindu).to({ value: NiuDanVo.gInst().niudanInfo.progress }, BAR_SECONDS);
  }

  #showPrice(): void {
    const [cost] = CommonUtils.makeItemListArr(NiuDanVo.gInst().getCostInfo().cost);
    if (cost) this.btn_chouqu.setCost(cost);
  }

  #draw(): void {
    const { niudanInfo } = NiuDanVo.gInst();
    const costs = CommonUtils.makeItemListArr(NiuDanVo.gInst().getCostInfo().cost);
    // The first cost that can't be paid names the tip, in the order of the table. This check only
    // spares a request; the server charges for itself.
    const missing = costs.find((cost) => !CommonUtils.checkCost(cost));
    if (this.#machine.isPlaying) ViewMgr.gInst().showTips('稍等抽取');
    else if (missing) ViewMgr.gInst().showTips(`${missing.cfg?.name}不足`);
    else NiuDanCtrl.gInst().CG31971(niudanInfo.actId);
  }

  #play(): void {
    // The result has already raised the draw count, so the button shows the price of the next draw
    // while the ball still rolls.
    this.#showPrice();
    const tell = () => {
      this.#showNews();
      announce();
    };
    // Both ways end in the same callback, so skipping the animation still shows the held-back news
    // and the reward.
    if (NiuDanVo.gInst().isJumpState()) this.#machine.skip(tell);
    else this.#machine.play(NiuDanVo.gInst().getQiuId(), tell);
  }

  /** The button follows when the server has heard of it. */
  #toggleSkip(): void {
    // The box's present value goes out as the new skin, 1 or 0, and the box is then turned back.
    // `#show` sets it for good from the server's info.
    NiuDanCtrl.gInst().CG31973(Number(this.btn_jump.selected));
    this.btn_jump.selected = !this.btn_jump.selected;
  }
}

function announce(): void {
  const { multiplier, niudanChouJiangInfo } = NiuDanVo.gInst();
  ViewMgr.gInst().showTips(`恭喜上仙抽到${multiplier}倍返利`);
  ViewMgr.open(UIConstEnum.reward_show, CommonUtils.makeItemListArr(niudanChouJiangInfo.itemList));
}

function claim(): void {
  const machine = NiuDanVo.gInst();
  // The second cost of the first draw names the item, 0 if the row has just one cost. With nothing
  // to claim, the player sees this item's tip and no request is sent.
  const [, [, charm = 0] = []] = rowIn(Config.xynd_626, FIRST_DRAW).cost;
  if (machine.canLinqu()) NiuDanCtrl.gInst().CG31975(machine.niudanInfo.actId);
  else CommonUtils.showTips(ItemVo.create(charm));
}
