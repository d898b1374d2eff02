import type { Samples } from '@test/samples';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SPIRITS } from './spirits';
import { SC_10100, SC_10510 } from './YuanShen.messages';
import { YuanShenCtrl } from './YuanShenCtrl';
import { YuanShenVo } from './YuanShenVo';

const [FOX, , CROW] = SPIRITS.map(({ id }) => id);
const STARS = [5, 3, 2, 0, 4, 1, 0, 5, 3, 0, 2, 1, 0, 5, 0, 1, 2, 0, 0, 1];

const firstPet = () => [...YiShouCtrl.gInst().yiShouData.values()][0];

/** Most spirits are activated, and some are worn; refining has begun. */
function collect(): void {
  const store = YuanShenCtrl.gInst();
  const { id: guid } = firstPet();
  const originalSpiritInfo = STARS.map((star, index) => ({
    osId: SPIRITS[index].id + star,
    activateState: index % 9 === 3 ? 0 : 1,
    generalWear: [1, 2, 4, 5, 9, 10].flatMap((post, place) => (index === 2 * place ? { guid, post } : [])),
  }));
  const resonanceInfo = [{ groupId: 1, resonanceId: 10 }];
  store.SC_10100(SC_10100.create({ exp: 3_260, level: 7, originalSpiritInfo, resonanceInfo }));
  store.SC_10510(SC_10510.create({ starLevel: 3, stageLevel: 3, QualityCostInfo: [{ quality: 3, num: 3 }] }));
}

export default {
  YuanShenTips: {
    prepare: collect,
    id: UIConstEnum.yuanshen_tips,
    data: { vo: Object.assign(YuanShenVo.create(FOX + 3), { activateState: 1 }) },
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
