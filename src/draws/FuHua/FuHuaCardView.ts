/*
 * Shows the pets of one hatch as cards that turn one after the other, and halts for a portrait
 * after each of the best. Opening resets everything, loads the result and starts #turnNext, which
 * calls itself at the end of each turn until a best pet hands over to #showPortrait. When that
 * portrait closes, an event leads to #goOn, which takes up the cards again or shows the next
 * portrait. #next and #portraits hold the progress that these methods share, and #hurry jumps to
 * the end of the cards by changing the former. Changes in the bag only redraw costs and gains and
 * leave the cards alone.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { afterBattle } from '@/core/server/afterBattle';
import { fightType } from '@/core/server/fightType';
import { findInstance } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { FiveQianChouVo } from '../QianChou/FiveQianChouVo';
import type { comfuhuaCard } from './comfuhuaCard';
import { Constant } from './constants';
import { drawnCards, offerExchange } from './drawnCards';
import type { RewardStruct } from './FuHua.messages';
import type * as FuHua from './FuHua.pkg';
import { costsOf, hatchPrice } from './hatchPrice';
import { IncubationType } from './IncubationType';
import { requestHatch } from './requestHatch';

const MANY = 10;
const BEST = 5;
const RELEASED = 3;
const NEEDED = '{1}';
const GAINED = 'X{1}';

/**
 * The numbers serve as page indexes of the controller c2, so the order of the members has to match
 * its pages.
 */
enum Extras {
  None,
  OfHatching,
  AndOfReleasing,
}

/** What has been drawn, card by card. The best pets are greeted with their portraits. */
@OrvaneViewReg(UIConstEnum.fuhuaCard, LayerType.tipsLayer)
export class FuHuaCardView extends component<typeof FuHua.FuHuaCardView>('FuHua', 'FuHuaCardView') {
  /**
   * Only declared for the type checker; a normal field would be set to undefined on construction
   * and could overwrite what the framework has put there.
   */
  declare base: ViewFguiBase;
  #type = IncubationType.Advanced;
  #drawn: RewardStruct[] = [];
  /** The place of the next card to turn. */
  #next = 0;
  /** The best pets, until their portraits have been shown. */
  #portraits: RewardStruct[] = [];

