/*
 * Prepares both screens with a made-up code instead of an answer from the zone. The dialog reads
 * its picture from the controller, so that is filled first; the pop gets its picture as an
 * argument.
 */
import type { Samples } from '@test/samples';
import { Pictures } from '@/layer/pictures/Pictures';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { contactCode } from './contactCode';
import { VipServiceCtrl } from './VipServiceCtrl';

const showCode = () => {
  VipServiceCtrl.gInst().panel_data = { photo: contactCode() };
};

export default {
  VipServiceView: { prepare: showCode, id: UIConstEnum.vip_service },
  VipServicePop: {
    prepare: () => ViewMgr.open(UIConstEnum.vip_service_pop, Pictures.gInst().remote(contactCode())),
  },
} satisfies Samples;
