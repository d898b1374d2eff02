/*
 * Prepares the artefact screens with made-up data. Each sample first runs collect, which hands the
 * controller a message as though it had been received, and then a screen is opened, by its id or
 * by prepare itself. The taps lead on to a tab or an entry within it.
 */
import type { Sample, Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { SC_10300 } from './Fabao.messages';
import { FabaoCtrl } from './FabaoCtrl';

/** Some artefacts raised, five taken along. */
function collect(): void {
  // Each row holds the artefact's id, its stars and its stage: the first is artefact 2 with 4
  // stars at stage 5.
  const owned = [
    [2, 4, 5],
    [1, 3, 3],
    [3, 2, 2],
    [4, 5, 4],
    [5, 0, 0],
    [6, 7, 10],
  ] as const;
  // The first five rows fill places 1 to 5, so artefact 2 stands in place 1 and artefact 6 stays
  // at home. The pictorial leaves out the first two rows; artefact 5 has no stars and gets level 0
  // rather than -1.
  FabaoCtrl.gInst().SC_10300(
    SC_10300.create({
      magicWeaponInfo: owned.map(([weaponId, starLevel, stageLevel]) => ({
        weaponId,
        starLevel,
        stageLevel,
        starStage: 2,
        strength: 1_200 * starLevel,
        stageProcessInfo: [{ type: 3_100_140, process: 8 }],
      })),
      fightWeapon: owned.slice(0, 5).map(([weaponId], index) => ({ weaponId, post: index + 1 })),
      weaponManualInfo: owned.slice(2).map(([weaponId, starLevel]) => ({
        weaponId,
        manualLevel: Math.max(0, starLevel - 1),
      })),
    }),
  );
}

/** A screen about the lamp, which has just got its third star. */
const lamp = (id: number, ...taps: string[]): Sample => ({
  // The order matters, since fabaoInfo is read only after collect has filled it. Three stars give
  // a strength of 3600, so a lastStrength of 2400 lets the screen show a rise.
  prepare() {
    collect();
    ViewMgr.open(id, { ...FabaoCtrl.gInst().fabaoInfo[1], lastStrength: 2_400 });
  },
  taps,
});

/**
 * The samples made by lamp carry no id, because their prepare opens the screen itself and passes
 * the artefact along.
 */
export default {
  FabaoMainView: { prepare: collect, id: UIConstEnum.fabao },
  'FabaoMainView.pictorial': { prepare: collect, id: UIConstEnum.fabao, taps: ['FabaoTuView.tab[1]'] },
  'FabaoMainView.places': {
    prepare: collect,
    id: UIConstEnum.fabao,
    taps: ['FabaoMainView.baseBg.tabList[0]'],
  },
  FabaoBattleTipsView: { prepare: collect, id: UIConstEnum.fabao_battle_tips },
  FabaoTemperView: lamp(UIConstEnum.fabao_star, 'FabaoTemperView.baseBg.tabList[0]'),
  'FabaoTemperView.temper': lamp(UIConstEnum.fabao_temper, 'FabaoTemperView.temperList[1]'),
  FabaoTemperAttrView: lamp(UIConstEnum.fabao_temper_attr),
  FabaoAttrView: lamp(UIConstEnum.fabao_attr),
  FabaoDetailView: { prepare: collect, id: UIConstEnum.fabao_detail, data: { id: 1, star: 3 } },
  FabaoSuccActiveView: lamp(UIConstEnum.fabao_succ_active),
  FabaoSuccStarView: lamp(UIConstEnum.fabao_succ_star),
  FabaoSuccJieView: lamp(UIConstEnum.fabao_succ_jie),
} satisfies Samples;
