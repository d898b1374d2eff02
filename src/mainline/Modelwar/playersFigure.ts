import { rankFigure } from '@/player/JinHua/rankFigure';
import { MainSkinCtrl } from '@/player/MainSkin/MainSkinCtrl';

/** The model of the player's own figure: of the skin that he wears, or of his rank. */
export function playersFigure(): number {
  const { curModel } = MainSkinCtrl.gInst();
  if (curModel?.skinId) return MainSkinCtrl.gInst().getModelBySkin(curModel.skinId, curModel.star);
  return rankFigure();
}
