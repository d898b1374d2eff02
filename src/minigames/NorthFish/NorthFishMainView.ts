/*
 * Shows the main screen of the event and leads from it to seven systems. A map built once in
 * onConstruct() ties a system id to its two buttons, and the taps, red dots and titles are all
 * driven from that map. open() draws stage, background and titles for the current period.
 * refresh() does so again and then binds the dots anew, because their keys contain the period.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { DBRecord } from '@/tables/DBRecord';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { kongBtn } from '@/ui/widgets/buttons/kongBtn';
import { fishPeriod } from './fishPeriod';
import type * as NorthFish from './NorthFish.pkg';
import type { NorthFishBtn } from './NorthFishBtn';
import { periodOf } from './periodOf';

const { north_fish_main, north_fish, north_fish_weekCard, north_fish_run } = UIConstEnum;
const { NorthFish_cifu, NorthFish_shouchong, NorthFish_shilian, NorthFish_duihuan } = UIConstEnum;
const LIFE_OF_THE_SEA = 247;

/** The sea of the great fish, which leads to all parts of its event. */
@OrvaneViewReg(north_fish_main)
export class NorthFishMainView extends component<typeof NorthFish.NorthFishMainView>(
  'NorthFish',
  'NorthFishMainView',
) {
  /** By system: its sign, and what it stands at. */
  #ways!: ReadonlyMap<number, readonly [sign: NorthFishBtn, place: kongBtn]>;

  override onConstruct(): void {
    // registerEvent() and #nameSigns() both walk this map, so it has to be filled before either of
    // them runs.
    this.#ways = new Map([
      [north_fish, [this.btn108200, this.northFishBtn]],
      [north_fish_weekCard, [this.btn108250, this.weekBtn]],
      [north_fish_run, [this.btn108260, this.runBtn]],
      [NorthFish_cifu, [this.btn108220, this.northcifuBtn]],
      [NorthFish_shouchong, [this.btn108210, this.northshouchongBtn]],
      [NorthFish_shilian, [this.btn108230, this.northshilianBtn]],
      [NorthFish_duihuan, [this.btn108240, this.northduihuanBtn]],
    ]);
    for (const [system, ways] of this.#ways) for (const way of ways) way.onClick(() => enter(system));
    this.closeBtn.onClick(() => ViewMgr.close(north_fish_main));
  }

  open(): void {
    const period = fishPeriod();
    const [stage] = DBRecord.fetchKvs('bmyy_264', { qs: period });
    // Stages count from 1 and pages from 0, so zylx 3 selects page 2. Without a row the stage
    // counts as 1, which is the first page.
    this.c1.selectedIndex = (stage?.zylx ?? 1) - 1;
    // The page name is read after the index is set, so the effect depends on the stage just
    // chosen.
    if (this.c1.selectedPage === 'sea') this.effComp.setUIEff(LIFE_OF_THE_SEA);
    CommonManager.setBg(this.bg, Config.bmrk_264[period]?.bg ?? '');
    this.#nameSigns();
  }

  /** The dots of a new period are others. */
  refresh(): void {
    this.open();
    this.registerEvent(true);
  }

  close(): void {
    this.effComp.clearSpineEff();
  }

  registerEvent(on: boolean): void {
    // NorthFishVo writes its dots under the same system_period keys; a key of another shape would
    // never light the sign.
    for (const [system, [sign]] of this.#ways)
      ReddotMgr.registerEvent(on, `${system}_${periodOf(system)}`, sign.redImg);
  }

  /** As the present activities of the event are called. */
  #nameSigns(): void {
    // The first running entry supplies the version, and the rows of that version under this main
    // icon supply the names.
    const [activity] = CustomActCtrl.gInst().getEntryActs(north_fish_main) ?? [];
    const { version } = Config.huodong_209[activity?.cfgId ?? 0] ?? {};
    const activities = DBRecord.fetchKvs('huodong_209', { version, main_icon: north_fish_main });
    // A system without a row of its type gets an empty title.
    for (const [system, [sign]] of this.#ways)
      sign.title = activities.find(({ type }) => type === system)?.name ?? '';
  }
}

function enter(system: number): void {
  // The first recharge alone is checked here, and a tip replaces the view once it has ended; other
  // systems are opened directly.
  if (system !== NorthFish_shouchong || isFirstRechargeOn()) ViewMgr.open(system);
  else ViewMgr.gInst().showTips('活动已结束');
}

/** Of the other parts the container knows it. */
function isFirstRechargeOn(): boolean {
  return CustomActCtrl.gInst().getActVoBySysId(NorthFish_shouchong, periodOf(NorthFish_shouchong)).length > 0;
}
