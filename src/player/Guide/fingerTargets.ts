/*
 * Tells the guide where its finger goes at a step, and whether another screen lies over that spot.
 * A table pairs fixed points and finders with step numbers, and a map built from it once, at load,
 * serves both exported lookups. Finders hold names rather than objects: they look their screen up
 * anew at the call, so an answer is good for that moment alone, and an empty one means the thing
 * isn't there now. GuideView asks again as it updates, and leads the player back when a place
 * stays missing too long.
 */
import type { BuzhenView } from '@/battle/BuZhen/BuzhenView';
import type { FuHuaCardLiHuiView } from '@/draws/FuHua/FuHuaCardLiHuiView';
import type { FuHuaCardView } from '@/draws/FuHua/FuHuaCardView';
import type { FuHuaView } from '@/draws/FuHua/FuHuaView';
import type { FuhuaMainView } from '@/draws/FuHua/FuhuaMainView';
import type { Pair } from '@/layer/layout';
import { UIRoot } from '@/layer/stage/UIRoot';
import type { UIObject } from '@/layer/tree/UIObject';
import type { BaiChouEntry } from '@/mainline/BaiChou/BaiChouEntry';
import type { MainLineChapterRewardView } from '@/mainline/BaiChou/MainLineChapterRewardView';
import type { CityMain } from '@/mainline/City/CityMain';
import type { MainBottomSkin } from '@/mainline/City/MainBottomSkin';
import type { TrialMainView } from '@/mainline/Trial/TrialMainView';
import type { YouliView } from '@/mainline/Youli/YouliView';
import type { MainLineChalView } from '@/mainline/ZhuxianGuaji/MainLineChalView';
import type { MainLineGuajiView } from '@/mainline/ZhuxianGuaji/MainLineGuajiView';
import type { YiShouJinHuaView } from '@/pets/YiShou/evolution/YiShouJinHuaView';
import type { ChildYiShouLevel } from '@/pets/YiShou/level/ChildYiShouLevel';
import { petsOfCamp } from '@/pets/YiShou/petsOfCamp';
import type { YiShouView } from '@/pets/YiShou/YiShouView';
import type { YiShouBagView } from '@/pets/YiShouBag/YiShouBagView';
import type { YIJieMainView } from '@/tournaments/YiJie/YIJieMainView';
import type { TabController } from '@/ui/framework/tabs/TabController';
import { isCovered } from '@/ui/framework/view/isCovered';
import type { ViewReward } from '@/ui/widgets/rewards/ViewReward';
import type { JinHuaSucc } from '../JinHua/JinHuaSucc';
import type { JinHuaTaskItem } from '../JinHua/JinHuaTaskItem';
import type { JinHuaView } from '../JinHua/JinHuaView';
import { HEALER, HORSE, TIGER } from './GuideConst';
import { shownScreen } from './shownScreen';

const ALL_CAMPS = 0;

/**
 * The three empty values let a finder use && and ?. directly; the lookups below treat them alike,
 * as nothing there.
 */
type Found = UIObject | null | undefined | false;
/** A point, from the left and from the foot of the screen, or something that stands on a screen. */
type Target = Pair | (() => Found);

/** Found once its screen is open. */
function on<S>(name: string, find: (screen: S) => Found): () => Found {
  return () => {
    // The name alone picks the screen. S is only a promise to the compiler, so the two have to be
    // changed together.
    const screen = shownScreen<S>(name);
    return screen && find(screen);
  };
}

/** Found while a screen with tabs shows this page. */
function onPage<P>(screen: string, page: string, find: (page: P) => Found): () => Found {
  // The current page is known by the name of its class, so that string must match the class
  // exactly. With another page in front the finder gives null.
  return on(screen, ({ pages: { curPanel } }: { readonly pages: TabController }) =>
    curPanel?.constructor.name === page ? find(curPanel as unknown as P) : null,
  );
}

/** It may stand further down. */
const pet = (kind: number) =>
  on('YiShouBagView', ({ list }: YiShouBagView) => {
    // The index counts in the order of petsOfCamp, so it names the right row only while the list
    // shows its pets in that same order.
    const index = petsOfCamp(ALL_CAMPS).findIndex(({ base_id }) => base_id === kind);
    if (index < 0) return null;
    // Scrolling comes before the row is asked for. It happens at each lookup, so the list keeps
    // returning to this pet while the step is on.
    list.scrollTo(index);
    return list.rowAt(index);
  });
