/*
 * Lists the KunLun screens to be shown as samples, each with its id and, where needed, a step that
 * prepares data or taps that lead further.
 */
import type { Samples } from '@test/samples';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31720 } from './KunLun.messages';
import { KunLunCtrl } from './KunLunCtrl';
import { POINTS } from './kunlun';

/**
 * 3260 points lie 260 beyond the last step at 3000, and 2250 is the ninth step, so three steps are
 * left to claim. With gifts 1 and 2 taken, the third is next.
 */
function gather(): void {
  RoleCtrl.gInst()
    .getRoleInfo()
    ?.updateRoleAttribute({ [POINTS]: 3260 });
  const actId = UIConstEnum.kunlun_zl;
  KunLunCtrl.gInst().SC_31720(SC_31720.create({ qs: 1, actId, rewardPoint: 2250, hasRewardGift: [1, 2] }));
}

export default {
  KunLunZlView: { prepare: gather, id: UIConstEnum.kunlun_zl },
  KunLunDayView: { prepare: gather, id: UIConstEnum.kunlun_day },
  KunLunTaskView: { id: UIConstEnum.kunlun_task },
  KunLunActiveView: { id: UIConstEnum.kunlun_active },
  KunLunRankView: { id: UIConstEnum.kunlun_rank },
  'KunLunRankView.rewards': { id: UIConstEnum.kunlun_rank, taps: ['KunLunRankView.rewardBtn'] },
} satisfies Samples;
