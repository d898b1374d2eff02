/*
 * Serves as the hub of the matching stage: it shows the time left, the player's rank and score and
 * the three best, and leads to ranks, records, shop, tasks, team and matches. Opening asks for the
 * ladder and draws what WenDingSanJieVo already has; the answer then redraws the ranks. A change
 * of season data redraws the whole page. Finding an opponent sends a request, and the duel view
 * opens when the controller gets the answer.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { HtmlUtil } from '@/ui/framework/richtext/HtmlUtil';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as WenDingSanJie from './WenDingSanJie.pkg';
import { WenDingSanJieCtrl } from './WenDingSanJieCtrl';
import { WenDingSanJieVo } from './WenDingSanJieVo';
import { WenDingSanjieEventStage } from './WenDingSanjieEventStage';

const RULES = 2801;
const SCORE = '#7fff5d';
/**
 * Page 0 is the ranks in WenDingSanJieRankView, and the daily or season page is likewise chosen by
 * index in the task view.
 */
const FIRST_PAGE = 0;

const vo = () => WenDingSanJieVo.gInst();
const ctrl = () => WenDingSanJieCtrl.gInst();

/** The ladder while its matches are fought: the three best of the player's tier, and the way into a match. */
@OrvaneViewReg(UIConstEnum.WenDingSanJie_PiPei)
export class WenDingSanJiePiPeiView extends component<typeof WenDingSanJie.WenDingSanJiePiPeiView>(
  'WenDingSanJie',
  'WenDingSanJiePiPeiView',
) {
  readonly #left = new Countdown((seconds) => {
    this.txt_time.title = DateUtil.formatUsedTime2(seconds);
  });

  override onConstruct(): void {
    const { rankBtn, recordBtn, shopBtn, taskBtn } = this.functions;
    this.topItem.form.selectedPage = 'money';
    rankBtn.onClick(() => {
      // The request comes first because the rank view draws stored data on opening and waits for
      // the event to draw newer data; the record button works the same way.
      ctrl().CG23007();
      ViewMgr.open(UIConstEnum.WenDingSanJie_Rank, FIRST_PAGE);
    });
    recordBtn.onClick(() => {
      ctrl().CG23009();
      ViewMgr.open(UIConstEnum.WenDingSanJie_Record);
    });
    shopBtn.onClick(() => ViewMgr.open(UIConstEnum.shop_wendingsanjie));
    taskBtn.onClick(() => ViewMgr.open(UIConstEnum.WenDingSanJie_Task, FIRST_PAGE));
    this.btn_help.onClick(() => RuleView.showRule(RULES));
    this.btn_buzhen.onClick(arrangeTeam);
    this.btn_pipei.onClick(findOpponent);
    this.baseBg1.btnCloseBase.onClick(() => ViewMgr.close(UIConstEnum.WenDingSanJie_PiPei));
  }

  open(): void {
    CommonManager.setBg(this.baseBg, 'wendingsanjie_baoming');
    ctrl().CG23007();
    this.#draw();
  }

  close(): void {
    // Otherwise the countdown would go on writing to a closed view.
    this.#left.stop();
  }

  registerEvent(on: boolean): void {
    // This event brings ranks, rank and score but no stage or end time, so the clock needn't be
    // touched.
    GameWorld.control.register(on, MsgType.wendingsanjie_Rank_update, this.#drawRanks, this);
    GameWorld.control.register(on, MsgType.wendingsanjie_update, this.#draw, this);
    ReddotMgr.registerEvent(on, ReddotEnum.wdsjTaskLingquRed, this.functions.taskBtn.redImg);
  }

  #draw(): void {
    const isOver = vo().getWenDingSanJieOpenState() === WenDingSanjieEventStage.Publicity;
    // Needed before both branches: the final text must not be overwritten by an old countdown, and
    // a new stage brings a new end time.
    this.#left.stop();
    if (isOver) this.txt_time.title = '已结束';
    else this.#left.startUntil(vo().getSaijiTime());
    this.btn_pipei.greyed = isOver;
    this.#drawRanks();
  }

  #drawRanks(): void {
    const tier = vo().getBaoMingPos();
    const rank = vo().getRankData();
    const score = HtmlUtil.color(`（积分${vo().getScoreData()}）`, SCORE);
    // Tier 0 means not signed up, and the picture is then left unchanged.
    if (tier) CommonManager.setWDPipeiTopIcon(this.img_wenzi, tier);
    // 0 and negative ranks both count as no place, so rank 0 before the first answer also reads
    // 未上榜.
    this.txt_rank.text = `我的排名：${rank > 0 ? rank : '未上榜'}${score}`;
    const best = vo().getRankListData();
    [this.com_rank0, this.com_rank1, this.com_rank2].forEach((card, index) => {
      // Holders are looked up by rank and not by position, so the order of the list doesn't
      // matter: the card at index 0 looks for rank 1. An unfilled place gives undefined, which
      // also clears the way for a ladder with fewer than three players.
      const holder = best.find((entry) => entry.rank === index + 1);
      card.setData(index + 1, holder);
    });
  }
}

function findOpponent(): void {
  // During a battle nothing is sent. CG23003 has a check of its own, for a battle request still
  // waiting for its answer.
  if (!refusedInBattle()) ctrl().CG23003();
}

function arrangeTeam(): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({
    buzhenType: BuzhenType.Wendingsanjie,
    deploymentStatus: BuzhenViewState.default,
  });
}
