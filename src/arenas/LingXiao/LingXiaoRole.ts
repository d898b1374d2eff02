/*
 * Draws one platform with its title picture, its holder's name and figure, and leads a tap on it
 * to the challenge. The view that owns the roles hands over the platform and a scale. A tap then
 * goes through the checks in challenge, which answers with a tip or opens the challenge window.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { escapeMarkup } from '@/layer/text/markup';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { SkyBattleStruct } from './LingXiao.messages';
import type * as LingXiao from './LingXiao.pkg';
import { LingXiaoCtrl } from './LingXiaoCtrl';

/** A platform of the sky palace. */
export class LingXiaoRole extends component<typeof LingXiao.LingXiaoRole>('LingXiao', 'LingXiaoRole') {
  setData(platform: SkyBattleStruct, nearness: number): void {
    const { cfgId, playerBase: holder } = platform;
    const row = Config.dzlx_223[cfgId];
    this.visible = true;
    for (const part of [this.challengeBtn, this.nameLb]) part.setScale(nearness, nearness);
    CommonManager.setTitleIcon(this.titleIcon, row?.ch ?? '');
    // Names are escaped because the label reads markup; an empty platform shows the waiting text
    // instead.
    this.nameLb.title = escapeMarkup(holder?.name ?? '虚位以待');
    // An empty platform shows the model of its table row. A holder whose model has no row of
    // settings is only logged.
    if (!holder) this.spineComp.setModel({ id: row?.mrmx ?? 0 });
    else if (Config.shezhi_210[holder.model]) this.spineComp.setSetting({ id: holder.model });
    else console.log(`未找到设置id=>${holder.model}`);
    for (const button of [this.figureBtn, this.challengeBtn]) button.onClick(() => challenge(platform));
  }
}

/**
 * The own platform is refused before the countdown is looked at, so its holder never reads a
 * waiting time there. With a rest of exactly 0 the window opens.
 */
function challenge(platform: SkyBattleStruct): void {
  const isOwn = platform.playerBase?.rid === RoleCtrl.gInst().getRoleInfo()?.heroId;
  const rest = LingXiaoCtrl.gInst().countDown - ServerTime.gInst().serverTime;
  if (isOwn) ViewMgr.gInst().showTips('您已经是此擂台的擂主，不可挑战自己');
  else if (rest > 0) ViewMgr.gInst().showTips(`${DateUtil.formatUsedTime(rest, 'uu:ss')}后可挑战`);
  else ViewMgr.open(UIConstEnum.lingxiao_challenge, platform);
}
