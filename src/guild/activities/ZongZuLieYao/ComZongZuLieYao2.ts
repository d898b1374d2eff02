/*
 * Fills the card of one boss from its table row and from what the hunt's shared state knows of it.
 * Its two buttons lead on to the boxes and to a challenge.
 */
import { component } from '@/layer/layout/component';
import { UILabel } from '@/layer/widgets/UILabel';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { challengeBoss } from './challengeBoss';
import type * as ZongZuLieYao from './ZongZuLieYao.pkg';
import { ZongzuLieYaoBox } from './ZongzuLieYaoBox';
import { ZongzuLieYaoVo } from './ZongzuLieYaoVo';

const UNHURT = 100;

/** A boss, what is left of its health, and the boxes that it leaves. */
export class ComZongZuLieYao2 extends component<typeof ZongZuLieYao.ComZongZuLieYao2, UILabel>(
  'ZongZuLieYao',
  'ComZongZuLieYao2',
  UILabel,
) {
  setData({ id, ywmz, ywtp, jcwb }: Row<'zzdtly_217'>): void {
    const hunt = ZongzuLieYaoVo.gInst();
    // Read once for both the page and the button below, so a tap goes by the state at the last
    // filling.
    const isDefeated = hunt.getBossIsDie(id);
    this.txt_guaiName.text = ywmz;
    this.txt_desc.text = jcwb;
    CommonManager.setZongZuLieYaoBossIcon(this.img_guai, ywtp);
    // A boss that the hunt has not told of yet counts as unhurt; a health of 0 is kept, since only
    // a missing value falls back.
    this.bar_jindu.value = hunt.getBossInfoByid(id)?.hpPer ?? UNHURT;
    this.c1.selectedPage = isDefeated ? 'defeated' : 'alive';
    this.btn_box.redImg.visible = hunt.getMainRadByBossId(id);
    this.btn_box.onClick(() =>
      ViewMgr.open(UIConstEnum.zongzu_dtLieYaoBx, { openType: ZongzuLieYaoBox.openType1, BossId: id }),
    );
    this.btn_tiaozhan.onClick(() => {
      if (isDefeated) ViewMgr.gInst().showTips('当前boss已被击败。');
      else challengeBoss(id);
    });
  }
}
