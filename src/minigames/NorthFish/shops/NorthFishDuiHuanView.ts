/*
 * Shows the exchange as a row of layer tabs with the offers of the chosen layer below. Stage,
 * counts and offers are read anew from NorthFishVo on each refresh; the view itself holds just the
 * chosen layer. Opening, a tap on a tab and the update message all lead to refresh, which first
 * brings that layer down to the present stage.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as NorthFish from '../NorthFish.pkg';
import { NorthFishVo } from '../NorthFishVo';
import { periodOf } from '../periodOf';
import { showSwimmer } from '../showSwimmer';
import { showTimeLeft } from '../showTimeLeft';

const vo = () => NorthFishVo.gInst();
const period = () => periodOf(UIConstEnum.NorthFish_duihuan);
/**
 * A stage of 0, or none at all, counts as 1, so the first layer is open from the start.
 */
const stage = () => vo().getduihuanInfo().stage || 1;
const creatureAt = (layer: number) => vo().qsAndysByCfg(period(), layer);

/** Takes the scales of the great fish for goods, more of them with each of its stages. */
@panel(UIConstEnum.NorthFish_duihuan)
export class NorthFishDuiHuanView extends component<typeof NorthFish.NorthFishDuiHuanView>(
  'NorthFish',
  'NorthFishDuiHuanView',
) {
  /**
   * Counts from 1 like the stages, while the index of a tab counts from 0.
   */
  #layer = 1;

  override onConstruct(): void {
    this.tabList.on(UIEvent.CLICK_ITEM, () => this.#choose(this.tabList.selectedIndex + 1));
  }

  open(): void {
    CommonManager.setBg(this.bg, Config.bmrk_264[period()]?.bmbg ?? '');
    CommonManager.setNorthFish(this.topImg, 'duihuanTop');
    // Opens on the highest layer that the creature has unlocked.
    this.#layer = stage();
    this.refresh();
  }

  close(): void {
    this.spineComp.clearData();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.kunzhishilian_duihuan_update, this.refresh, this);
  }

  refresh(): void {
    // With the next period the creature is small again.
    this.#layer = Math.min(this.#layer, stage());
    showTimeLeft(this.timeLb, UIConstEnum.NorthFish_duihuan, period());
    showSwimmer(this, creatureAt(stage())?.spine);
    const layers = vo().getDuihuanCengshuInfo();
    this.tabList.show([...layers.keys()], (tab, layer) =>
      tab.setData(period(), layer, creatureAt(layer)?.name ?? '', layer <= stage()),
    );
    // This fits only while the keys of layers run 1, 2, 3 in order, since the tab is found by its
    // place and not by its key.
    this.tabList.selectedIndex = this.#layer - 1;
    this.list.show(layers.get(this.#layer) ?? [], (row, offer) =>
      row.setData(offer, vo().getDuihuanCount(offer.ID)),
    );
  }

  #choose(layer: number): void {
    if (layer <= stage()) this.#layer = layer;
    else {
      const name = creatureAt(layer)?.name;
      ViewMgr.gInst().showTips(`将${vo().qsByWenBen(period())}培养至${name}可解锁`);
    }
    // Needed after a refusal too: the tap has already moved the selection of the tabs, and refresh
    // puts it back on #layer.
    this.refresh();
  }
}
