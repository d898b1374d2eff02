import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';

const SECONDS = 3;
const FIRST_FIGHT = 1;

/** Shows both sides of a match, whose first fight begins when it closes. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_duiJue, LayerType.tipsLayer)
export class DianFengDuiJueDuiJueView extends component<typeof DianFengDuiJue.DianFengDuiJueDuiJueView>(
  'DianFengDuiJue',
  'DianFengDuiJueDuiJueView',
) {
  static readonly uiRes = ['JieSuan'];

  declare base: ViewFguiBase;

  readonly #countdown = new Countdown(
    (seconds) => {
      this.txt_time.title = `${seconds}秒后自动进入战斗`;
    },
    () => ViewMgr.close(UIConstEnum.DianFengDuiJue_duiJue),
  );

  override onConstruct(): void {
    this.com_my.side.selectedPage = 'own';
  }

  open(): void {
    this.base.maskClickLimit = 1;
    this.t0.play();
    this.#showOwn();
    const opponent = DianFengDuiJueVo.gInst().getPipeiPlayer();
    if (opponent?.base) this.com_enemy.setData(opponent.base, opponent.score);
    this.#countdown.start(SECONDS);
  }

  close(): void {
    this.t0.stop();
    this.#countdown.stop();
    DianFengDuiJueCtrl.gInst().CG31769(FIRST_FIGHT);
  }

  #showOwn(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (!role) return;
    const { name, icon: head, frame: headIcon, level, modelId: model, totalStrendth: fight, vipLevel } = role;
    this.com_my.setData({ name, head, headIcon, level, model, fight }, DianFengDuiJueVo.gInst().getMyScore());
    this.com_my.com_vip.title = `VIP${vipLevel}`;
    this.com_my.com_vip.visible = !CommonUtils.isIosHide();
  }
}
