/*
 * Describes the states in which the constellation screens are shown as samples. Each sample first
 * runs light, which hands a made-up SC_23600 to the controller as if it had arrived, then names a
 * screen and what it is opened with. Samples of the main screen may also tap a tab.
 */
import type { Sample, Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_23600 } from './LunarMasion.messages';
import { LunarMasionCtrl } from './LunarMasionCtrl';

/** The dragon and the tiger are well on their way, the tortoise is complete. */
function light(): void {
  // Goes through the real handler, so skillCfg is built and the dots are set too. Group 2 has no
  // entry and counts as having no stars. The 630 of group 4 is five stars on all seven mansions: 5
  // * (12 + 14 + ... + 24).
  LunarMasionCtrl.gInst().SC_23600(
    SC_23600.create({
      constellationList: [
        {
          type: 1,
          starNum: 234,
          starList: [
            { key: 101, value: 5 },
            { key: 102, value: 4 },
            { key: 103, value: 3 },
            { key: 104, value: 3 },
          ],
          skillList: [
            { key: 1102, value: 2 },
            { key: 1201, value: 1 },
          ],
        },
        {
          type: 4,
          starNum: 630,
          starList: [1, 2, 3, 4, 5, 6, 7].map((place) => ({ key: 400 + place, value: 5 })),
          skillList: [
            { key: 4105, value: 5 },
            { key: 4205, value: 5 },
          ],
        },
        { type: 3, starNum: 60, starList: [{ key: 301, value: 5 }], skillList: [{ key: 3101, value: 1 }] },
      ],
    }),
  );
}

/**
 * Passes light on without calling it, so the state is set up when a sample is prepared, not when
 * the module loads.
 */
const lit = (id: number, data?: unknown): Sample => ({ prepare: light, id, data });

const onTab = (tab: number): Sample => ({
  ...lit(UIConstEnum.LunarMasion),
  taps: [`LunarMasionView.baseBg.tabList[${tab}]`],
});

/**
 * Group 3 has no entry for its second skill, hence "new"; group 4 has its first skill at level 5,
 * the last one.
 */
export default {
  LunarMasionView: { ...lit(UIConstEnum.LunarMasion), sweep: 'decides' },
  'LunarMasionView.tortoise': { ...onTab(0), sweep: 'decides' },
  'LunarMasionView.tiger': { ...onTab(1), sweep: 'decides' },
  'LunarMasionView.bird': { ...onTab(2), sweep: 'decides' },
  LunarMasionSkillView: lit(UIConstEnum.LunarMasion_skill, { type: 1, xuhao: 1 }),
  'LunarMasionSkillView.new': lit(UIConstEnum.LunarMasion_skill, { type: 3, xuhao: 2 }),
  'LunarMasionSkillView.highest': lit(UIConstEnum.LunarMasion_skill, { type: 4, xuhao: 1 }),
  LunarMasionCzView: lit(UIConstEnum.LunarMasion_chongzhi, 1),
  LunarMasionJiaChenView: lit(UIConstEnum.LunarMasion_jiacheng, { id: 106, star: 3 }),
  LunarMasionAttrView: lit(UIConstEnum.LunarMasion_attr, [
    { attrKey: 101, attrValue: 12_640 },
    { attrKey: 102, attrValue: 2_380 },
    { attrKey: 103, attrValue: 460 },
    { attrKey: 104, attrValue: 180 },
    { attrKey: 401, attrValue: 250 },
    { attrKey: 631, attrValue: 480 },
  ]),
} satisfies Samples;
