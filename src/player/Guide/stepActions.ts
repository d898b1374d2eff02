import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import type { FuHuaCardView } from '@/draws/FuHua/FuHuaCardView';
import { BaiChouCtrl } from '@/mainline/BaiChou/BaiChouCtrl';
import { YouliCtrl } from '@/mainline/Youli/YouliCtrl';
import { MainLineGuajiCtrl } from '@/mainline/ZhuxianGuaji/MainLineGuajiCtrl';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { JinHuaCtrl } from '../JinHua/JinHuaCtrl';
import { TaskState } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import { FINISHED } from './GuideConst';
import { GuideCtrl } from './GuideCtrl';

/** What follows an action that doesn't end as usual. */
export enum Then {
  /** The overlay is left as the action has left it. */
  Stop,
  /** There was nothing to do: the tap counts for the next step as well. */
  GoOn,
}

type Action = () => unknown;

const { guide, buzhen, main_city, yishou, yishou_level, yishou_upjie, yishou_jinhua } = UIConstEnum;
const { MainLineChallenge, MainLineGuaji, MainLineGuajiReward, MainLineChapterReward_entry } = UIConstEnum;
const { baichou_haoli, fuhuaBase, fuhuaCard, jinhua, jinhua_succ, levelUp_show, reward_show } = UIConstEnum;
const { Yijie, tiandibang, demon_tower, youli, youli_detail, trial, daily_trial, zongzu_join_list } =
  UIConstEnum;
const [HEALER, HORSE, TIGER] = [402_010, 403_020, 304_060];
const FIRST_PET = 1;
const SOON = 0.1;
const SECONDS_TO_EVOLVE = 0.4;

const views = () => ViewMgr.gInst();
const tutorial = () => GuideCtrl.gInst();
const { open, close } = ViewMgr;

const press = (count?: number) => GameWorld.control.notify(MsgType.guide, count);
const fillTeam = () => GameWorld.control.notify(MsgType.guide_allup);
const closePopUps = (...kept: number[]) => views().closeViewsByLayer(views().tipsLayer, kept);

/** The lesson is over: the next one begins when its time comes. */
function endBefore(step: number): void {
  tutorial().step = step;
  tutorial().CS_195(step);
}

function thrice(action: () => void): void {
  for (let time = 0; time < 3; time++) action();
}

/** Leaves what has been drawn when all of it has been seen; until then the step stays. A battle may have closed it. */
function leaveReveal(step: number): Then | undefined {
  const reveal = views().getViewById(fuhuaCard);
  if (!reveal?.mgrOpenFlag) return Then.GoOn;
  if ((reveal.view as FuHuaCardView).seeMore()) {
    open(guide, step);
    return Then.Stop;
  }
  closePopUps(guide);
  return undefined;
}

/** Shows a step once what has just been asked for stands. */
function showLater(step: number, seconds = SOON): void {
  SchedulerManager.gInst().scheduleOnce(seconds, () => open(guide, step));
}

function go(from: number, to: number): void {
  close(from);
  open(to);
}

/** Who is there already gets on with the same tap. */
const goTo = (screen: number) => (): Then | undefined => {
  if (views().isShowById(screen)) return Then.GoOn;
  open(screen);
  return undefined;
};

function openPet(kind: number): boolean {
  const vo = tutorial().getYishouData(kind);
  if (vo) open(yishou_level, { vo, camp: 0 });
  else console.warn('未找到该兽,直接关闭新手引导');
  return vo !== undefined;
}

function raise(kind: number): void {
  const pet = tutorial().getYishouData(kind);
  if (pet) YiShouCtrl.gInst().CG509(pet.id);
  closePopUps(guide);
}

const claimTask = (task: number) => (): Then | undefined => {
  if (TaskCtrl.gInst().getTaskData(jinhua, task)?.state === TaskState.Claimed) return Then.GoOn;
  JinHuaCtrl.gInst().CS_185(task);
  return undefined;
};

/** A step that lies on a screen of its own, which opens below it. */
function showOn(screen: number, step: number): void {
  close(guide);
  open(screen);
  open(guide, step);
}

/** Ends a lesson on another screen. */
function endOn(screen: number, next: number, data?: unknown): Then {
  close(guide);
  open(screen, data);
  endBefore(next);
  return Then.Stop;
}

