import type { UIObject } from '@/layer/tree/UIObject';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

interface WanderingMap extends UIObject {
  open(): void;
  clearInfo(): void;
}

function openMap(): WanderingMap | undefined {
  const controller = ViewMgr.gInst().getViewById(UIConstEnum.Modelwar);
  return controller?.isShowing ? (controller.view as unknown as WanderingMap) : undefined;
}

/** The map behind the main line begins anew, unless it runs. */
export function showMap(): void {
  const map = openMap();
  if (!map) ViewMgr.open(UIConstEnum.Modelwar);
  else if (!map.visible) {
    map.visible = true;
    map.open();
  }
}

/** Also if it is still on its way. */
export function hideMap(): void {
  const map = openMap();
  if (!map) ViewMgr.close(UIConstEnum.Modelwar);
  else if (map.visible) {
    map.visible = false;
    map.clearInfo();
  }
  ViewMgr.gInst().bg.visible = true;
}
