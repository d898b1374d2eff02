import { byPackageName } from './layer/layout/byPackageName';
import type { PackageModule } from './layer/layout/UIPackages';
import './ui/figures/beasts/beastFigure';
import { provideClasses } from './ui/framework/binding/BinderManager';

/** The second download: what all features know, and what stands where the player arrives. */
import.meta.glob(
  [
    '/src/*/*/**/*{Ctrl,Pool,Vo}.ts',
    '/src/*/*/**/*.{figures,messages}.ts',
    '!/src/{core,layer,login,platform,protocol,tables}/**',
    '!**/*.test.ts',
  ],
  { eager: true },
);

const classes = import.meta.glob<object>(
  [
    '/src/{battle,ui}/**/*.ts',
    '/src/mainline/{City,Modelwar,ZhuxianGuaji}/**/*.ts',
    '/src/player/Guide/**/*.ts',
    // They stand beside the road, and on icons of the city.
    '/src/{player/JinHua/JinHuaEnity,shop/EightLogin/EightLoginFlag,shop/FirstRecharge/FirstRechargeTips}.ts',
    '!**/*.*.ts',
  ],
  { eager: true },
);
provideClasses(classes);

/** Each of them whole: a part of a package would stand for all of it. */
export const packages = byPackageName(
  import.meta.glob<PackageModule>(
    '/src/**/{BuZhen,City,Common,Fight,Guide,JieSuan,Modelwar,PowerCompare,Reward,Tips,UIPublic,VideoView,ZhuxianGuaji}.pkg.ts',
    { eager: true },
  ),
);
