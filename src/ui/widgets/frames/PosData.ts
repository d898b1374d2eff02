/** A point. */
export class PosData {
  constructor(
    public x = 0,
    public y = 0,
  ) {}
}
