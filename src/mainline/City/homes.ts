import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import type { ReddotKey } from '@/ui/framework/reddot/ReddotVo';

type Tab = 'townBt' | 'trialBt' | 'helpBt' | 'heroBt' | 'battleBt';

interface Home {
  readonly id: number;
  /** Its button in the foot of the game. */
  readonly tab: Tab;
  /** Lights up only once the home is open. */
  readonly dot?: ReddotKey;
}

/** The home screens in the order of their tabs. */
export const HOMES: readonly Home[] = [
  { id: UIConstEnum.main_city, tab: 'townBt' },
  { id: UIConstEnum.trial, tab: 'trialBt', dot: ReddotEnum.trial },
  { id: UIConstEnum.zhuzhen, tab: 'helpBt', dot: ReddotEnum.zhuzhenRed },
  { id: UIConstEnum.yishou, tab: 'heroBt', dot: ReddotEnum.hero_group },
  { id: UIConstEnum.MainLineChallenge, tab: 'battleBt', dot: ReddotEnum.maoxian },
];
