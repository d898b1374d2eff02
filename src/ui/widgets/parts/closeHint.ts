import { text } from '@/layer/layout';
import { look } from '@/ui/look';

/** Below a pop-up, that a tap beside it closes it: `hint: closeHint`. */
export const closeHint = text({ ...look.onPicture, text: '点击空白处关闭', centerX: 0, bottom: -64 });
