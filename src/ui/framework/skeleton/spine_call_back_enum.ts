/** What of an animation a callback hears. */
export enum spine_call_back_enum {
  start = 0,
  event = 1,
  end = 2,
  complete = 3,
}
