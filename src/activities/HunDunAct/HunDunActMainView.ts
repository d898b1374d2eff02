import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { isStillOn } from '../container/isStillOn';
import type * as HunDunAct from './HunDunAct.pkg';
import { runningNow } from './runningNow';

const { hundun_zhaohuan, hundun_task, hundun_trial, hundun_zhanling, hundun_libao } = UIConstEnum;

/** The pet of the period, and the ways into its event. */
@OrvaneViewReg(UIConstEnum.hunduan_act)
@OrvaneViewReg(UIConstEnum.hunduan_act1)
@OrvaneViewReg(UIConstEnum.hunduan_act2)
@OrvaneViewReg(UIConstEnum.hunduan_act3)
@OrvaneViewReg(UIConstEnum.hunduan_act4)
@OrvaneViewReg(UIConstEnum.hunduan_act5)
export class HunDunActMainView extends component<typeof HunDunAct.HunDunActMainView>(
  'HunDunAct',
  'HunDunActMainView',
) {
  static checkOpen(): boolean {
    return isStillOn(runningNow(hundun_zhaohuan));
  }

  override onConstruct(): void {
    for (const [system, button] of this.#ways) button.onClick(() => ViewMgr.open(system));
  }

  open(): void {
    const { qishu = 0 } = runningNow(hundun_zhaohuan) ?? {};
    const { lh: id, py } = Config.hdzhzs_258[qishu] ?? {};
    CommonManager.setHunDunAct(this.bg, `hdbg_${qishu}`);
    CommonManager.setHunDunAct(this.titleIcon, `hd_${qishu}`);
    if (id) this.spineComp.setData({ id, posX: py?.[0], posY: py?.[1] });
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    for (const [system, { redImg }] of this.#ways) ReddotMgr.registerEvent(on, system, redImg);
  }

  get #ways(): readonly (readonly [system: UIConstEnum, button: NoticeButton])[] {
    return [
      [hundun_zhaohuan, this.zmBt],
      [hundun_task, this.rwBt],
      [hundun_trial, this.slBt],
      [hundun_zhanling, this.zlBt],
      [hundun_libao, this.lbBt],
    ];
  }
}
