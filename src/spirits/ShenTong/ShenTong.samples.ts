/*
 * Describes how to open each view of the divine abilities with sample data. Each entry first runs
 * learn, which feeds the controller the messages that a server would send, then names the view's
 * id, the data it opens with and the taps that lead further.
 */
import type { Samples } from '@test/samples';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_31900, SC_31910 } from './ShenTong.messages';
import { ShenTongCtrl, UnitSuccess } from './ShenTongCtrl';

const [SLEEVE, EYE] = [1, 2];

/** The first ability is active, another one half. */
function learn(): void {
  const store = ShenTongCtrl.gInst();
  const [pet = 0] = YiShouCtrl.gInst().yiShouData.keys();
  // Builds units from their stars, in the order of their places: units(EYE, 2, 1) gives 265_011
  // with 2 stars and 265_012 with 1.
  const units = (ability: number, ...stars: number[]) =>
    stars.map((star, place) => ({ unitId: 265_001 + 10 * (ability - 1) + place, star }));
  store.SC_31900(
    SC_31900.create({
      theurgys: [
        { id: SLEEVE, star: 1, tUnits: units(SLEEVE, 3, 2, 2, 1), generalIds: [pet] },
        { id: EYE, star: 0, tUnits: units(EYE, 2, 1), generalIds: [] },
      ],
    }),
  );
  // Pack 1 counts as bought once, which is its limit, so it shows as taken.
  store.SC_31910(SC_31910.create({ wishId: 1, baoDiNum: 36, buyMap: [{ key: 1, value: 1 }] }));
}

/**
 * An answer with the skill at 2, one above the level that learn sets.
 */
const cmd = { theurgy: { id: SLEEVE, star: 2, tUnits: [], generalIds: [] } };

/**
 * The item picker is reached by a tap in the star view. That works because the first unit has 3
 * stars, and from 2 on the next star takes fragments as well.
 */
export default {
  ShenTongView: { prepare: learn, id: UIConstEnum.shenTong, taps: ['ShenTongView.baseBg.tabList[1]'] },
  ShenTongStarView: {
    prepare: learn,
    id: UIConstEnum.shenTong_star,
    data: { shengtongId: SLEEVE, zujianId: 265_001 },
  },
  ShenTongSkillDetailView: { prepare: learn, id: UIConstEnum.shenTong_skill_detail, data: SLEEVE },
  ShenTongSelectYishouView: {
    sweep: 'decides',
    prepare: learn,
    id: UIConstEnum.shenTong_skill_select_yishou,
    data: { shenTongId: SLEEVE, type: 1 },
  },
  ShenTongSelectItemView: {
    sweep: 'restless',
    prepare: learn,
    id: UIConstEnum.shenTong_star,
    data: { shengtongId: SLEEVE, zujianId: 265_001 },
    taps: ['ShenTongStarView.costList[1]'],
  },
  ShenTongSuccStarView: {
    prepare: learn,
    id: UIConstEnum.shenTong_succ_star,
    data: { star: 3, type: UnitSuccess.Raised, unitId: 265_001, cmd, isSkillup: false },
  },
  ShenTongSuccSkillView: {
    prepare: learn,
    id: UIConstEnum.shenTong_succ_skill,
    data: { shentongId: SLEEVE, cmd },
  },
  ShenYanxiView: { prepare: learn, id: UIConstEnum.shenYanxi },
  'ShenYanxiView.guji': { prepare: learn, id: UIConstEnum.shenYanxi, taps: ['ShenYanxiView.gujiTab'] },
  ShenYanxiGiftView: { prepare: learn, id: UIConstEnum.shenYanxi_gift },
} satisfies Samples;
