import { getCommonModelId } from '@/ui/widgets/common/settings';
import { loadFigures } from '../Fight/battleAssets';
import { fetchPictures, picturesOf } from '../Fight/figurePictures';
import type { BuzhenType } from './BuzhenType';
import { BuzhenVo } from './BuzhenVo';
import type { Seats } from './seats';

/** Fetches those who meet in a mode, and what their skills show, before the battle asks for them. */
export async function fetchFighters(type: BuzhenType): Promise<void> {
  const vo = BuzhenVo.gInst();
  const sides: Seats[] = [vo.getSelfBuzhenByType(type), vo.getBuzhenEnemyinfoByType(type)];
  const pets = sides.flatMap((seats) => Object.values(seats).map(({ yishouInfo }) => yishouInfo));
  const models = pets.map(({ cfg, skin_id, skin_star }) =>
    skin_id ? getCommonModelId(skin_id, skin_star) : cfg?.model,
  );
  // Their masters stand behind them with the artefacts.
  const masters = [vo.selfFabao[type], vo.enemyFabao[type]].flatMap((side) =>
    side?.fabao.length ? side.zhujueModel : [],
  );
  const skills = pets.flatMap(({ cfg }) => (cfg ? [cfg.normal, cfg.anger] : []));
  const known = [...models, ...masters].flatMap((model) => model || []);
  const { fighters, effects } = await loadFigures(known, skills);
  await fetchPictures(picturesOf(fighters));
  // One after the other: what is seen meanwhile doesn't wait for them.
  for (const picture of picturesOf(effects)) await fetchPictures([picture]);
}