const inCity = (find: (screen: CityMain) => Found) => on('CityMain', find);
const onRoad = (find: (screen: MainLineChalView) => Found) => on('MainLineChalView', find);
const inDock = (find: (dock: MainBottomSkin) => Found) => on('MainBottomSkin', find);
const leavePet = on('YiShouView', ({ btnCloseBase }: YiShouView) => btnCloseBase);
const leaveHall = on('FuhuaMainView', ({ baseBg }: FuhuaMainView) => baseBg.btnCloseBase);

const challenge = onRoad(({ btn_challenge }) => btn_challenge);
const fight = on('BuzhenView', ({ btn_challenge }: BuzhenView) => btn_challenge);
const fillTeam = on('BuzhenView', ({ btn_chalupall }: BuzhenView) => btn_chalupall);
/**
 * Names and finders are matched by position: the third name, pets, gets heroBt.
 */
const [city, trials, pets, road] = [
  inDock(({ townBt }) => townBt),
  inDock(({ trialBt }) => trialBt),
  inDock(({ heroBt }) => heroBt),
  inDock(({ battleBt }) => battleBt),
];
const idleFigure = onRoad(({ btn_rongrenguaji }) => btn_rongrenguaji);
const feedPet = onPage('YiShouView', 'ChildYiShouLevel', ({ upBt }: ChildYiShouLevel) => upBt);
const evolution = inCity(({ jinHuaBtn }) => jinHuaBtn);
const reward = on('ViewReward', ({ hint }: ViewReward) => hint);
/**
 * A reward lying over the tasks takes the finger first. Otherwise it points at the first row, and
 * a list without one gives undefined.
 */
const evolutionTask = on(
  'JinHuaView',
  ({ taskList }: JinHuaView) => reward() || (taskList.rowAt(0) as JinHuaTaskItem | null)?.claimBtn,
);
const leaveEvolution = on('JinHuaView', ({ baseBg }: JinHuaView) => baseBg.btnCloseBase);
const leaveRewards = on('BaiChouEntry', ({ baseBg }: BaiChouEntry) => baseBg.btnCloseBase);
const greeting = on('FuHuaCardLiHuiView', ({ hint }: FuHuaCardLiHuiView) => hint);
/**
 * Until the cards are turned this is false, so the finger has no place and the button isn't
 * offered too early.
 */
const leaveReveal = on('FuHuaCardView', ({ btn_sure, isTurned }: FuHuaCardView) => isTurned && btn_sure);
/**
 * With the city in front already, step 20_001 points straight at the portal. That fits goTo among
 * the step actions, which lets the same tap do the following step too.
 */
const [portal, tower, guild] = [
  inCity(({ yijieBtn }) => yijieBtn),
  inCity(({ demonBtn }) => demonBtn),
  inCity(({ zongzuBt }) => zongzuBt),
];
const expeditions = onRoad(({ youliPro }) => youliPro);
/**
 * A fixed point is found at all times, so a step that uses it never counts as one the player has
 * walked away from.
 */
const anywhere: Target = [360, 150];

/** What can be seen already needs no way there. */
const unlessSeen = (goal: () => Found, way: () => Found) => () => goal() || way();

/** An egg that is opening at the moment. */
export const hatchingEgg = onPage(
  'FuhuaMainView',
  'FuHuaView',
  ({ nest }: FuHuaView) => nest.isHatching && nest,
);

