/*
 * Fills the scenery, guardians and header that windows take from `scene.layout.ts`. Both functions
 * ask just for children of the right names and types, so a window that spreads those parts can be
 * passed in whole.
 */
import { DateUtil } from '@/core/time/DateUtil';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { kindCalled } from '@/pets/YiShou/kinds';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

interface Scene {
  readonly img_topBg: UILoader;
  readonly dragon: UIRoleSpine;
  readonly hydra: UIRoleSpine;
}

interface Term {
  readonly txt_reminTime: UILabel;
  readonly help_btn: UIButton;
}

const [FIRST_RULES, LATER_RULES] = [2501, 2502];

/** Both guardians look at each other. */
export function showGuardians({ img_topBg, dragon, hydra }: Scene, background: string): void {
  CommonManager.setActivityBgUrl(img_topBg, background);
  // The negative scale mirrors the dragon, so that it faces the hydra.
  dragon.setData({ id: kindCalled('qinglong'), scaleX: -1 });
  hydra.setData({ id: kindCalled('xiangliu') });
}

/** How long the war still goes on, and its rules. */
export function showTerm({ txt_reminTime, help_btn }: Term): void {
  const { activity } = XianMoZhiZhanVo.gInst();
  // Without an activity the title from the layout stays, which says that it has ended.
  if (activity) txt_reminTime.title = `剩余时间：${DateUtil.formatRemainingTime(activity.surTime)}`;
  // The period is read at the tap: 1 shows rules 2501, 2 or more shows 2502.
  help_btn.onClick(() =>
    RuleView.showRule(XianMoZhiZhanVo.gInst().curQishu() > 1 ? LATER_RULES : FIRST_RULES),
  );
}
