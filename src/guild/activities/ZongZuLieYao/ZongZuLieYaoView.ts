/*
 * Shows up to four bosses of the current stage, the challenges left, the three members with the
 * first places and the player's own place. Opening sends two requests and draws the known data at
 * once; later each event redraws just the part it concerns. The buttons lead to the ranking, the
 * stage rewards, the rules and the purchase of a challenge.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { ZongZuBaseCtrl } from '../../core/ZongZuBase/ZongZuBaseCtrl';
import { buyChallenge } from './challengeBoss';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';
import { ZongzuLieYaoCtrl } from './ZongzuLieYaoCtrl';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

const BACKGROUND = 'zongzu_dtlieyao_Bg';
const RULES = 1206;
const RANKS = [1, 2, 3];

/** The bosses of the guild's current stage, and who hurts them most. */
@OrvaneViewReg(UIConstEnum.zongzu_dtLieYao)
export class ZongZuLieYaoView extends component<typeof ZongZuLieYao.ZongZuLieYaoView>(
  'ZongZuLieYao',
  'ZongZuLieYaoView',
) {
  override onConstruct(): void {
    this.baseBg.setData([], BACKGROUND);
    this.btn_openRank.onClick(() => ViewMgr.open(UIConstEnum.zongzu_dtLieYaoRank));
    this.btn_jlyl.onClick(() => ViewMgr.open(UIConstEnum.zongzu_dtLieYaojdjl));
    this.help_btn.onClick(() => RuleView.showRule(RULES));
    this.btn_add.onClick(() => buyChallenge('今日购买次数已用完'));
  }

  /**
   * Needs the hunt's data to be in ZongzuLieYaoVo already. The answers to both requests come later
   * and reach the screen through the events below.
   */
  open(): void {
    if (!ZongzuLieYaoVo.gInst().getLieYaoData()) return;
    ZongzuLieYaoCtrl.gInst().CG30101();
    ZongzuLieYaoCtrl.gInst().CG30111();
    this.#initRankList();
    this.#initGuaiCom();
    this.#initBuyCount();
  }

  registerEvent(on: boolean): void {
    const { control } = GameWorld;
    control.register(on, MsgType.zongzu_dtlyView_update, this.#initGuaiCom, this);
    control.register(on, MsgType.zongzu_dtlyBoss_Hp_update, this.#initGuaiCom, this);
    // An opened box can change whether a card still has one waiting for the player.
    control.register(on, MsgType.zongzu_dtlyLingqu_Box_update, this.#initGuaiCom, this);
    control.register(on, MsgType.zongzu_dtly_count_update, this.#initBuyCount, this);
    control.register(on, MsgType.zongzu_dtlyRank_update, this.#initRankList, this);
    ReddotMgr.registerEvent(on, ReddotEnum.zongzu_dtlieyaoStageRed, this.btn_jlyl.redImg);
  }

  #initGuaiCom(): void {
    const cards = [this.com_guai0, this.com_guai1, this.com_guai2, this.com_guai3];
    const shown = ZongzuLieYaoVo.gInst().getStageByConfig().slice(0, cards.length);
    this.txt_guankaName.text = shown[0]?.jdm;
    // The page number equals the number of cards filled: three bosses select page 3, an empty
    // stage page 0.
    this.bosses.selectedIndex = shown.length;
    shown.forEach((boss, index) => {
      cards[index]?.setData(boss);
    });
  }

  #initBuyCount(): void {
    const [left] = ZongzuLieYaoVo.gInst().getRemainCount();
    this.txt_tiaozhanNum.text = `可挑战次数：${left}`;
  }

  #initRankList(): void {
    const hunt = ZongzuLieYaoVo.gInst();
    const hurtList = hunt.getLieYaoData()?.hurtList ?? [];
    // There are three rows even if fewer members have fought. An empty place passes undefined, a
    // member whose data isn't known an empty name, so the row can tell them apart.
    this.list_rank.show(RANKS, (row, rank) => {
      const member = hurtList[rank - 1];
      row.setData(rank, member && (ZongZuBaseCtrl.gInst().getMemDataById(member.memberId)?.info?.name ?? ''));
    });
    // Searches the whole list, not just the three shown: index 6 reads as place 7.
    const own = hurtList.findIndex(({ memberId }) => hunt.isMySelf(memberId));
    this.txt_myRank.text = `我的排名：${own < 0 ? '未上榜' : own + 1}`;
  }
}
