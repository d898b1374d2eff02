/** The first download: the core, the login, and the widgets that can occur beside it. Classes register while their modules load. */
import.meta.glob(
  [
    '/src/{core,login,platform}/**/*.ts',
    '/src/ui/{figures,framework}/**/*.ts',
    '/src/ui/widgets/CommonBinder.ts',
    '!/src/core/spare/**',
    '!/src/ui/figures/beasts/**',
    '!**/*.{figures,layout,pictures,pkg,samples,tables,test,zone}.ts',
  ],
  { eager: true },
);
