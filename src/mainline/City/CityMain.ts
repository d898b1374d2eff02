import { component } from '@/layer/layout/component';
import { Pictures } from '@/layer/pictures/Pictures';
import type { UILoader } from '@/layer/pictures/UILoader';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { UIVo } from '@/ui/framework/view/viewRegistry';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type * as City from './City.pkg';
import { systemScreens, titleOf } from './systemScreens';

/** The dots of systems that don't go by their ids. */
const DOTS: Readonly<Record<number, ReddotKey>> = {
  [UIConstEnum.Equip]: ReddotEnum.equipRed,
  [UIConstEnum.zongzu_main]: UIConstEnum.zongzu,
};

/** The city for the time being: it leads to every screen there is. */
@OrvaneViewReg(UIConstEnum.main_city, LayerType.towerLayer)
@OrvaneViewReg(UIConstEnum.MainLineChallenge, LayerType.towerLayer)
export class CityMain extends component<typeof City.CityMain>('City', 'CityMain') {
  readonly #screens = systemScreens();

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'cityBg');
    this.list.show(this.#screens, showEntry);
  }

  registerEvent(on: boolean): void {
    const keys = this.#screens.map(({ id }) => DOTS[id] ?? id);
    ReddotMgr.registerRows(on, keys, this.list);
  }
}

function showEntry(button: IconBtn1, screen: UIVo): void {
  const { id } = screen;
  const hasIcon = Pictures.gInst().find(`mainBtn/${id}`, 'icon') !== null;
  CommonManager.setMainIcon(button.getChild('icon') as UILoader, hasIcon ? id : 'any');
  button.onClick(() => ViewMgr.open(id));
  button.title = titleOf(screen);
}
