/*
 * Shows one talent slot of a spirit as closed, empty or filled, and lets the player lock what is
 * in it. Each redraw compares the entry with the one shown before, and a flash marks a newly
 * rolled talent. The page of lockCtrl is more than looks: a tap reads from it whether the talent
 * is kept.
 */
import { getAttrName, getValByType } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ColorUtil } from '@/ui/framework/text/ColorUtil';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { NEWS } from '@/ui/widgets/growth/popInRows';
import type { DemonSpiritEntryStruct } from './YaoLing.messages';
import type * as YaoLing from './YaoLing.pkg';
import { YaoLingCtrl } from './YaoLingCtrl';

/** Of a full bar. */
const LENGTH = 144;

/** A slot for a talent, which can be kept from refines. */
export class YaoLingTalentItem extends component<typeof YaoLing.YaoLingTalentItem>(
  'YaoLing',
  'YaoLingTalentItem',
) {
  #slot = 0;
  #id = 0;
  /**
   * This is the entry itself and no copy, so a change is noticed only when the store brings a new
   * object, not when it edits this one.
   */
  #entry: DemonSpiritEntryStruct | undefined;

  override onConstruct(): void {
    this.btn.onClick(this.#toggleLock, this);
  }

  setData(slot: number, id: number): void {
    const { star = 0, entryList = [] } = YaoLingCtrl.gInst().getYaoLingData(id) ?? {};
    const entry = entryList.find(({ pos }) => pos === slot);
    const { ylxj } = rowIn(Config.yltf_268, slot);
    // This has to be worked out before the fields below are overwritten. Another spirit in the
    // same slot is no news.
    const hasChanged = id === this.#id && isNew(entry, this.#entry);
    this.#slot = slot;
    this.#id = id;
    this.#entry = entry;
    this.lab_lock.text = `妖灵${ylxj}星解锁`;
    if (star < ylxj) this.lockCtrl.selectedPage = 'closed';
    else if (!entry?.ctId) this.lockCtrl.selectedPage = 'empty';
    else this.#drawTalent(entry);
    // The flash comes after the drawing because it sits at the end of the bar, whose width has
    // just been set.
    if (hasChanged) this.#flash();
  }

  /** Where the bar has come to. */
  #flash(): void {
    this.flash.x = this.combar.x + this.combar.width;
    this.flash.setUIEff(NEWS, false);
  }

  #drawTalent({ ctId, lock, pz, attrType, attrValue }: DemonSpiritEntryStruct): void {
    // Without a table row the value counts as its own limit, which fills the bar, and the first
    // colour page is taken.
    const { sxz = attrValue, xyd = 1 } = Config.yltfct_268[ctId] ?? {};
    this.lockCtrl.selectedPage = lock ? 'kept' : 'free';
    this.btn.selected = lock > 0;
    this.lab_desc.text = `${getAttrName(attrType)}+${getValByType(attrType, attrValue)} (${getValByType(attrType, sxz)})`;
    this.lab_desc.color = ColorUtil.color2[pz] ?? '';
    this.combar.url = CommonManager.getUrl('YaoLing', `jindutiao_${pz}`) ?? '';
    // A value of 72 against a limit of 96 gives 0.75 and a bar of 108; a value above the limit
    // still stops at 144.
    this.combar.width = LENGTH * Math.min(1, attrValue / sxz);
    this.colorCtrl.selectedIndex = xyd - 1;
  }

  #toggleLock(): void {
    const store = YaoLingCtrl.gInst();
    const entries = store.getYaoLingData(this.#id)?.entryList ?? [];
    const isKept = this.lockCtrl.selectedPage === 'kept';
    if (isKept) store.CS_23905(this.#id, this.#slot, 0);
    else if (entries.filter(({ lock }) => !lock).length === 1) ViewMgr.gInst().showTips('不可锁定全部词条');
    else store.CS_23905(this.#id, this.#slot, 1);
  }
}

/** Whether another talent or another value has been rolled. */
function isNew(entry?: DemonSpiritEntryStruct, former?: DemonSpiritEntryStruct): boolean {
  // The first entry that a slot ever shows is no news, and neither is a slot that has become
  // empty.
  if (!entry?.ctId || !former) return false;
  return entry.ctId !== former.ctId || entry.attrValue !== former.attrValue;
}
