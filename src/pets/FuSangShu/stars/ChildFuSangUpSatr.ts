/*
 * Lists the kinds from getStarHero, narrowed down by the selected camp. A tap on a camp and the
 * update message both lead to refresh, which reads the selection from campList. The raising itself
 * happens in the dialog that upBt opens.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { RuleView } from '@/ui/widgets/help/RuleView';
import { showCamps } from '../camps';
import type * as FuSangShu from '../FuSangShu.pkg';
import { FuSangShuCtrl } from '../FuSangShuCtrl';
import { showHost } from '../showHost';

const HOST = 0;
const RULES = 1101;
const RAISED_TO = 5;

/** Shows which kinds can get their fifth star here. */
export class ChildFuSangUpSatr extends component<typeof FuSangShu.ChildFuSangUpSatr>(
  'FuSangShu',
  'ChildFuSangUpSatr',
) {
  override onConstruct(): void {
    this.campList.on(UIEvent.CLICK_ITEM, this.refresh, this);
    this.upBt.onClick(() => ViewMgr.open(UIConstEnum.fusangshu_upstar_key));
    this.help_btn.on(UIEvent.CLICK, () => RuleView.showRule(RULES));
  }

  open(): void {
    showHost(this.bg, this.spineComp, FuSangShuCtrl.gInst().getTabIndexModel(HOST));
    // The camps are put in place before refresh, which filters by their selected index.
    showCamps(this.campList);
    this.refresh();
  }

  refresh(): void {
    const camp = this.campList.selectedIndex;
    // Index 0, or -1 where nothing is selected, lets all kinds through. Otherwise the index is
    // itself the camp number: 3 keeps the kinds whose zhenying is 3.
    const kinds = FuSangShuCtrl.gInst()
      .getStarHero()
      .filter(({ zhenying }) => camp <= 0 || zhenying === camp);
    // The cells show pets made up from the table's ID, not pets that the player owns.
    this.heroList.show(kinds, (cell, { ID }) => cell.setData(YiShouVo.create(ID), RAISED_TO));
  }

  close(): void {
    this.spineComp.removeModel();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.fusangshu_update, this.refresh, this);
    ReddotMgr.registerEvent(on, UIConstEnum.fusangshu_upstar, this.upBt.redImg);
  }
}
