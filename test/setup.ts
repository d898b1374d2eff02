import { beforeEach } from 'vitest';
import { dropRun } from '@/layer/run';

// The renderer's modules look at the browser's name while they load; Node 20 has none.
globalThis.navigator ??= { userAgent: 'node' } as Navigator;

// The game tells all that it does; of a failed test only its warnings and errors are worth reading.
console.log = console.info = () => {};

// No test sees what another has left.
beforeEach(dropRun);
