import { Config } from '@/tables/Config';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import type { AnyItem } from '@/ui/widgets/common/itemLists';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';

/** The page that shows the kind of a seat: the best one, its neighbours, the lower ones, the one among mortals. */
export function kindOf(seat: number): number {
  return [0, 1, 1, 2, 2, 2, 2, 3][seat - 1] ?? 0;
}

/** What a seat pays each time: merit and a currency. */
export function payOf(seat: number): AnyItem[] {
  return CommonUtils.makeItemListArr(Config.shwdjt_604[seat]?.reward ?? []);
}

/** Says whether there is such a figure. */
export function seatFigure(figure: UIRoleSpine, modelId: number): boolean {
  const isKnown = modelId in Config.shezhi_210;
  const onComplete = () => {
    figure.skeleton.skin = 'seated';
  };
  if (isKnown) figure.setSetting({ id: modelId, animation: 'Sit', onComplete });
  else console.log('未找到设置id=>', modelId);
  return isKnown;
}
