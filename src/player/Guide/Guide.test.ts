import { openLogin } from '@test/harness/Game';
import { startZone } from '@zone/startZone';
import { test } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { GuideCtrl } from './GuideCtrl';

test('debug', async () => {
  const game = await openLogin('newcomer');
  game.zone = startZone(() => Clock.gInst().now);
  await game.enter();
  const log: string[] = [];
  const attempt = async (f: () => Promise<void>, what: string) => {
    try {
      await f();
      log.push('   ' + what);
    } catch (e) {
      log.push(`   ${what} failed ${String(e).slice(0, 160)}`);
    }
  };
  let idle = 0;
  for (let i = 0; i < 700; i++) {
    await game.wait(0.6);
    const views = (ViewMgr.gInst() as any).tipsLayer.children.map((v: any) => v.constructor.name);
    const line = `${GuideCtrl.gInst().step} guide=${game.sees('GuideView')} stage=${game.player.role.guanqia} lv=${game.player.role.level} ${views.join(',')}`;
    if (log.at(-1) !== line) log.push(line);
    if (game.sees('GuideView')) {
      idle = 0;
      await attempt(() => game.tap('GuideView.clickBg'), 'tap');
    } else if (game.sees('LevelUpView')) await attempt(() => game.tapBeside(), 'levelup');
    else if (game.sees('ComChalRewardView')) {
      await game.wait(2);
      await attempt(() => game.tap('ComChalRewardView.btn_sure'), 'sure');
    } else if (game.sees('FightSkin')) await game.wait(2);
    else if (++idle > 8) {
      if (!game.sees('MainLineChalView') && !game.sees('BuzhenView')) {
        ViewMgr.gInst().closeOtherView(['MainBottomSkin', 'ModelwarView']);
        ViewMgr.open(103100);
        log.push('   home');
      }
      idle = 0;
      if (views.length) await attempt(() => game.tapBeside(), 'beside');
      else if (game.sees('BuzhenView')) await attempt(() => game.tap('BuzhenView.btn_challenge'), 'fight');
      else if (views.length) await attempt(() => game.tapBeside(), 'beside');
      else await attempt(() => game.tap('MainLineChalView.btn_challenge'), 'challenge');
    }
  }
  (await import('node:fs')).writeFileSync('/tmp/lead/g.txt', log.join('\n'));
}, 200000);
