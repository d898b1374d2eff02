/*
 * Draws one person's name, head and VIP badge, with the name in the colour that the caller picks
 * for his side.
 */
import { component } from '@/layer/layout/component';
import { showVip } from './showVip';
import type * as XianYuan from './XianYuan.pkg';

/**
 * Only the fields drawn here, so a FormTiesPerson from an offer fits without conversion.
 */
interface Party {
  readonly name: string;
  readonly head: number;
  readonly headIcon: number;
  readonly level: number;
  readonly vipLv: number;
}

/** One of the two who are about to bond. */
export class ComXianYuanItem6 extends component<typeof XianYuan.ComXianYuanItem6>(
  'XianYuan',
  'ComXianYuanItem6',
) {
  setData({ name, head, headIcon, level, vipLv }: Party, color: string): void {
    this.txt_name.text = name;
    this.txt_name.color = color;
    this.head.setData(head, headIcon, level);
    showVip(this.com_vip, vipLv);
  }
}
