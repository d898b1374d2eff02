import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DaShenZhenRongCtrl } from './DaShenZhenRongCtrl';

/** The showcase opens by itself as soon as it arrives. */
function arrive(): void {
  Object.assign(RoleCtrl.gInst().roleData ?? {}, { level: 30 });
  DaShenZhenRongCtrl.gInst().CG23401();
}

export default {
  DaShenZhenRongMainView: { prepare: arrive, seconds: 2 },
  DaShenZhenRongRankView: { prepare: arrive, taps: ['DaShenZhenRongMainView.btn_rank'] },
} satisfies Samples;
