import { component } from '@/layer/layout/component';
import type * as PengLaiGe from './PengLaiGe.pkg';

/** News that flies by, as wide as its text. */
export class ComPengLaiGeItem13 extends component<typeof PengLaiGe.ComPengLaiGeItem13>(
  'PengLaiGe',
  'ComPengLaiGeItem13',
) {
  setText(text: string): void {
    this.txt_desc.text = text;
    this.width = this.txt_desc.width;
  }
}
