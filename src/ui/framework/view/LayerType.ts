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
export const STACKED_LAYERS: readonly LayerType[] = [
  LayerType.uiLayer,
  LayerType.fullLayer,
  LayerType.towerLayer,
];
