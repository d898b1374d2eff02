/*
 * Shows the player's invited helper and how many fights he has left, with a switch that decides
 * whether he fights. draw reads everything from SiXiangTaVo, so it has to run again after the
 * store changes.
 */
import { component } from '@/layer/layout/component';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { lookForHelp } from './lookForHelp';
import type * as SiXiangTa from './SiXiangTa.pkg';
import { SiXiangTaCtrl } from './SiXiangTaCtrl';
import { SiXiangTaVo } from './SiXiangTaVo';

/** Who has been invited to fight for the player, and whether he does. */
export class ComSiXiangTaItem11 extends component<typeof SiXiangTa.ComSiXiangTaItem11>(
  'SiXiangTa',
  'ComSiXiangTaItem11',
) {
  override onConstruct(): void {
    this.btn_touch.onClick(lookForHelp);
    // The message carries a number: 1 lets him fight, 0 keeps him out.
    this.btn_zhuquan.onClick(() => SiXiangTaCtrl.gInst().CG31833(Number(this.btn_zhuquan.selected)));
  }

  draw(): void {
    const helper = SiXiangTaVo.gInst().getMyZhuquanInfo();
    // Without a helper the full daily number stands here, as none of it is used yet.
    const left = helper?.playerBase ? helper.leftZhuTime : CommonUtils.getConstNum(Constant.HelpsADay);
    this.c1.selectedPage = helper?.playerBase ? 'invited' : 'nobody';
    this.txt_remindNum.text = `今日剩余：${left}次`;
    // The fields below keep their old content; the page 'nobody' is already chosen.
    if (!helper?.playerBase) return;
    const { zoneId, name, head, headIcon, level } = helper.playerBase;
    this.txt_serverName.text = `[S${zoneId}]`;
    this.txt_name.text = name;
    this.head.setData(head, headIcon, level);
    this.btn_zhuquan.selected = SiXiangTaVo.gInst().getIsHelpMe();
  }
}
