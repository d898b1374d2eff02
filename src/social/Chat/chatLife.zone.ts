/*
 * Keeps the chat of a zone alive with its neighbours. One beat handler lets them speak in public
 * in turn, the other looks through their letters with the player and answers. The counters live in
 * zone and player state, so each zone runs its own talk.
 */
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { ChatChannel } from '@/core/enums/ChatChannel';
import { SC_456 } from './Chat.messages';
import { lettersOf, speak, whisper } from './Chat.zone';

const WORDS = [
  '今晚扶桑花开，谁来同赏？',
  '妖塔八十六层别硬拼火阵。前排玄武，后排相柳，开场先封住雷兽，三回合就能过。',
  '多谢指点，这就去布阵！[#1]',
  '收一只九尾，价钱好说[#4][#4]',
  '昨夜抽到烛龙，手都在抖。',
  '有人一起猎妖吗？',
];
const ANSWERS = ['道友有礼了。', '正在打坐，稍后细说。[#7]', '好，听你的。', '改日切磋一场？'];

/** A notice: somebody has hatched a great beast. */
const GREAT_LUCK = 1002;

const SECONDS_BETWEEN_WORDS = 45;
const SECONDS_TO_ANSWER = 4;

/**
 * `nextAt` starts at the current time, so the first words don't have to wait.
 */
const talk = zoneState(({ time }) => ({ count: 0, nextAt: time }));

/** How many letters of each partner and his own the player has seen answered. */
const answered = playerState(() => new Map<Player, number>());

/** Made-up players talk to everybody, and answer who writes to them. */
export default (zone: Zone): void => {
  const people = zone.players.filter(isNeighbour);
  zone.onBeat(() => {
    const { count, nextAt } = talk(zone);
    if (zone.time < nextAt) return;
    Object.assign(talk(zone), { count: count + 1, nextAt: zone.time + SECONDS_BETWEEN_WORDS });
    const speaker = people[(count * 5) % people.length];
    // Counts 0, 3, 6 go to Cross and bring a notice below; those between go to World.
    const channel = count % 3 ? ChatChannel.World : ChatChannel.Cross;
    // Without neighbours the index is NaN and nobody is found.
    if (!speaker) return;
    speak(speaker, channel, WORDS[count % WORDS.length] ?? '');
    if (count % 3 === 0) zone.tellAll(SC_456, { id: GREAT_LUCK, params: speaker.role.name });
  });
  zone.onBeat((player) => {
    for (const neighbour of people) answer(neighbour, player);
  });
};

function answer(neighbour: Player, player: Player): void {
  const letters = lettersOf(neighbour, player);
  const latest = letters.at(-1);
  // Answers only if the last letter is the player's and at least 4 seconds old. Without letters
  // `latest` is undefined, which ends here as well.
  if (latest?.playerId !== player.id || player.zone.time < latest.time + SECONDS_TO_ANSWER) return;
  const count = answered(neighbour).get(player) ?? 0;
  answered(neighbour).set(player, count + 1);
  // The answers go round: the fifth is the first again.
  whisper(neighbour, player, ANSWERS[count % ANSWERS.length] ?? '');
}
