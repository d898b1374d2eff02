/*
 * Sets up the race screens as samples: start gives the player a grown creature and three races,
 * then a view is opened by its id. The race samples share one match, and two of them run on for 9
 * and 29 seconds to show a later moment of it.
 */
import { NAMES } from '@test/madeUpPlayer';
import type { Samples } from '@test/samples';
import { PlayerBaseStrut } from '@/protocol/structs';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { NorthFishMatchStrut, SC_23812, SC_23874 } from '../NorthFish.messages';
import { grow } from '../NorthFish.samples';
import { NorthFishCtrl } from '../NorthFishCtrl';

const { north_fish_run, north_fish_run_game } = UIConstEnum;

const rival = (name: string | undefined, stage: number, growth: number) =>
  NorthFishMatchStrut.create({ stage, growth, player: PlayerBaseStrut.create({ name }) });

const match = SC_23874.create({ qs: 1, matchList: [rival(NAMES[0], 1, 1000), rival(NAMES[1], 3, 9000)] });

function start(): void {
  grow(2, 3600);
  NorthFishCtrl.gInst().SC_23812(SC_23812.create({ qs: 1, num: 3 }));
}

const race = { prepare: start, id: north_fish_run_game, data: match };

export default {
  NorthFishRunView: { prepare: start, id: north_fish_run },
  NorthFishRunGameView: { ...race, sweep: 'restless' },
  'NorthFishRunGameView.racing': { ...race, seconds: 9, sweep: 'restless' },
  'NorthFishRunGameView.finish': { ...race, seconds: 29, sweep: 'restless' },
  NorthFishRunRewardView: {
    // The result goes straight to the message handler, as if a race had been won, so none has to
    // be run first.
    prepare: () => {
      start();
      NorthFishCtrl.gInst().SC_23878({ rank: 1 });
    },
    seconds: 2,
  },
} satisfies Samples;
