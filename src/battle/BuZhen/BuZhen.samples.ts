/*
 * Opens the formation screens for samples: before a duel, while editing the main line, and the
 * list of auras.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BuzhenCtrl } from './BuzhenCtrl';
import { BuzhenType } from './BuzhenType';
import { BuzhenViewState } from './BuzhenViewState';

/**
 * Passed as the key of the duel, to say whose formation stands opposite.
 */
const NEIGHBOUR = 10_003;
const { attack, default: edit } = BuzhenViewState;

/**
 * Editing needs no key, as there is no enemy to ask for.
 */
function open(buzhenType: BuzhenType, deploymentStatus: BuzhenViewState, key?: number): void {
  BuzhenCtrl.gInst().openBuzhenViewByType({ buzhenType, deploymentStatus, key });
}

export default {
  BuzhenView: { prepare: () => open(BuzhenType.qiecuo, attack, NEIGHBOUR) },
  'BuzhenView.edit': { prepare: () => open(BuzhenType.MainStory, edit) },
  BuzhenFormationView: { id: UIConstEnum.buzhenFormation, data: 4 },
} satisfies Samples;
