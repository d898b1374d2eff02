/*
 * Shows a law form either in the pictorial, where a tap may register it, or as plain details. The
 * page of c1 is also the state of the card: setData writes it, and the click handler reads it back
 * to decide whether to send CS_10409.
 */
import { describeGain } from '@/core/enums/attributes';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { drawStars } from '@/ui/widgets/heads/drawStars';
import type * as Faxiang from './Faxiang.pkg';
import { FaxiangCtrl } from './FaxiangCtrl';
import { type FaxiangEntry, FormState } from './FaxiangEntry';

/** A law form in the pictorial, or as its shards tell of it. */
export class FaxiangTujianCard extends component<typeof Faxiang.FaxiangTujianCard, UIButton>(
  'Faxiang',
  'FaxiangTujianCard',
  UIButton,
) {
  #id = 0;

  override onConstruct(): void {
    this.onClick(() => {
      if (this.c1.selectedPage === 'ready') FaxiangCtrl.gInst().CS_10409(this.#id);
    });
  }

  setData({ cfg, statue }: FaxiangEntry, isPictorial = true): void {
    this.#id = cfg.id;
    CommonManager.setFaXiangIcon(this.cardImg, `tujian_${cfg.id}`);
    this.c2.selectedPage = isPictorial ? 'pictorial' : 'details';
    // Details count as registered whatever lawFormIdArr holds, so the ready page, and with it the
    // request, is out of reach there.
    const isRegistered = !isPictorial || FaxiangCtrl.gInst().lawFormIdArr.includes(cfg.id);
    if (isRegistered) this.c1.selectedPage = 'registered';
    else this.c1.selectedPage = statue === FormState.Active ? 'ready' : 'missing';
    this.contentLb.text = cfg.tjsx.map(describeGain).join('\n');
    drawStars(this.starList, isPictorial ? 0 : cfg.star);
  }
}
