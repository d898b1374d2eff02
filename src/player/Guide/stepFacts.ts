/*
 * Judges steps of the guide against the live state of the game: whether one is still under way,
 * over, pointless or possible. Facts are small closures over controllers and screens, listed
 * beside the ids of the steps they concern. byStep turns each list into a map by step id while the
 * module loads, and the exported functions look a step up there and run its facts anew at each
 * call. One true fact is enough to make a step under way, needless or over, whereas possibility
 * needs all of its facts.
 */
import { Requests } from '@/core/ctrl/Requests';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { fightType } from '@/core/server/fightType';
import { MINUTE } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { canHatchMany } from '@/draws/FuHua/canHatchMany';
import type { FuHuaCardView } from '@/draws/FuHua/FuHuaCardView';
import { fuhuaVo } from '@/draws/FuHua/fuhuaVo';
import { IncubationType } from '@/draws/FuHua/IncubationType';
import { BaiChouCtrl, ChapterState } from '@/mainline/BaiChou/BaiChouCtrl';
import { isNextInReach } from '@/mainline/ZhuxianGuaji/progress';
import { levelOffer } from '@/pets/YiShou/level/levelOffer';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import type { YiShouView } from '@/pets/YiShou/YiShouView';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { TabController } from '@/ui/framework/tabs/TabController';
import { JinHuaCtrl } from '../JinHua/JinHuaCtrl';
import { TaskState } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import { hatchingEgg } from './fingerTargets';
import { GuideType, HEALER, HORSE, TIGER } from './GuideConst';
import { GuideCtrl, levelsOfPets } from './GuideCtrl';
import { isOpen } from './isOpen';
import { shownScreen } from './shownScreen';

type Step = Row<'xszy_231'>;
type Fact = (step: Step) => boolean;
/**
 * A row puts one fact before the ids of the steps that share it, and a step may stand in several
 * rows.
 */
type Facts = readonly (readonly [fact: Fact, ...steps: number[]])[];

const { main_city, MainLineChallenge, MainLineGuaji, MainLineGuajiReward, buzhen } = UIConstEnum;
const { MainLineChapterReward_entry, fuhuaBase, fuhuaCard, fuhuaCardLiHui, yishou, yishou_level } =
  UIConstEnum;
const { jinhua, jinhua_succ, levelUp_show, reward_show } = UIConstEnum;
/** What the path of evolution asks for first, by the steps that claim it. */
const TASKS: Readonly<Record<number, number>> = { 16003: 201, 16004: 202, 16005: 203, 17003: 204 };
/**
 * Integer keys come out in ascending order, so 17003 is last. NEEDLESS relies on that when it cuts
 * the last claim off for 16001 and 16002.
 */
const CLAIMS = Object.keys(TASKS).map(Number);

const sees = (screen: number) => () => shownScreen(screen) !== null;
/**
 * Also true of screens that have never been opened, so a step with this fact counts as over
 * whenever they are all shut.
 */
const hasLeft =
  (...screens: number[]) =>
  () =>
    !screens.some(isOpen);
/** Its first page may come later than the screen. */
const awaitsPage = (screen: string) => () =>
  shownScreen<{ readonly pages: TabController }>(screen)?.pages.curPanel === null;
const awaits = (request: NProtoNum) => () => Requests.gInst().isWaiting(request);

const idling = () => MainLineGuajiVo.gInst().getGuajiInfo();
/**
 * The stage must lie above the one in the step's guanqia condition: with 5 there, insId 5 is false
 * and 6 true. Without such a condition the bound is 0.
 */
const hasWon = ({ cftj }: Step) =>
  (idling().insId ?? 0) > (cftj.find(([kind]) => kind === GuideType.guanqia)?.[1] ?? 0);
const hasEarned = () => ServerTime.gInst().serverTime - (idling().rewardStartTime ?? 0) >= MINUTE;
const hasHurried = () => (idling().fastOnHookTimes ?? 0) > 0;

