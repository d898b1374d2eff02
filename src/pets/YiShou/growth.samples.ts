/*
 * Describes sample states of the screens about pet growth: which screen to open, with what data,
 * and which taps lead on from there. `about` serves screens that take one pet, `changed` those
 * that compare a pet before and after. Data sits behind getters, so the store is asked when a
 * sample is used and not when the module loads.
 */
import type { Sample, Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { YiShouCtrl } from './YiShouCtrl';
import type { YiShouVo } from './YiShouVo';

/** Pets that show something else each. */
const [PHOENIX, DRAGON, TORTOISE, FOX, KUN, YOUNG] = [10_001, 10_002, 10_003, 10_007, 10_008, 10_019];
const [CHAOS_PET, GLUTTON] = [10_005, 10_013];

/**
 * The cast drops the case of no such pet, so the ids above have to be among the player's own.
 */
const pet = (id: number) => YiShouCtrl.gInst().getVo(id) as YiShouVo;
const starTab = ['YiShouView.tabList.starTab'];

/** A screen about a pet that the player has. */
const about = (id: number, screen: number, taps: readonly string[] = [], sweep?: Sample['sweep']) => ({
  id: screen,
  taps,
  sweep,
  // The level screen takes the pet wrapped together with a camp, the others take the pet itself.
  get data() {
    return screen === UIConstEnum.yishou_level ? { vo: pet(id), camp: 0 } : pet(id);
  },
});

/** A pet and itself a little later. */
const changed = (id: number, fields: Partial<YiShouVo>) => {
  // Fields go onto a copy, so the pet in the store stays unchanged.
  return { vo: pet(id), nextVo: Object.assign(pet(id).copy(), fields), xj: 2 };
};

const { yishou_level, yishou_upjie, yishou_jie_upsucc, yishou_xianfa, yishou_jinhua } = UIConstEnum;

export default {
  YiShouView: about(PHOENIX, yishou_level),
  'YiShouView.star': about(TORTOISE, yishou_level, starTab),
  'YiShouView.immortal': about(DRAGON, yishou_level, starTab),
  'YiShouView.chaos': about(GLUTTON, yishou_level),
  'YiShouView.chaosStage': about(CHAOS_PET, yishou_level, starTab),
  YiShouUpStarSelect: about(FOX, yishou_level, [...starTab, 'StarCosts.costList[2]']),
  YiShouUpStarSucc: {
    id: UIConstEnum.yishou_star_upsucc,
    get data() {
      return changed(FOX, { star: 10, power: 123_456 });
    },
  },
  YiShouUpJieView: about(YOUNG, yishou_upjie),
  YiShouUpJieSucc: about(FOX, yishou_jie_upsucc),
  YsActiveXianJieSucc: {
    id: UIConstEnum.yishou_xianjie_active_succ,
    get data() {
      return changed(PHOENIX, {});
    },
  },
  YiShouPotentialSkin: about(PHOENIX, yishou_xianfa),
  YiShouJinHuaView: about(KUN, yishou_jinhua),
  YiShouJinHuaTxView: about(
    KUN,
    yishou_jinhua,
    ['YiShouJinHuaView.btn_jinhua', 'YiShouJinHuaTxView.btn_add'],
    'once',
  ),
  YiShoRebornSkin: about(PHOENIX, UIConstEnum.yishou_chongsheng),
} satisfies Samples;
