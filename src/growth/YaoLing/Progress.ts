/** Notices when a spirit has grown since it was drawn last. */
export class Progress {
  #id = 0;
  #value = 0;

  hasGrown(id: number, value: number): boolean {
    const isGrowth = id === this.#id && value > this.#value;
    this.#id = id;
    this.#value = value;
    return isGrowth;
  }
}
