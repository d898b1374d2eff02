/*
 * Draws the offer one tier to a page and turns taps into purchases, claims and previews. Opening
 * builds the pages and draws them; turning a page or a first_charge notice draws again from the
 * controller's lists, so no progress is stored here. Order matters within a draw: the rewards come
 * first because they set buyCtrl, which the price step reads to start or stop the buy button's
 * effect.
 */
import { during } from '@/activities/container/during';
import { shi_wan } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { Config, type Row } from '@/tables/Config';
import { VIP_EXPERIENCE } from '@/tables/GoodsList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { Choice } from '@/ui/framework/view/Choice';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { gradeAt } from '@/ui/widgets/pets/petMarks';
import type * as FirstRecharge from './FirstRecharge.pkg';
import { DAYS, FirstRechargeCtrl } from './FirstRechargeCtrl';
import { offerPages } from './pages';

type Reward = Row<'shouc_228'>;

const { first_charge } = UIConstEnum;
const PETALS = 213;
const SHOW_FIGHT = 10001;
const MOST_LEVEL = 1000;
const BEST_GRADE = 4;
/** By the page's row. */
const REBATES = ['十倍返利', '五倍返利', '五倍返利', '五倍返利', '十倍返利'];

const offer = () => FirstRechargeCtrl.gInst();

