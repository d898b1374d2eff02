/*
 * Presents the player and the opponent for three seconds, then starts the fight. Opening fills
 * both sides, the player's from the role data and the opponent's from the match stored in the Vo,
 * and starts the countdown. Its end merely closes the view, and closing is what sends the request,
 * so a tap and a timeout lead the same way.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';
import type { Duellist } from './DuelSide';

const SECONDS = 3;
const FIRST_FIGHT = 1;

/** Shows both sides of a match, whose first fight begins when it closes, whatever closes it. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_duiJue, LayerType.tipsLayer)
export class DianFengDuiJueDuiJueView extends component<typeof DianFengDuiJue.DianFengDuiJueDuiJueView>(
  'DianFengDuiJue',
  'DianFengDuiJueDuiJueView',
) {
  static readonly uiRes: readonly string[] = ['JieSuan'];

  /**
   * Only types the field; a real declaration here would create a new one and reset it after the
   * parent constructor.
   */
  declare base: ViewFguiBase;

  readonly #countdown = new Countdown(
    (seconds) => {
      this.txt_time.title = `${seconds}秒后自动进入战斗`;
    },
    () => this.base.closeView(),
  );

  override onConstruct(): void {
    this.com_my.side.selectedPage = 'own';
  }

  open(): void {
    this.base.maskClickLimit = 1;
    this.t0.play();
    this.#showPlayer();
    this.showOpponent();
    this.#countdown.start(SECONDS);
  }

  close(): void {
    this.t0.stop();
    // Stopped so that an early close leaves no timer to close the view a second time.
    this.#countdown.stop();
    this.fight();
  }

  protected showOwn(player: Duellist): void {
    this.com_my.setData(player, DianFengDuiJueVo.gInst().getMyScore());
  }

  protected showOpponent(): void {
    const opponent = DianFengDuiJueVo.gInst().getPipeiPlayer();
    // Without a stored opponent the side is left as it was.
    if (opponent?.base) this.com_enemy.setData(opponent.base, opponent.score);
  }

  protected fight(): void {
    // The controller holds back new match requests while this one is waiting.
    DianFengDuiJueCtrl.gInst().CG31769(FIRST_FIGHT);
  }

  #showPlayer(): void {
    const role = RoleCtrl.gInst().getRoleInfo();
    if (!role) return;
    // The names shift here: the role's icon becomes head, and its frame becomes headIcon.
    const { name, icon: head, frame: headIcon, level, modelId: model, totalStrendth: fight, vipLevel } = role;
    this.showOwn({ name, head, headIcon, level, model, fight });
    this.com_my.com_vip.title = `VIP${vipLevel}`;
    this.com_my.com_vip.visible = !CommonUtils.isIosHide();
  }
}