const petOf = (kind: number) => GuideCtrl.gInst().getYishouData(kind);
const shows = (kind: number) => () => shownScreen<YiShouView>(yishou_level)?.pet?.base_id === kind;
const owns = (kind: number) => () => petOf(kind) !== undefined;
/**
 * A pet that is missing, has no ready offer or faces a step counts as fed, so the guide doesn't
 * wait where no plain level is on offer. Otherwise the levels of the pets must exceed
 * levelsBefore: 12 before needs 13 now.
 */
const isFed = (kind: number) => () => {
  const pet = petOf(kind);
  const offer = pet && levelOffer(pet);
  return !offer?.isReady || offer.isStep || levelsOfPets() > GuideCtrl.gInst().levelsBefore;
};

const hasPhoenix = () => GuideCtrl.gInst().firstPet(2) !== undefined;
const isHatchFree = () => Boolean(fuhuaVo.gInst().getInfoByType(IncubationType.Advanced).leftFreeCount);
const hasRoomFor = (count: number) => () => !YiShouCtrl.gInst().getYishouBagIsFull(count);
/** The first ten bring a tiger. */
const hasHatchedMany = () => petOf(TIGER) !== undefined || !canHatchMany(IncubationType.Advanced);

/**
 * A closed card screen gives undefined, which isn't false, so only an open one with unturned cards
 * counts.
 */
const turnsCards = () => !isOpen(fuhuaCardLiHui) && shownScreen<FuHuaCardView>(fuhuaCard)?.isTurned === false;

const stateOf = (claim: number) => TaskCtrl.gInst().getTaskData(UIConstEnum.jinhua, TASKS[claim] ?? 0)?.state;
const isClaimed = (claim: number) => stateOf(claim) === TaskState.Claimed;
const hasEvolved = () => JinHuaCtrl.gInst().rank > 1;
/**
 * True when no chapter has a reward due, and so for an empty list too.
 */
const hasGift = () => {
  const rewards = BaiChouCtrl.gInst();
  return !rewards.getChapterArrInfo().some(({ gk }) => rewards.getChapterIdState(gk) === ChapterState.Due);
};

/**
 * Shared by OVER, NEEDLESS and NEEDS, so a step added here gets its end, its shortcut and its
 * precondition together.
 */
const CHALLENGES = [10_002, 11_008, 12_002, 13_008, 13_009, 15_009, 16_008, 17_008];
const FIGHTS = [10_003, 11_010, 12_004, 13_011, 15_010, 16_009];

/** What their taps have begun goes on. */
const UNDER_WAY = byStep([
  [awaitsPage('YiShouView'), 11_005, 15_003, 18_013],
  [awaitsPage('FuhuaMainView'), 13_003, 18_007],
  [awaitsPage('BaiChouEntry'), 18_003],
  [awaitsPage('YiJieEntry'), 20_003],
  [awaits(NProtoNum.CS_803), 13_003, 18_007],
  [() => Boolean(hatchingEgg()), 13_003, 18_007],
  [turnsCards, 13_005, 18_009],
  [awaits(NProtoNum.CS_771), ...FIGHTS],
  [awaits(NProtoNum.CS_551), ...FIGHTS],
  [awaits(NProtoNum.CS_503), 11_005, 15_003, 18_013],
  [awaits(NProtoNum.CS_555), 14_003],
  [awaits(NProtoNum.CS_185), ...CLAIMS],
  [awaits(NProtoNum.CS_183), 17_004],
  [awaits(NProtoNum.CS_21201), 18_003],
  [awaits(NProtoNum.CS_557), 24_004],
]);

