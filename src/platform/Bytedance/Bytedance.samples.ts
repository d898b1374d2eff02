/*
 * Prepares samples of both dialogs by opening them under a borrowed platform name.
 */
import type { Samples } from '@test/samples';
import { platformName } from '@/core/enums/ComConst';
import { LoginParams } from '@/core/start/LoginParams';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';

/** Only there can they be opened. */
function openOnDouyin(screen: number): void {
  // The parameters are shared, so the old name is put back straight after `open` returns; anything
  // that runs later sees the old name.
  const params = LoginParams.gInst();
  const { platform } = params;
  params.platform = platformName.bytedance_kova;
  ViewMgr.open(screen);
  params.platform = platform;
}

export default {
  BytedanceCeBianLan: { prepare: () => openOnDouyin(UIConstEnum.bytedance_cebianlan) },
  BytdanceAddShortcut: { prepare: () => openOnDouyin(UIConstEnum.bytedance_addshort) },
} satisfies Samples;
