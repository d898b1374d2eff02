/*
 * Sets up the views of the spirits for test pictures. Before a view opens, raise fills the bag and
 * hands the controller a made-up state, as if the server had sent it. The samples then name the
 * view to open, with the data it gets or the taps that lead to the wanted page.
 */
import { OwnAnswers } from '@test/OwnAnswers';
import type { Sample, Samples } from '@test/samples';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { COCOON, crystalOf, DEW, LOTUS, SAND, SPIRITS } from './spirits';
import { storeTarget } from './targets';
import { DemonSpiritEntryStruct, DemonSpiritStruct, SC_23900 } from './YaoLing.messages';
import { YaoLingCtrl } from './YaoLingCtrl';

const CHILI = 102;
const THUNDER = 3;
/**
 * In the order of the slots; the first is the locked one.
 */
const TALENTS = [
  { ctId: 722, pz: 6, attrType: 203, attrValue: 1037, lock: 1 },
  { ctId: 510, pz: 4, attrType: 101, attrValue: 2150 },
  { ctId: 412, pz: 3, attrType: 103, attrValue: 66 },
  { ctId: 630, pz: 5, attrType: 205, attrValue: 410 },
];

const TOTALS = [
  { attrKey: 101, attrValue: 86_400 },
  { attrKey: 102, attrValue: 10_080 },
  { attrKey: 103, attrValue: 5_040 },
  { attrKey: 104, attrValue: 5_040 },
  { attrKey: 205, attrValue: 410 },
  { attrKey: 211, attrValue: 450 },
];

/** Most spirits are awake, each further than the next one. */
function raise(): void {
  for (const id of [crystalOf(1), crystalOf(3), COCOON, LOTUS, SAND, DEW]) BagCtrl.gInst().setCount(id, 46);
  // The last two digits of an id count within its element. The first three are awake everywhere
  // and the fourth only in THUNDER, which leaves sleeping spirits to show elsewhere.
  const awake = SPIRITS.filter(({ id, element }) => id % 100 < 4 || element === THUNDER);
  const structOf = ({ id }: (typeof SPIRITS)[number]) => {
    // Spirit 101 gets 4 stars, level 32 and all four talents; 304 gets 1 star, level 8 and only
    // the first talent.
    const star = 5 - (id % 100);
    const entryList = TALENTS.slice(0, star).map((talent, index) =>
      DemonSpiritEntryStruct.create({ ...talent, pos: index + 1 }),
    );
    return DemonSpiritStruct.create({ id, star, starStage: 3, level: 8 * star, entryList });
  };
  // The state must reach the controller before the view opens, because the views draw from what it
  // holds.
  YaoLingCtrl.gInst().SC_23900(
    SC_23900.create({
      typeList: [1, 2, 3, 4].map((type) => ({
        type,
        gmStar: 0,
        list: awake.filter(({ element }) => element === type).map(structOf),
      })),
      gmXlLv: 3,
      giftList: [1, 2],
    }),
  );
  // The target belongs to spirit 101, the same one that the sample of YaoLingRefinedView opens.
  storeTarget(CHILI - 1, 1, { quality: 5, rarity: 2 });
}

const hub = (...taps: string[]): Sample => ({ prepare: raise, id: UIConstEnum.yaoLing, taps });
/**
 * Taps on the panel go through the page that holds it, so the path differs from page to page.
 */
const panel = (page: string) => `${page}.yaoLingPanel`;

export default {
  YaoLingEntry: hub(`${panel('YaoLingStarView')}.yaoLing_1`),
  'YaoLingEntry.thunder': hub(`${panel('YaoLingStarView')}.btn_2`),
  'YaoLingEntry.level': hub('YaoLingEntry.baseBg.tabList[1]', `${panel('YaoLingLevelView')}.btn_1`),
  'YaoLingEntry.talents': hub('YaoLingEntry.baseBg.tabList[0]'),
  'YaoLingEntry.asleep': hub(
    'YaoLingEntry.baseBg.tabList[0]',
    `${panel('YaoLingTalentView')}.btn_3`,
    `${panel('YaoLingTalentView')}.yaoLing_3`,
  ),
  YaoLingRefinedView: {
    prepare: raise,
    id: UIConstEnum.yaoLingRefined,
    data: { index: 0, id: CHILI - 1 },
  },
  YaoLingResult: { prepare: raise, id: UIConstEnum.yaoLingResult, data: { id: CHILI, star: 4 } },
  YaoLingAttrTips: {
    // YaoLingAttrTips asks for the totals when it opens, so the answer has to be in place by then.
    prepare() {
      raise();
      OwnAnswers.gInst().give(NProtoNum.CS_23911, () => YaoLingCtrl.gInst().SC_23912({ attrList: TOTALS }));
    },
    id: UIConstEnum.yaoLingAttrTips,
    data: CHILI,
  },
  YaoLingGongMingView: { prepare: raise, id: UIConstEnum.yaoLingGongMing, data: 0 },
  'YaoLingGongMingView.talents': { prepare: raise, id: UIConstEnum.yaoLingGongMing, data: 1 },
  YaoLingGongMingAttrTips: { prepare: raise, id: UIConstEnum.yaoLingGongMingAttrTips, data: 301 },
  YaoLingGiftView: { prepare: raise, id: UIConstEnum.yaoLingGift },
} satisfies Samples;
