/*
 * Shows a held seat with its team, its pay and the loot, and leads from there to the deployment
 * for the rob. The message of the server stays in pData, while the holder is looked up afresh in
 * SanHuangCtrl whenever he is needed. A timer redraws the remaining time each second and closes
 * the view once the holder is gone or his time is up. A rob passes the check of the protected
 * minutes first, and then hands the seat and the choice to take it over to BuzhenCtrl.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { DateUtil } from '@/core/time/DateUtil';
import { MINUTE } from '@/core/time/duration';
import { EverySecond } from '@/core/time/EverySecond';
import { ServerTime } from '@/core/time/ServerTime';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type { PlaceInfo, SC_10254 } from './SanHuang.messages';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangCtrl } from './SanHuangCtrl';
import { kindOf, payOf, seatFigure } from './seats';

const ctrl = () => SanHuangCtrl.gInst();

/** Who holds a seat, and what there is to gain, before the player robs him. */
@OrvaneViewReg(UIConstEnum.sanhuang_challenge, LayerType.tipsLayer)
export class SanHuangChallengeView extends component<typeof SanHuang.SanHuangChallengeView>(
  'SanHuang',
  'SanHuangChallengeView',
) {
  /**
   * Stays null until open has run; refresh and the rob do nothing without it.
   */
  pData: SC_10254 | null = null;
  readonly #everySecond = new EverySecond(() => this.#showTime());

  /** The holder may have left meanwhile. */
  static checkOpen({ hid }: SC_10254): boolean {
    // The answer of the server takes a while, so the hid is checked against the rooms as they are
    // known now.
    const isHeld = ctrl().getRoleInfo(hid) !== undefined;
    if (!isHeld) ViewMgr.gInst().showTips('对方已离开席位');
    return isHeld;
  }

  override onConstruct(): void {
    this.gouBtn.onClick(this.#choose, this);
    this.lueBtn.onClick(this.#rob, this);
  }

  open(data: SC_10254): void {
    // The choice made for an earlier seat must not carry over to this one.
    this.gouBtn.selected = false;
    this.pData = data;
    CommonManager.setBg(this.bg.picture, 'sanhuangBg1');
    // The constant holds a range in hundredths of a percent, and its middle is shown: 3000 and
    // 5000 give 4000, thus 40%. Without a constant it reads 0%.
    const [from = 0, to = 0] = CommonUtils.getConstCfg(Constant.RobbedShare)?.other[0] ?? [];
    const share = `[color=#0b6000]${(from + to) / 2 / 100}%[/color]`;
    this.contentLb.text = `掠夺成功将终止对方问道,并获得其${share}的累计问道奖励`;
    // Has its counterpart in close; without that the timer would go on and close a view that is no
    // longer open.
    this.#everySecond.start();
    this.refresh();
  }

  refresh(): void {
    const { pData, holder } = this;
    if (!pData || !holder) return;
    this.c1.selectedIndex = kindOf(pData.placeIndex);
    this.list.show(pData.showTeamStrut, (cell, { gid, starLevel, skinId }) => {
      cell.setData(YiShouVo.create(gid), starLevel, skinId);
    });
    this.nameLb.text = holder.name;
    this.power.lb.text = StringUtil.convertNumber(holder.strength, 1);
    this.#showTime();
    // The gains are filled in only if seatFigure reports success for the holder's model.
    if (seatFigure(this.spineComp1, holder.modelId)) this.#showGains(pData);
  }

  close(): void {
    this.#everySecond.stop();
  }

  /** Each time the room comes anew, so does its seat. */
  get holder(): PlaceInfo | undefined {
    // SC_10252 and SC_10274 put new seat objects in place of the old ones. A kept reference would
    // no longer be counted down by the controller, and its time would stand still.
    return ctrl().getRoleInfo(this.pData?.hid);
  }

  /**
   * The first two labels give the pay per period, such as 20/10分钟, the last two what the holder
   * has gathered so far. Fractions are rounded up, so 12.3 shows as 13.
   */
  #showGains({ placeIndex, meritValue, itemNum }: SC_10254): void {
    const [merit, item] = payOf(placeIndex);
    for (const icon of [this.item1, this.item3]) CommonManager.setItemIconUrl(icon, merit?.cfg?.icon ?? '');
    for (const icon of [this.item2, this.item4]) CommonManager.setItemIconUrl(icon, item?.cfg?.icon ?? '');
    this.lb1.text = `${merit?.count}/${ctrl().wendaoCd}分钟`;
    this.lb2.text = `${item?.count}/${ctrl().wendaoCd}分钟`;
    this.lb3.text = Math.ceil(meritValue);
    this.lb4.text = Math.ceil(itemNum);
  }

  #showTime(): void {
    // A holder who has left counts as one without time, so both cases close the view.
    const left = this.holder?.leftTime ?? 0;
    if (left > 0) this.timeLb.title = DateUtil.formatUsedTime(left);
    else ViewMgr.close(UIConstEnum.sanhuang_challenge);
  }

  /** Who has no time left today can't take the seat. */
  #choose(): void {
    // The click has already set the tick, so a refusal has to take it back.
    if (ctrl().sanhuangData.totalLeftTime > 0) return;
    this.gouBtn.selected = false;
    ViewMgr.gInst().showTips('今日已无问道时长，无法占领位置');
  }

  #rob(): void {
    const { pData, holder } = this;
    if (!pData || !holder) return;
    const safe = CommonUtils.getConstNum(Constant.SafeMinutes);
    // With 5 safe minutes a seat begun at 12:00:00 is refused up to 12:04:59 and can be robbed
    // from 12:05:00 on. Server time is used because startTime is measured by it too.
    if (holder.startTime + safe * MINUTE > ServerTime.gInst().serverTime) {
      ViewMgr.gInst().showTips(`开始问道${safe}分钟内不可被掠夺`);
      return;
    }
    const { roomId, placeIndex, hid } = pData;
    // The seat, its holder and the tick travel along as arguments, so this view can close before
    // the battle begins.
    BuzhenCtrl.gInst().openBuzhenViewByType({
      buzhenType: BuzhenType.sanhuang,
      deploymentStatus: BuzhenViewState.attack,
      agrs: { roomId, placeIndex, hid, select: this.gouBtn.selected },
      key: hid,
    });
    ViewMgr.close(UIConstEnum.sanhuang_challenge);
  }
}
