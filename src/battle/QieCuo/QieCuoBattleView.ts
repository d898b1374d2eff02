/*
 * Shows both duellists and lets the player share the battle to the world or cross-server channel.
 * The buttons are wired at construction, while open() fills in the heads and names and stores the
 * battle id that sharing sends later. Sharing and the close button both end in closeResult.
 * QieCuoFailView extends this class, so a change here reaches the lost duel too.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { closeResult } from '../JieSuan/closeResult';
import type * as Player from './Player.pkg';

/** A duel is won. The player can show it to others. */
@OrvaneViewReg(UIConstEnum.qiecuo_battle)
export class QieCuoBattleView extends component<typeof Player.QieCuoBattleView>(
  'Player',
  'QieCuoBattleView',
) {
  /**
   * Set by open() and read when a share button is pressed, since the handlers are attached before
   * a result is known.
   */
  #battleId = 0;

  override onConstruct(): void {
    this.btn_next.onClick(() => {
      this.group_chanel.visible = !this.group_chanel.visible;
    });
    this.btn_world.onClick(() => this.#share(ChatChannel.World));
    this.btn_kuafu.onClick(() => this.#share(ChatChannel.Cross));
    this.btn_close.onClick(closeResult);
  }

  open({ data }: ResultRecord): void {
    this.#battleId = data.battleUid;
    // btn_next toggles this group, so it is hidden again here in case an earlier opening left it
    // unfolded.
    this.group_chanel.visible = false;
    const role = RoleCtrl.gInst().getRoleInfo();
    if (role) this.headLeft.setData(role.icon, role.frame, role.level);
    this.nameLeftLb.text = role?.name;
    // Takes the last entry that is not the player's own: with the player first and 10003 second,
    // it finds 10003. Without role info no entry is excluded, so the last one is taken.
    const rival = data.battleResultStruct.findLast(({ playerId }) => playerId !== role?.heroId);
    if (rival) this.headRight.setData(rival.icon, rival.frame, detailsOf<{ level: number }>(data).level);
    this.nameRightLb.text = rival?.playerName;
  }

  /** A result stays as it is. */
  refresh(): void {}

  /**
   * The request goes out before the result closes; the channel is the only thing in which the two
   * share buttons differ.
   */
  #share(channel: ChatChannel): void {
    RoleCtrl.gInst().CS_197(this.#battleId, channel);
    closeResult();
  }
}
