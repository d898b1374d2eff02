import { BuzhenCtrl } from '@/battle/BuZhen/BuzhenCtrl';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { BuzhenView } from '@/battle/BuZhen/BuzhenView';
import { sceneOf } from '@/battle/BuZhen/modes';
import { FightSkin } from '@/battle/Fight/FightSkin';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Pictures } from '@/layer/pictures/Pictures';
import { PICTURE_FOLDERS } from '@/ui/framework/binding/pictureFolders';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { fetchScreen } from '@/ui/framework/view/screenPackages';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Fetches the next stage's field, those who meet there and the screens around it, before the player goes there. */
export function fetchNextBattle(): void {
  // An open formation would show this foe's name.
  if (ViewMgr.gInst().isShowById(UIConstEnum.buzhen)) return;
  // Whoever stands in the answer is fetched at once.
  BuzhenCtrl.gInst().getBuzhenEnemyData(BuzhenType.MainStory);
  const [bundle, folder] = PICTURE_FOLDERS.setBattleBg;
  Pictures.gInst()
    .find(folder + sceneOf(BuzhenType.MainStory), bundle)
    ?.load(() => {});
  fetchScreen(BuzhenView);
  UIPackages.gInst().loadPictures(FightSkin.URL, () => {});
}
