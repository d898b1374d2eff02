/*
 * Plays a newcomer from the login screen until the guide reaches PRACTISED, and gathers the
 * letters of the texts shown on the way, kept apart by font. At the end it adds the titles of the
 * main city and the names from a table, then compares both sets with the letters that
 * usedLetters() lists for the first screens and the arrival. A letter in neither list fails the
 * test.
 */
import { startZone } from '@zone/startZone';
import { expect, test } from 'vitest';
import { UIRoot } from '@/layer/stage/UIRoot';
import { UIText } from '@/layer/text/UIText';
import { Clock } from '@/layer/time/Clock';
import { GuideCtrl } from '@/player/Guide/GuideCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { type UsedLetters, usedLetters } from '../tools/fonts/usedLetters';
import { openLogin } from './harness/Game';
import { shownIn } from './harness/shownIn';

/** The lesson after the second battle. */
const PRACTISED = 13_001;
/** Until the idle figure has said all that it has to say. */
const LINGERING = 300;
/**
 * Counts rounds of the loop below, not seconds: lookOn(1) looks at 0, 0.3, 0.6 and 0.9, so a round
 * takes about 1.2 seconds of waiting, and more with its tap.
 */
const PATIENCE = 600;
const WRITTEN = /\p{L}/u;
const GLANCE = 0.3;
/** What leads a newcomer on, the foremost first. */
const WAYS_ON = [
  ...['GuideView.clickBg', 'ComChalRewardView.btn_sure', 'FightSkin.foot.skipBt'],
  ...['BuzhenView.btn_challenge', 'MainLineChalView.btn_challenge'],
];

const read = { text: new Set<string>(), title: new Set<string>() };

function look({ atSigns = false } = {}): void {
  for (const { font, _plainText } of shownIn(UIRoot.gInst().view, UIText)) {
    // With atSigns set, texts in other fonts are passed over, so the city adds to the titles
    // alone.
    if (atSigns && font !== 'title') continue;
    for (const letter of _plainText) read[font === 'title' ? font : 'text'].add(letter);
  }
}

test('until the first battles are won, every letter is there when it is read', async () => {
  const game = await openLogin('newcomer');
  // Replaces the rich zone that the harness sets up. It has to happen before enter(), which
  // connects to whatever zone the game holds then.
  game.zone = startZone(() => Clock.gInst().now);
  await game.enter();
  const lookOn = async (seconds: number) => {
    for (let time = 0; time < seconds; time += GLANCE) {
      await game.wait(GLANCE);
      look();
    }
  };
  await lookOn(LINGERING);
  for (let time = 0; GuideCtrl.gInst().step < PRACTISED; time++) {
    if (time > PATIENCE) throw new Error(`The newcomer stays at ${GuideCtrl.gInst().step}`);
    await lookOn(1);
    const way = WAYS_ON.find((way) => game.sees(way));
    // A new level is tapped away first. A tap that fails is ignored, as the next round looks for a
    // way on again.
    if (game.sees('LevelUpView')) await game.tapBeside();
    else if (way) await game.tap(way).catch(() => {});
  }
  // It is where all others arrive.
  await game.open(UIConstEnum.main_city);
  look({ atSigns: true });
  // These names count as read whether or not they have been on the screen.
  for (const { xing, ming } of Object.values(Config.cjue_202))
    for (const letter of xing + ming) read.text.add(letter);

  const { text, title } = usedLetters();
  const late = (letters: Set<string>, { first, arrival }: UsedLetters) =>
    [...letters].filter((letter) => WRITTEN.test(letter) && !(first + arrival).includes(letter)).join('');
  // What is missing belongs into `art/letters.ts`.
  expect({ text: late(read.text, text), title: late(read.title, title) }).toEqual({ text: '', title: '' });
});
