/*
 * Prepares the hall's screens for display with made-up data, handing the controller a message
 * directly instead of waiting for an answer.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { YiShouCtrl } from '../YiShou/YiShouCtrl';
import { XianLingDianCtrl } from './XianLingDianCtrl';

const { xianlingdian, xianlingdian_xianyuan } = UIConstEnum;

/** Pets bring something once only, whichever screen was looked at before. */
function bring(): void {
  const pets = [...YiShouCtrl.gInst().yiShouData.values()];
  // Stage 0 goes to chaos pets too, so their goods are looked up by grade alone.
  const xianLingGetInfo = pets.map(({ base_id, star }) => ({ gid: base_id, starLevel: star, saintLevel: 0 }));
  XianLingDianCtrl.gInst().SC_538({ xianLingGetInfo });
}

/**
 * The tap on okBt closes the window of gains that lies over the hall.
 */
export default {
  ViewXianLingDian: { prepare: bring, id: xianlingdian, taps: ['ViewXianYuanGet.okBt'], sweep: 'restless' },
  ViewXianYuanGet: { prepare: bring },
  XianYuanUpLv: { id: xianlingdian_xianyuan, data: 4 },
} satisfies Samples;
