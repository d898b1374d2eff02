import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { MsgType } from '@/core/events/MsgType';
import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { DateUtil } from '@/core/time/DateUtil';
import { MINUTE } from '@/core/time/duration';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { ServerTime } from '@/core/time/ServerTime';
import { StringUtil } from '@/core/utils/StringUtil';
import { UIRoot } from '@/layer/stage/UIRoot';
import { escapeMarkup } from '@/layer/text/markup';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type * as messages from '@/protocol/server.messages';
import { Config } from '@/tables/Config';
import { EffectManager } from '@/ui/framework/effects/EffectManager';
import { UIHiddenController } from '@/ui/framework/helpers/UIHiddenController';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { SuperRichText, type TermTap } from '@/ui/widgets/terms/SuperRichText';
import { fightType } from './fightType';
import { Renewal } from './Renewal';
import { refusedInBattle } from './refusedInBattle';

const CONTENT_FOR_SCREENS = 4;

/** What belongs to the server rather than to a feature: its clock, its days, its closed systems, its errors. */
@controller
export class GlobalCtrl extends CtrlBase<typeof messages> {
  /** Days since the opening, for features whose day turns at 08:00. */
  open08Days = 1;
  gmt: number | undefined;
  /** The screen to open again when a battle ends. */
  lastId = 0;
  superRichText: SuperRichText | null = null;

  #sysId = 0;
  #tick: ScheduleEntry | undefined;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(NProtoNum.SC_252, this.GC_Global_sendServerTime_252);
    this.onGlobal(NProtoNum.SC_272, this.on272);
    this.onGlobal(MsgType.SuperRichText, this.onSuperRichText);
    this.onGlobal(MsgType.click_screen, this.click_screen);
    this.#beginSecond();
  }

  #beginSecond(): void {
    const scheduler = SchedulerManager.gInst();
    scheduler.unschedule(this.#tick);
    this.#tick = scheduler.schedule(() => this.updateTime(), 1);
  }

  /** Seconds; the heartbeat sets it, a tick moves it on. */
  get serverTime(): number {
    return ServerTime.gInst().serverTime;
  }
  set serverTime(seconds: number) {
    ServerTime.gInst().serverTime = seconds;
  }

  get openServerTime(): number {
    return ServerTime.gInst().openServerTime;
  }

  get openDays(): number {
    return ServerTime.gInst().openDays;
  }
  set openDays(days: number) {
    ServerTime.gInst().openDays = days;
  }

  updateTime(): void {
    this.serverTime++;
    Renewal.gInst().followTime(1);
  }

  /** The main tab system that the player is in; setting it brings its music and shows or hides the battle. */
  get sysId(): number {
    return this.#sysId;
  }
  set sysId(id: number) {
    this.#sysId = id;
    const isMainLine = id === UIConstEnum.MainLineChallenge;
    if (!isMainLine) EffectManager.gInst().stopCameraEff();
    MainManager.gInst().soundManager.playerMusicLoop(isMainLine ? 'music/fight' : 'music/city');
    const battle = ViewMgr.gInst().layers.get(LayerType.battleLayer).node.getComponent(UIHiddenController);
    if (isMainLine && fightType()) battle?.show();
    else battle?.hide();
    this.notifyGlobal(MsgType.main_bottom_select_update);
  }

  CG_Global_getServerTime_251(): void {
    Requests.gInst().beat();
  }

  override reqDataBeforeEnter(): void {
    Renewal.gInst().beginLogin();
  }

  /** Seconds begin when the server says so: a clock that ran ahead would be set back by each answer. */
  GC_Global_sendServerTime_252({ time, gmt }: Of<typeof messages.SC_252>): void {
    const leap = time - this.serverTime;
    if (leap) this.#beginSecond();
    this.serverTime = time;
    this.gmt = gmt;
    Renewal.gInst().followTime(leap);
  }

  /** Shows the server's refusals as tips. */
  SC_250({ code, params }: Of<typeof messages.SC_250>): void {
    const text = Config.ztm_007?.[code]?.wz;
    if (text === undefined) console.warn('未找到错误码配置', code);
    else ViewMgr.gInst().showTips(StringUtil.reTxt(text, params.map(escapeMarkup)));
  }

  SC_258({ openTime }: Of<typeof messages.SC_258>): void {
    ServerTime.gInst().openServerTime = openTime;
  }

  SC_260({ type, content }: Of<typeof messages.SC_260>): void {
    if (type === CONTENT_FOR_SCREENS) this.notifyGlobal(MsgType.SCContent, content);
  }

  on272({ openDays, open08Day }: Of<typeof messages.SC_272>): void {
    const { isEnterGame } = LoginParams.gInst();
    const isNewDay = openDays !== this.openDays || open08Day !== this.open08Days;
    if (isEnterGame && open08Day > this.open08Days) this.#catchUp();
    this.openDays = openDays;
    this.open08Days = open08Day;
    this.notifyGlobal(MsgType.open_day_change);
    if (isEnterGame && isNewDay) Renewal.gInst().renewScreens();
  }

  /** The day has begun, although the client's clock may be a little late: what begins with it has begun, too. */
  #catchUp(): void {
    const reset = DateUtil.get8Hourse();
    if (reset - this.serverTime < MINUTE) this.serverTime = reset;
  }

  SC_22900({ closeList }: Of<typeof messages.SC_22900>): void {
    LoginParams.gInst().closeList = closeList.filter(isClosed).map(({ sysId }) => sysId);
  }

  SC_22902({ closeStruct }: Of<typeof messages.SC_22902>): void {
    if (!closeStruct) return;
    const params = LoginParams.gInst();
    const others = params.closeList.filter((sysId) => sysId !== closeStruct.sysId);
    params.closeList = isClosed(closeStruct) ? [...others, closeStruct.sysId] : others;
  }

  /** Asks for the replay of a recorded battle. */
  CS_707(sysid: number, recordUid: number): void {
    if (refusedInBattle()) return;
    this.sendSocket(NProtoNum.CS_707, { sysid, recordUid });
  }

  /** Asks for the best recorded battles of a stage. */
  CS_30901(sysId: number, passId: number): void {
    if (refusedInBattle()) return;
    this.sendSocket(NProtoNum.CS_30901, { sysId, passId });
  }

  SC_30902(message: Of<typeof messages.SC_30902>): void {
    if (message.fastest || message.lowest) ViewMgr.open(UIConstEnum.comVideo, message);
    else ViewMgr.gInst().showTips('暂无记录');
  }

  onSuperRichText(tap: TermTap): void {
    this.superRichText ??= SuperRichText.createInstance();
    UIRoot.gInst().view.addChild(this.superRichText);
    this.superRichText.updateView(tap);
  }

  click_screen(): void {
    this.superRichText?.removeFromParent();
  }
}

function isClosed({ state, filterList }: messages.SystemOpenStruct): boolean {
  return state === 1 && !filterList.includes(LoginParams.gInst().platform);
}
