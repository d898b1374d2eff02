import { LoginParams } from '@/core/start/LoginParams';
import { MainManager } from '@/core/start/MainManager';
import { BasePlatform } from './BasePlatform';

const DESTROY_MS = 300_000;

/** The build for developers: a plain page with the debug tools. */
export class InsidePlaform extends BasePlatform {
  constructor() {
    super();
    MainManager.gInst().destroyTime = DESTROY_MS;
    LoginParams.gInst().isShowGm = true;
  }
}
