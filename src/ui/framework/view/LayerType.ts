/** Names of the layers; `LAYER_ORDER` says which lies above which. */
export enum LayerType {
  none,
  ModelWarLayer,
  battleuiLayer,
  towerLayer,
  battleLayer,
  mainViewLayer,
  mainBottomLayer,
  uiLayer,
  mainUiLayer,
  fullLayer,
  tipsLayer,
  floaterLayer,
}

/** Bottom first. */
export const LAYER_ORDER = [
  LayerType.ModelWarLayer,
  LayerType.battleLayer,
  LayerType.battleuiLayer,
  LayerType.towerLayer,
  LayerType.mainViewLayer,
  LayerType.mainBottomLayer,
  LayerType.uiLayer,
  LayerType.mainUiLayer,
  LayerType.fullLayer,
  LayerType.tipsLayer,
  LayerType.floaterLayer,
] as const;

/** On these only the topmost screen is shown. */
export const STACKED_LAYERS = [LayerType.uiLayer, LayerType.fullLayer, LayerType.towerLayer] as const;

/** Closing every screen in favour of the main one spares these. */
export const LASTING_LAYERS = [
  LayerType.mainBottomLayer,
  LayerType.floaterLayer,
  LayerType.towerLayer,
  LayerType.ModelWarLayer,
] as const;
