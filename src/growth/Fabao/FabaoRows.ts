import { Singleton } from '@/layer/run';
import { Config } from '@/tables/Config';
import { grouped } from '@/tables/grouped';

/** The stars of each artefact and the steps to them, sorted out once: dots ask for them at every change of the bag. */
export class FabaoRows extends Singleton {
  readonly stars = grouped(Object.values(Config.fbxj_250), ({ fabao }) => fabao);
  readonly steps = grouped(Object.values(Config.fbsxjd_250), ({ fabao }) => fabao);
}
