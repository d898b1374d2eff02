/*
 * Shows one piece of news as text; newsText does the wording, so this row only places the result
 * in its label.
 */
import { component } from '@/layer/layout/component';
import { newsText } from './newsText';
import type { PengLaiMsg } from './PengLaiGe.messages';
import type * as PengLaiGe from './PengLaiGe.pkg';

/** News below the tower. */
export class ComPengLaiGeItem9 extends component<typeof PengLaiGe.ComPengLaiGeItem9>(
  'PengLaiGe',
  'ComPengLaiGeItem9',
) {
  setData(news: PengLaiMsg): void {
    this.txt_desc.text = newsText(news);
  }
}
