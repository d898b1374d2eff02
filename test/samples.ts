/** How a screen is brought up for its picture and for the test of all screens. */
export interface Sample {
  /** Brings about what the screen shows, or opens it where that takes more than an id. */
  readonly prepare?: () => void;
  /** Opened then, with the data. */
  readonly id?: number;
  readonly data?: unknown;
  /** Tapped one after the other, as the harness names them. */
  readonly taps?: readonly string[];
  /** Passes before the picture: for screens that play. */
  readonly seconds?: number;
  /**
   * Why the sweep of stale screens can't hold it to all that it holds others to. One that is no longer true fails there.
   * - once: opened a second time it reads otherwise, whatever has happened meanwhile
   * - decides: what it makes up decides what the player sees from then on
   * - restless: something moves there all the time, or its taps lead through what it makes up
   */
  readonly sweep?: 'once' | 'decides' | 'restless';
}

/**
 * A sample for each screen of a feature, by class name, and for further pages as "BagView.pets": the default export
 * of its `<Feature>.samples.ts`.
 */
export type Samples = Readonly<Record<string, Sample>>;

const modules = import.meta.glob<Samples>('/src/**/*.samples.ts', { eager: true, import: 'default' });

export const samples: Samples = Object.assign({}, ...Object.values(modules));

/** Features, as "shop/Fund", with their samples. */
export const samplesByFeature = Object.entries(modules).map(
  ([file, own]): [feature: string, own: Samples] => [file.replace(/^\/src\/|\/[^/]*$/g, ''), own],
);
