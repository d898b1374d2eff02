/*
 * Carries the territory season between server and client: the CG methods send requests, and the SC
 * methods store the answers in the Vo and then announce them by an event. Storing comes before
 * announcing, because the views read the Vo when they hear the event. A whole season replaces the
 * stored one, while the smaller messages change parts of it. A countdown to the next begin or end
 * keeps dots and open screens in step with the season even when no message comes.
 */
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { Countdown } from '@/core/time/Countdown';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './ZongZuLinDi.messages';
import { ZongZuLinDiVo } from './ZongZuLinDiVo';

declare module '@/layer/classes' {
  interface Classes {
    ZongZuLinDiCtrl: typeof ZongZuLinDiCtrl;
  }
}

const { ZongZuLinDi_Main, ZongZuLinDi_Chal, ZongZuLinDi_ZhuShou, ZongZuLinDi_NotOpen } = UIConstEnum;
/**
 * The map comes last, so it closes after the views that lie over it.
 */
const IN_SEASON = [ZongZuLinDi_Chal, ZongZuLinDi_ZhuShou, ZongZuLinDi_Main];
const BETWEEN_SEASONS = [ZongZuLinDi_NotOpen];

const vo = () => ZongZuLinDiVo.gInst();

/** Asks for the guild's territories, and keeps what the server says of them. */
@controller
export class ZongZuLinDiCtrl extends CtrlBase<typeof messages> {
  /**
   * Nothing happens on the ticks. At the end #followSeason runs again, and that also sets the
   * countdown for the turn after.
   */
  readonly #untilTurn = new Countdown(
    () => {},
    () => this.#followSeason(),
  );

  /**
   * The zone answers with SC_21302, and only to members of a guild.
   */
  CG21301(): void {
    this.sendSocket(NProtoNum.CS_21301);
  }

  /** Attacks a territory. */
  CG21303(territoryId: number): void {
    this.sendSocket(NProtoNum.CS_21303, { territoryId });
  }

  /** Helps in one of a territory's places; at -1 moves into one that nobody fights for. */
  CG21305(territoryId: number, index: number): void {
    this.sendSocket(NProtoNum.CS_21305, { territoryId, index });
  }

  /** The player has seen what he has lost. */
  CG30107(): void {
    this.sendSocket(NProtoNum.CS_21307);
  }

  /** Claims a task. */
  CG21309(id: number): void {
    this.sendSocket(NProtoNum.CS_21309, { id });
  }

  /** Buys an attack. */
  CG21311(): void {
    this.sendSocket(NProtoNum.CS_21311);
  }

  /** Asks for the battles. */
  CG21313(): void {
    this.sendSocket(NProtoNum.CS_21313);
  }

  /** Asks for the last season. */
  CG21317(): void {
    this.sendSocket(NProtoNum.CS_21317);
  }

  /** Leaves the territory. */
  CG21319(): void {
    this.sendSocket(NProtoNum.CS_21319);
  }

  /**
   * The full state, so it is the one message after which the countdown is set anew: the season's
   * times may have changed.
   */
  SC_21302(season: Of<typeof messages.SC_21302>): void {
    CommonUtils.print({ title: '宗族领地数据>>>>>>', arg: season });
    vo().setInfo(season);
    this.notifyGlobal(MsgType.ZongZuLinDiUpdate);
    this.#followSeason();
  }

  SC_21304(message: Of<typeof messages.SC_21304>): void {
    CommonUtils.print({ title: 'ISC_21304>>>>>>', arg: message });
    const { territoryList } = message;
    const season = vo().getZongZuLinDiInfo();
    const changed = new Map(territoryList.map((territory) => [territory.id, territory]));
    // Only the changed territories are sent, and they take their old places in the list; ids that
    // the list does not know are passed over. If there is no list yet, the message becomes the
    // list.
    season.territoryList = season.territoryList.length
      ? season.territoryList.map((territory) => changed.get(territory.id) ?? territory)
      : territoryList;
    this.notifyGlobal(MsgType.ZongZuLinDiUpdate);
  }

  SC_21306({ territoryId }: Of<typeof messages.SC_21306>): void {
    vo().getZongZuLinDiInfo().territoryId = territoryId;
    this.notifyGlobal(MsgType.ZongZuLinDiUpdate);
  }

  SC_21308(alert: Of<typeof messages.SC_21308>): void {
    CommonUtils.print({ title: 'SC_21308>>>>>>', arg: alert });
    // Merged into the season, so the alert is kept even when nothing else of the season is known
    // yet.
    Object.assign(vo().getZongZuLinDiInfo(), alert);
    this.notifyGlobal(MsgType.ZongZuLinDiBaoIconUpdate);
  }

  SC_21310({ getList }: Of<typeof messages.SC_21310>): void {
    // Adds to what has been claimed; the message names the new ids, not the whole list as SC_21302
    // does.
    for (const id of getList) vo().updateTaskMap(id);
    this.notifyGlobal(MsgType.ZongZuLinDiTaskUpdate);
  }

  SC_21312(counts: Of<typeof messages.SC_21312>): void {
    Object.assign(vo().getZongZuLinDiInfo(), counts);
    // The dot depends on the counts, so it is worked out after they are stored.
    vo().upRedChalCountPoint();
    this.notifyGlobal(MsgType.ZongZuLinDiChalCountUpdate);
  }

  SC_21314(message: Of<typeof messages.SC_21314>): void {
    vo().saveRecord(message);
    this.notifyGlobal(MsgType.ZongZuLinDiRecordUpdate);
  }

  SC_21315(standings: Of<typeof messages.SC_21315>): void {
    CommonUtils.print({ title: 'ISC_21315>>>>>>', arg: standings });
    // Standings of the running season go into the season itself; those of the last one, in
    // SC_21318, are saved apart.
    Object.assign(vo().getZongZuLinDiInfo(), standings);
    this.notifyGlobal(MsgType.ZongZuLinDiMVPUpdate);
  }

  SC_21318(standings: Of<typeof messages.SC_21318>): void {
    vo().saveLastRankMvpInfo(standings);
    this.notifyGlobal(MsgType.ZongZuLinDiLastRankUpdate);
  }

  SC_21320(own: Of<typeof messages.SC_21320>): void {
    Object.assign(vo().getZongZuLinDiInfo(), own);
    this.notifyGlobal(MsgType.ZongZuLinDiUpdate);
  }

  /** The server tells of a season's begin or end a moment before the client's clock comes to it. */
  #followSeason(): void {
    vo().upRedChalCountPoint();
    // Task dots depend on the season as well as on the tasks, so they are worked out here too,
    // whichever message came first.
    TaskCtrl.gInst().light(ZongZuLinDi_Main);
    closeOutdated();
    // Without a next turn an old countdown must not go on, or it would fire for a season that no
    // longer counts.
    const turn = vo().nextTurn;
    if (turn) this.#untilTurn.startUntil(turn);
    else this.#untilTurn.stop();
  }
}

/** When a season begins or ends, what was open before has nothing to do any more. */
function closeOutdated(): void {
  const isSeason = vo().saiJiIsOpen();
  const outdated = isSeason ? BETWEEN_SEASONS : IN_SEASON;
  // Collected before anything closes, since the tip below is only for a player who had one of
  // these screens open.
  const open = outdated.filter((id) => ViewMgr.gInst().isShowById(id));
  for (const id of open) ViewMgr.close(id);
  if (open.length) ViewMgr.gInst().showTips(isSeason ? '领地赛季已开启' : '领地赛季已结束');
}
