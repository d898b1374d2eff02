import type { LayoutSpec, Pages } from '../layout/layout';
import type { UIComponent } from '../tree/UIComponent';
import type { PageController } from './PageController';

/** Shows on each page what the layout says, now and whenever a page changes. */
export function applyPages(component: UIComponent, spec: LayoutSpec): void {
  const apply = () => showPages(component, spec);
  for (const controller of component._controllers) controller._applied = apply;
  if (component._controllers.length) apply();
}

function showPages(component: UIComponent, spec: LayoutSpec): void {
  for (const [name, part] of Object.entries(spec.children)) {
    if (part.show) component.getChild(name)?._showByPages(isShown(component, part.show));
  }
}

function isShown(component: UIComponent, show: Pages): boolean {
  return Object.entries(show).every(([name, pages]) => {
    const controller = component.getController(name);
    return !controller || isOn(controller, pages);
  });
}

function isOn(controller: PageController, pages: Pages[string]): boolean {
  const list = typeof pages === 'object' ? pages : [pages];
  return list.some(
    (page) => (typeof page === 'number' ? page : controller.pages.indexOf(page)) === controller.selectedIndex,
  );
}
