import { image, listOf, type Part, use } from '@/layer/layout';
import type { UIList } from '@/layer/list/UIList';
import type { UIImage } from '@/layer/pictures/UIImage';
import type { UIButton } from '@/layer/widgets/UIButton';

type Functions = Readonly<Record<string, readonly [title: string, icon: string]>>;
type Buttons<F> = { readonly [Name in keyof F]: UIButton & { readonly redImg: UIImage } };

const ROOM = 704;
const HEIGHT = 112;

/**
 * What a place leads to, with mark and name in its dock: `...functionDock({ shopBtn: ['商店', 'dock-shop'] })`.
 * The buttons are fields of `functions`; one that hides leaves no gap.
 */
export function functionDock<const F extends Functions>(functions: F) {
  const entries = Object.entries(functions);
  const size = [ROOM / entries.length, HEIGHT] as const;
  const buttons = entries.map(([name, [title, icon]]) => [
    name,
    use('Common/DockBtn', { title, icon, size }),
  ]);
  const place = { left: 8, bottom: 4, size: [ROOM, HEIGHT], rows: 'across', align: 'middle' } as const;
  const list: Part = listOf({ ...place, selection: 'none', opaque: false }, Object.fromEntries(buttons));
  return {
    dockBack: image('dock', { left: 0, bottom: -16, size: [720, 144] }),
    functions: list as Part<UIList & Buttons<F>>,
  };
}
