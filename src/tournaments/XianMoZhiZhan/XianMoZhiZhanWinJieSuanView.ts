/*
 * Announces a cleared floor with the team's heroes and moves on to the next one after a short
 * countdown. When the countdown ends, the view asks for the next floor and closes itself. If
 * message 690 comes earlier, the view closes at once, and close stops the countdown so that no
 * second request follows.
 */
import { detailsOf } from '@/battle/Fight/detailsOf';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { GameWorld } from '@/core/GameWorld';
import { Countdown } from '@/core/time/Countdown';
import { StringUtil } from '@/core/utils/StringUtil';
import { component } from '@/layer/layout/component';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import type { BattleDetails } from './Climb';
import { memberAt, SEATS } from './showMember';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';
import { XianMoZhiZhanVo } from './XianMoZhiZhanVo';

/**
 * Must stay below LONGEST: the request goes out after 3 seconds, while the fight waits for up to
 * 8, which leaves about 5 for the answer.
 */
const SECONDS = 3;
/** The field stays for the next floor, but nobody stays there for ever. */
const LONGEST = 8;
const NEXT = 1;
const STAYS = 1;

/** A floor is cleared; the next one follows by itself. */
@OrvaneViewReg(UIConstEnum.XianMoZhiZhan_WinJieSuan, LayerType.tipsLayer)
export class XianMoZhiZhanWinJieSuanView extends component<typeof XianMoZhiZhan.XianMoZhiZhanWinJieSuanView>(
  'XianMoZhiZhan',
  'XianMoZhiZhanWinJieSuanView',
) {
  /**
   * Only declared, since the framework sets it: a normal field could reset the inherited value to
   * undefined during construction.
   */
  declare base: ViewFguiBase;

  readonly #countdown = new Countdown(
    (seconds) => {
      this.txt_time.text = StringUtil.format1('%s秒后进入下一关', seconds);
    },
    () => this.#goOn(),
  );

  open(): void {
    this.base.maskClickLimit = STAYS;
    this.refresh();
    FightCtrl.gInst().awaitNext(LONGEST);
    this.#countdown.start(SECONDS);
  }

  refresh(): void {
    const { fightData } = FightCtrl.gInst();
    const { guanKa = 0 } = fightData ? detailsOf<BattleDetails>(fightData) : {};
    this.txt_cengshu.text = StringUtil.format1('通关  第%s层', guanKa);
    const team = XianMoZhiZhanVo.gInst().getMyTeamInfo();
    // Empty seats yield an empty array and vanish in flatMap, so the list has no gaps and keeps
    // the order of SEATS.
    const members = SEATS.flatMap((seat) => memberAt(team, seat) ?? []);
    this.list_hero.show(members, (card, member) => card.setData(member));
  }

  close(): void {
    // Without this, #goOn would still run after an early close and ask for another floor.
    this.#countdown.stop();
  }

  /** A team-mate may have asked for the next floor first. */
  registerEvent(on: boolean): void {
    // Passes base's own method with base as its context, so base must be set before events are
    // registered.
    GameWorld.control.register(on, NProtoNum.SC_690, this.base.closeView, this.base);
  }

  #goOn(): void {
    console.log('请求下一关', NEXT);
    XianMoZhiZhanVo.gInst().askForNext();
    this.base.closeView();
  }
}
