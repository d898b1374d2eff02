/*
 * Makes the seven buttons of the ring work from one table: each opens its own system and carries a
 * red dot. Clicks are bound once, at construction, while the dots come and go with registerEvent,
 * which the hub view passes on.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as ZhuZhen from './ZhuZhen.pkg';

/**
 * A new way needs a row here and a button of the same name in the layout; as const keeps the names
 * literal, so that this[button] is checked. Two rows use the view's id as the key of their dot.
 */
const WAYS = [
  { button: 'equipBtn', id: UIConstEnum.Equip, dot: ReddotEnum.equipRed },
  { button: 'soulBtn', id: UIConstEnum.yuanshen, dot: UIConstEnum.yuanshen },
  { button: 'yaoLingBtn', id: UIConstEnum.yaoLing, dot: UIConstEnum.yaoLing },
  { button: 'fabaoBtn', id: UIConstEnum.fabao, dot: ReddotEnum.faBao },
  { button: 'faxiangBtn', id: UIConstEnum.faxiang, dot: ReddotEnum.faxiang },
  { button: 'lunarMasionBtn', id: UIConstEnum.LunarMasion, dot: ReddotEnum.lunarMasion },
  { button: 'shentongBtn', id: UIConstEnum.shenTong, dot: ReddotEnum.shentong },
] as const;

/** The ways to grow, each a system of its own. */
@registered
export class zhuzhenBtnCon extends component<typeof ZhuZhen.zhuzhenBtnCon>('ZhuZhen', 'zhuzhenBtnCon') {
  override onConstruct(): void {
    for (const { button, id } of WAYS) this[button].onClick(() => ViewMgr.open(id));
  }

  registerEvent(on: boolean): void {
    for (const { button, dot } of WAYS) ReddotMgr.registerEvent(on, dot, this[button].redImg);
  }
}