/** Five tiers, each with a pet; the first one gives its rewards on three days. */
@OrvaneViewReg(first_charge, LayerType.tipsLayer)
@during(first_charge)
export class FirstRechargeView extends component<typeof FirstRecharge.FirstRechargeView>(
  'FirstRecharge',
  'FirstRechargeView',
) {
  /**
   * Empty until open runs, and #row depends on it.
   */
  #pages: readonly Reward[][] = [];
  readonly #page = new Choice(this, firstPage);

  override onConstruct(): void {
    this.leftBtn.onClick(() => this.#turn(-1));
    this.rightBtn.onClick(() => this.#turn(1));
    this.buyBtn.onClick(() => RoleCtrl.gInst().CS_135(this.#row.cz));
    this.claimBtn.onClick(this.#claim, this);
    this.previewBtn.onClick(this.#preview, this);
    this.tryBtn.onClick(() => GlobalCtrl.gInst().CS_707(shi_wan, Config.zdlx_011[SHOW_FIGHT]?.luxiang ?? 0));
    // A pet that is shown without a skin has no row in yspf_209, but #drawPet hides this button in
    // that case.
    this.skinBtn.onClick(() => GlobalCtrl.gInst().CS_707(shi_wan, Config.yspf_209[this.#row.zs1]?.lx ?? 0));
  }

  open(): void {
    this.#pages = offerPages();
    CommonManager.setItemIconUrl(this.vipIcon, VIP_EXPERIENCE);
    this.petals.setUIEff(PETALS);
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
    this.petals.clearSpineEff();
    this.buyBtn.clearEff();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.first_charge, this.#draw, this);
  }

  /** The row that stands for the page. */
  get #row(): Reward {
    // The rows of a tier share their product and pet, so one can stand for all. It has to be the
    // last, as REBATES is indexed from row 3, the last of the first tier. The cast relies on the
    // page being within range.
    return this.#pages[this.#page.value]?.at(-1) as Reward;
  }

  /**
   * No bounds are checked here: the method relies on #draw hiding the arrow that would lead out of
   * range.
   */
  #turn(by: number): void {
    this.#page.value += by;
    this.#draw();
  }

  #draw(): void {
    const place = this.#page.value;
    const page = this.#pages[place] ?? [];
    this.leftBtn.visible = place > 0;
    // The player can look one tier beyond what he has bought.
    this.rightBtn.visible = place < Math.min(this.#pages.length - 1, offer().rechargeIds.length);
    // Each dot covers all pages on its side, not just the next one, so a reward several pages away
    // still shows the direction.
    this.leftBtn.redImg.visible = this.#pages.slice(0, place).some(isWaiting);
    this.rightBtn.redImg.visible = this.#pages.slice(place + 1).some(isWaiting);
    // Only the first tier has more than one row, which tells the two kinds of page apart.
    if (page.length > 1) this.#drawDays(page);
    else this.#drawTier();
    this.#drawPet();
    this.#drawPrice();
  }

  #drawDays(days: readonly Reward[]): void {
    const { getList, rechargeIds } = offer();
    const { openDays } = GlobalCtrl.gInst();
    // The state comes from the claim and the day alone. On the first day an unbought tier
    // therefore shows day 1 as ready, and the card itself answers the tap with a tip.
    const states = days.map(({ ID }) => claimState(getList.includes(ID), openDays >= ID));
    [this.day0, this.day1, this.day2].forEach((card, index) => {
      const day = days[index];
      if (day) card.setData(day, states[index] ?? ClaimState.Idle);
    });
    const isBought = rechargeIds.includes(this.#row.cz);
    const isOver = states.every((state) => state === ClaimState.Taken);
    this.c1.selectedPage = 'days';
    // Claimed wins over bought. With days 1 and 2 taken and day 3 to come, the page is still
    // 'claim' but has no dot, and a tap names the day to come back.
    this.buyCtrl.selectedPage = isOver ? 'claimed' : isBought ? 'claim' : 'buy';
    this.claimBtn.checkNotice = isBought && states.includes(ClaimState.Ready);
  }

  #drawTier(): void {
    const { getList, rechargeIds } = offer();
    const { ID, cz, reward1 } = this.#row;
    const [first, ...others] = CommonUtils.makeItemListArr(reward1);
    this.c1.selectedPage = 'tier';
    this.grid.setData(first);
    this.rewardList.show(others, (cell, item) => cell.setData(item));
    if (getList.includes(ID)) this.buyCtrl.selectedPage = 'claimed';
    else this.buyCtrl.selectedPage = rechargeIds.includes(cz) ? 'claim' : 'buy';
    // This may stay true after the claim, since the button is hidden by then.
    this.claimBtn.checkNotice = rechargeIds.includes(cz);
  }

  #drawPet(): void {
    const { zs1, ID } = this.#row;
    // zs1 names either a skin or a pet. A match here means a skin, whose dyys leads to the pet;
    // without one, zs1 is the pet itself.
    const skin = Config.yspf_209[zs1];
    const pet = Config.yishou_209[skin?.dyys ?? zs1];
    this.skinBtn.visible = skin !== undefined;
    this.spineComp.setData(skin ? { id: skin.dyys, skinId: skin.ID } : { id: zs1 });
    // One character to a line, as the label is tall and narrow. Spreading the string, unlike
    // splitting it by index, keeps surrogate pairs whole.
    this.nameLb.text = [...(pet?.name ?? '')].join('\n');
    // Rows 3 to 7 give entries 0 to 4. The index goes by row and not by page, because offerPages
    // moves the last tier to third place. The break after the first 倍 spreads the text over two
    // lines.
    this.rebateLb.text = REBATES[ID - DAYS]?.replace('倍', '倍\n');
    // Grades above 4 are drawn as 4, and a pet that isn't found as 0.
    this.qdImg.url = gradeAt(Math.min(BEST_GRADE, pet?.qiangdu ?? 0));
    this.jobLb.text = pet?.dingwei;
    drawStars(this.starList, pet?.star ?? 0);
  }

  #drawPrice(): void {
    const { cz } = this.#row;
    this.buyBtn.title = `${CommonUtils.getPrice(cz)}元购买`;
    this.vipLb.text = `+${CommonUtils.getVipExp(cz)}`;
    if (this.buyCtrl.selectedPage === 'buy') this.buyBtn.playEff();
    else this.buyBtn.clearEff();
  }

  #claim(): void {
    const { cz } = this.#row;
    // Takes one claimable row of the tier, so two waiting days need two taps. If there is none,
    // the tip names the next day: on open day 2 with rows 1 and 2 taken it says day 3.
    const first = Object.values(Config.shouc_228).find((row) => row.cz === cz && offer().isClaimable(row));
    if (!first) ViewMgr.gInst().showTips(`第${GlobalCtrl.gInst().openDays + 1}天可领取`);
    else offer().CS_21501(offer().actVo_21500?.actId ?? 0, first.ID);
  }

  #preview(): void {
    const { zs1 } = this.#row;
    // A skin is traced back to its pet first. The pictorial then gets that pet at its highest star
    // and at level 1000, whatever the player owns.
    const vo = YiShouVo.create(Config.yspf_209[zs1]?.dyys ?? zs1);
    Object.assign(vo, { star: vo.cfgMaxStar, lev: MOST_LEVEL });
    offer().openTujian = true;
    ViewMgr.close(first_charge);
    ViewMgr.open(UIConstEnum.yishou_tujian_info, { vo, camp: vo.cfg?.zhenying, isMax: true });
  }
}

/** Where something can be claimed, or else the next tier to buy. */
function firstPage(): number {
  // Builds the pages anew instead of reading #pages, so the result doesn't depend on open having
  // run.
  const pages = offerPages();
  // If the dot is lit but no page has a claimable row, findIndex gives -1, which becomes the first
  // page.
  if (ReddotMgr.getValue(first_charge)) return Math.max(0, pages.findIndex(isWaiting));
  // Counts the purchases, not which tiers they were: one purchase leads to the second page, and
  // five give min(5, 4), the last page.
  return Math.min(offer().rechargeIds.length, pages.length - 1);
}

const isWaiting = (page: readonly Reward[]) => page.some((row) => offer().isClaimable(row));
