/*
 * Opens each screen of the chaos pets with pets of the running game. Screens about a link get the
 * chaos pet as vo and its partner as vo1, the others get the chaos pet itself.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';

/**
 * The glutton and the dragon start without a link, the chaos pet and the tiger with one, so the
 * first two serve for linking and the others for undoing.
 */
const [DRAGON, TIGER, CHAOS_PET, GLUTTON] = [10_002, 10_004, 10_005, 10_013];

const pet = (id: number) => YiShouCtrl.gInst().getVo(id);

/** A chaos pet and its partner. */
const pair = (screen: number, chaos: number, partner: number, more = {}) => ({
  id: screen,
  // A getter, so that the pets are looked up when the data is read and not while this module
  // loads, when there may be no game yet.
  get data() {
    return { vo: pet(chaos), vo1: pet(partner), ...more };
  },
});

const about = (screen: number) => ({
  id: screen,
  // Read late for the same reason as in pair.
  get data() {
    return pet(CHAOS_PET);
  },
});

export default {
  HunDunSelectView: pair(UIConstEnum.hundun_select, GLUTTON, DRAGON),
  HunDunLianJieYL: pair(UIConstEnum.hundun_lianjie, GLUTTON, DRAGON),
  HunDunJieChuView: pair(UIConstEnum.hundun_jiechu_lianjie, CHAOS_PET, TIGER),
  HunDunLianJieSucc: pair(UIConstEnum.hundun_lianjie_succ, GLUTTON, DRAGON, { type: 0 }),
  'HunDunLianJieSucc.unlinked': pair(UIConstEnum.hundun_lianjie_succ, GLUTTON, DRAGON, { type: 1 }),
  HunYuanSjSucc: about(UIConstEnum.hundun_shengjie_succ),
  HunDunTips: about(UIConstEnum.hundun_tianfu),
} satisfies Samples;
