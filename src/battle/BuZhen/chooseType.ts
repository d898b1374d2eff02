/** Whether a pet sits in a formation. */
export enum chooseType {
  noshengzhen = 0,
  /** It sits there itself. */
  shengzhen = 1,
  /** The chaos pet linked to it does. */
  linkedshengzhen = 2,
}
