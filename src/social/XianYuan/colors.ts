import { ColorUtil } from '@/ui/framework/text/ColorUtil';
/** The names of the player and of his partner. */
export const OWN = '#7fff5d';
export const OTHER = ColorUtil.TEXT1;
