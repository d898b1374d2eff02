import { findInstance } from '@/layer/classes';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

interface Slot {
  /** Empty without a pet. */
  readonly yishouInfo?: unknown;
}

interface Formations {
  getSelfBuzhenByType(type: number): readonly Slot[];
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
export function petsInFormation(): unknown[] {
  const slots = findInstance<Formations>('BuzhenVo')?.getSelfBuzhenByType(UIConstEnum.MainLineChallenge);
  return (slots ?? []).map(({ yishouInfo }) => yishouInfo).filter(Boolean);
}
