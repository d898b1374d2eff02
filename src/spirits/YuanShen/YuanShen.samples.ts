/*
 * Describes sample screens of the spirits: which window to open, with which data, and what to tap
 * to get there. Most first run collect, which feeds made-up server messages to the controller, so
 * that the windows read their state from the same store as in play.
 */
import type { Samples } from '@test/samples';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SPIRITS } from './spirits';
import { SC_10100, SC_10510 } from './YuanShen.messages';
import { YuanShenCtrl } from './YuanShenCtrl';

/**
 * The second and third spirits. An id plus a number is the row of that star, so CROW + 3 is CROW
 * at three stars.
 */
const [, FLAME = 0, CROW = 0] = SPIRITS.map(({ id }) => id);
/**
 * Stars by position in SPIRITS, which therefore needs at least as many entries.
 */
const STARS = [5, 3, 2, 0, 4, 1, 0, 5, 3, 0, 2, 1, 0, 5, 0, 1, 2, 0, 0, 1];

const firstPet = () => [...YiShouCtrl.gInst().yiShouData.values()].find(({ cfg }) => cfg);

/** Most spirits are activated, and some are worn; refining has begun. */
function collect(): void {
  const store = YuanShenCtrl.gInst();
  const { id: guid = 0 } = firstPet() ?? {};
  // Positions 3 and 12 stay inactive, and both have 0 stars to match. Positions 0, 2, 4, 6, 8 and
  // 10 are worn in slots 1, 2, 4, 5, 9 and 10; slot 3 stays empty, and the replace sample uses it.
  const originalSpiritInfo = STARS.map((star, index) => ({
    osId: rowIn(SPIRITS, index).id + star,
    activateState: index % 9 === 3 ? 0 : 1,
    generalWear: [1, 2, 4, 5, 9, 10].flatMap((post, place) => (index === 2 * place ? { guid, post } : [])),
  }));
  // Resonance ids are 10 × group + star, so 10 is group 1 at star 0.
  const resonanceInfo = [{ groupId: 1, resonanceId: 10 }];
  store.SC_10100(SC_10100.create({ exp: 3_260, level: 7, originalSpiritInfo, resonanceInfo }));
  store.SC_10510(SC_10510.create({ starLevel: 3, stageLevel: 6, QualityCostInfo: [{ quality: 3, num: 5 }] }));
}

const upStar = { prepare: collect, id: UIConstEnum.yuanshen, taps: ['ChildYuanShen.list[1]'] };

/**
 * For refining, lastId 1602 is stage 6 with star 2, just before the star 3 that collect sets.
 */
export default {
  YuanShenTips: {
    prepare: collect,
    id: UIConstEnum.yuanshen_tips,
    // A getter, because the spirit is looked up when the data is read; a plain value would be
    // computed while the module loads, before collect has run.
    get data() {
      return { vo: YuanShenCtrl.gInst().getVoById(FLAME) };
    },
  },
  YuanShenView: { prepare: collect, id: UIConstEnum.yuanshen },
  'YuanShenView.refining': { prepare: collect, id: UIConstEnum.lianshen_fanxu },
  YuanShenUpStar: upStar,
  'YuanShenUpStar.top': {
    prepare: collect,
    id: UIConstEnum.yuanshen,
    taps: ['ChildYuanShen.list[0]'],
  },
  YuanShenStarSelect: { ...upStar, taps: [...upStar.taps, 'YuanShenUpStar.list[1]'], sweep: 'restless' },
  YuanShenChange: {
    prepare: collect,
    id: UIConstEnum.yuanshen_change,
    get data() {
      return { vo: firstPet(), pos: 2 };
    },
  },
  YuanShenReplace: {
    prepare: collect,
    id: UIConstEnum.yuanshen_replace,
    get data() {
      return { vo: YuanShenCtrl.gInst().getVoById(CROW), heroVo: firstPet(), pos: 3 };
    },
  },
  YuanShenGongMing: { prepare: collect, id: UIConstEnum.yuanshen_gongming },
  YuanShenGmAttr: { prepare: collect, id: UIConstEnum.yuanshen_gongming_attr, data: 1 },
  YuanShenAttrSkin: { prepare: collect, id: UIConstEnum.yuanshen_level_attr },
  'YuanShenAttrSkin.experience': {
    prepare: collect,
    id: UIConstEnum.yuanshen_level_attr,
    taps: ['YuanShenAttrSkin.experienceTab'],
  },
  LianShenCostView: {
    prepare: collect,
    id: UIConstEnum.lianshen_fanxu_selectCost,
    data: { color: 3, max: 7 },
    taps: ['LianShenCostView.keyBt'],
  },
  LianShenAttrTips: { prepare: collect, id: UIConstEnum.lianshen_fanxu_lookAttr },
  LianShenStarSucc: {
    sweep: 'decides',
    prepare: collect,
    id: UIConstEnum.lianshen_fanxu_upsucc,
    data: { type: 0, lastId: 1602 },
  },
  YuanShenUpStarSucc: {
    id: UIConstEnum.yuanshen_star_succ,
    data: { book_id: CROW + 3, lastId: CROW + 2 },
  },
  'YuanShenUpStarSucc.activated': { id: UIConstEnum.yuanshen_star_succ, data: { book_id: CROW } },
  'YiShouView.spirits': {
    prepare: collect,
    id: UIConstEnum.yishou_level,
    get data() {
      return { vo: firstPet(), camp: 0 };
    },
    taps: ['YiShouView.tabList.spiritTab'],
  },
} satisfies Samples;
