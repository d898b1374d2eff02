import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { clientEvent, platformName } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { fightType } from '@/core/server/fightType';
import { LoginParams } from '@/core/start/LoginParams';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { PlatformMgr } from '@/platform/PlatformMgr';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type * as messages from './Guide.messages';
import { FINISHED, GuideType, LAST_STEP, SIDE_STEPS } from './GuideConst';

declare module '@/layer/classes' {
  interface Classes {
    GuideCtrl: typeof GuideCtrl;
  }
}

type Step = Row<'xszy_231'>;
type Condition = Step['cftj'][number];

const FIRST_PETS = 101213;
/** Before these steps the player must own his first pets; whoever lacks one goes back to where it is given. */
const PETS_BEFORE: Readonly<Record<number, readonly [index: number, goBackTo: number]>> = {
  11001: [0, 10_001],
  12001: [1, 11_007],
  13007: [2, 13_001],
};
/** Leads to a guild. */
const JOINING = 25_001;
/** In these the player evolves. */
const EVOLVING = [17_003, 17_004];
const REPORTED = 19_001;
const UNGUIDED = [platformName.wechat_kova_gs_H5, platformName.bytedance_kova_gs_H5];

/** Screens whose opening may start a lesson, and the steps that wait for it. */
const WATCHED: Readonly<Record<string, readonly [id: number, ...steps: number[]]>> = {
  BuzhenView: [UIConstEnum.buzhen, 19_001],
  CityMain: [UIConstEnum.main_city, 20_001, 21_001, 25_001],
  MainLineChalView: [UIConstEnum.MainLineChallenge, 22_001, 24_003],
  TrialMainView: [UIConstEnum.trial, 23_001],
  MainLineGuajiView: [UIConstEnum.MainLineGuaji, 24_004],
};
const SECONDS_TO_OPEN = 0.05;

