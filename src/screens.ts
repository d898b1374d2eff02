import { provideClasses } from './ui/framework/binding/BinderManager';

/** The third download: all other screens. */
import.meta.glob(
  [
    '/src/*/*/**/*.ts',
    '!/src/{core,layer,login,platform,protocol,tables}/**',
    '!**/*.{layout,pictures,pkg,samples,tables,test,zone}.ts',
  ],
  { eager: true },
);

/** Only files of classes: to keep what other modules export would make the download larger. */
const classes = import.meta.glob<object>(
  ['/src/*/*/**/[A-Z]*.ts', '!/src/{core,layer,login,platform,protocol,tables}/**', '!**/*.*.ts'],
  { eager: true },
);
provideClasses(classes);

export { packages } from './packages';
