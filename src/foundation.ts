import { provideClasses } from './ui/framework/binding/BinderManager';

/**
 * The first download: the core, the login, and the widgets that can occur beside it. Classes register while their
 * modules load.
 */
import.meta.glob(
  [
    '/src/{core,login,platform}/**/*.ts',
    '/src/ui/{figures,framework}/**/*.ts',
    '!/src/core/spare/**',
    '!/src/ui/figures/beasts/**',
    '!**/*.{figures,layout,pictures,pkg,samples,tables,test,zone}.ts',
  ],
  { eager: true },
);

const classes = import.meta.glob<object>(
  [
    '/src/{login,platform,ui/framework/view}/**/[A-Z]*.ts',
    '/src/ui/widgets/{buttons,costs,dialogs,floatball,frames,help,items,spine,terms,tips}/[A-Z]*.ts',
    '!**/*.*.ts',
  ],
  { eager: true },
);
provideClasses(classes);