/** Knows where the tutorial stands, and when its next lesson begins. */
@controller
export class GuideCtrl extends CtrlBase<typeof messages> {
  /** The present step as a text; empty before the server has told it. */
  guilds: readonly string[] = [];
  loginL = false;
  /** The account has no tutorial. */
  isSkip = false;
  /** The tutorial acts by itself: screens ignore their own buttons until the summon hall is left. */
  isQiangzhi = false;
  /** The watched screen that has opened last. */
  curUids = 0;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.guide_update, this.updateGuide);
    this.onGlobal(MsgType.battle_result_close, this.updateGuide);
    this.onGlobal(MsgType.role_level_update, this.updateGuide);
    this.onGlobal(MsgType.mainlineGuajia_kuaisuguajiViewReward, this.updateGuide);
    this.onGlobal(MsgType.open_view_fixed, this.open_view_fixed);
    this.onGlobal(MsgType.config_load_complete, this.initConfig);
  }

  initConfig(): void {
    this.isSkip = LoginParams.gInst().uid.startsWith('@');
  }

  get step(): number {
    return Number(this.guilds[0] ?? 0);
  }

  set step(id: number) {
    this.guilds = [String(id)];
  }

  /** Saves a step. */
  CS_195(step: number): void {
    this.sendSocket(NProtoNum.CS_195, { guilds: [String(step)] });
  }

  SC_196({ guilds }: Of<typeof messages.SC_196>): void {
    console.log('SC_196', guilds);
    this.guilds = guilds;
    if (this.loginL) {
      if (this.#isStranded()) ViewMgr.close(UIConstEnum.fuhuaBase);
      else return;
    }
    this.loginL = true;
    if (this.isFinish()) return;
    const resumed = Config.xszy_231[this.step]?.dxfh;
    if (resumed) {
      this.CS_195(resumed);
      this.step = resumed;
    }
    this.updateGuide();
  }

  /** The egg was lost with the line, and the hall lets nobody out: the lesson goes on as after a login. */
  #isStranded(): boolean {
    return this.isFuHuaGuide() && !isOpen(UIConstEnum.guide) && !isOpen(UIConstEnum.fuhuaCard);
  }

  open_view_fixed(name: string): void {
    const [id, ...steps] = WATCHED[name] ?? [];
    if (id) this.curUids = id;
    if (steps.includes(this.step)) this.updateGuide();
    if (name === 'JinHuaView' && this.guilds.length) {
      SchedulerManager.gInst().scheduleOnce(SECONDS_TO_OPEN, () => this.updateGuide());
    }
  }

  isFinish(): boolean {
    const isNewcomer = (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) <= 1;
    if (UNGUIDED.some((name) => name === LoginParams.gInst().platformName)) return true;
    if (!this.step) return !isNewcomer;
    if (this.step === FINISHED) return true;
    if (this.step === REPORTED) PlatformMgr.gInst().clientEvent(clientEvent.gameTutorialFinish);
    return this.step >= LAST_STEP;
  }

  /** Whether one of the two lessons in hatching is being given. */
  isFuHuaGuide(): boolean {
    const { step } = this;
    return (step > 13_001 && step < 13_007) || (step >= 18_005 && step <= 18_011);
  }

  getYishouData(kind: number): YiShouVo | undefined {
    return [...YiShouCtrl.gInst().yiShouData.values()].find(({ base_id }) => base_id === kind);
  }

  /** Shows the first step from the present one on whose time has come. Battles and new levels are over first. */
  updateGuide(): void {
    if (this.isSkip || this.isFinish()) return;
    if (fightType() || RoleCtrl.gInst().getRoleInfo()?.levelchange) return;
    for (const row of Object.values(Config.xszy_231)) {
      if (row.id < this.step || !row.hzzy || SIDE_STEPS.includes(row.id)) continue;
      if (!this.#isDue(row)) continue;
      // A lesson ends before the next one begins.
      if (row.id !== this.step && isOpen(UIConstEnum.guide)) return;
      if (this.#goesBack(row.id)) return;
      if (!EVOLVING.includes(row.id) || isOpen(UIConstEnum.jinhua)) ViewMgr.open(UIConstEnum.guide, row.id);
      else if (FuncOpenCtrl.gInst().isOpen(UIConstEnum.jinhua)) ViewMgr.open(UIConstEnum.jinhua);
      return;
    }
  }

  #goesBack(step: number): boolean {
    const [index, goBackTo] = PETS_BEFORE[step] ?? [];
    if (index === undefined || !goBackTo) return false;
    const kind = CommonUtils.getConstCfg(FIRST_PETS)?.other[0]?.[index] ?? 0;
    if (this.getYishouData(kind)) return false;
    this.step = goBackTo;
    ViewMgr.open(UIConstEnum.guide, goBackTo);
    return true;
  }

  #isDue({ id, cftj, cflx, no_cf }: Step): boolean {
    if (id === JOINING && RoleCtrl.gInst().getRoleInfo()?.unionId) return false;
    if (no_cf.some((condition) => this.#holds(condition))) return false;
    const held = cftj.filter((condition) => this.#holds(condition));
    // A lesson that begins with a new level begins on the home screens.
    if (held.some(([kind]) => kind === GuideType.lv)) ViewMgr.gInst().closeAllExceptMainView();
    return cflx === 1 ? held.length === cftj.length : held.length > 0;
  }

  #holds([kind, value]: Condition): boolean {
    if (kind === GuideType.lv) return (RoleCtrl.gInst().getRoleInfo()?.level ?? 0) >= value;
    if (kind === GuideType.guanqia) return MainLineGuajiVo.gInst().getCurGuankaId() >= value;
    // A screen that has been left teaches nothing any more.
    return kind === GuideType.openUi && this.curUids === value && isOpen(value);
  }
}

const isOpen = (screen: number) => ViewMgr.gInst().getViewById(screen)?.mgrOpenFlag ?? false;
