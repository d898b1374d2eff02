/*
 * Shows the platforms of the sky palace, with their rules and background. Opening draws the list
 * that the controller already has and then asks for a new one; the lingxiao event brings later
 * lists to the same drawing method. The view also listens for the closing of a battle result,
 * after which a won title is shown.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import type { SkyBattleStruct } from './LingXiao.messages';
import type * as LingXiao from './LingXiao.pkg';
import { LingXiaoCtrl } from './LingXiaoCtrl';

const RULES = 1321;
/** What stands nearer is written larger. */
const NEARNESS = [1, 1.1, 1.1, 1.25, 1.25, 1.25];

/** The sky palace: six platforms and who holds them. */
@OrvaneViewReg(UIConstEnum.lingxiao)
export class LingXiaoView extends component<typeof LingXiao.LingXiaoView>('LingXiao', 'LingXiaoView') {
  override onConstruct(): void {
    this.topItem.form.selectedPage = 'money';
    this.role1.challengeBtn.selected = true;
    this.helpBtn.onClick(() => RuleView.showRule(RULES));
  }

  open(): void {
    CommonManager.setBg(this.bg, 'lingxiaoBj');
    this.#draw(LingXiaoCtrl.gInst().skyBattleList);
    // Asked after the first drawing, so the window shows the known list while the answer is on its
    // way.
    LingXiaoCtrl.gInst().CS_30501();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.lingxiao, this.#draw, this);
    GameWorld.control.register(on, MsgType.mainlineGuajia_rewardViewClose, celebrate, this);
  }

  #draw(platforms: readonly SkyBattleStruct[]): void {
    if (!Config.dzlx_223) {
      console.log('配置文件 Config.dzlx_223 未找到');
      return;
    }
    const { role1, role2, role3, role4, role5, role6 } = this;
    [role1, role2, role3, role4, role5, role6].forEach((role, index) => {
      // Platforms go to the roles by their place in the list, the first to role1 at scale 1 and
      // the fourth to role4 at 1.25. A role without a platform stays as it was.
      const platform = platforms[index];
      if (platform) role.setData(platform, NEARNESS[index] ?? 1);
    });
  }
}

/** The title of a platform that was won, once; a battle that is played again closes its result as well. */
function celebrate(): void {
  const ctrl = LingXiaoCtrl.gInst();
  if (!ctrl.isWin || RoleCtrl.gInst().getRoleInfo()?.isHuifang) return;
  // Cleared before the title opens, so closing a further result does not show it again.
  ctrl.isWin = false;
  ViewMgr.open(UIConstEnum.get_title, Number(ctrl.titleStr));
}