  /** Over a battle it would hide the result. */
  static checkOpen(type: IncubationType): boolean {
    // During a fight the view refuses to open and books the same opening for the end of the
    // battle, so the result is put off and not lost.
    const isFighting = fightType() > 0;
    if (isFighting) afterBattle(() => ViewMgr.open(UIConstEnum.fuhuaCard, type));
    return !isFighting;
  }

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'fuhuaBg0');
    this.BlackBg.onClick(this.#hurry, this);
    this.btn_sure.onClick(leave);
    // Type and count are read at the moment of the click, so the button repeats whichever result
    // is shown at that time.
    this.btn_zhao10.onClick(() => requestHatch(this.#type, this.#count));
  }

  open(type: IncubationType): void {
    this.base.maskClickLimit = 1;
    // Comes before the new result is stored, because it empties the lists and sets #next to 0.
    this.#clear();
    this.#type = type;
    this.#drawn = drawnCards(type);
    // Holds the same objects as #drawn, which #turnNext relies on when it looks a pet up with
    // includes. Draws of the event greet nobody.
    this.#portraits = this.#isOfEvent ? [] : this.#drawn.filter((pet) => starsOf(pet) === BEST);
    this.c1.selectedIndex = Number(this.#count === MANY);
    // Every card gets its pet while still covered; turning later only reveals it.
    for (const [place, pet] of this.#drawn.entries()) this.#cards[place]?.cover(kindOf(pet));
    this.btn_sure.visible = this.btn_zhao10.visible = this.com_cost.visible = !this.#isOfEvent;
    this.txt_kongbaicolse.visible = this.#isOfEvent;
    this.btn_zhao10.title = `再招${this.#count}次`;
    this.refresh();
    this.#turnNext();
  }

  refresh(): void {
    if (this.#isOfEvent) {
      this.c2.selectedIndex = Extras.None;
      return;
    }
    // Only the first cost is shown. Since bag updates call this method too, the amount owned stays
    // current while the view is open.
    const [price] = hatchPrice(this.#type, this.#count).costs;
    if (price) this.com_cost.setData(price, NEEDED, true);
    this.#drawExtras();
  }

  close(): void {
    // #type survives the reset, so the exchange is offered for the kind that was just shown.
    this.#clear();
    offerExchange(this.#type);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.msg_bag_item_update, this.refresh, this);
    GameWorld.control.register(on, MsgType.fuhua_lihuiViewClose, this.#goOn, this);
  }

  get #isOfEvent(): boolean {
    return FiveQianChouVo.gInst().isFiveQianchouType(this.#type);
  }

  get #count(): number {
    // Only a result of exactly one card counts as 1. Three cards give 10, and so do ten, which
    // selects the grid as well as the price and the title of the repeat button.
    return this.#drawn.length === 1 ? 1 : MANY;
  }

  get #cards(): comfuhuaCard[] {
    return this.#count === 1 ? [this.img_oneCard] : this.#grid;
  }

  get #grid(): comfuhuaCard[] {
    return [
      ...[this.img_card0, this.img_card1, this.img_card2, this.img_card3, this.img_card4],
      ...[this.img_card5, this.img_card6, this.img_card7, this.img_card8, this.img_card9],
    ];
  }

  /** A new result may come while the former one is still on its way. */
  #clear(): void {
    // The lists are emptied before the portrait is closed. Should its closing be announced at
    // once, #goOn finds neither a card nor a portrait and does nothing.
    this.#drawn = [];
    this.#portraits = [];
    this.#next = 0;
    ViewMgr.close(UIConstEnum.fuhuaCardLiHui);
    // Covers the large card and all ten small ones, because the next result may use the other
    // page.
    for (const card of [this.img_oneCard, ...this.#grid]) card.cover();
  }

  #turnNext(): void {
    const pet = this.#drawn[this.#next];
    if (!pet) return;
    this.#cards[this.#next]?.turn(() => {
      // Counted before the portrait opens, so #goOn continues with the following card and does not
      // turn this one again.
      this.#next++;
      if (!this.#portraits.includes(pet)) this.#turnNext();
      else this.#showPortrait();
    });
  }

  #showPortrait(): void {
    // Taking the pet out of the list ensures that it is greeted once, also when #hurry comes in
    // between. With an empty list nothing opens.
    const pet = this.#portraits.shift();
    if (pet) ViewMgr.open(UIConstEnum.fuhuaCardLiHui, pet);
  }

  /** After a portrait: with the next card, or with the next portrait when all cards have turned. */
  #goOn(): void {
    if (this.#next < this.#drawn.length) this.#turnNext();
    else this.#showPortrait();
  }

  get isTurned(): boolean {
    // #next is also the number of cards already turned; with no result at all this is true as
    // well.
    return this.#next >= this.#drawn.length;
  }

  /** A tap of the tutorial: nothing that has been drawn is passed over. Whether there was still something to see. */
  seeMore(): boolean {
    // Does one step per call: closes a standing portrait, or else turns the remaining cards. False
    // means that nothing was left and the view itself may be closed.
    const { fuhuaCardLiHui } = UIConstEnum;
    const isGreeting = ViewMgr.gInst().isShowById(fuhuaCardLiHui);
    if (isGreeting) ViewMgr.close(fuhuaCardLiHui);
    else if (!this.isTurned) this.#hurry();
    else return false;
    return true;
  }

  /** A tap turns all cards at once, and the next one closes. */
  #hurry(): void {
    if (this.isTurned) {
      leave();
      return;
    }
    // Set to the end first, so that a closed portrait leads to the next portrait and not back to a
    // card. The slice below then covers the drawn cards only: with three pets, three of the ten
    // places show a face.
    this.#next = this.#drawn.length;
    for (const card of this.#cards.slice(0, this.#next)) card.showFace();
    this.#showPortrait();
  }

  #drawExtras(): void {
    const [extra] = costsOf(rowIn(Config.fuhua_211, this.#type).wupin, this.#count);
    // Pets of three stars count only if they are converted at once. If one pet yields 5 and two
    // such pets were drawn, the view shows a gain of 10.
    const released = releasesThemselves() ? this.#drawn.filter((pet) => starsOf(pet) === RELEASED).length : 0;
    const [gain] = CommonUtils.getConstItems(Constant.GainOfAPet);
    if (extra) this.cost.setData(extra, GAINED, true);
    if (gain) this.fenjcost.setData(Object.assign(gain, { count: gain.count * released }), GAINED, true);
    if (extra) this.c2.selectedIndex = released ? Extras.AndOfReleasing : Extras.OfHatching;
    else this.c2.selectedIndex = Extras.None;
  }
}

const leave = () => ViewMgr.close(UIConstEnum.fuhuaCard);

function kindOf(pet: RewardStruct | undefined): number | undefined {
  return pet?.item?.configId;
}

function starsOf(pet: RewardStruct): number {
  // A pet without an item or without a row in the table has 0 stars, so it is neither greeted nor
  // counted as released.
  return Config.yishou_209[kindOf(pet) ?? 0]?.star ?? 0;
}

/** The conversion hub takes pets of three stars at once. */
function releasesThemselves(): boolean {
  // Without an instance of the controller the answer is no.
  return Boolean(findInstance('FuSangShuCtrl')?.fenjieSt);
}
