/*
 * Shows what each claim yields, how often it can still be made, and the time until the reset.
 * `refresh` draws from the role's level band and the counts in JbpCtrl, on opening and again on
 * MsgType.jbp while registered. A tap checks the price, then the count, and sends the request; the
 * answer comes back through JbpCtrl, whose notice redraws the window.
 */
import { TeQuanType } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { component } from '@/layer/layout/component';
import { VipCtrl } from '@/player/Vip/VipCtrl';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { bandOf, CLAIMS, type Claim, yieldOf } from './bowl';
import type * as Jbp from './Jbp.pkg';
import { JbpCtrl } from './JbpCtrl';

const { jbp, meiri_tequan } = UIConstEnum;
const lit = (text: number | string) => `[color=#BBD970]${text}[/color]`;

/** The bowl that yields spirit stones a few times a day. */
@OrvaneViewReg(jbp, LayerType.tipsLayer)
export class JbpView extends component<typeof Jbp.JbpView>('Jbp', 'JbpView') {
  /**
   * The second callback starts the countdown anew, so an open window goes on counting after a
   * reset.
   */
  readonly #untilReset = new Countdown(
    (seconds) => {
      this.timeLb.title = `${DateUtil.formatUsedTime(seconds)} 后重置`;
    },
    () => this.#awaitReset(),
  );

  override onConstruct(): void {
    // `as const` keeps the literal type of the name, so the compiler knows which buttons can be
    // meant.
    for (const claim of CLAIMS) this[`claimBtn${claim}` as const].onClick(() => this.#claim(claim));
    this.privilegeBtn.onClick(() => {
      ViewMgr.close(jbp);
      ViewMgr.open(meiri_tequan);
    });
  }

  open(): void {
    this.privilegeBtn.visible = FuncOpenCtrl.gInst().isOpen(meiri_tequan);
    this.#awaitReset();
    this.refresh();
  }

  refresh(): void {
    const { level = 0, vipLevel = 0 } = RoleCtrl.gInst().getRoleInfo() ?? {};
    const band = bandOf(Object.values(Config.yqs_220), level);
    // Without role data the level is 0, below the first band, so the window keeps what it showed.
    if (!band) return;
    // An entry holds currency, id and count, so index 2 is the amount. It is drawn without the VIP
    // bonus, which the text below names apart.
    for (const claim of CLAIMS) this.#drawClaim(claim, yieldOf(band, claim)[0]?.[2] ?? 0);
    const bonus = VipCtrl.gInst().getTqCfgByLvAndType(vipLevel, TeQuanType.jbp)?.jtsz ?? 0;
    this.vipLb.text = `当前: 至尊等级${lit(vipLevel)}，产出 ${lit(`+${bonus}%`)}`;
    this.contentLb.text = `提升${lit('至尊')}等级，可提高每次灵石产出`;
  }

  close(): void {
    this.#untilReset.stop();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.jbp, this.refresh, this);
    ReddotMgr.registerEvent(on, ReddotEnum.jbp, this.claimBtn1.redImg);
  }

  #awaitReset(): void {
    this.#untilReset.startUntil(DateUtil.get8Hourse());
  }

  #drawClaim(claim: Claim, amount: number): void {
    const left = JbpCtrl.gInst().infoMap.get(claim) ?? 0;
    const button = this[`claimBtn${claim}` as const];
    this[`amountLb${claim}` as const].text = `x${amount}`;
    this[`usesLb${claim}` as const].text = `剩余:${left}`;
    // Grey is a sign alone: a tap still reaches `#claim`, which can then tell that nothing is
    // left.
    button.greyed = left === 0;
    // The paid buttons have `setCost` and show their price; the free one lacks it and carries a
    // word instead.
    if ('setCost' in button) button.setCost(rowIn(Config.yqlx_220, claim).cost);
    else button.title = left ? '领取' : '已领取';
  }

  /** What the player can't pay is told before that nothing is left. */
  #claim(claim: Claim): void {
    const cost = CommonUtils.makeItemListArr(rowIn(Config.yqlx_220, claim).cost);
    // The free claim has an empty cost and skips this check.
    if (cost.length && !CommonUtils.checkCost(cost, true)) return;
    if (JbpCtrl.gInst().infoMap.get(claim)) JbpCtrl.gInst().CS_30251(claim);
    else ViewMgr.gInst().showTips('无剩余次数');
  }
}
