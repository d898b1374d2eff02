/*
 * Checks for a hot update and, if there is one, runs it while showing its progress in the bar and
 * label handed in. The result tells the caller whether to go on with the login.
 */
import { LoginParams } from '@/core/start/LoginParams';
import { Handler } from '@/core/utils/Handler';
import { findInstance } from '@/layer/classes';
import type { UIText } from '@/layer/text/UIText';
import type { UIBar } from '@/layer/widgets/UIBar';
import { CommonUtils } from '@/ui/widgets/CommonUtils';

/** Looks for a hot update and installs it, which restarts the game. False when there is none. */
export async function installUpdate(bar: UIBar, label: UIText): Promise<boolean> {
  const { manifestUrl, versionNum } = LoginParams.gInst();
  const updates = findInstance('HotUpdateManager');
  if (!updates) return false;
  bar.value = 0;
  label.text = '正在检查更新...';
  try {
    updates.init(manifestUrl?.path ?? '', versionNum);
    await updates.checkUpdate();
  } catch {
    // A check that fails counts as no update, so it doesn't keep the player out.
    return false;
  }
  updates.startUpdate({
    skipCheck: true,
    progress: (done, total) => {
      if (total > 0) bar.max = total;
      bar.value = done;
      // 300 of 1200 show 25%; an unknown total of 0 shows 0% instead of dividing by it.
      label.text = `版本更新中${total > 0 ? Math.floor((done / total) * 100) : 0}%`;
    },
    complete: () => {
      label.text = '更新失败';
      // Confirming and closing both retry, each with a handler of its own.
      const retry = () => Handler.create(updates, updates.retryUpdate);
      CommonUtils.openComAlert({
        text: '更新失败,点击重试',
        option: CommonUtils.OK,
        onOK: retry(),
        onClose: retry(),
      });
    },
  });
  // Returned while the update is still running, so that the caller doesn't start the login
  // meanwhile.
  return true;
}
