import { BaseSequencer, type TestSpecification } from 'vitest/node';

const LONGEST = ['test/browser/screens', 'test/sweeps/allScreens', 'test/sweeps'];

/** Begins with what takes longest, so that no core waits for another one at the end. */
export class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const sorted = await super.sort(files);
    const isLong = (name: string) => (file: TestSpecification) => file.moduleId.includes(name);
    const long = LONGEST.flatMap((name) => sorted.filter(isLong(name)));
    return [...new Set([...long, ...sorted])];
  }
}
