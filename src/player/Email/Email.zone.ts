/*
 * Keeps each player's mails in the zone and answers the requests to read, take and delete them. A
 * mailbox starts with the welcome and the zone's former letters; `sendMail` adds to it later.
 * Mails past their term are dropped on entering and on a beat. Where many mails may change at
 * once, the whole mailbox is told again, while a request about one mail is answered with its id
 * alone.
 */
import type { Goods } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { HOUR } from '@/core/time/duration';
import { ItemStruct } from '@/protocol/ItemStruct';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { award } from '../Bag/Bag.zone';
import {
  Attachment,
  CS_305,
  CS_307,
  CS_315,
  MailStrut,
  SC_304,
  SC_306,
  SC_308,
  SC_310,
  SC_312,
  SC_316,
} from './Email.messages';
import { TERM } from './term';

/** What a mail says: a template with its parameters, or words of its own. */
type Letter =
  | { readonly template: number; readonly params: string }
  | { readonly title: string; readonly content: string };

/** A row of the table of status texts. */
const NOTHING_TO_DELETE = 31301;

/**
 * These numbers are sent as results, and the client picks its notice by them: 2 says that the mail
 * does not exist, 6 that everything has been taken.
 */
enum Answer {
  Done = 1,
  Missing = 2,
  NothingAttached = 3,
  AllTaken = 6,
}

const GREETING = `道友你好：

山门已开，云海正好。随信附上些许盘缠，愿你早日寻得有缘的异兽，与它一同踏遍山海。

若有疑问，可到城中向仙官请教。`;

type Received = readonly [hoursAgo: number, letter: Letter, attached: readonly Goods[]];

/** What waits for a newcomer. */
const WELCOME: Received = [
  0,
  { title: '欢迎来到山海仙境', content: GREETING },
  [
    [4, 0, 200],
    [5, 0, 20_000],
    [1, 1001, 10],
    [1, 1101, 2],
  ],
];

/** What players have received before they first come, the latest first. */
const former = zoneState(() => ({ letters: [] as readonly Received[] }));

/**
 * The welcome gets id 1, the former letters 2 and up. `lastId` only grows, so the id of a deleted
 * mail is not given out again.
 */
const mailbox = playerState((player) => {
  const state = { mails: [] as MailStrut[], lastId: 0 };
  for (const [hoursAgo, letter, attached] of [WELCOME, ...former(player.zone).letters]) {
    state.mails.push(write(++state.lastId, player.zone.time - hoursAgo * HOUR, letter, attached));
  }
  return state;
});

export default (zone: Zone): void => {
  zone.onEnter((player) => {
    // Before telling, so that the client gets no mail whose time is over.
    dropOld(player);
    tellAll(player);
  });
  zone.onBeat((player) => {
    // The whole mailbox is sent only if something was dropped; otherwise a beat stays silent.
    if (dropOld(player)) tellAll(player);
  });
  zone.on(CS_305, markRead);
  zone.on(CS_307, take);
  zone.on(NProtoNum.CS_309, takeAll);
  zone.on(NProtoNum.CS_313, deleteDone);
  zone.on(CS_315, deleteOne);
};

/** For a zone whose players have been there for long. */
export function giveFormerLetters(zone: Zone, letters: readonly Received[]): void {
  // Has to come before a player's mailbox is made, since the letters are copied into it only then.
  former(zone).letters = letters;
}

export function sendMail(player: Player, letter: Letter, attached: readonly Goods[] = []): void {
  const state = mailbox(player);
  const mail = write(++state.lastId, player.zone.time, letter, attached);
  state.mails.push(mail);
  // Sends the new mail alone; the client adds it to those it has.
  player.send(SC_312, { mail });
}

function write(mailId: number, time: number, letter: Letter, attached: readonly Goods[]): MailStrut {
  return MailStrut.create({
    mailId,
    time,
    ...('template' in letter ? { mailConfigId: letter.template, content: letter.params } : letter),
    attack: attached.map(([type, configId, num]) => ItemStruct.create({ type, configId, num })),
    reward: attached.length ? Attachment.Waiting : Attachment.None,
  });
}

/** Says whether there were any whose time is over. */
function dropOld(player: Player): boolean {
  const state = mailbox(player);
  const { length } = state.mails;
  // The limit itself counts as over: a mail exactly `TERM` old is dropped.
  state.mails = state.mails.filter(({ time }) => time + TERM > player.zone.time);
  return state.mails.length < length;
}

function tellAll(player: Player): void {
  const { mails } = mailbox(player);
  player.send(SC_304, { result: Answer.Done, mailNum: mails.length, mailList: mails });
}

function find(player: Player, id: number): MailStrut | undefined {
  return mailbox(player).mails.find(({ mailId }) => mailId === id);
}

function markRead(player: Player, { mailIds }: Of<typeof CS_305>): void {
  const mails = mailIds.map((id) => find(player, id));
  // A mail that is read already keeps its value, so reading it again changes nothing.
  for (const mail of mails) if (mail) mail.read ||= 1;
  // One unknown id makes the answer `Missing`, though the mails that were found have been marked
  // all the same.
  player.send(SC_306, { rtn: mails.includes(undefined) ? Answer.Missing : Answer.Done });
}

function take(player: Player, { mailId }: Of<typeof CS_307>): void {
  const mail = find(player, mailId);
  const isWaiting = mail?.reward === Attachment.Waiting;
  // A mail that is there but has nothing waiting, be it taken or never attached, gives
  // `NothingAttached`.
  const result = isWaiting ? Answer.Done : mail ? Answer.NothingAttached : Answer.Missing;
  player.send(SC_308, { result, mailId });
  if (isWaiting) giveAttached(player, [mail]);
}

function takeAll(player: Player): void {
  const waiting = mailbox(player).mails.filter(({ reward }) => reward === Attachment.Waiting);
  player.send(SC_310, { result: waiting.length ? Answer.Done : Answer.AllTaken });
  if (!waiting.length) return;
  giveAttached(player, waiting);
  // SC_310 carries no ids, so the client learns from the full list which mails have changed.
  tellAll(player);
}

function giveAttached(player: Player, mails: readonly MailStrut[]): void {
  // These are the mailbox's own objects, so the change lasts. It comes before the award, and a
  // mail marked as taken fails the check in `take` and `takeAll`.
  for (const mail of mails) Object.assign(mail, { reward: Attachment.Taken, read: 1 });
  award(
    player,
    mails.flatMap(({ attack }) => attack.map(({ type, configId, num }): Goods => [type, configId, num])),
  );
}

/** Those that are read and hold nothing more. */
function deleteDone(player: Player): void {
  const state = mailbox(player);
  // An unread mail stays even with nothing attached, and a read one stays while something waits in
  // it.
  const left = state.mails.filter(({ read, reward }) => !read || reward === Attachment.Waiting);
  if (left.length === state.mails.length) player.refuse(NOTHING_TO_DELETE);
  state.mails = left;
  tellAll(player);
}

function deleteOne(player: Player, { mailId }: Of<typeof CS_315>): void {
  const state = mailbox(player);
  // Asked before the filter, after which the mail would be missing in either case.
  const isHeld = find(player, mailId) !== undefined;
  state.mails = state.mails.filter((mail) => mail.mailId !== mailId);
  player.send(SC_316, { rtnCode: isHeld ? Answer.Done : Answer.Missing, mailId });
}
