/*
 * Samples the card screen with card 1 held for ever, so held and unheld cards appear together.
 */
import type { Samples } from '@test/samples';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TeQuanCtrl } from './TeQuanCtrl';

const prepare = () => TeQuanCtrl.gInst().SC_20102({ infoList: [{ cfgId: 1, time: -1 }] });

export default { TeQuanView: { prepare, id: UIConstEnum.teQuan } } satisfies Samples;
