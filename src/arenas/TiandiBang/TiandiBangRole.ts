/*
 * Draws one player's card for the arena and handles the two clicks on it. The view decides with
 * the mode whether the card is one of the best or an opponent, and the layout shows or moves the
 * parts accordingly. The role is kept, because both clicks need it later. A challenge puts this
 * role into the controller and then either fights at once or opens the formation first.
 */
import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenViewState } from '@/battle/BuZhen/BuzhenViewState';
import { Requests } from '@/core/ctrl/Requests';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { ArenaEnemyStrut, ArenaPlayerStrut } from './TiandiBang.messages';
import type * as TiandiBang from './TiandiBang.pkg';
import { TiandiBangCtrl } from './TiandiBangCtrl';
import { ticketsLeft } from './tickets';

/**
 * The values are used as page indexes of the layout's mode controller, so the order here must
 * match the order of its pages: best is 0, opponent is 1.
 */
export enum RoleMode {
  Best,
  Opponent,
}

const OWN_ZONE = 0;

/** One of the three best of the ladder, or an opponent on offer. */
export class TiandiBangRole extends component<typeof TiandiBang.TiandiBangRole>(
  'TiandiBang',
  'TiandiBangRole',
) {
  #role: ArenaPlayerStrut | ArenaEnemyStrut | null = null;

  override onConstruct(): void {
    this.cardBtn.onClick(this.#openCard, this);
    this.fightBtn.onClick(this.#challenge, this);
  }

  setData(role: ArenaPlayerStrut | ArenaEnemyStrut, mode: RoleMode): void {
    this.#role = role;
    // The arena view hides its cards at construction, so the first data brings the card out.
    this.visible = true;
    this.mode.selectedIndex = mode;
    this.nameLb.text = role.name;
    this.scoreLb.text = `积分：${role.score}`;
    this.power.lb.text = StringUtil.convertNumber(role.strength);
    // Only opponents carry a gain; for the three best the text is emptied.
    this.gainLb.text = 'addScore' in role ? `积分：+${role.addScore}` : '';
    if (Config.shezhi_210[role.model]) this.spineComp.setSetting({ id: role.model });
    else {
      console.log(`未找到设置id=>${role.model}`);
      // Without settings for the model the old figure is removed, or it would stand behind another
      // player's name.
      this.spineComp.removeModel();
    }
  }

  #openCard(): void {
    // Robots have no card to ask for, so a tip takes its place.
    if (this.#role?.isRobot) ViewMgr.gInst().showTips('神秘上仙，无法查看');
    else if (this.#role) RoleCtrl.gInst().CS_191(this.#role.rid, OWN_ZONE);
  }

  /** The result names whoever was chosen last: until the fight has come, nobody else is. */
  #challenge(): void {
    if (Requests.gInst().isWaiting(NProtoNum.CS_20203)) return;
    const ctrl = TiandiBangCtrl.gInst();
    // Checked only when fights are skipped, since that way the request goes out directly from
    // here.
    if (ctrl.isSkip && refusedInBattle()) return;
    // Set before either way of fighting: the request takes no argument, and the formation gets its
    // key from this field.
    ctrl.EnemyRole = this.#role as ArenaEnemyStrut;
    // Either a ticket or a free fight is enough. With no tickets and 1 free fight the challenge
    // goes on; with neither, only the tip appears.
    if (!ticketsLeft() && !ctrl.freeTimes) ViewMgr.gInst().showTips('挑战令不足');
    else if (ctrl.isSkip) ctrl.CS_20203();
    else {
      BuzhenCtrl.gInst().openBuzhenViewByType({
        buzhenType: BuzhenType.Arena,
        deploymentStatus: BuzhenViewState.attack,
        key: ctrl.EnemyRole.rid,
      });
    }
  }
}
