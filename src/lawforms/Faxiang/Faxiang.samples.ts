/*
 * Describes how to open each law form view with sample data. Every entry runs learn first, which
 * fills the bag and hands the controller made-up server messages, and then names the view, its
 * data and the tabs to tap. Since the data passes through the usual message handlers, the views
 * read it just as they would in play.
 */
import type { Samples } from '@test/samples';
import { YiShouCtrl } from '@/pets/YiShou/YiShouCtrl';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LawFromInfo, SC_10400, SC_10450 } from './Faxiang.messages';
import { FaxiangCtrl, FormSuccess } from './FaxiangCtrl';
import { RUNES, runeId } from './lawForms';

/**
 * Ids of law forms, used both in the messages and as data for the views.
 */
const [FIRE, MOON, MERCY] = [1, 2, 3];

/** Three forms are active; the bag holds some runes. */
function learn(): void {
  // The first two pets known, if there are any; 0 stands for an empty place.
  const [first = 0, second = 0] = YiShouCtrl.gInst().yiShouData.keys();
  for (const { part } of RUNES) {
    for (const quality of [1, 2, 4]) {
      const id = runeId(part, quality);
      // Better runes are rarer: qualities 1, 2 and 4 get 4, 3 and 1 pieces.
      BagCtrl.gInst().setCount(id, 5 - quality);
    }
  }
  const form = (lawFormId: number, level: number, starLevel: number) => ({ lawFormId, level, starLevel });
  const runes = [
    { pos: 1, itemId: runeId(1, 3) },
    { pos: 2, itemId: runeId(2, 5) },
  ];
  const pets = [
    { pos: 1, guid: first },
    { pos: 2, guid: second },
  ];
  // Only the first form is registered in the pictorial, and it alone has runes, pets and an
  // awakening; the other two show the views with these left at their defaults.
  FaxiangCtrl.gInst().SC_10400(
    SC_10400.create({
      lawFormId: [FIRE],
      lawFromInfo: [
        LawFromInfo.create({
          ...form(FIRE, 36, 4),
          wakeUpLevel: 1,
          lawFromPosDaoInfo: runes,
          lawFromHelpInfo: pets,
        }),
        LawFromInfo.create(form(MERCY, 20, 0)),
        LawFromInfo.create(form(MOON, 12, 1)),
      ],
    }),
  );
  FaxiangCtrl.gInst().SC_10450(SC_10450.create({ rewardId: [3, 5, 9], drawNum: 3, selectId: MOON }));
}

/**
 * The path of one tab as a list with a single tap.
 */
const tab = (index: number) => [`FaxiangUpMainView.baseBg.tabList[${index}]`];
/**
 * Shared by all samples of the raising view, which differ only in the tab they tap.
 */
const up = { prepare: learn, id: UIConstEnum.faxiang_up, data: FIRE };

export default {
  FaxiangMainView: { prepare: learn, id: UIConstEnum.faxiang },
  'FaxiangMainView.pictorial': {
    prepare: learn,
    id: UIConstEnum.faxiang,
    taps: ['FaxiangMainView.baseBg.tabList[1]'],
  },
  FaxiangUpMainView: up,
  'FaxiangUpMainView.star': { ...up, taps: tab(3) },
  'FaxiangUpMainView.awakening': { ...up, taps: tab(2) },
  'FaxiangUpMainView.runes': { ...up, taps: tab(1) },
  'FaxiangUpMainView.assist': { ...up, taps: tab(0) },
  FaxiangXqSelectView: { prepare: learn, id: UIConstEnum.faxiang_xqSelect, data: { pos: 1, fxid: FIRE } },
  FaxiangHechengView: { prepare: learn, id: UIConstEnum.faxiang_hecheng },
  FaxiangSuccView: {
    sweep: 'decides',
    prepare: learn,
    id: UIConstEnum.faxiang_succ,
    data: { type: FormSuccess.Star, id: FIRE },
  },
  FaxiangDetailTipsView: { prepare: learn, id: UIConstEnum.faxiang_detail_tips, data: FIRE },
  FaxiangGanwuView: { prepare: learn, id: UIConstEnum.faxiang_ganwu },
  FaxiangGiftView: { prepare: learn, id: UIConstEnum.faxiang_ganwu_gift },
} satisfies Samples;
