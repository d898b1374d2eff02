/*
 * Shows the pet of the running period and leads to the five members of the event. `MEMBERS` joins
 * each button to its system, and `#ways` turns that into pairs used alike for clicks, visibility
 * and red dots. The period comes from the first member found running, which also decides whether
 * the view may open.
 */
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import { isStillOn } from '../container/isStillOn';
import { runningNow } from '../container/runningNow';
import type * as HunDunAct from './HunDunAct.pkg';

const { hundun_zhaohuan, hundun_task, hundun_trial, hundun_zhanling, hundun_libao } = UIConstEnum;
/** By the button that leads there. */
const MEMBERS = {
  zmBt: hundun_zhaohuan,
  rwBt: hundun_task,
  slBt: hundun_trial,
  zlBt: hundun_zhanling,
  lbBt: hundun_libao,
} as const;

/** Its members may end one after the other. */
function firstRunning(): CustomActVo | undefined {
  // The order of `MEMBERS` decides: recruiting is asked first, gifts last. The result is undefined
  // when none runs.
  return Object.values(MEMBERS)
    .map(runningNow)
    .find((activity) => activity !== undefined);
}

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
    return isStillOn(firstRunning());
  }

  override onConstruct(): void {
    for (const [system, button] of this.#ways) button.onClick(() => ViewMgr.open(system));
  }

  open(): void {
    const { qishu = 0 } = firstRunning() ?? {};
    // With nothing running the period is 0; a missing row leaves `id` undefined, and no figure is
    // set.
    const { lh: id, py } = Config.hdzhzs_258[qishu] ?? {};
    CommonManager.setHunDunAct(this.bg, `hdbg_${qishu}`);
    CommonManager.setHunDunAct(this.titleIcon, `hd_${qishu}`);
    // A member that has ended loses its button while the others stay.
    for (const [system, button] of this.#ways) button.visible = runningNow(system) !== undefined;
    if (id) this.spineComp.setData({ id, posX: py?.[0], posY: py?.[1] });
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    // One method serves both ways: `on` tells whether the dots are bound or released.
    for (const [system, { redImg }] of this.#ways) ReddotMgr.registerEvent(on, system, redImg);
  }

  get #ways(): readonly (readonly [system: UIConstEnum, button: NoticeButton])[] {
    // `Object.keys` is typed as plain strings, hence the cast. The keys must match the button
    // names in the layout, or `this[button]` finds nothing.
    const buttons = Object.keys(MEMBERS) as (keyof typeof MEMBERS)[];
    return buttons.map((button) => [MEMBERS[button], this[button]]);
  }
}
