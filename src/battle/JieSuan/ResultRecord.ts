import type { SC_690 } from '../Fight/Fight.messages';

/** What the screen with the result of a battle is opened with. */
export interface ResultRecord {
  /** The pages for a victory and, unless it is the usual one, for a defeat. */
  sysid: number;
  failSysid?: number;
  data: SC_690;
  isWin: boolean;
  /** The page for victories tells of a defeat. */
  isLost?: boolean;
  /** What "next" does before the screen closes. */
  againFunc?: () => void;
  /** The system that fought, after which "next" is called. */
  systemID?: number;
}
