/*
 * Shows one ranked player, or a vacant place when none is given, and asks the server for his card
 * on a tap. The same view can be filled again, so each call sets both the held and the vacant
 * look.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import type { PlayerBaseStrut } from '@/protocol/structs';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as FengShenBang from './FengShenBang.pkg';

const FIRST = 1;

/** One of the best, on his stand; a tap on him opens his card. */
export class PodiumPlace extends component<typeof FengShenBang.PodiumPlace>('FengShenBang', 'PodiumPlace') {
  setData(player: PlayerBaseStrut | undefined, rank: number): void {
    this.place.selectedPage = rank === FIRST ? 'first' : 'other';
    this.state.selectedPage = player ? 'held' : 'vacant';
    CommonManager.setRankIcon(this.medal, rank);
    this.nameLb.text = player?.name ?? '虚位以待';
    if (player) this.roleSpine.setSetting({ id: player.model });
    else this.roleSpine.removeModel();
    this.power.lb.text = StringUtil.convertNumber(player?.fight ?? 0);
    // The handler keeps the player of this call; for a vacant place it sends nothing.
    this.cardBtn.onClick(() => player && RoleCtrl.gInst().CS_191(player.rid, player.zoneId));
  }
}
