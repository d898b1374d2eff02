/*
 * Lets the player choose an element and one of its four spirits, and hands the ID of the choice to
 * the page that hosts it. That page calls open with itself and its mode, and close when it goes,
 * which takes off the listeners and lets go of the page. Both controllers and all three messages
 * lead to the same draw, so updateDate is called on every redraw and not only when the choice
 * changes.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { PanelMode } from './PanelMode';
import type * as YaoLing from './YaoLing.pkg';
import { spiritsOf } from './YaoLingBook';
import type { YaoLingMonster } from './YaoLingMonster';

const RULES = { [PanelMode.Star]: 4201, [PanelMode.Level]: 4202, [PanelMode.Talents]: 4203 };

/** What shows the chosen spirit. */
interface SpiritPage {
  updateDate(spiritId: number): void;
}

/** Elements and spirits, of which a page shows the chosen one. */
export class YaoLingPanel extends component<typeof YaoLing.YaoLingPanel>('YaoLing', 'YaoLingPanel') {
  #page: SpiritPage | null = null;
  #mode = PanelMode.Star;

  override onConstruct(): void {
    this.btn_gift.onClick(() => ViewMgr.open(UIConstEnum.yaoLingGift));
    this.btn_help.onClick(() => RuleView.showRule(RULES[this.#mode]));
  }

  open(page: SpiritPage, mode: PanelMode): void {
    this.#page = page;
    this.#mode = mode;
    // Both choices go back to the first before the listeners are on, so that the reset itself
    // draws nothing; the one draw at the end of this method does.
    for (const choice of [this.typeCtrl, this.yaoLingCtrl]) choice.selectedIndex = 0;
    this.#listen(true);
    this.draw();
  }

  close(): void {
    this.#listen(false);
    this.#page = null;
  }

  /** The chosen spirit, on whose seat growth can be seen. */
  get chosen(): YaoLingMonster {
    // An index outside the four seats, such as -1 for no selection, falls back to the first.
    return this.#spirits[this.yaoLingCtrl.selectedIndex] ?? this.yaoLing_0;
  }

  #listen(on: boolean): void {
    const method = on ? 'on' : 'off';
    this.typeCtrl[method](UIEvent.STATE_CHANGED, this.draw, this);
    this.yaoLingCtrl[method](UIEvent.STATE_CHANGED, this.draw, this);
    GameWorld.control.register(on, MsgType.yaoling_update, this.draw, this);
    // What spirits take has come or gone.
    GameWorld.control.register(on, MsgType.yaoling_redPoint, this.draw, this);
    GameWorld.control.register(on, MsgType.update_role_attribute, this.draw, this);
    ReddotMgr.registerEvent(on, UIConstEnum.yaoLingGift, this.btn_gift.redImg);
  }

  draw(): void {
    const elements = [this.btn_0, this.btn_1, this.btn_2, this.btn_3];
    elements.forEach((button, index) => {
      button.setData(this.#mode, index + 1);
    });
    // Elements count from 1 and the controller from 0, so index 2 asks for the spirits of element
    // 3.
    const rows = spiritsOf(this.typeCtrl.selectedIndex + 1);
    this.#spirits.forEach((spirit, index) => {
      const row = rows[index];
      // A seat without a row is passed over and keeps what it last showed.
      if (row) spirit.setData(row, this.#mode);
    });
    // The page gets 0 when the seat has no row, so it has to cope with an ID that belongs to no
    // spirit.
    this.#page?.updateDate(rows[this.yaoLingCtrl.selectedIndex]?.ID ?? 0);
  }

  get #spirits(): YaoLingMonster[] {
    return [this.yaoLing_0, this.yaoLing_1, this.yaoLing_2, this.yaoLing_3];
  }
}
