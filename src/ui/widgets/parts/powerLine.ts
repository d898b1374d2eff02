import { image, listOf, type Part, text } from '@/layer/layout';
import type { Place } from '@/layer/layout/layout';
import type { UIList } from '@/layer/list/UIList';
import type { UIText } from '@/layer/text/UIText';
import { look } from '@/ui/look';

/** How strong somebody is, in the middle of its line: `power: powerLine({ at: [0, 308], size: [228, 30] })`. */
export function powerLine(place: Place): Part<UIList & { readonly lb: UIText }> {
  const rows = { rows: 'line', align: 'middle', gap: 4 } as const;
  return listOf(
    { ...place, ...rows },
    {
      mark: image('power', { size: [28, 28] }),
      lb: text({ ...look.section, fontSize: 22, lineHeight: 30 }),
    },
  );
}
