/*
 * Says what a tap on the guide does at a step, by step number. GuideView looks the action up and
 * calls it; the only result it heeds is GO_ON, upon which it performs the following step with the
 * same tap. Small helpers build most of the actions: they open and close screens, send a message
 * through GameWorld.control, or call a controller. Building the table performs none of them, and
 * pets and lists are read at the tap, so they are as they stand then.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import type { FuHuaCardView } from '@/draws/FuHua/FuHuaCardView';
import { BaiChouCtrl } from '@/mainline/BaiChou/BaiChouCtrl';
import { YouliCtrl } from '@/mainline/Youli/YouliCtrl';
import { MainLineGuajiCtrl } from '@/mainline/ZhuxianGuaji/MainLineGuajiCtrl';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { JinHuaCtrl } from '../JinHua/JinHuaCtrl';
import { HEALER, HORSE, TIGER } from './GuideConst';
import { GuideCtrl } from './GuideCtrl';
import { isOpen } from './isOpen';
import { shownScreen } from './shownScreen';

/** There was nothing to do: the tap counts for the next step as well. */
export const GO_ON = Symbol('go on');

/**
 * What open or notify may return is ignored; GO_ON alone has a meaning.
 */
type Action = () => unknown;

const { guide, buzhen, main_city, yishou, yishou_level, yishou_upjie, yishou_jinhua } = UIConstEnum;
const { MainLineChallenge, MainLineGuaji, MainLineGuajiReward, MainLineChapterReward_entry } = UIConstEnum;
const { baichou_haoli, fuhuaBase, fuhuaCard, jinhua, jinhua_succ, levelUp_show, reward_show } = UIConstEnum;
const { Yijie, tiandibang, demon_tower, youli, youli_detail, trial, daily_trial, zongzu_join_list } =
  UIConstEnum;
const FIRST_PET = 1;

/**
 * Both are called without their class from here on, so neither may come to depend on `this`.
 */
const { open, close } = ViewMgr;
const opens = (screen: number) => () => open(screen);
const closes = (screen: number) => () => close(screen);

/**
 * Names no button: steps as different as 10002 and 17008 send this same message, and its effect is
 * up to whoever receives it.
 */
const press = () => GameWorld.control.notify(MsgType.guide);
/**
 * The message of press with a number added: 1 at step 13003, 10 at step 18007.
 */
const hatch = (count: number) => () => GameWorld.control.notify(MsgType.guide, count);
const fillTeam = () => GameWorld.control.notify(MsgType.guide_allup);

function closePopUps(...kept: number[]): void {
  // The guide lives on this very layer, so it has to be among those kept or it would close itself.
  ViewMgr.gInst().closeViewsByLayer(ViewMgr.gInst().tipsLayer, [guide, ...kept]);
}

function thrice(action: () => void): void {
  // All three calls happen within one tap, one straight after the other.
  for (let time = 0; time < 3; time++) action();
}

const go = (from: number, to: number) => () => {
  close(from);
  open(to);
};

/** Who is there already gets on with the same tap. */
const goTo = (screen: number) => () => (ViewMgr.gInst().isShowById(screen) ? GO_ON : open(screen));

/** Leaves what has been drawn when all of it has been seen. */
function leaveReveal(): void {
  const reveal = shownScreen<FuHuaCardView>(fuhuaCard);
  // With no reveal in front, seeMore isn't called and the pop-ups close at once. Nothing but the
  // guide is kept this time, not even the cards.
  if (!reveal?.seeMore()) closePopUps();
}

const openPet = (kind: number) => () => {
  const vo = GuideCtrl.gInst().getYishouData(kind);
  // A pet that isn't found opens nothing.
  if (vo) open(yishou_level, { vo, camp: 0 });
};

const openStepUp = (kind: number) => () => {
  closePopUps();
  open(yishou_upjie, GuideCtrl.gInst().getYishouData(kind));
};

const stepUp = (kind: number) => () => {
  const pet = GuideCtrl.gInst().getYishouData(kind);
  // The request takes the pet's own id, not its kind, hence the lookup. Without a pet nothing is
  // sent, yet the pop-ups still close.
  if (pet) YiShouCtrl.gInst().CG509(pet.id);
  closePopUps();
};

const claimTask = (task: number) => () => JinHuaCtrl.gInst().CS_185(task);

