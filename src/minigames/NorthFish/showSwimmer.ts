import type { SpineCom } from '@/ui/widgets/spine/SpineCom';

const ANY_CREATURE = 'kun_1';

/** A creature in its place. The one that is there already swims on. */
export function showSwimmer({ spineComp }: { readonly spineComp: SpineCom }, figure?: string): void {
  const id = figure || ANY_CREATURE;
  if (spineComp.spineComp.baseId !== id) spineComp.setLiHui({ id });
}
