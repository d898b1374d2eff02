import { AttrNameConst } from '@/core/enums/AttrNameConst';

/** Takes part in the recruiting. */
export const FLAME = 3_200_110;
/** What tasks bring, and the pass asks for. */
export const POINTS = AttrNameConst.hundun_task_jifen;
