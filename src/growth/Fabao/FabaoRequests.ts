import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from './Fabao.messages';

/** What the player can ask for his artefacts. */
export abstract class FabaoRequests extends CtrlBase<typeof messages> {
  /** Activates an artefact. */
  CS_10301(weaponId: number): void {
    this.sendSocket(NProtoNum.CS_10301, { weaponId });
  }

  /** Registers it in the pictorial. */
  CS_10303(weaponId: number): void {
    this.sendSocket(NProtoNum.CS_10303, { weaponId });
  }

  /** Raises its page there. */
  CS_10305(weaponId: number): void {
    this.sendSocket(NProtoNum.CS_10305, { weaponId });
  }

  /** Feeds a material into its stage. */
  CS_10307(weaponId: number, opType: messages.Tempering, costType: number[]): void {
    this.sendSocket(NProtoNum.CS_10307, { weaponId, opType, costType });
  }

  /** Pays the next step to a star. */
  CS_10309(weaponId: number): void {
    this.sendSocket(NProtoNum.CS_10309, { weaponId });
  }

  /** Takes it along into battles. */
  CS_10311(weaponId: number, post: number): void {
    this.sendSocket(NProtoNum.CS_10311, { weaponId, post });
  }

  /** Leaves it at home. */
  CS_10313(weaponId: number, post: number): void {
    this.sendSocket(NProtoNum.CS_10313, { weaponId, post });
  }

  /** Fills all places. */
  CS_10315(): void {
    this.sendSocket(NProtoNum.CS_10315);
  }

  /** Empties them. */
  CS_10317(): void {
    this.sendSocket(NProtoNum.CS_10317);
  }

  /** Asks what all that was done for it adds up to. */
  CS_10321(weaponId: number): void {
    this.sendSocket(NProtoNum.CS_10321, { weaponId });
  }
}
