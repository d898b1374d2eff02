/*
 * Shows the outcome of a match and decides what follows it. Opening unpacks the fight details,
 * fills both sides and, if the pass is bought, starts a five second countdown. When that runs out,
 * the view asks for the next opponent if the player is still at the battle, and otherwise just
 * closes the result.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { isAtBattle } from '@/battle/Fight/isAtBattle';
import { closeResult } from '@/battle/JieSuan/closeResult';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { isCovered } from '@/ui/framework/view/isCovered';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';
import { DianFengDuiJueCtrl } from './DianFengDuiJueCtrl';
import { DianFengDuiJueVo } from './DianFengDuiJueVo';
import type { FightDetails } from './MatchPlayback';
import { FIRST_SCORE } from './tiers';

const SECONDS = 5;
const WON = 1;

/** A match is over; with the pass's paid track the next one follows by itself. */
@OrvaneViewReg(UIConstEnum.DianFengDuiJue_jiesuan)
export class DianFengDuiJueJieSuanView extends component<typeof DianFengDuiJue.DianFengDuiJueJieSuanView>(
  'DianFengDuiJue',
  'DianFengDuiJueJieSuanView',
) {
  readonly #countdown = new Countdown(
    (seconds) => {
      // Away from the battle no match will follow, so the text promising one is blanked.
      this.txt_time.text = isAtBattle() ? `${seconds}秒后自动匹配` : '';
    },
    () => {
      // While something lies over the next button the wait begins again with five full seconds, so
      // the player is not pulled into a match from behind another window.
      if (isCovered(this.btn_next)) this.#countdown.start(SECONDS);
      else if (isAtBattle()) this.#goOn();
      else closeResult();
    },
  );

  override onConstruct(): void {
    this.btn_sure.onClick(closeResult);
    this.btn_next.onClick(this.#goOn, this);
  }

  open({ data }: ResultRecord): void {
    this.#showMatch(detailsOf<FightDetails>(data));
    // Missing pass data counts as not bought, which hides the text and starts no countdown.
    const isAutomatic = DianFengDuiJueVo.gInst().getInfo().topOderData?.buy === 1;
    this.txt_time.visible = isAutomatic;
    if (isAutomatic) this.#countdown.start(SECONDS);
  }

  close(): void {
    this.#countdown.stop();
  }

  /** They pop in one after the other. */
  getAniNodes(): UIObject[] {
    const { com_myhead, txt_myname, com_mydw, com_enemyhead, txt_enemyname, com_enemydw } = this;
    return [com_myhead, txt_myname, com_mydw, com_enemyhead, txt_enemyname, com_enemydw];
  }

  /**
   * Every field may be absent: no score leaves the player's tier untouched, and the opponent's
   * falls back to FIRST_SCORE.
   */
  #showMatch({ score, enemy_score, final_result, enemy }: Partial<FightDetails>): void {
    if (score) this.com_mydw.setData(score);
    this.com_enemydw.setData(enemy_score || FIRST_SCORE);
    // Anything but 1, a missing result included, shows as lost; the opponent's page is the mirror
    // of the player's.
    const isWon = final_result === WON;
    this.myCtrl.selectedPage = isWon ? 'won' : 'lost';
    this.enemyCtrl.selectedPage = isWon ? 'lost' : 'won';
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) this.com_myhead.setData(role.icon, role.frame);
    this.txt_myname.text = role?.name;
    if (enemy) this.com_enemyhead.setData(enemy.icon, enemy.frame);
    this.txt_enemyname.text = enemy?.name;
  }

  #goOn(): void {
    // The stored replay is dropped before a new match is asked for, as the main view does too.
    DianFengDuiJueVo.gInst().clearDFDJHuiFang();
    DianFengDuiJueCtrl.gInst().CG31767();
    closeResult();
  }
}
