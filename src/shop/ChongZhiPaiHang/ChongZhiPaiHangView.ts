/*
 * Shows the day's ranking with the first three on cards, the player's own place and sum, and a
 * list that grows as it is scrolled. The view holds no ranking data: it asks through the
 * controller, and the update event makes it draw from the Vo. Opening and refreshing draw at once
 * with what the Vo already has, and again when the answer arrives.
 */
import { panel } from '@/activities/container/panel';
import { GrowingRanks } from '@/arenas/Ladder/GrowingRanks';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewComAlert } from '@/ui/widgets/dialogs/ViewComAlert';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type * as ChongZhiPaiHang from './ChongZhiPaiHang.pkg';
import { ChongZhiPaiHangCtrl } from './ChongZhiPaiHangCtrl';
import { ChongZhiPaiHangVo } from './ChongZhiPaiHangVo';
import type { ComChongZhiPaiHangItem1 } from './ComChongZhiPaiHangItem1';

const RULES = 2201;

/** Who has paid the most today, and what the places bring. */
@panel(UIConstEnum.ChongZhiPaiHang)
export class ChongZhiPaiHangView extends component<typeof ChongZhiPaiHang.ChongZhiPaiHangView>(
  'ChongZhiPaiHang',
  'ChongZhiPaiHangView',
) {
  #ranks!: GrowingRanks<ComChongZhiPaiHangItem1>;
  readonly #left = new Countdown((seconds) => {
    this.txt_reminTime.title = `剩余时间：${DateUtil.formatRemainingTime(seconds)}`;
  });

  override onConstruct(): void {
    // Built here because it needs list_rank, which does not exist before construction. It calls
    // back with the page to ask for and with each row to fill.
    this.#ranks = new GrowingRanks(
      this.list_rank,
      (page) => ChongZhiPaiHangCtrl.gInst().CG31301(page),
      (row, place) => row.setData(place),
    );
    this.help_btn.onClick(() => RuleView.showRule(RULES));
    this.btn_smdl.onClick(this.#switchPrivacy, this);
  }

  open(): void {
    CommonManager.setBg(this.bg, 'shopBg');
    this.list_rank.scroll.toStart();
    this.refresh();
  }

  refresh(): void {
    ChongZhiPaiHangCtrl.gInst().CG31301(this.#ranks.rankPage);
    this.#left.startUntil(endOfDay());
    this.#draw();
  }

  close(): void {
    // Without this, the next opening would ask for the page last reached instead of the first.
    this.#ranks.rankPage = 1;
    this.#left.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.chongzhi_paihangbang_update, this.#draw, this);
    this.#ranks.registerEvent(on);
  }

  #draw(): void {
    const ranking = ChongZhiPaiHangVo.gInst();
    // The order here sets the places: com_hero0, the middle card, is the first, then the left and
    // the right one.
    [this.com_hero0, this.com_hero1, this.com_hero2].forEach((figure, index) => {
      figure.setData(index + 1, ranking.getRankInfoByid(index + 1));
    });
    this.btn_smdl.selected = ranking.getHideState === 1;
    // A rank of 0 means no place, so the fallback must also catch 0, unlike the one for the sum
    // below, where 0 is a valid figure.
    this.txt_myRank.text = ranking.getMyRankValue() || '未上榜';
    this.txt_zhongzhi.text = `活动充值：${ranking.getMyRankData()?.value ?? 0}`;
    this.#ranks.draw();
  }

  /** Whoever wants to hide is asked first. */
  #switchPrivacy(): void {
    // The click has already switched the box, so an unticked box means that he wants to be shown
    // again, which needs no question.
    if (!this.btn_smdl.selected) {
      ChongZhiPaiHangCtrl.gInst().CG31303(0);
      return;
    }
    // The tick is set before the server knows of it. Cancelling or closing sends nothing, so no
    // answer would correct the box, and it is reset here.
    const untick = () => {
      this.btn_smdl.selected = false;
    };
    ViewComAlert.showByParame({
      text: '启用后，你的身份将隐藏，他人仅知‘神秘人’之名',
      onOK: Handler.create(null, () => ChongZhiPaiHangCtrl.gInst().CG31303(1)),
      onCancel: Handler.create(null, untick),
      onClose: Handler.create(null, untick),
    });
  }
}

/** The list that runs in the night after the opening lasts a day longer. */
function endOfDay(): number {
  const { openDays, open08Days } = GlobalCtrl.gInst();
  // With openDays 2 and open08Days 1 a whole day is added to the time until eight o'clock; with 2
  // and 2, or 3 and 2, nothing is.
  const isFirstNight = openDays !== open08Days && open08Days === 1;
  return DateUtil.get8Hourse() + (isFirstNight ? DateUtil.getDaySecond : 0);
}
