import type { UIComponent } from '@/layer/tree/UIComponent';
import { MainActIcon } from '@/mainline/City/MainActIcon';
import { find } from './find';

/** What stands in the city for a system, or for a running activity. */
export function cityIcon(id: number): MainActIcon {
  const icons = (find('MainActView') as UIComponent).children.flatMap((area) => iconsIn(area as UIComponent));
  const icon = icons.find(({ row }) => row.ID === id);
  if (!icon) throw new Error(`The city has no icon for ${id}`);
  return icon;
}

function iconsIn({ children = [] }: Partial<UIComponent>): MainActIcon[] {
  return children.filter((child) => child instanceof MainActIcon);
}