/** What a tap does at each step, besides leading to the next one. */
export const STEP_ACTIONS: Readonly<Record<number, Action>> = {
  10002: press,
  10003() {
    press();
    endBefore(11_001);
  },

  11003() {
    open(yishou);
    GlobalCtrl.gInst().sysId = 0;
  },
  11004() {
    if (!openPet(HEALER)) tutorial().step = 10_001;
  },
  11005: press,
  11006: () => close(yishou_level),
  11007: () => go(yishou, MainLineChallenge),
  11008: press,
  11009: fillTeam,
  11010() {
    press();
    endBefore(12_001);
  },

  12002: press,
  12003: fillTeam,
  12004() {
    GameWorld.control.notify(MsgType.guide_saveBuzhen);
    MainLineGuajiCtrl.gInst().CG551(MainLineGuajiVo.gInst().getNextGuankaId());
    close(buzhen);
  },

  13001() {
    close(MainLineChallenge);
    views().setTouchBg(false);
    open(main_city);
  },
  13002: () => open(fuhuaBase),
  13003() {
    press(1);
    close(guide);
  },
  13004: () => closePopUps(fuhuaCard, guide),
  13005: () => leaveReveal(13_005),
  13006() {
    close(fuhuaBase);
    views().setTouchBg(true);
  },
  13007: () => go(main_city, MainLineChallenge),
  13008: press,
  13009: press,
  13010: fillTeam,
  13011: press,

  14001() {
    GlobalCtrl.gInst().sysId = 0;
    open(MainLineChallenge);
  },
  14002: () => showOn(MainLineGuaji, 14_003),
  14003() {
    close(guide);
    MainLineGuajiCtrl.gInst().CG555();
    close(MainLineGuaji);
  },

  15001() {
    closePopUps(guide);
    open(yishou);
  },
  15002() {
    if (openPet(HORSE)) return;
    tutorial().step = 15_001;
    close(guide);
  },
  15003: press,
  15004: () => thrice(press),
  15005() {
    closePopUps();
    open(yishou_upjie, tutorial().getYishouData(HORSE));
    open(guide, 15_006);
  },
  15006: () => raise(HORSE),
  15007: () => close(yishou_level),
  15008: () => go(yishou, MainLineChallenge),
  15009: press,
  15010: press,

  16001: () => go(MainLineChallenge, main_city),
  16002() {
    closePopUps(guide);
    tutorial().CS_195(16_002);
    views().setTouchBg(false);
    open(jinhua);
  },
  16003: claimTask(201),
  16004: claimTask(202),
  16005: claimTask(203),
  16006() {
    closePopUps();
    views().setTouchBg(true);
    open(MainLineChallenge);
    tutorial().step = 16_008;
    tutorial().updateGuide();
  },
  16007: () => go(main_city, MainLineChallenge),
  16008: press,
  16009: press,

  17001: () => go(MainLineChallenge, main_city),
  17002() {
    closePopUps();
    showOn(jinhua, 17_003);
  },
  17003: claimTask(204),
  17004() {
    // The last reward is put away before the great moment.
    if (views().isShowById(reward_show)) {
      close(reward_show);
      open(guide, 17_004);
      return Then.Stop;
    }
    close(guide);
    press();
    showLater(17_005);
    return undefined;
  },
  17005: () => close(jinhua_succ),
  17006: () => close(jinhua),
  17007: () => go(main_city, MainLineChallenge),
  17008: press,

  18001: () => go(main_city, MainLineChallenge),
  18002: () => open(MainLineChapterReward_entry),
  18003() {
    BaiChouCtrl.gInst().CS21201(0);
    closePopUps();
    showLater(18_004);
  },
  18004: () => closePopUps(guide),
  18005() {
    close(MainLineChapterReward_entry);
    if (views().isShowById(baichou_haoli)) close(baichou_haoli);
    go(MainLineChallenge, main_city);
  },
  18006: () => open(fuhuaBase),
  18007() {
    tutorial().isQiangzhi = true;
    views().setTouchBg(false);
    press(10);
    close(guide);
  },
  18008: () => closePopUps(fuhuaCard, guide),
  18009() {
    views().setTouchBg(true);
    return leaveReveal(18_009);
  },
  18010() {
    views().setTouchBg(true);
    close(fuhuaBase);
  },
  18011() {
    if (tutorial().getYishouData(TIGER)) {
      go(MainLineChallenge, yishou);
      return undefined;
    }
    tutorial().step = 18_005;
    close(guide);
    showLater(18_005);
    return Then.Stop;
  },
  18012() {
    openPet(TIGER);
  },
  18013: press,
  18014: () => thrice(press),
  18015() {
    close(guide);
    open(yishou_upjie, tutorial().getYishouData(TIGER));
    showLater(18_016);
  },
  18016: () => raise(TIGER),
  18017: () => close(yishou_level),
  18018: () => go(yishou, MainLineChallenge),
  18019() {
    close(guide);
    // The next lesson is given where this leads.
    endBefore(19_001);
    press();
    return Then.Stop;
  },

  19001() {
    fillTeam();
    close(guide);
  },
  20001: goTo(main_city),
  20002: () => open(Yijie),
  20003: () => endOn(tiandibang, 21_001),
  21001: goTo(main_city),
  21002: () => endOn(demon_tower, 22_001),
  22001: goTo(MainLineChallenge),
  22002: () => open(youli),
  22003: () => endOn(youli_detail, 23_001, YouliCtrl.gInst().infoList[0]),
  23001: () => open(trial),
  23002: () => endOn(daily_trial, 24_001),
  24001: goTo(MainLineChallenge),
  24002: press,
  24003: () => showOn(MainLineGuaji, 24_004),
  24004() {
    MainLineGuajiCtrl.gInst().CG557();
    close(MainLineGuaji);
  },
  24005() {
    // What idling has brought lies below the new level.
    if (views().isShowById(levelUp_show)) {
      close(levelUp_show);
      open(guide, 24_005);
      return Then.Stop;
    }
    for (const screen of [guide, reward_show, MainLineGuaji, MainLineGuajiReward]) close(screen);
    tutorial().updateGuide();
    endBefore(25_001);
    return Then.Stop;
  },
  25001: goTo(main_city),
  25002: () => endOn(zongzu_join_list, FINISHED),

  90001() {
    close(guide);
    open(yishou_jinhua, YiShouCtrl.gInst().yiShouData.get(FIRST_PET));
    showLater(90_002, SECONDS_TO_EVOLVE);
  },
  90002: () => GameWorld.control.notify(MsgType.guide_jinhua),
};
