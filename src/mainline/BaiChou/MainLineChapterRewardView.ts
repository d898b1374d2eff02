/*
 * Lists the next unclaimed stage rewards, with one button that claims all that are due. A claim
 * changes nothing here directly: the server's answer updates the controller, which raises
 * baichou_zj_reward, and that draws the page again.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { stagesUpTo } from '../ZhuxianGuaji/stagesCleared';
import type * as BaiChou from './BaiChou.pkg';
import { BaiChouCtrl, ChapterState } from './BaiChouCtrl';
import { showFigure } from './showFigure';

const PORTRAIT = 202201;
const PICTURE = 202202;
const GLOWING_PET = 204060;
const READY = 214;

/** The next rewards for clearing stages. */
export class MainLineChapterRewardView extends component<typeof BaiChou.MainLineChapterRewardView>(
  'BaiChou',
  'MainLineChapterRewardView',
) {
  override onConstruct(): void {
    // Zero names no stage and makes the zone grant each reward that is due.
    this.btn_lingqu.onClick(() => BaiChouCtrl.gInst().CS21201(0));
  }

  open(): void {
    CommonManager.setHeroPicUrl(this.bg, CommonUtils.getConstNum(PICTURE));
    showFigure(this, PORTRAIT, GLOWING_PET);
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.baichou_zj_reward, this.#draw, this);
  }

  #draw(): void {
    const rewards = BaiChouCtrl.gInst().getChapterArrInfo();
    this.list_zj.show(rewards, (row, reward) => row.setData(reward));
    // The first listed stage that isn't cleared yet. At stage 1009 the reward for 1-5 is due but
    // 1-10 is ahead, so the text asks for one more stage although something can be claimed.
    const ahead = rewards.find(({ gk }) => BaiChouCtrl.gInst().getChapterIdState(gk) === ChapterState.Ahead);
    this.btn_lingqu.visible = rewards.length > 0;
    if (!rewards.length) this.txt_desc.text = '奖励已全部领取';
    else if (ahead) this.txt_desc.text = StringUtil.format1('再通关%s关，即可领取', stagesUpTo(ahead.gk));
    else this.txt_desc.text = '可领取';
    // The button glows only when no listed reward is still ahead.
    if (ahead) this.btn_lingqu.spineComp.clearSpineEff();
    else this.btn_lingqu.spineComp.setUIEff(READY);
  }
}
