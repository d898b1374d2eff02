/** The channels of the chat. */
export enum ChatChannel {
  Mix = 0,
  Cross = 1,
  World = 2,
  Gang = 3,
  System = 4,
  Private = 5,
}
