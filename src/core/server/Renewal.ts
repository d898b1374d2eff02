import { Requests } from '@/core/ctrl/Requests';
import { LoginParams } from '@/core/start/LoginParams';
import { DateUtil } from '@/core/time/DateUtil';
import { MINUTE } from '@/core/time/duration';
import { Singleton } from '@/layer/run';
import { NProtoNum } from '@/protocol/NProtoNum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { LoginNews } from './LoginNews';

/** Lets open screens and dots follow when much has changed at once: after a lost line, a night or a sleep. */
export class Renewal extends Singleton {
  readonly #loginNews = new LoginNews();
  /** With which today has begun. */
  #midnight = 0;

  /** In the game, with the line standing. A reconnection renews the screens by itself. */
  get isOnline(): boolean {
    return LoginParams.gInst().isEnterGame && !Requests.gInst().isLost;
  }

  /** The server tells everything anew: once that and the answers to what features ask are here, dots and screens show it. */
  renewScreens(): void {
    Requests.gInst().whenAnswered(this.#refresh);
  }

  readonly #refresh = () => {
    ReddotMgr.gInst().followRules();
    ViewMgr.gInst().refresh();
  };

  beginLogin(): void {
    this.#loginNews.begin();
  }

  /**
   * Some of what a reconnection tells may come only after the screens have been renewed. Answers to what they have
   * asked themselves, which are numbered next to it, are no such news, nor are those to heartbeats.
   */
  hearMessage(id: number): void {
    if (id === NProtoNum.SC_252) return;
    const isLate = this.#loginNews.hear(id) && this.isOnline && !Requests.gInst().isWaiting(id - 1);
    if (isLate && !Requests.gInst().isAwaited(this.#refresh)) this.renewScreens();
  }

  /** The server's clock has moved on by so many seconds. Weekdays begin at midnight, and the server doesn't tell so. */
  followTime(seconds: number): void {
    const midnight = DateUtil.getOpen0Hours();
    const isNewDay = this.#midnight !== 0 && midnight !== this.#midnight;
    this.#midnight = midnight;
    // In the background nothing counts, and no screen follows the time.
    const hasSlept = seconds > MINUTE;
    if ((isNewDay || hasSlept) && this.isOnline) this.renewScreens();
  }
}
