/*
 * Prepares the controller for sample pictures of the challenge's views, without a server. `enter`
 * builds a whole run in the second layer and hands it to the controller's own handler for
 * `SC_31000`, as if it had been received. The table at the end names the view to open for each
 * sample, what to prepare before it and what data it gets.
 */
import type { Samples } from '@test/samples';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { ServerTime } from '@/core/time/ServerTime';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { FINDS } from './finds';
import { CELLS } from './layers';
import { CeilFormStruct, GeneralTempData, SC_31000, SC_31030 } from './ZhuXianJianZhen.messages';
import { ZhuXianJianZhenCtrl } from './ZhuXianJianZhenCtrl';

const screen = UIConstEnum;
const LAYER = 2;
/** Some cells are uncovered, one of each kind, and two that are spent. */
const OPEN = [7, 8, 9, 12, 13, 14, 17, 18, 19, 20, 4];
/**
 * Life left, dealt out in turn: the sixth pet is dead, and the seventh starts again at 100.
 */
const LEFT = [100, 82, 64, 30, 100, 0];

const store = () => ZhuXianJianZhenCtrl.gInst();

/**
 * Fields in `state` win over the defaults, as they are spread last. An `npcHp` of 0 leaves no
 * enemy alive and uncovers the whole board.
 */
function enter(state: object = {}, npcHp = 100): void {
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  const finds = FINDS.filter(({ layer, count }) => layer === LAYER && count);
  const ceils = Array.from({ length: CELLS }, (_, place) => {
    // The place in `OPEN` picks the find: cell 7 gets the first, cell 4 the eleventh. A cell not
    // listed has -1, which `Math.max` turns into the first find, and it stays covered while
    // `npcHp` is above 0.
    const order = OPEN.indexOf(place + 1);
    const id = finds[Math.max(order, 0)]?.id;
    const opened = Number(order >= 0 || !npcHp);
    return CeilFormStruct.create({ index: place + 1, id, opened, npcHp });
  });
  // Taken from the collection, so that views which look up a pet by its id find it.
  const generals = [...YiShouCtrl.gInst().yiShouData.values()].map(({ id, star }, index) =>
    GeneralTempData.create({ generals: id, star, generalHp: LEFT[index % LEFT.length] }),
  );
  store().SC_31000(
    SC_31000.create({
      nextRestTime: ServerTime.gInst().serverTime + 18_756,
      ceils,
      floor: LAYER,
      bossFloor: LAYER - 1,
      generals,
      shopIds: [1, 2, 3, 4, 5, 6].map((id) => ({ id, leftNum: id === 4 ? 0 : 1 })),
      buffs: [1, 5, 12],
      totalFloor: 13,
      rewardFloor: 6,
      passCont: 5,
      passRewards: [1],
      ...state,
    }),
  );
  // The star window reads this on opening; the samples of healing and revival name the same cell.
  store().curCeil = 13;
}

function enterWithSpirits(): void {
  enter();
  // The last digit is the star: 110_011 is spirit 110_010 with one star.
  const spirts = [110_210, 110_160, 110_130, 110_011].map((id) => {
    return { spirtId: id - (id % 10), starSpirtId: id };
  });
  store().SC_31030(SC_31030.create({ spirts }));
}

export default {
  ZhuXianJianZhenView: { prepare: enter, id: screen.zhuxianjianzhen, seconds: 1 },
  'ZhuXianJianZhenView.guardian': { prepare: () => enter({}, 0), id: screen.zhuxianjianzhen, seconds: 1 },
  'ZhuXianJianZhenView.gate': {
    // With `bossFloor` equal to the layer the guardian is beaten, where the default leaves it one
    // behind.
    prepare: () => enter({ bossFloor: LAYER }, 0),
    id: screen.zhuxianjianzhen,
    seconds: 1,
  },
  'ZhuXianJianZhenView.over': {
    prepare: () => enter({ passAll: 1 }),
    id: screen.zhuxianjianzhen,
    seconds: 1,
  },
  ZhuXianJianManView: { prepare: enter, id: screen.zhuxianjian_man },
  ZhuXianJianBuffView: { prepare: enter, id: screen.zhuxianjian_buff, data: [1, 5, 8] },
  ZhuXianJianFuHuoView: { prepare: enter, id: screen.zhuxianjian_fuhuo, data: { type: 0, index: 13 } },
  'ZhuXianJianFuHuoView.healing': {
    prepare: enter,
    id: screen.zhuxianjian_fuhuo,
    data: { type: 1, index: 13 },
  },
  ZhuXianJianStarView: { prepare: enter, id: screen.zhuxianjian_star, data: 1 },
  'ZhuXianJianStarView.spirits': { prepare: enterWithSpirits, id: screen.zhuxianjian_star, data: 2 },
  ZhuXianJianYishouView: { prepare: enter, id: screen.zhuxianjian_yishou },
  ZhuXianJianEffectView: { prepare: enter, id: screen.zhuxianjian_effect },
  ZhuXianJianCjView: { prepare: enter, id: screen.zhuxianjian_cj },
  ZhuXianJianZlView: { prepare: enter, id: screen.zhuxianjian_zl },
  ZhuXianJianSaoDangView: { prepare: enter, id: screen.zhuxianjian_saodang },
  ZhuXianJianGongxiView: { prepare: enter, id: screen.zhuxianjian_gongxi },
} satisfies Samples;
