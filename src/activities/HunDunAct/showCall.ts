/*
 * Sets the two pictures that go with a pet: its camp, from zhenying in its row, and its name,
 * which for pet 5 is 5_2.
 */
import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { pictureAt } from '@/ui/widgets/pets/petMarks';

interface Call {
  readonly campImg: UILoader;
  readonly nameImg: UILoader;
}

export function showCall({ campImg, nameImg }: Call, pet: number): void {
  campImg.url = pictureAt(`camp${rowIn(Config.yishou_209, pet).zhenying}`);
  CommonManager.setHunDunAct(nameImg, `${pet}_2`);
}
