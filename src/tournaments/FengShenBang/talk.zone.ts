/*
 * Runs the tournament's chat in a zone. Lines come from players through CS_31105 and, while the
 * tournament runs, from made-up players on the beat. Both go through say, which stores the line in
 * the zone's state and tells it to the zone.
 */
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import { numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Constant } from '@/social/Chat/constants';
import type { ChampionChatMsg } from './FengShenBang.messages';
import { CS_31105, SC_31106 } from './FengShenBang.messages';
import { isRunning } from './FengShenBang.zone';

const WORDS = [
  '冠军我押第一，阵容太稳了',
  '今年看谁能爆冷',
  '季军有人选吗？[#3]',
  '九点开赛，早点来占座',
  '谢谢押我的各位[#1]',
  '这手开局漂亮！',
  '全押左边！[#4]',
  '开打开打',
];
const SECONDS_BETWEEN = 25;
const REMEMBERED = 50;
const AT_FIRST = 5;

const talk = zoneState((zone) => {
  const people = zone.players.filter(isNeighbour);
  const said = WORDS.slice(0, AT_FIRST).map((msg, index) => lineOf(people[index * 7] as Player, msg));
  return { said, count: AT_FIRST, nextAt: 0 };
});

export default (zone: Zone): void => {
  zone.on(CS_31105, (player, { msg }) => {
    // Spreading counts code points, not UTF-16 units; an empty or too long text is dropped without
    // an answer.
    if (msg && [...msg].length <= numberIn(Constant.LongestText)) say(player, msg);
  });
  // Made-up players talk while others fight.
  zone.onBeat(() => {
    const state = talk(zone);
    if (!isRunning(zone) || zone.time < state.nextAt) return;
    const people = zone.players.filter(isNeighbour);
    state.nextAt = zone.time + SECONDS_BETWEEN;
    // One counter picks speaker and words: it starts at 5, so the first beat makes it 6 and takes
    // person 30 % people.length with WORDS[6]. With nobody there the index is NaN and no line is
    // said.
    const speaker = people[(++state.count * 5) % people.length];
    if (speaker) say(speaker, WORDS[state.count % WORDS.length] ?? '');
  });
};

const lineOf = ({ role: { name }, zoneId }: Player, msg: string): ChampionChatMsg => ({ msg, name, zoneId });

export const wordsIn = (zone: Zone) => talk(zone).said;

function say(player: Player, msg: string): void {
  const { zone } = player;
  const line = lineOf(player, msg);
  // Builds a new array, so one handed out by wordsIn stays as it was; a 51st line pushes out the
  // oldest.
  talk(zone).said = [...talk(zone).said, line].slice(-REMEMBERED);
  zone.tellAll(SC_31106, line);
}
