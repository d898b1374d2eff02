import { findInstance } from '@/layer/classes';
import type { YiShouVo } from '@/pets/YiShou/YiShouVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

interface Seat {
  readonly yishouInfo: YiShouVo;
}

interface Formations {
  /** The seats that are taken, by their positions. */
  getSelfBuzhenByType(type: number): Readonly<Record<number, Seat>>;
}

interface Deployment {
  openBuzhenViewByType(options: {
    readonly buzhenType: number;
    readonly deploymentStatus: number;
    readonly skipArray: boolean;
  }): void;
}

const DEFAULT_STATE = 0;

/** Asks for the formation of the main line; its screen stays closed. */
export function requestFormation(): void {
  findInstance<Deployment>('BuzhenCtrl')?.openBuzhenViewByType({
    buzhenType: UIConstEnum.MainLineChallenge,
    deploymentStatus: DEFAULT_STATE,
    skipArray: true,
  });
}

/** The pets of that formation, in the order of their places. */
export function petsInFormation(): YiShouVo[] {
  const seats = findInstance<Formations>('BuzhenVo')?.getSelfBuzhenByType(UIConstEnum.MainLineChallenge);
  return Object.values(seats ?? {}).map(({ yishouInfo }) => yishouInfo);
}
