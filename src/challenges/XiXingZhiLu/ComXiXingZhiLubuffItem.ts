import { component } from '@/layer/layout/component';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** A buff as its card shows it. */
export interface OfferedBuff {
  readonly name: string;
  readonly words: string;
  readonly icon: string | number;
  /** 2 to 4. */
  readonly quality: number;
}

const LIGHT = 201;
const LOWEST_QUALITY = 2;

/** The card of a buff on offer. */
export class ComXiXingZhiLubuffItem extends component<typeof XiXingZhilu.ComXiXingZhiLubuffItem>(
  'XiXingZhilu',
  'ComXiXingZhiLubuffItem',
) {
  setData({ name, words, icon, quality }: OfferedBuff): void {
    this.txt_buffName.text = name;
    this.txt_desc.text = words;
    this.com_buff.setData(icon, quality);
    this.c1.selectedIndex = quality - LOWEST_QUALITY;
    this.com_texiao.setUIEff(LIGHT);
  }

  /** Those that are not chosen stand behind it, at this scale. */
  setChosen(isChosen: boolean, scaleBehind = 0.8): void {
    this.sortingOrder = Number(isChosen);
    this.com_texiao.visible = this.selectImg.visible = isChosen;
    const scale = isChosen ? 1 : scaleBehind;
    this.setScale(scale, scale);
  }
}
