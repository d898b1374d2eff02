import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type Chosen, itemsOf, petsOf } from './Material';
import type * as messages from './YiShou.messages';

/** What the player can ask for his pets. */
export abstract class YiShouRequests extends CtrlBase<typeof messages> {
  /** The immortal step asked for last. */
  godIndex = 0;

  /** Raises the pet's level. */
  CG503(guid: number): void {
    this.sendSocket(NProtoNum.CS_503, { guid });
  }

  /** Raises the pet's step. */
  CG509(guid: number): void {
    this.sendSocket(NProtoNum.CS_509, { guid });
  }

  /** Raises the pet's star. */
  CG511(guid: number, costs: Chosen): void {
    this.sendSocket(NProtoNum.CS_511, { guid, lossList: petsOf(costs), itemList: itemsOf(costs) });
  }

  /** Takes an immortal step, 1 to 4. */
  CG515(guid: number, step: number, costs: Chosen): void {
    this.godIndex = step;
    const [lossList, itemList] = [petsOf(costs), itemsOf(costs)];
    this.sendSocket(NProtoNum.CS_515, { guid, godLevel: step, lossList, itemList });
  }

  /** Lets the pet begin anew. */
  CG517(guid: number): void {
    this.sendSocket(NProtoNum.CS_517, { guid });
  }

  /** Gives back what the pet has cost. */
  CS_519(guid: number): void {
    this.sendSocket(NProtoNum.CS_519, { guid });
  }

  /** Locks with 1, unlocks with 0. */
  CG521(guid: number, lockState: number): void {
    this.sendSocket(NProtoNum.CS_521, { guid, lockState });
  }

  /** Chooses the potential of a star. */
  CS_523(guid: number, star: number, potencyId: number): void {
    this.sendSocket(NProtoNum.CS_523, { guid, star, potencyId });
  }

  /** Takes the pictorial's reward for a kind. */
  CS_543(gid: number): void {
    this.sendSocket(NProtoNum.CS_543, { gid });
  }

  CS_545(guid: number): void {
    this.sendSocket(NProtoNum.CS_545, { guid });
  }

  /** Takes the next reward of a lineup. */
  CS_2201(id: number, num: number): void {
    this.sendSocket(NProtoNum.CS_2201, { id, num });
  }

  /** Links a chaos pet to another. */
  CS_10001(fromGuid: number, targetGuid: number): void {
    this.sendSocket(NProtoNum.CS_10001, { fromGuid, targetGuid });
  }

  CS_10003(fromGuid: number): void {
    this.sendSocket(NProtoNum.CS_10003, { fromGuid });
  }

  /** Raises the stage of a chaos pet. */
  CS_10005(guid: number, costs: Chosen): void {
    this.sendSocket(NProtoNum.CS_10005, { guid, lossList: petsOf(costs) });
  }
}
