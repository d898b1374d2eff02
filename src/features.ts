import './ui/figures/beasts/beastFigure';

/** The second download: all that is played after the login. Classes register while their modules load. */
import.meta.glob(
  [
    '/src/*/*/**/*.ts',
    '!/src/{core,layer,login,platform,protocol,tables}/**',
    '!**/*.{layout,pictures,pkg,samples,tables,test,zone}.ts',
  ],
  { eager: true },
);
