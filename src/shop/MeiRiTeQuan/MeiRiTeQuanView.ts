/*
 * Sells two privileges on one page, one on each tab. Each tab turns its own table row and the
 * player's state into the same kind of offer, and a single drawing method shows it. A change of
 * tab, an update event and the opening of the page all lead to that method. Opening also puts out
 * the red dot.
 */
import { panel } from '@/activities/container/panel';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { MainManager } from '@/core/start/MainManager';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { privilegeLeft } from '@/mainline/ZhuxianGuaji/privilege';
import { TeQuanCtrl } from '@/player/TeQuan/TeQuanCtrl';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import type { GoodsList } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as MeiRiTeQuan from './MeiRiTeQuan.pkg';

/**
 * The id of the one row in mrtq_616.
 */
const DAILY = 1001;
const SUPREME = { gs: 2 };
const FOREVER = '永久';

/**
 * What both tabs have in common, so that the drawing need not know which one it shows.
 */
interface Offer {
  readonly isHeld: boolean;
  readonly rewards: GoodsList;
  readonly product: number;
  /**
   * Ready to be shown: the time left if it is held, otherwise how long it would last.
   */
  readonly term: string;
}

/** Sells the daily privilege, which lasts for ever, and the supreme one for some days. */
@panel(UIConstEnum.meiri_tequan)
export class MeiRiTeQuanView extends component<typeof MeiRiTeQuan.MeiRiTeQuanView>(
  'MeiRiTeQuan',
  'MeiRiTeQuanView',
) {
  /**
   * Kept from open, so that close can reset the tab that was asked for.
   */
  #activity: CustomActVo | undefined;

  override onConstruct(): void {
    CommonManager.setBg(this.bg, 'meiri_tequan');
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#draw, this);
  }

  open(activity: CustomActVo): void {
    this.#activity = activity;
    putOutDot();
    // A caller that wants the second tab sets selectNum to 1 beforehand.
    this.tabCtrl.selectedIndex = activity.selectNum ?? 0;
    // Called outright, so that the page is filled even if the tab stays the same as before.
    this.#draw();
  }

  close(): void {
    // The request for a tab holds for one opening; the next one starts on the first tab again.
    if (this.#activity) this.#activity.selectNum = 0;
  }

  registerEvent(on: boolean): void {
    // Either privilege may change while the page is open, so both events lead to a new drawing.
    for (const event of [MsgType.meiri_tequan_update, MsgType.tequan_update])
      GameWorld.control.register(on, event, this.#draw, this);
  }

  #draw(): void {
    // Only the method for the chosen tab runs, and it also fills that tab's own part: the list of
    // lines or the description.
    const { isHeld, rewards, product, term } =
      this.tabCtrl.selectedPage === 'daily' ? this.#daily() : this.#supreme();
    // Tab 0 asks for shinv0 and tab 1 for shinv1.
    TeQuanCtrl.gInst().getTeQuanIcon(this.picture, `shinv${this.tabCtrl.selectedIndex}`);
    this.stateCtrl.selectedPage = isHeld ? 'held' : 'offered';
    this.rewardList.show(CommonUtils.makeItemListArr(rewards), (cell, item) => cell.setData(item));
    this.buyBtn.setProduct(product, '元激活');
    // The supreme privilege reads 有限期：30天 before it is bought and 剩余时间 with the time left
    // afterwards.
    this.timeLb.text = `${isHeld ? '剩余时间' : '有限期'}：${term}`;
  }

  #daily(): Offer {
    const { reward, ms, czsp } = rowIn(Config.mrtq_616, DAILY);
    this.list.show(ms.split('@'), (line, text) => line.setData(text));
    // The term is the same whether it is held or not, because this privilege does not run out.
    return { isHeld: RoleCtrl.gInst().isBuy !== 0, rewards: reward, product: czsp, term: FOREVER };
  }

  #supreme(): Offer {
    // Takes the first row that matches. The defaults let the reading go on without an error when
    // there is none.
    const [{ id = 0, ms, jlzs = [], czsp = 0, czts } = {}] = DBRecord.fetchKvs('zstq_231', SUPREME);
    const isHeld = TeQuanCtrl.gInst().getTqIsEffect(id);
    this.descLb.text = ms;
    return { isHeld, rewards: jlzs, product: czsp, term: isHeld ? timeLeft() : `${czts}天` };
  }
}

/**
 * Called only for a privilege that is held, so no seconds left to count means that it has no end,
 * not that it has run out.
 */
function timeLeft(): string {
  const seconds = privilegeLeft();
  return seconds ? DateUtil.formatUsedTime2(seconds) : FOREVER;
}

/** It lights once a day, until the player has looked. */
function putOutDot(): void {
  // With the dot already out there is nothing to store, so opening the page again keeps the time
  // of the first look.
  if (!ReddotMgr.getValue(UIConstEnum.meiri_tequan)) return;
  // The moment comes from the server's time, not from the clock of the device.
  MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.meiritequanRed, ServerTime.gInst().serverTime);
  ReddotMgr.setValue(UIConstEnum.meiri_tequan, 0);
}
