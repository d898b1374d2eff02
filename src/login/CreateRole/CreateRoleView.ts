/*
 * Shows a newcomer the figures to choose from and hands the chosen one to the login controller,
 * which creates the role. Opening fetches the rows, fills the heads, chooses the first and starts
 * the countdown; a tap on a head chooses another. The button and the end of the countdown both
 * leave through `#enter`. Heads and rows are matched by index alone.
 */
import { clientEvent } from '@/core/enums/ComConst';
import { platform } from '@/core/start/platformFront';
import { EverySecond } from '@/core/time/EverySecond';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import type { Row } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { LoginCtrl } from '../Login/LoginCtrl';
import type * as CreateRole from './CreateRole.pkg';

const SECONDS = 30;
const FIGURES = [1010204, 2010204, 3010204, 4010204];

/** Lets a new player choose how his role looks. Who does not choose enters as he is. */
@OrvaneViewReg(UIConstEnum.create_role)
export class CreateRoleView extends component<typeof CreateRole.CreateRoleView>(
  'CreateRole',
  'CreateRoleView',
) {
  /**
   * Comes from the constant ids, not from the rows, so a figure added to the table isn't named
   * here by itself.
   */
  static readonly uiRes = FIGURES.map((id) => `spine#lihui/${id}`);

  #appearances: readonly Row<'chuangjue_229'>[] = [];
  #chosen = 0;
  #secondsLeft = SECONDS;
  readonly #everySecond = new EverySecond(() => this.#count());

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'createBg');
    this.btnEnter.on(UIEvent.CLICK, this.#enter, this);
    // Each listener keeps an index, not a row, and so chooses from whatever the latest `open` has
    // fetched.
    for (const [index, head] of this.#heads.entries())
      head.on(UIEvent.CLICK, () => {
        // The label shows the new count only at the next tick, as 29.
        this.#secondsLeft = SECONDS;
        this.#choose(index);
      });
  }

  open(): void {
    this.#appearances = DBRecord.fetchAll('chuangjue_229');
    fillParts(this.#heads, this.#appearances, (head, { tx }) => head.setIcon(tx));
    // Has to follow the fetch, because it looks the row up. It also drops the choice of an earlier
    // opening.
    this.#choose(0);
    this.#secondsLeft = SECONDS;
    this.#everySecond.start();
    // Fills the label at once instead of a second later, which uses up the first of the 30
    // seconds.
    this.#count();
    platform()?.clientEvent(clientEvent.createPage);
  }

  /** Nothing that the server tells shows here. */
  refresh(): void {}

  close(): void {
    // If it ran on, the count would fall below zero and `#enter` would ask for a role again every
    // second.
    this.#everySecond.stop();
  }

  get #heads() {
    return [this.head0, this.head1, this.head2, this.head3];
  }

  #choose(index: number): void {
    this.#chosen = index;
    const head = this.#heads[index];
    const appearance = this.#appearances[index];
    // Without a row `#chosen` has changed all the same, so `#enter` finds nothing to send and the
    // screen stays.
    if (!head || !appearance) return;
    this.imgSel.setPosition(head.x, head.y);
    this.roleComp.setLiHuiById({ id: appearance.lg });
    const [x, y] = appearance.pyxy;
    // The row's offset is added to the place from the layout, not to the present one, so repeated
    // choices don't add up.
    const { laidOut } = this.roleComp;
    this.roleComp.setPosition(laidOut.x + x, laidOut.y + y);
  }

  #count(): void {
    this.#secondsLeft--;
    this.labTime.text = `${this.#secondsLeft}秒后自动进入`;
    if (this.#secondsLeft <= 0) this.#enter();
  }

  #enter(): void {
    const appearance = this.#appearances[this.#chosen];
    if (!appearance) return;
    LoginCtrl.gInst().CS_105(appearance.id);
    ViewMgr.close(UIConstEnum.create_role);
  }
}
