/*
 * Shows how the player's own request for aid stands, and leads to asking, helping and taking what
 * was given. `draw` reads the state afresh and picks the page; the clicks only send or open
 * something, so a change shows after the next `draw`. The countdown runs on until `stop`, which
 * whoever puts the component away has to call.
 */
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { TimeLib } from '@/core/time/TimeLib';
import { ZongZuBaseCtrl } from '@/guild/core/ZongZuBase/ZongZuBaseCtrl';
import { helpsLeft } from '@/guild/core/ZongZuYuanZhu/helpsLeft';
import { showRequest } from '@/guild/core/ZongZuYuanZhu/showRequest';
import { ZongzuYuanZhuCtrl } from '@/guild/core/ZongZuYuanZhu/ZongzuYuanZhuCtrl';
import { ZongzuYuanZhuVo } from '@/guild/core/ZongZuYuanZhu/ZongzuYuanZhuVo';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Chat from './Chat.pkg';

const COUNT_COLOR = '#0b7500';

/** What the player has asked the guild for, and how often he can help others. */
export class ChatGangHelpComp extends component<typeof Chat.ChatGangHelpComp>('Chat', 'ChatGangHelpComp') {
  readonly #countdown = new Countdown((seconds) => {
    this.timeLb.text = TimeLib.formatTime(seconds, true);
  });

  override onConstruct(): void {
    this.labHelp.on(UIEvent.CLICK, () => ViewMgr.open(UIConstEnum.ZongzuYuanzhuChoose));
    this.btn_yuanzulingqu.on(UIEvent.CLICK, () => ZongzuYuanZhuCtrl.gInst().CG30087());
    this.btnHelp.on(UIEvent.CLICK, () => {
      ZongzuYuanZhuCtrl.gInst().CG30083();
      ViewMgr.open(UIConstEnum.ZongzuYuanzhuList);
    });
  }

  draw(): void {
    const aid = ZongzuYuanZhuVo.gInst();
    const { own } = aid;
    this.countLb.text = helpsLeft(COUNT_COLOR);
    showRequest(this, own);
    // Ends the countdown of an earlier `draw`, because the 'free' page has none.
    this.stop();
    if (own) {
      // With 5 needed, a count of 4 gives 'asked' and 5 gives 'helped', or 'taken' once `isReward`
      // is set.
      const isHelped = own.count >= aid.needed;
      this.c1.selectedPage = isHelped ? (own.isReward ? 'taken' : 'helped') : 'asked';
      this.#countdown.startUntil(DateUtil.get8Hourse());
    } else {
      this.c1.selectedPage = 'free';
      // No dot without guild data, even if nothing was asked yet.
      this.labHelp.redImg.visible = ZongZuBaseCtrl.gInst().myData !== undefined && !aid.hasAsked;
    }
  }

  stop(): void {
    this.#countdown.stop();
  }
}