/** What each step is about. */
const TARGETS: readonly (readonly [target: Target, ...steps: number[]])[] = [
  [challenge, 10_002, 11_008, 12_002, 13_008, 13_009, 15_009, 16_008, 17_008, 18_019, 24_002],
  [fight, 10_003, 11_010, 12_004, 13_011, 15_010, 16_009],
  [fillTeam, 11_009, 12_003, 13_010, 19_001],
  [pets, 11_003, 15_001, 18_011],
  [road, 11_007, 13_007, 14_001, 15_008, 16_007, 17_007, 18_001, 18_018],
  [unlessSeen(expeditions, road), 22_001],
  [unlessSeen(idleFigure, road), 24_001],
  [city, 13_001, 16_001, 17_001],
  [unlessSeen(leaveRewards, city), 18_005],
  [unlessSeen(portal, city), 20_001],
  [unlessSeen(tower, city), 21_001],
  [unlessSeen(guild, city), 25_001],
  [trials, 23_001],
  [pet(HEALER), 11_004],
  [pet(HORSE), 15_002],
  [pet(TIGER), 18_012],
  [feedPet, 11_005, 15_003, 15_004, 15_005, 18_013, 18_014, 18_015],
  [leavePet, 11_006, 15_007, 18_017],
  [inCity(({ btn_fuhua }) => btn_fuhua), 13_002, 18_006],
  [onPage('FuhuaMainView', 'FuHuaView', ({ btn_fuhua1 }: FuHuaView) => btn_fuhua1), 13_003],
  [onPage('FuhuaMainView', 'FuHuaView', ({ btn_fuhua10 }: FuHuaView) => btn_fuhua10), 18_007],
  [unlessSeen(greeting, leaveReveal), 13_005, 18_009],
  [leaveHall, 13_006, 18_010],
  [anywhere, 13_004, 18_004, 18_008, 24_005],
  [on('JinHuaSucc', ({ comp }: JinHuaSucc) => comp), 17_005],
  [leaveEvolution, 17_006],
  [idleFigure, 14_002, 24_003],
  [on('MainLineGuajiView', ({ btn_xinshoulingqu }: MainLineGuajiView) => btn_xinshoulingqu), 14_003],
  [on('MainLineGuajiView', ({ btn_mianfeiget }: MainLineGuajiView) => btn_mianfeiget), 24_004],
  [on('YiShouUpJieView', ({ upBt }: { upBt: UIObject }) => upBt), 15_006, 18_016],
  [evolution, 16_002, 17_002],
  [evolutionTask, 16_003, 16_004, 16_005, 16_006, 17_003],
  [on('JinHuaView', ({ upBtn }: JinHuaView) => reward() || upBtn), 17_004],
  [onRoad(({ btn_zhangjiereward }) => btn_zhangjiereward), 18_002],
  [
    onPage(
      'BaiChouEntry',
      'MainLineChapterRewardView',
      ({ btn_lingqu }: MainLineChapterRewardView) => btn_lingqu,
    ),
    18_003,
  ],
  [portal, 20_002],
  [onPage('YiJieEntry', 'YIJieMainView', ({ list }: YIJieMainView) => list.rowAt(0)), 20_003],
  [tower, 21_002],
  [expeditions, 22_002],
  [on('YouliView', ({ item0 }: YouliView) => item0), 22_003],
  [on('TrialMainView', ({ dailyTrialBtn }: TrialMainView) => dailyTrialBtn), 23_002],
  [guild, 25_002],
  [[360, 550], 90_001],
  [on('YiShouJinHuaView', ({ btn_jinhua }: YiShouJinHuaView) => btn_jinhua), 90_002],
];
/**
 * Turns the table round: [fight, 10_003, 11_010, ...] becomes 10_003 to fight, 11_010 to fight,
 * and so on. A step listed twice would keep the later target.
 */
const BY_STEP = new Map(TARGETS.flatMap(([target, ...steps]) => steps.map((step) => [step, target])));

/** The middle of what a step is about, in units of the root; nothing while it isn't there. */
export function fingerPlace(step: number): Pair | null {
  const target = BY_STEP.get(step);
  if (typeof target !== 'function') {
    // Points count up from the foot but the root counts down from the top: on a root 1280 high,
    // [360, 150] becomes [360, 1130]. A step without a target ends here as well, with null.
    return target ? [target[0], UIRoot.gInst().view.height - target[1]] : null;
  }
  const found = target();
  if (!found) return null;
  // The middle is taken in the object's own units and then converted: one 200 by 80 asks for the
  // root position of its point 100, 40.
  const { x, y } = found.toRoot({ x: found.width / 2, y: found.height / 2 });
  return [x, y];
}

/** Whether another screen lies over what a step is about. */
export function isTargetCovered(step: number): boolean {
  const target = BY_STEP.get(step);
  // Fixed points and things not found count as uncovered. A missing target is noticed through the
  // null of fingerPlace instead.
  const found = typeof target === 'function' ? target() : null;
  return found ? isCovered(found) : false;
}
