/*
 * Fills one card in the list of requests for aid. showRequest and showHelp get the card itself to
 * work on, and what showHelp returns picks its page.
 */
import { component } from '@/layer/layout/component';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';
import { showHelp } from './showHelp';
import { showRequest } from './showRequest';
import type { AssistData } from './ZongZuYuanZhu.messages';
import type * as ZongZuYuanZhu from './ZongZuYuanZhu.pkg';

/** A member who asks for aid. */
export class ComZongzuYuanZhuListItem extends component<typeof ZongZuYuanZhu.ComZongzuYuanZhuListItem>(
  'ZongZuYuanZhu',
  'ComZongzuYuanZhuListItem',
) {
  setData(request: AssistData): void {
    // A member without data gets an empty name instead of causing an error.
    const { name = '' } = ZongZuBaseCtrl.gInst().getMemDataById(request.memberId)?.info ?? {};
    this.nameLb.text = `${name}的求助`;
    showRequest(this, request);
    this.stateCtrl.selectedPage = showHelp(this, request.memberId);
  }
}
