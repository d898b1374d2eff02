/*
 * Announces a match with both sides, their power and the rewards at stake. The match comes in
 * through open; showDuel draws the shared part and endDuel ends it on closing, so the two calls
 * belong together. The button leads on to the bets.
 */
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { ChampionBattleData } from './FengShenBang.messages';
import type * as FengShenBang from './FengShenBang.pkg';
import { endDuel, showDuel } from './showDuel';

/**
 * The key of the constant that lists the items shown.
 */
const REWARDS = 202_031;

/** A match of the player's is about to begin. */
@OrvaneViewReg(UIConstEnum.fengshenbang_goBattle, LayerType.tipsLayer)
export class FengShenBangLookSkin extends component<typeof FengShenBang.FengShenBangLookSkin>(
  'FengShenBang',
  'FengShenBangLookSkin',
) {
  declare base: ViewFguiBase;

  override onConstruct(): void {
    this.goBtn.onClick(() => {
      // Closes this window first, then opens the hall, which under this id starts on its bets tab.
      this.base.closeView();
      ViewMgr.open(UIConstEnum.fengshenbang_jingcai);
    });
  }

  open(match: ChampionBattleData): void {
    showDuel(this, match, 'title3');
    // The power is taken from the team's npc, not from baseInfo; if a link is missing on the way,
    // 0 is shown.
    this.power0.lb.text = StringUtil.convertNumber(match.oneTeam?.team?.npc?.fight ?? 0);
    this.power1.lb.text = StringUtil.convertNumber(match.twoTeam?.team?.npc?.fight ?? 0);
    this.list.show(CommonUtils.getConstItems(REWARDS), (cell, item) => cell.setData(item));
  }

  close(): void {
    endDuel(this);
  }
}
