/*
 * Sends the player's requests for the hunt and takes in the server's messages. Each handler first
 * changes ZongzuLieYaoVo, then works out the red dots that depend on the change, if there are any,
 * and last notifies the views, which read the new state from there. That order matters, since
 * listeners get no data with the event.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './ZongZuLieYao.messages';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

declare module '@/layer/classes' {
  interface Classes {
    ZongzuLieYaoCtrl: typeof ZongzuLieYaoCtrl;
  }
}

/** The cave hunt: the members of a guild bring down bosses together, stage by stage. */
@controller
export class ZongzuLieYaoCtrl extends CtrlBase<typeof messages> {
  /** Asks for the whole hunt. */
  CG30101(): void {
    this.sendSocket(NProtoNum.CS_30101);
  }

  /** Opens a box of a boss. */
  CG30103(id: number, index: number): void {
    this.sendSocket(NProtoNum.CS_30103, { id, index });
  }

  /** Claims the reward of a stage. */
  CG30105(step: number): void {
    this.sendSocket(NProtoNum.CS_30105, { step });
  }

  /** Challenges a boss. */
  CG30107(id: number): void {
    this.sendSocket(NProtoNum.CS_30107, { id });
  }

  /** Buys a challenge. */
  CG30109(): void {
    this.sendSocket(NProtoNum.CS_30109);
  }

  /** Asks for the members' damage. */
  CG30111(): void {
    this.sendSocket(NProtoNum.CS_30111);
  }

  SC_30100({ bossStruct }: Of<typeof messages.SC_30100>): void {
    const hunt = ZongzuLieYaoVo.gInst();
    // This also rebuilds the list of bosses with a box for the player, which upBoxRed reads next.
    if (bossStruct) hunt.updateBossInfo(bossStruct);
    hunt.upBoxRed();
    this.notifyGlobal(MsgType.zongzu_dtlyBoss_Hp_update);
  }

  SC_30102(message: messages.SC_30102): void {
    // Replaces the whole hunt, so all its dots are worked out anew.
    ZongzuLieYaoVo.gInst().setLieYaoData(message);
    ZongzuLieYaoVo.gInst().upRed();
    this.notifyGlobal(MsgType.zongzu_dtlyView_update);
  }

  SC_30104({ id, rewards }: Of<typeof messages.SC_30104>): void {
    const hunt = ZongzuLieYaoVo.gInst();
    // An entry with the same number and member is replaced; otherwise the new one is added behind.
    if (rewards) hunt.upBoxRewardByBossInfo(id, rewards);
    hunt.upBoxRed();
    this.notifyGlobal(MsgType.zongzu_dtlyLingqu_Box_update);
  }

  SC_30106({ step }: Of<typeof messages.SC_30106>): void {
    // Adds the stage to those claimed, which can put out the stage dot.
    ZongzuLieYaoVo.gInst().upStageInfo(step);
    ZongzuLieYaoVo.gInst().getLieYaoStageRed();
    this.notifyGlobal(MsgType.zongzu_dtlyLingqu_Stage_update);
  }

  SC_30108({ challengeTime }: Of<typeof messages.SC_30108>): void {
    this.#setChallenges({ challengeTime });
  }

  SC_30110({ challengeTime }: Of<typeof messages.SC_30110>): void {
    this.#setChallenges({ challengeTime });
  }

  SC_30112({ hurtList }: Of<typeof messages.SC_30112>): void {
    // Has no effect before SC_30102 has delivered the hunt.
    ZongzuLieYaoVo.gInst().patch({ hurtList });
    this.notifyGlobal(MsgType.zongzu_dtlyRank_update);
  }

  /**
   * Shared by both messages that bring a new challenge count. The dot is lit while more than 0 are
   * left.
   */
  #setChallenges(change: Pick<messages.SC_30102, 'challengeTime'>): void {
    ZongzuLieYaoVo.gInst().patch(change);
    ZongzuLieYaoVo.gInst().getLieYaoCountRed();
    this.notifyGlobal(MsgType.zongzu_dtly_count_update);
  }
}
