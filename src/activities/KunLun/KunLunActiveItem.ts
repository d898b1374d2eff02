/*
 * Draws one source of points with its picture, its text and what it has given against its limit. A
 * click on the button leads to where the row's `go` points.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { goWhereAllowed } from '../container/goWhereAllowed';
import type * as KunLun from './KunLun.pkg';

/** A source of points. */
export class KunLunActiveItem extends component<typeof KunLun.KunLunActiveItem>(
  'KunLun',
  'KunLunActiveItem',
) {
  /**
   * The click handler is bound once and reads this when pressed, so it follows the latest
   * `setData`.
   */
  #source!: Row<'klzlhy_614'>;

  override onConstruct(): void {
    this.goBtn.onClick(() => goWhereAllowed(this.#source.id, this.#source.go));
  }

  setData(source: Row<'klzlhy_614'>, points: number, index: number): void {
    this.#source = source;
    const { name, describe, limit, kp, go } = source;
    this.c1.selectedIndex = index % 2;
    this.c2.selectedPage = points >= limit ? 'full' : 'open';
    this.titleLb.text = name;
    this.desLb.text = describe;
    this.progressLb.text = `已获得:${points}/${limit}`;
    // A `go` of 0 means there is nowhere to lead.
    this.goBtn.visible = go !== 0;
    this.card.setData(kp);
  }
}
