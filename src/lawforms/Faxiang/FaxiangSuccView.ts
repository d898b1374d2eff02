/*
 * Compares a law form before and after a step and shows what the step brought. open is told only
 * the form and the kind of success: the star or awakening step is read from the controller, which
 * must hold the new value by then, and the state before is taken to be one less.
 */
import { component } from '@/layer/layout/component';
import type { AttributeList } from '@/tables/attributeLists';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { showChanges } from '@/ui/widgets/growth/showChanges';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl, FormSuccess } from './FaxiangCtrl';
import { SkillMode } from './FaxiangSkillItem';

interface Opening {
  readonly type: FormSuccess;
  readonly id: number;
}

interface Step {
  readonly attr: AttributeList;
  readonly fighting: number;
  readonly tips: string;
}

/** The pictures of the words, by what is celebrated. */
const TITLES = [0, 5, 6];
const MOST_ATTRIBUTES = 4;

/** Celebrates a law form that is activated, has a new star or awakens further. */
@OrvaneViewReg(UIConstEnum.faxiang_succ, LayerType.tipsLayer)
export class FaxiangSuccView extends component<typeof Faxiang.FaxiangSuccView>('Faxiang', 'FaxiangSuccView') {
  static readonly uiRes = ['Reward', 'Fabao'];

  static checkOpen({ id }: Opening): boolean {
    return id in Config.fx_618;
  }

  open({ type, id }: Opening): void {
    const { faxiangInfo, starCfg, jieCfg } = FaxiangCtrl.gInst();
    const { star = 0, jie = 0 } = faxiangInfo?.[id] ?? {};
    const isAwakening = type === FormSuccess.Awakening;
    const steps: readonly Step[] = (isAwakening ? jieCfg : starCfg).get(id) ?? [];
    const reached = isAwakening ? jie : star;
    // The list is indexed by the number reached: at star 3, before is steps[2] and after is
    // steps[3]. At 0 there is no steps[-1], so before is undefined and its fighting counts as 0.
    const [before, after] = [steps[reached - 1], steps[reached]];
    this.c1.selectedPage = type === FormSuccess.Active ? 'active' : 'grown';
    this.comp.setData(TITLES[type] ?? 0);
    this.contentLb.text = `${reached}${isAwakening ? '阶' : '星'}激活：${after?.tips}`;
    this.leftLb.text = before?.fighting ?? 0;
    this.rightlb.text = after?.fighting ?? 0;
    const mode = isAwakening ? SkillMode.Awakening : SkillMode.Talent;
    this.leftGrid.setData(mode, id, star - 1, jie - 1);
    this.rightGrid.setData(mode, id, star, jie);
    // Each attribute is compared with itself: a new one began at nothing.
    const gained = after?.attr.slice(0, MOST_ATTRIBUTES).sort(([a], [b]) => b - a);
    // The slice above made a copy, so sorting it leaves the order in the shared table alone. The
    // cut to four comes first, then the highest ids lead: 1, 3, 2 becomes 3, 2, 1. Without a step
    // before, the first map is empty.
    showChanges(this.list, new Map(before?.attr), new Map(gained));
  }
}