/** What a tap does at each step. */
export const STEP_ACTIONS: Readonly<Record<number, Action>> = {
  10002: press,
  10003: press,

  11003() {
    open(yishou);
    GlobalCtrl.gInst().sysId = 0;
  },
  11004: openPet(HEALER),
  11005: press,
  11006: closes(yishou_level),
  11007: go(yishou, MainLineChallenge),
  11008: press,
  11009: fillTeam,
  11010: press,

  12002: press,
  12003: fillTeam,
  // Does more than the plain press of 10003: the line-up is saved first, then the next stage is
  // requested, and the formation screen closes last.
  12004() {
    GameWorld.control.notify(MsgType.guide_saveBuzhen);
    MainLineGuajiCtrl.gInst().CG551(MainLineGuajiVo.gInst().getNextGuankaId());
    close(buzhen);
  },

  13001: go(MainLineChallenge, main_city),
  13002: opens(fuhuaBase),
  13003: hatch(1),
  // The cards are kept because the next step, 13005, still has to go through them.
  13004: () => closePopUps(fuhuaCard),
  13005: leaveReveal,
  13006: closes(fuhuaBase),
  13007: go(main_city, MainLineChallenge),
  13008: press,
  13009: press,
  13010: fillTeam,
  13011: press,

  14001() {
    GlobalCtrl.gInst().sysId = 0;
    open(MainLineChallenge);
  },
  14002: opens(MainLineGuaji),
  14003() {
    MainLineGuajiCtrl.gInst().CG555();
    close(MainLineGuaji);
  },

  15001() {
    closePopUps();
    open(yishou);
  },
  15002: openPet(HORSE),
  15003: press,
  15004: () => thrice(press),
  15005: openStepUp(HORSE),
  15006: stepUp(HORSE),
  15007: closes(yishou_level),
  15008: go(yishou, MainLineChallenge),
  15009: press,
  15010: press,

  16001: go(MainLineChallenge, main_city),
  16002() {
    closePopUps();
    open(jinhua);
  },
  16003: claimTask(201),
  16004: claimTask(202),
  16005: claimTask(203),
  16006() {
    closePopUps();
    open(MainLineChallenge);
  },
  16007: go(main_city, MainLineChallenge),
  16008: press,
  16009: press,

  17001: go(MainLineChallenge, main_city),
  17002() {
    closePopUps();
    open(jinhua);
  },
  17003: claimTask(204),
  // One tap does one or the other, in line with the finger, which points at the reward as long as
  // there is one and at the evolve button after that.
  17004() {
    // The last reward is put away before the great moment.
    if (isOpen(reward_show)) close(reward_show);
    else press();
  },
  17005: closes(jinhua_succ),
  17006: closes(jinhua),
  17007: go(main_city, MainLineChallenge),
  17008: press,

  18001: go(main_city, MainLineChallenge),
  18002: opens(MainLineChapterReward_entry),
  18003: () => BaiChouCtrl.gInst().CS21201(0),
  18004: () => closePopUps(),
  18005() {
    // The rewards were opened over the road, so both go, and the road with them, before the city
    // opens.
    for (const screen of [MainLineChapterReward_entry, baichou_haoli, MainLineChallenge]) close(screen);
    open(main_city);
  },
  18006: opens(fuhuaBase),
  18007: hatch(10),
  // As at 13004, the cards stay for leaveReveal at the following step.
  18008: () => closePopUps(fuhuaCard),
  18009: leaveReveal,
  18010: closes(fuhuaBase),
  18011: go(MainLineChallenge, yishou),
  18012: openPet(TIGER),
  18013: press,
  18014: () => thrice(press),
  18015: openStepUp(TIGER),
  18016: stepUp(TIGER),
  18017: closes(yishou_level),
  18018: go(yishou, MainLineChallenge),
  18019: press,

  19001: fillTeam,
  20001: goTo(main_city),
  20002: opens(Yijie),
  20003: opens(tiandibang),
  21001: goTo(main_city),
  21002: opens(demon_tower),
  22001: goTo(MainLineChallenge),
  22002: opens(youli),
  22003: () => open(youli_detail, YouliCtrl.gInst().infoList[0]),
  23001: opens(trial),
  23002: opens(daily_trial),
  24001: goTo(MainLineChallenge),
  24002: press,
  24003: opens(MainLineGuaji),
  24004() {
    MainLineGuajiCtrl.gInst().CG557();
    close(MainLineGuaji);
  },
  // One tap closes either the level-up alone or the three screens together.
  24005() {
    // What idling has brought lies below the new level.
    if (isOpen(levelUp_show)) close(levelUp_show);
    else for (const screen of [reward_show, MainLineGuaji, MainLineGuajiReward]) close(screen);
  },
  25001: goTo(main_city),
  25002: opens(zongzu_join_list),

  // Wrapped in a function so that the pet is fetched at the tap and not while the table is built.
  90001: () => open(yishou_jinhua, YiShouCtrl.gInst().yiShouData.get(FIRST_PET)),
  90002: () => GameWorld.control.notify(MsgType.guide_jinhua),
};
