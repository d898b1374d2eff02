import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenVo } from '@/battle/BuZhen/BuzhenVo';
import { Handler } from '@/core/utils/Handler';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { YiShouVo } from '../YiShou/YiShouVo';

/** The last pet of the formation stays. */
const REFUSED = -3;

/** Asks whether a deployed pet may leave the formation of the main line, and tells whether it does. */
export function callHome(pet: YiShouVo, tell: (isHome: boolean) => void): void {
  const stay = Handler.create(null, () => tell(false));
  CommonUtils.openComAlert({
    text: '该异兽已上阵，是否取消上阵？',
    onOK: Handler.create(null, () => {
      tell(BuzhenVo.gInst().removeChooseByGameType(BuzhenType.MainStory, pet.id) !== REFUSED);
    }),
    onCancel: stay,
    onClose: stay,
  });
}
