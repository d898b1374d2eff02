/** The first download: the core, the shared widgets and the login. Classes register while their modules load. */
import.meta.glob(
  [
    '/src/{core,ui,login,platform}/**/*.ts',
    '!/src/core/spare/**',
    '!/src/ui/figures/beasts/**',
    '!**/*.{figures,layout,pictures,pkg,samples,tables,test,zone}.ts',
  ],
  { eager: true },
);
