/** An event that carries any number of values. */
export class NotifyViewEvent {
  #data: unknown[] | null = null;

  constructor(
    readonly type: string,
    readonly bubbles = false,
  ) {}

  setData(...values: unknown[]): void {
    this.#data = [...(this.#data ?? []), ...values];
  }

  getDataArray(): readonly unknown[] | null {
    return this.#data;
  }

  destroy(): void {
    this.#data = null;
  }
}
