import { LoginParams } from '@/core/start/LoginParams';
import { Config } from '@/tables/Config';
import { SpineEffComp } from '@/ui/widgets/spine/SpineEffComp';

const TENTHS = 10;

/** An effect that stands as its row says, if there is one, mirrored for whoever casts it towards the left. */
export function battleEffect(id: number, direction = 1): SpineEffComp {
  const {
    offsetX = 0,
    offsetY = 0,
    scaleX = TENTHS,
    scaleY = TENTHS,
    floor_type = 0,
  } = Config.texiao_004[id] ?? {};
  const effect = SpineEffComp.createInstance();
  effect.setPlayScale(LoginParams.gInst().globalSpeed);
  effect.setOffset(offsetX * direction, offsetY);
  effect.setAniScale((scaleX / TENTHS) * direction, scaleY / TENTHS);
  effect.isUpChild = floor_type;
  return effect;
}