/** They end by these facts, whoever has brought them about. All other steps end with their tap. */
const OVER = byStep([
  [sees(buzhen), ...CHALLENGES],
  [() => fightType() > 0, ...FIGHTS],
  [sees(MainLineChallenge), 11_007, 13_007, 14_001, 15_008, 16_007, 17_007, 18_001, 18_018],
  [sees(main_city), 13_001, 16_001, 17_001, 18_005],
  [sees(yishou), 11_003, 15_001, 18_011],
  [shows(HEALER), 11_004],
  [shows(HORSE), 15_002],
  [shows(TIGER), 18_012],
  [isFed(HEALER), 11_005],
  [isFed(HORSE), 15_003],
  [isFed(TIGER), 18_013],
  [hasLeft(yishou_level), 11_006, 15_007, 18_017],
  [sees(fuhuaBase), 13_002, 18_006],
  [hasPhoenix, 13_003],
  [hasHatchedMany, 18_007],
  [hasLeft(fuhuaCardLiHui), 13_004, 18_008],
  [hasLeft(fuhuaCard), 13_005, 18_009],
  [hasLeft(fuhuaBase), 13_006, 18_010],
  [sees(MainLineGuaji), 14_002, 24_003],
  [() => !hasEarned() && !isOpen(MainLineGuaji), 14_003],
  [sees(jinhua), 16_002, 17_002],
  [({ id }) => isClaimed(id), ...CLAIMS],
  [hasEvolved, 17_004],
  [hasLeft(jinhua_succ), 17_005],
  [hasLeft(jinhua), 16_006, 17_006],
  [sees(MainLineChapterReward_entry), 18_002],
  [hasGift, 18_003],
  [hasLeft(reward_show), 18_004],
  [hasHurried, 24_004],
  [hasLeft(levelUp_show, reward_show, MainLineGuaji, MainLineGuajiReward), 24_005],
]);

/** They lead to what the player has done already. */
const NEEDLESS = byStep([
  [hasWon, 10_001, 11_007, 11_009, 12_001, 12_003, 13_007, 13_010, 15_008, 16_007, 17_007],
  [hasWon, ...CHALLENGES, ...FIGHTS],
  [hasPhoenix, 13_001, 13_002],
  [() => CLAIMS.slice(0, -1).every(isClaimed), 16_001, 16_002],
  [hasEvolved, 17_001, 17_002],
  [hasGift, 18_001, 18_002],
  [hasHatchedMany, 18_005, 18_006],
  [() => true, 19_002],
  [hasHurried, 24_001, 24_003],
  [() => Boolean(RoleCtrl.gInst().getRoleInfo()?.unionId), 25_001, 25_002],
]);

/** Without these they can't be done. */
const NEEDS = byStep([
  [isNextInReach, ...CHALLENGES, ...FIGHTS],
  [owns(HEALER), 11_004],
  [owns(HORSE), 15_001, 15_002],
  [owns(TIGER), 18_011, 18_012],
  [isHatchFree, 13_001, 13_002, 13_003],
  [hasRoomFor(1), 13_003],
  [hasRoomFor(10), 18_007],
  [({ id }) => stateOf(id) !== TaskState.Running, ...CLAIMS],
  [() => CLAIMS.every(isClaimed), 17_004],
]);

export const isUnderWay = (step: Step) => holdsAny(UNDER_WAY, step);
export const isNeedless = (step: Step) => holdsAny(NEEDLESS, step);
/**
 * Needless steps count as over too, even those that otherwise end with their tap, such as 10001.
 */
export const isOver = (step: Step) => isNeedless(step) || holdsAny(OVER, step);
/**
 * A step without needs is possible. Step 13003 has two, a free hatch and room for one pet, and
 * both must hold.
 */
export const isPossible = (step: Step) => NEEDS.get(step.id)?.every((fact) => fact(step)) ?? true;
/**
 * Asks OVER alone: a step listed only in NEEDLESS still ends with its tap.
 */
export const endsWithTap = ({ id }: Step) => !OVER.has(id);

/**
 * Must stay a function declaration: the tables above call it while the module loads, before a
 * const down here would have its value.
 */
function byStep(facts: Facts): ReadonlyMap<number, readonly Fact[]> {
  const steps = new Map<number, Fact[]>();
  // Facts of a repeated step add up in the order of the rows: 13003 gathers three in UNDER_WAY.
  for (const [fact, ...ids] of facts) for (const id of ids) steps.set(id, [...(steps.get(id) ?? []), fact]);
  return steps;
}

const holdsAny = (facts: ReadonlyMap<number, readonly Fact[]>, step: Step) =>
  facts.get(step.id)?.some((fact) => fact(step)) ?? false;
