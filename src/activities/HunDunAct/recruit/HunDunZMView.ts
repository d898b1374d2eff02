/*
 * Runs the recruiting page: the pet of the chosen prize, the prices of one draw and of ten, the
 * draws still to go and the leader of the ranking. Opening stores the activity first, because the
 * countdown, the terms and the pet's offset read it, then fills the bubbles and calls #show. The
 * same #show is registered for hundunAct_update, so the outcome of a draw or a new choice reaches
 * the page through the store.
 */
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { shi_wan } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { ItemVo } from '@/core/items/ItemVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import type { GoodsList } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { termText } from '../../container/termText';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';
import { showBest } from '../showBest';
import { showCall } from '../showCall';
import { petOf } from './petOf';

const RULES = 3602;
/**
 * The constant row whose first `other` entry lists the item ids for the bubbles, from pao0 to
 * pao4.
 */
const FLOATING = 212_804;
/**
 * The type that CS_23501 carries: the zone takes 2 as ten draws and any other number as one.
 */
const [ONCE, TEN_TIMES] = [1, 2];

const store = () => HunDunActCtrl.gInst();

/** Recruits the period's pet: what else can be drawn floats about it. */
@panel(UIConstEnum.hundun_zhaohuan)
export class HunDunZMView extends component<typeof HunDunAct.HunDunZMView>('HunDunAct', 'HunDunZMView') {
  #activity!: CustomActVo;
  /**
   * The pet on the stage now, or 0 for none.
   */
  #pet = 0;
  readonly #left = new Countdown(() => {
    this.timeLb.title = termText(this.#activity, '剩余时间：');
  });

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'hundun_1');
    // The terms are read at the click, since no activity is known yet while the view is being
    // constructed.
    this.btn1.onClick(() => this.#draw(ONCE, this.#terms?.dcdj));
    this.btn10.onClick(() => this.#draw(TEN_TIMES, this.#terms?.sldj));
    this.rankBt.onClick(() => ViewMgr.open(UIConstEnum.hundun_zhaohuan_rank, this.#activity));
    this.changeBt.onClick(() => ViewMgr.open(UIConstEnum.hundun_zhaohuan_change));
    this.swBt.onClick(() => GlobalCtrl.gInst().CS_707(shi_wan, this.#terms?.video ?? 0));
    this.helpBt.onClick(() => RuleView.showRule(RULES));
  }

  open(activity: CustomActVo): void {
    this.#activity = activity;
    // Stays hidden until #showTerms has counted the prizes; without a state #show returns before
    // that.
    this.changeBt.visible = false;
    this.#left.startUntil(activity.endTime);
    this.#fillBubbles();
    this.#show();
  }

  close(): void {
    this.#left.stop();
    this.spineComp.clearData();
    // Without this, opening again with the same pet would end early in #showPet and leave the
    // cleared spine empty.
    this.#pet = 0;
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.hundunAct_update, this.#show, this);
  }

  /**
   * Undefined for a period that has no row, so the readers use a fallback.
   */
  get #terms() {
    return Config.hdzh_258[this.#activity.qishu];
  }

  #fillBubbles(): void {
    const [items = []] = CommonUtils.getConstCfg(FLOATING)?.other ?? [];
    fillParts([this.pao0, this.pao1, this.pao2, this.pao3, this.pao4], items, ({ grid }, item) =>
      grid.setData(ItemVo.create(item, 1)),
    );
  }

  #show(): void {
    const { data23550: state } = store();
    if (!state) return;
    // Nobody in the ranking gives rank 0, which makes showBest get null and show the empty place.
    const { rank = 0, num = 0 } = state.drawRank ?? {};
    this.#showPet(petOf(state.selectId));
    this.#showTerms();
    this.numLb.text = state.next;
    showBest(this, rank > 0 ? state.drawRank : null, `招募${num}次`);
  }

  /** The one that stands there already stays. */
  #showPet(pet: number): void {
    const row = Config.yishou_209[pet];
    if (!row || pet === this.#pet) return;
    this.#pet = pet;
    // The offset belongs to the period, not to the chosen pet, so it is the same for each prize of
    // the pool.
    const [posX, posY] = Config.hdzhzs_258[this.#activity.qishu]?.py2 ?? [];
    this.spineComp.setData({ id: pet, posX, posY });
    showCall(this, pet);
    this.nameLb.text = row.name;
    CommonManager.setHeroHeadUrl(this.head1, row.head);
  }

  #showTerms(): void {
    const { dcdj = [], sldj = [], jc = 0 } = this.#terms ?? {};
    showPrice(this.itemIcon0, dcdj);
    showPrice(this.itemIcon1, sldj);
    // A pool with a single grand prize leaves nothing to change to, so the button shows from two
    // upwards.
    this.changeBt.visible = store().getDjCfgData(jc).length > 1;
  }

  /** Only the first price is asked for; the server knows the others. */
  #draw(type: number, cost: GoodsList = []): void {
    if (CommonUtils.canPay(cost.slice(0, 1), true)) store().CS_23501(this.#activity.qishu, type);
  }
}

/**
 * Shows the icon of the first item alone, even where a price lists several.
 */
function showPrice(icon: UILoader, cost: GoodsList): void {
  const [item] = CommonUtils.makeItemListArr(cost);
  CommonManager.setItemIconUrl(icon, item?.cfg?.icon ?? '');
}
