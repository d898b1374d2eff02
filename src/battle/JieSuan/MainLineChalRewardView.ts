/*
 * Frames the outcome of a battle and hosts the page of the system that fought. `open` keeps the
 * record in a field, which the buttons and `close` read later, so it has to run before them. The
 * inner page is left to `ResultPages`, while the background, the buttons and the best pet are set
 * here from the same record. The buttons leave by closing the screen's id with the view manager,
 * and `close` tells the rest of the game.
 */
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { YiShouSkinCtrl } from '@/pets/YiShouSkin/YiShouSkinCtrl';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { closeResult } from './closeResult';
import type * as JieSuan from './JieSuan.pkg';
import { ResultPages } from './ResultPages';
import type { ResultRecord } from './ResultRecord';
import { replay } from './replay';
import { nextTitleOf, WITH_OWN_BUTTONS, WITHOUT_REPLAY } from './resultButtons';

const RAYS = 151;
const PETALS = 152;
const TO_SHOP = 2;

/** Tells how a battle went, on the page of the system that fought. Closing it ends the battle. */
@OrvaneViewReg(UIConstEnum.MainLineChalReward, LayerType.tipsLayer)
export class MainLineChalRewardView extends component<typeof JieSuan.MainLineChalRewardView>(
  'JieSuan',
  'MainLineChalRewardView',
) {
  readonly pages = new ResultPages();
  #result!: ResultRecord;

  override onConstruct(): void {
    this.btn_huifang.on(UIEvent.CLICK, () => replay(this.#result));
    this.btn_tongji.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.ComStatisticView, this.#result));
    this.btn_close.on(UIEvent.CLICK, this.#leave, this);
    this.btn_next.on(UIEvent.CLICK, this.#goOn, this);
  }

  open(result: ResultRecord): void {
    this.#result = result;
    this.pages.show(this, result);
    this.#showOutcome(result);
    this.#showButtons(result);
    this.#showBest(result);
    const role = RoleCtrl.gInst().getRoleInfo();
    // Lowers the flag that `replay` raises before a battle is seen again, so that it does not
    // outlast the result of that battle.
    if (role) role.isHuifang = false;
    FightCtrl.gInst().removeTimeH();
  }

  close(): void {
    const { isWin, sysid } = this.#result;
    // Hides the page and brings its running pop-up tweens to their end before anybody is told that
    // the result is gone.
    this.pages.close();
    ViewMgr.close(UIConstEnum.buzhenFormation);
    GameWorld.control.notify(MsgType.mainlineGuajia_rewardViewClose);
    GameWorld.control.notify(MsgType.battle_result_close);
    // `isWin` decides here, not `isLost`: a victory page that tells of a defeat sends no such
    // message.
    if (!isWin) GameWorld.control.notify(MsgType.first_charge_fail);
    if (sysid === UIConstEnum.MainLineChalSpecificReward)
      GameWorld.control.notify(MsgType.first_charge_open, TO_SHOP);
  }

  override dispose(): void {
    // The pages were set up with this view as their host, so they go while it still stands.
    this.pages.destroy();
    super.dispose();
  }

  /**
   * `isLost` falls back to the opposite of `isWin`. A record with only `isWin: true` shows "won",
   * while `isWin: true, isLost: true` shows "lost" around the page for victories.
   */
  #showOutcome({ isWin, isLost = !isWin }: ResultRecord): void {
    CommonManager.setBg(this.img_winBg, 'jiesuanWinBg');
    CommonManager.setBg(this.img_lostBg, 'jiesuanLostBg');
    this.c1.selectedPage = isLost ? 'lost' : 'won';
    if (isLost) this.com_losttexiao.setUIEff(PETALS);
    else this.com_wintexiao.setUIEff(RAYS);
  }

  #showButtons({ sysid, failSysid, isWin, systemID }: ResultRecord): void {
    // A victory looks up `sysid` alone, a defeat both ids, since an entry for victories counts for
    // defeats too. A missing `failSysid` is skipped.
    const hasOwn = [sysid, isWin ? sysid : failSysid].some((id) => id && WITH_OWN_BUTTONS.includes(id));
    const isUsualDefeat = !isWin && failSysid === undefined;
    // The usual defeat page has no button to leave, so this one stays even if `sysid` is in the
    // list. Such a defeat shows "close" without "next"; with a listed `failSysid` both are hidden.
    this.btn_close.visible = !hasOwn || isUsualDefeat;
    this.btn_next.visible = !hasOwn;
    this.btn_next.title = nextTitleOf(systemID);
    this.btn_huifang.visible = this.btn_tongji.visible = !WITHOUT_REPLAY.includes(sysid);
  }

  /** The pet that did most damage, in the skin that it wears. */
  #showBest({ data }: ResultRecord): void {
    // There may be no best pet. Name and figure are then cleared, or a screen that opens again
    // would keep those of the battle before.
    const id = CommonUtils.getMVPInfoBySelf(data)?.gid;
    this.txt_lihuiName.text = id ? Config.yishou_209[id]?.name : '';
    if (id) this.img_lihui.setLiHui({ id, skinId: YiShouSkinCtrl.gInst().getWearSkinId(id) });
    else this.img_lihui.removeModel();
  }

  #goOn(): void {
    // Runs while the screen is still open and its record in place; only then does the screen
    // close.
    this.#result.againFunc?.();
    this.#leave();
  }

  #leave(): void {
    closeResult();
  }
}
