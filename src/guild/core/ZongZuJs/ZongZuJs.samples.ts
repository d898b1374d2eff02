import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { join } from '../ZongZuBase/ZongZuBase.samples';
import { ZongZuBaseCtrl } from '../ZongZuBase/ZongZuBaseCtrl';

/** The guild has worshipped often enough for two boxes. */
function worship(): void {
  join();
  Object.assign(ZongZuBaseCtrl.gInst().myData ?? {}, { godTime: 14 });
}

export default { ZongZuJs: { prepare: worship, id: UIConstEnum.zongzu_jisi } } satisfies Samples;
