/*
 * Compares both sides of a battle, unit by unit, in three tabs. Opening keeps the record, works
 * out which side is the player's and sets the two result icons. Both lists are then filled from
 * the kept record, and again at each click on a tab.
 */
import type { CampData } from '@/battle/Fight/Fight.messages';
import type { ResultRecord } from '@/battle/JieSuan/ResultRecord';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ComStatistiItem } from './ComStatistiItem';
import { unitRecords } from './unitRecords';
import type * as ZhuxianGuaji from './ZhuxianGuaji.pkg';

const TABS = ['输出', '承伤', '治疗'];

/** What every unit of both sides has done in a battle. */
@OrvaneViewReg(UIConstEnum.ComStatisticView, LayerType.tipsLayer)
export class ComStatistiView extends component<typeof ZhuxianGuaji.ComStatistiView>(
  'ZhuxianGuaji',
  'ComStatistiView',
) {
  /** The player's side; it stays that of the last battle that he fought himself. */
  myCamp = 1;
  /**
   * Set by open; a refresh before that would fail, as there is nothing to read.
   */
  #record!: ResultRecord;

  override onConstruct(): void {
    this.tabList.show(TABS, (tab, title) => {
      tab.title = title;
    });
    this.tabList.on(UIEvent.CLICK_ITEM, this.refresh, this);
  }

  open(record: ResultRecord): void {
    this.#record = record;
    const { heroId } = RoleCtrl.gInst().getRoleInfo() ?? {};
    const own = record.data.battleResultStruct.find(({ playerId }) => playerId === heroId);
    this.myCamp = own?.camp ?? this.myCamp;
    CommonManager.setYijieIcon(this.iconType, record.isWin ? 'win' : 'fail');
    CommonManager.setYijieIcon(this.iconType1, record.isWin ? 'fail' : 'win');
    this.tabList.selectedIndex = 0;
    // The listener answers clicks, not an index set by code, so the first page is filled here.
    this.refresh();
  }

  refresh(): void {
    const { data, isWin } = this.#record;
    const own = data.campData.find(({ camp }) => camp === this.myCamp);
    const other = data.campData.find(({ camp }) => camp !== this.myCamp);
    if (!own || !other) console.error('无法找到战斗数据');
    // With one side missing there is nothing to compare, so both lists are emptied.
    const areKnown = own && other;
    this.#showSide(this.leftList, areKnown && own, isWin);
    // The other side has the opposite result.
    this.#showSide(this.rightList, areKnown && other, !isWin);
  }

  #showSide(list: UIList<ComStatistiItem>, side: CampData | undefined, isWin: boolean): void {
    const page = this.tabList.selectedIndex;
    // Tabs count from 0 but unitRecords from 1: the first tab asks for 1, the third for 3.
    const units = side ? unitRecords(this.#record.data, side, page + 1) : [];
    list.show(units, (row, unit) => row.setData(unit, page, isWin));
  }
}
