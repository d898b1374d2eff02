/*
 * Shows one activated artefact with a button to place it, one to take it off and a head that opens
 * its skill. The handlers are bound once and read the entry at the tap, so setData must have run
 * by then. They only send requests; FabaoCtrl changes the posts when the answer comes.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Fabao from './Fabao.pkg';
import { FabaoCtrl } from './FabaoCtrl';
import type { FabaoEntry } from './FabaoEntry';

/** An artefact that can come along, or stay at home. */
export class FabaoBattleTipsItem extends component<typeof Fabao.FabaoBattleTipsItem>(
  'Fabao',
  'FabaoBattleTipsItem',
) {
  #entry!: FabaoEntry;

  override onConstruct(): void {
    this.chuzhanBtn.onClick(this.#take, this);
    this.xiexiaBtn.onClick(() => FabaoCtrl.gInst().CS_10313(this.#entry.cfg.fbid, this.#entry.post));
    this.fabaoHead.on(UIEvent.CLICK, () => {
      const { cfg, star } = this.#entry;
      ViewMgr.open(UIConstEnum.fabao_skill_detail, { id: cfg.fbid, star });
    });
  }

  setData(entry: FabaoEntry): void {
    this.#entry = entry;
    const { cfg, post, star } = entry;
    this.c1.selectedPage = post ? 'placed' : 'home';
    this.grid.setData(cfg.fbid, star);
    this.nameLb.text = cfg.name;
    this.fabaoHead.setData(cfg.skill_icon, FabaoCtrl.gInst().getSkillLv(cfg.fbid));
  }

  #take(): void {
    // A weaponId of 0 marks a free place. fightWeapon holds open places only, so the first match
    // is one that can be filled.
    const free = FabaoCtrl.gInst().fightWeapon.find(({ weaponId }) => !weaponId);
    if (free) FabaoCtrl.gInst().CS_10311(this.#entry.cfg.fbid, free.post);
    else ViewMgr.gInst().showTips('当前没有空位');
  }
}
