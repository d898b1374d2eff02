/*
 * Shows fourteen prizes and one grand prize that the player picks, and sends his choice and his
 * draws to the server. Both requests go out from plain functions below the class that redraw
 * nothing themselves: the widgets are filled by open and by the two registered events, so the
 * screen follows the controller's store and not the tap. The store has to hold SC_10450Data before
 * the page opens, or open stops before it draws the prizes or starts the countdown.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { Handler } from '@/core/utils/Handler';
import { fuhuaVo } from '@/draws/FuHua/fuhuaVo';
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type { Of } from '@/protocol/message';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ComSelect } from '@/ui/widgets/dialogs/ComSelect';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type { SC_10454 } from './Faxiang.messages';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';

declare module '@/layer/classes' {
  interface Classes {
    FaxiangGanwuView: typeof FaxiangGanwuView;
  }
}

const RULES = 3702;
/**
 * The fourteen cells of the ring and the grand prize. After 4 draws the label shows 15 - 4 = 11.
 */
const MOST_DRAWS = 15;
const GRAND = 1;
const RAYS = 241;
const GLEAMS = 242;

const store = () => FaxiangCtrl.gInst();

/** The page of the summon hall on which a ring of prizes is drawn, until the grand one comes. */
@registered
export class FaxiangGanwuView extends component<typeof Faxiang.FaxiangGanwuView>(
  'Faxiang',
  'FaxiangGanwuView',
) {
  readonly #untilMonday = new Countdown((seconds) => {
    this.timeLb.text = DateUtil.formatUsedTime2(seconds);
  });

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'faxiangBg3');
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
    this.giftBtn.onClick(() => ViewMgr.open(UIConstEnum.faxiang_ganwu_gift));
    this.chouBtn.onClick(draw);
    for (const effect of [this.effComp8, this.effComp9]) effect.setUIEff(RAYS);
    for (const effect of this.#gleams) effect.setUIEff(GLEAMS);
    this.addBtn.onClick(chooseGrand);
    this.exChangeBtn.onClick(chooseGrand);
  }

  open(): void {
    this.txt_qudaoyq.visible = fuhuaVo.gInst().isQudao();
    if (!store().SC_10450Data) return;
    this.#drawRing();
    this.#drawGrand();
    const [cost] = CommonUtils.makeItemListArr(store().drawCost);
    this.topItem.setData(UIConstEnum.faxiang_ganwu, Number(cost?.id));
    this.#untilMonday.startUntil(DateUtil.getNextMonday());
  }

  /**
   * Ends what open started; a running countdown would go on writing to the label of a closed page.
   */
  close(): void {
    this.topItem.close();
    this.#untilMonday.stop();
  }

  registerEvent(on: boolean): void {
    // The methods are passed as they are, with their owner beside them, so the call that registers
    // and the one that takes it back name the same function.
    GameWorld.control.register(on, MsgType.faxian_choujiang, this.#showDrawn, this);
    GameWorld.control.register(on, MsgType.faxian_choujiang_back, this.#drawGrand, this);
    ReddotMgr.registerEvent(on, ReddotEnum.faxiang_ganwu_choujaing, this.chouBtn.redImg);
    ReddotMgr.registerEvent(on, ReddotEnum.faxiang_ganwu_gift, this.giftBtn.redImg);
  }

  get #gleams() {
    return [
      ...[this.effComp0, this.effComp1, this.effComp2, this.effComp3],
      ...[this.effComp4, this.effComp5, this.effComp6],
    ];
  }

  /** A change of the bag comes without a prize. */
  #showDrawn(prize?: Of<typeof SC_10454>): void {
    if (!prize) return;
    this.#drawRing();
    this.#drawGrand();
  }

  #drawRing(): void {
    const cells = [
      ...[this.grid2, this.grid3, this.grid4, this.grid5, this.grid6, this.grid7, this.grid8],
      ...[this.grid9, this.grid10, this.grid11, this.grid12, this.grid13, this.grid14, this.grid15],
    ];
    // Grand rows are dropped first, because the remaining ones are matched with the cells by
    // position alone.
    const prizes = Object.values(Config.fxjc_618).filter(({ dw }) => dw !== GRAND);
    cells.forEach((cell, index) => {
      // A cell without a row falls back to an empty award and key 0 instead of failing on
      // undefined.
      const { award = [], key = 0 } = prizes[index] ?? {};
      const isDrawn = store().chouRewards.includes(key);
      cell.setData(CommonUtils.makeItemListArr(award)[0], isDrawn ? ClaimState.Taken : ClaimState.Idle);
    });
  }

  #drawGrand(): void {
    // Before a choice there is no row for chouSelectId, so this one test switches the centre
    // between the invitation to choose and the chosen prize.
    const form = Config.fx_618[store().chouSelectId];
    const [cost] = CommonUtils.makeItemListArr(store().drawCost);
    this.selectGro.visible = !form;
    this.grid1.visible = this.exChangeBtn.visible = !!form;
    if (form) {
      this.grid1.setData(ItemVo.create(form.item, form.sl));
      this.spineComp.setLiHui({ id: form.lihui });
    } else this.spineComp.clearData();
    CommonManager.setItemIconUrl(this.itemIcon, cost?.cfg?.icon ?? '');
    this.countLb.text = cost?.count;
    this.drawTimesLb.text = MOST_DRAWS - (store().SC_10450Data?.drawNum ?? 0);
  }
}

function draw(): void {
  // The choice is checked before the cost, so a player without a grand prize is told that first,
  // and CS_10453 goes out only when both conditions hold.
  if (!store().chouSelectId) ViewMgr.gInst().showTips('选择大奖后才可悟道');
  else if (CommonUtils.canPay(store().drawCost, true)) store().CS_10453();
}

/**
 * Serves both the first choice and an exchange. The dialog answers with an index into choices,
 * which becomes an item id and then a law form id, since chouSelectId is looked up among the forms
 * and not among the items.
 */
function chooseGrand(): void {
  const grand = Object.values(Config.fxjc_618).find(({ dw }) => dw === GRAND);
  const choices = CommonUtils.makeItemListArr(grand?.award ?? []);
  ComSelect.showByParame({
    title: '法相选择',
    itemArr: choices,
    longPress: true,
    onOK: Handler.create(null, (index: number) => {
      store().CS_10451(store().getfxIdByItemId(Number(choices[index]?.id)));
    }),
  });
}
