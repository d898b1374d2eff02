import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { Requests } from '@/core/ctrl/Requests';
import { clientEvent, platformName } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { fightType } from '@/core/server/fightType';
import { LoginParams } from '@/core/start/LoginParams';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { Constant } from '@/draws/FuHua/constants';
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
import { FINISHED, GuideType, INSISTING_STEPS, LAST_STEP, SIDE_STEPS } from './GuideConst';
import { isOpen } from './isOpen';
import { isNeedless, isOver, isPossible, isUnderWay } from './stepFacts';

declare module '@/layer/classes' {
  interface Classes {
    GuideCtrl: typeof GuideCtrl;
  }
}

type Step = Row<'xszy_231'>;
type Condition = Step['cftj'][number];

/** Before these steps the player must own his first pets; whoever lacks one goes back to where it is given. */
const PETS_BEFORE: Readonly<Record<number, readonly [index: number, goBackTo: number]>> = {
  11001: [0, 10_001],
  12001: [1, 11_007],
  13007: [2, 13_001],
};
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
  /** The server has told where the player stands. */
  loginL = false;
  /** The account has no tutorial. */
  isSkip = false;
  /** The watched screen that has opened last. */
  curUids = 0;
  /** Those of all pets together as the present step began. */
  levelsBefore = 0;

  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.guide_update, this.updateGuide);
    this.onGlobal(MsgType.battle_result_close, this.updateGuide);
    this.onGlobal(MsgType.role_level_update, this.updateGuide);
    this.onGlobal(MsgType.mainlineGuajia_kuaisuguajiViewReward, this.updateGuide);
    this.onGlobal(MsgType.open_view_fixed, this.open_view_fixed);
    this.onGlobal(MsgType.close_view_fixed, this.#hearClosing);
    this.onGlobal(MsgType.config_load_complete, this.initConfig);
  }

  initConfig(): void {
    this.isSkip = LoginParams.gInst().uid.startsWith('@');
  }

  get step(): number {
    return Number(this.guilds[0] ?? 0);
  }

  set step(id: number) {
    if (id !== this.step) this.levelsBefore = levelsOfPets();
    this.guilds = [String(id)];
  }

  /** Saves a step. */
  CS_195(step: number): void {
    this.sendSocket(NProtoNum.CS_195, { guilds: [String(step)] });
  }

  /** Only a login tells where the player stands: after a reconnection he is where he was. */
  SC_196({ guilds }: Of<typeof messages.SC_196>): void {
    console.log('SC_196', guilds);
    if (this.loginL) return;
    this.guilds = guilds;
    Requests.gInst().whenAnswered(this.#begin);
  }

  /** Without his pets and his progress, lessons would seem over or impossible. */
  readonly #begin = () => {
    this.loginL = true;
    if (this.isFinish()) return;
    if (Config.xszy_231[this.step]?.dxfh) {
      this.goBack();
      this.CS_195(this.step);
    }
    this.updateGuide();
  };

  open_view_fixed(name: string): void {
    const [id, ...steps] = WATCHED[name] ?? [];
    if (id) this.curUids = id;
    if (steps.includes(this.step)) this.updateGuide();
    if (name === 'JinHuaView' && this.guilds.length) {
      SchedulerManager.gInst().scheduleOnce(SECONDS_TO_OPEN, () => this.updateGuide());
    }
  }

  /** What lay in its way is gone, or has taken the guide along: it comes back as soon as it can. */
  #hearClosing(screen: number): void {
    if (screen === UIConstEnum.guide && fightType()) this.leadOn();
    SchedulerManager.gInst().scheduleNextFrame(() => this.updateGuide());
  }

  /** Whether it insists on a step: as long as it is seen, screens ignore their own buttons. */
  get isQiangzhi(): boolean {
    return INSISTING_STEPS.includes(this.step) && ViewMgr.gInst().isShowById(UIConstEnum.guide, true);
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

  /** One of the three pets that the first lessons give. */
  firstPet(index: number): YiShouVo | undefined {
    return this.getYishouData(CommonUtils.getConstCfg(Constant.FirstPets)?.other[0]?.[index] ?? 0);
  }

  /** Gives the present lesson, or the first one after it whose time has come. Battles and new levels are over first. */
  updateGuide(): void {
    if (!this.loginL || this.isSkip || isOpen(UIConstEnum.guide) || this.isFinish()) return;
    if (fightType() || RoleCtrl.gInst().getRoleInfo()?.levelchange) return;
    const row = lessonsFrom(this.step).find((lesson) => this.#isDue(lesson));
    if (!row || this.goesBack(row.id)) return;
    if (!EVOLVING.includes(row.id) || isOpen(UIConstEnum.jinhua)) ViewMgr.open(UIConstEnum.guide, row.id);
    else if (FuncOpenCtrl.gInst().isOpen(UIConstEnum.jinhua)) ViewMgr.open(UIConstEnum.jinhua);
  }

  /** The present step, past all that are over; nothing when the lesson is over, or can't be gone on with. */
  leadOn(): Step | undefined {
    let row: Step | undefined = Config.xszy_231[this.step];
    while (row && (isNeedless(row) || (isOver(row) && !isUnderWay(row)))) row = Config.xszy_231[row.hzzy];
    if (row && (isUnderWay(row) || isPossible(row))) {
      this.step = row.id;
      return row;
    }
    this.#endLesson();
    return undefined;
  }

  /** What the tap alone ends is over. */
  passStep(): void {
    const next = Config.xszy_231[this.step]?.hzzy;
    if (next) this.step = next;
    else this.#endLesson();
  }

  #endLesson(): void {
    this.step = lessonsFrom(this.step).find(({ id }) => id > this.step)?.id ?? FINISHED;
    this.CS_195(this.step);
  }

  /** To where a player goes on who has left the game, or the screens of a lesson. */
  goBack(): void {
    this.step = Config.xszy_231[this.step]?.dxfh || this.step;
  }

  /** Whether a first pet is missing before a step, and is given once more. */
  goesBack(step: number): boolean {
    const [index, giving] = PETS_BEFORE[step] ?? [];
    const row = Config.xszy_231[giving ?? 0];
    if (index === undefined || this.firstPet(index) || !row || isNeedless(row) || !isPossible(row))
      return false;
    ViewMgr.open(UIConstEnum.guide, row.id);
    return true;
  }

  #isDue(row: Step): boolean {
    const { cftj, cflx, no_cf } = row;
    if (!isPossible(row) && !isNeedless(row)) return false;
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

/** Of all pets together. */
export function levelsOfPets(): number {
  return [...YiShouCtrl.gInst().yiShouData.values()].reduce((sum, { lev }) => sum + lev, 0);
}

/** A step, and the first ones of all later lessons. */
function lessonsFrom(step: number): Step[] {
  const rows = Object.values(Config.xszy_231).filter(({ id }) => !SIDE_STEPS.includes(id));
  const following = new Set(rows.map(({ hzzy }) => hzzy));
  return rows.filter(({ id }) => id === step || (id > step && !following.has(id)));
}
