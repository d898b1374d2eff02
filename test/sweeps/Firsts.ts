/** Remembers where each thing was met first: it is tried there, however often, and nowhere else. */
export class Firsts {
  readonly #places = new Map<string, string>();

  isAt(place: string, thing: string): boolean {
    if (!this.#places.has(thing)) this.#places.set(thing, place);
    return this.#places.get(thing) === place;
  }
}
