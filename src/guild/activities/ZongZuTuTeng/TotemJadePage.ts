/*
 * Shows the jade slots of one totem and offers to compose jades or to wear them in one go. setData
 * remembers the totem, fills the slots and sets the marks on both buttons. The button handlers are
 * wired once and read the remembered totem when tapped, so setData has to run before they can send
 * anything useful.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { TotemStruct } from './ZongZuTuTeng.messages';
import type * as pkg from './ZongZuTuTeng.pkg';
import { JadeDot, ZongZuTuTengCtrl } from './ZongZuTuTengCtrl';

/** The jades in a totem. */
export class TotemJadePage extends component<typeof pkg.TotemJadePage>('ZongZuTuTeng', 'TotemJadePage') {
  /**
   * The totem on show; 0 until the first setData.
   */
  #kind = 0;

  override onConstruct(): void {
    this.bookBtn.onClick(() => ViewMgr.open(UIConstEnum.zongzu_tuteng_baoyu_tujian));
    this.composeBtn.onClick(() => ZongZuTuTengCtrl.gInst().CS_30183(this.#kind, 1, 0));
    this.wearBtn.onClick(this.#wearAll, this);
  }

  setData({ lx, bylx }: Row<'zzttlx_217'>, { totemJadeList }: TotemStruct): void {
    this.#kind = lx;
    this.slotList.show(bylx, (slot, jadeKind) => {
      // The totem lists just the jades it holds, so a slot is matched by its kind. Without a match
      // it gets 0, which TuTengByGrid draws as empty.
      const jade = totemJadeList.find(({ ceilType }) => ceilType === jadeKind);
      slot.setData(lx, jadeKind, jade?.cfgId ?? 0);
    });
    this.composeBtn.checkNotice = this.#offers(JadeDot.Compose);
    this.wearBtn.checkNotice = this.#offers(JadeDot.Wear);
  }

  #offers(what: JadeDot): boolean {
    return ZongZuTuTengCtrl.gInst().checkCardNot(this.#kind, UIConstEnum.zongzu_tuteng_baoyu, what);
  }

  #wearAll(): void {
    // Asks again at the tap, by the same test that sets the button's mark. The two zeros stand
    // where a single change names a slot and a jade.
    if (this.#offers(JadeDot.Wear)) ZongZuTuTengCtrl.gInst().CS_30181(this.#kind, 0, 0);
    else ViewMgr.gInst().showTips('无可穿戴宝玉');
  }
}
