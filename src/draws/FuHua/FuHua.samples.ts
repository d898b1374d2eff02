/*
 * Describes how each hatching view is opened as a sample: its id, the data it takes and a step
 * that first puts the stores into a fitting state. The card views find their rewards in fuhuaVo,
 * so `prepare` has to fill it before they open, while the greeting gets its pet directly as data.
 */
import type { Samples } from '@test/samples';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { kindCalled } from '@/pets/YiShou/kinds';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { RewardStruct, SC_804 } from './FuHua.messages';
import { fuhuaVo } from './fuhuaVo';
import { IncubationType } from './IncubationType';

/**
 * Ten beasts, as many as one hatch of many gives.
 */
const MANY: readonly Beast[] = [
  ...(['bifang', 'zhuque', 'jingwei', 'kuiniu', 'pixiu'] as const),
  ...(['xuanwu', 'fenghuang', 'gudiao', 'chenghuang', 'tianma'] as const),
];
const STAGE_BEYOND_CAMPS = 2001;

/**
 * Each sample pet counts as new, which puts the greeting on the first page of its c2.
 */
const pet = (beast: Beast) =>
  RewardStruct.create({ item: { type: 1, configId: kindCalled(beast), num: 1 }, isNewOne: 1 });

/**
 * The reveal's own data carries only the type, so the cards themselves must come through the
 * store.
 */
function hatched(beasts: readonly Beast[]): void {
  fuhuaVo.gInst().setCardReward(SC_804.create({ type: IncubationType.Advanced, rewards: beasts.map(pet) }));
}

const reveal = { id: UIConstEnum.fuhuaCard, data: IncubationType.Advanced };

export default {
  FuhuaMainView: {
    // A hatch without rewards goes into the store. Without role data the level lands on a
    // throwaway object, and nothing changes.
    prepare: () => {
      hatched([]);
      Object.assign(RoleCtrl.gInst().roleData ?? {}, { level: 30 });
    },
    id: UIConstEnum.fuhuaYeQian,
  },
  'FuhuaMainView.friends': { id: UIConstEnum.youqingfuhua },
  'FuhuaMainView.camps': {
    prepare: () => MainLineGuajiVo.gInst().setCurGuankaId(STAGE_BEYOND_CAMPS),
    id: UIConstEnum.zhenyinfuhua,
  },
  FuHuaCardView: {
    ...reveal,
    prepare: () => hatched(MANY),
    taps: ['FuHuaCardView.BlackBg', 'FuHuaCardLiHuiView.img_bg'],
    sweep: 'restless',
  },
  'FuHuaCardView.one': { ...reveal, prepare: () => hatched(['xuanwu']), seconds: 1 },
  FuHuaCardLiHuiView: { id: UIConstEnum.fuhuaCardLiHui, data: pet('baize') },
  FuHuaJifenView: { id: UIConstEnum.fuhuaJifen },
  FuHuaYuLanView: { id: UIConstEnum.fuhuaYuLan },
} satisfies Samples;
