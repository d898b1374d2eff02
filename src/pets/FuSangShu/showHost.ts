import type { UILoader } from '@/layer/pictures/UILoader';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type { UIRoleSpine } from '@/ui/widgets/spine/UIRoleSpine';

/** A pet of a kind with the land that it comes from. */
export function showHost(bg: UILoader, portrait: UIRoleSpine, kind: number): void {
  CommonManager.setHeroPicUrl(bg, Config.yishou_209[kind]?.bg ?? '');
  portrait.setLiHui({ id: kind });
}
