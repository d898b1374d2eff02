/*
 * Checks how a skeleton plays animations over time: its events and completions, its tracks, and
 * when it is posed. Each test gets a new run and a new skeleton whose listeners write into `told`,
 * events as name and number, completions as the bare name. Tests then let a number of frames pass
 * and compare what was told, so order counts as well as content.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { pass } from '../../../test/pass';
import { dropRun } from '../run';
import { SceneNode } from '../tree/SceneNode';
import { Skeleton } from './Skeleton';
import { SkeletonData } from './SkeletonData';
import { SkeletonPose } from './SkeletonPose';
import { Track } from './Track';

/**
 * The hand stands before the arm that it hangs on, so the order of the list must not matter. Both
 * places are counted from the figure, which puts the hand 20 to the right of the arm.
 */
const figure = new SkeletonData({
  bones: [
    { name: 'hand', parent: 'arm', at: [30, -100] },
    { name: 'arm', at: [10, -100] },
  ],
  animations: [
    { name: 'Idle', seconds: 0.5, motions: {} },
    {
      name: 'Attack',
      seconds: 0.3,
      motions: { arm: { rotation: [0, 90] } },
      events: [
        { seconds: 0.1, name: 'atk', int: 1 },
        { seconds: 0.3, name: 'atk', int: 2 },
      ],
    },
  ],
});

const frames = (count: number) => pass((count * 1000) / 60);

let skeleton: Skeleton;
let told: string[];

beforeEach(() => {
  dropRun();
  told = [];
  skeleton = new SceneNode().addComponent(Skeleton);
  Object.assign(skeleton.listeners, {
    event: ({ name, int }: { name: string; int: number }) => told.push(`${name}${int}`),
    complete: (name: string) => told.push(name),
  });
  skeleton.data = figure;
});

// At 60 frames a second, 0.1 seconds is frame 6 and 0.3 seconds is frame 18, where the second
// event and the completion fall together.
test('events and the completion come on their frames, events first', async () => {
  skeleton.play('Attack');
  await frames(5);
  expect(told).toEqual([]);
  await frames(1);
  expect(told).toEqual(['atk1']);
  await frames(11);
  expect(told).toEqual(['atk1']);
  await frames(20);
  expect(told).toEqual(['atk1', 'atk2', 'Attack']);
});

// 600 frames are 10 seconds, thus 20 passes of 0.5 seconds.
test('a looping animation completes at the end of every pass, and does not drift', async () => {
  skeleton.play(1, true);
  await frames(600);
  expect(told).toEqual(Array(20).fill('Idle'));
  expect(skeleton.playing()).toBe('Idle');
});

// At double speed the 0.5 seconds take 15 frames: 14 before the pause, none during it, one after.
test('speed and pause belong to the figure', async () => {
  skeleton.timeScale = 2;
  skeleton.play('Idle');
  await frames(14);
  skeleton.paused = true;
  await frames(60);
  expect(told).toEqual([]);
  skeleton.paused = false;
  await frames(1);
  expect(told).toEqual(['Idle']);
});

test.each([
  ['replaced', () => skeleton.play('Idle', true)],
  ['cleared', () => skeleton.clearTracks()],
  ['given another figure', () => Object.assign(skeleton, { data: null })],
  [
    'destroyed and played too late',
    () => {
      skeleton.node.destroy();
      skeleton.body.scale.set(2);
      skeleton.play('Idle');
    },
  ],
])('what is %s never completes', async (_, cut) => {
  // Frame 8 lies between the two events. The 20 frames after the cut reach past the end of Attack,
  // but not to the end of the looping Idle, which takes 30.
  skeleton.play('Attack');
  await frames(8);
  cut();
  await frames(20);
  expect(told).toEqual(['atk1']);
});

test.each([
  ['animation', figure],
  ['figure', null],
])('a single play without its %s completes once, in the next frame', async (_, data) => {
  skeleton.data = data;
  skeleton.play('Skill9');
  await frames(1);
  expect(told).toEqual(['Skill9']);
  await frames(60);
  expect(told).toEqual(['Skill9']);
});

test('a completion may go on with the next animation, and others play beside it', async () => {
  const complete = vi.fn(() => skeleton.play('Idle', true));
  skeleton.listeners.complete = complete;
  skeleton.play('Attack');
  // One track is in use by now, so `trackCount` names the next free one, track 1.
  skeleton.play('Idle', true, skeleton.trackCount);
  await frames(18);
  expect([skeleton.playing(0), skeleton.playing(1), skeleton.trackCount]).toEqual(['Idle', 'Idle', 2]);
  skeleton.clearTrack(1);
  // Clearing a track that doesn't exist changes nothing.
  skeleton.clearTrack(5);
  expect([skeleton.playing(1), skeleton.trackCount]).toEqual([null, 1]);
});

test('a part takes along what hangs on it', () => {
  const track = new Track('Attack', figure.findAnimation('Attack'), false);
  // At its end the arm has turned by 90 degrees, which takes the hand's offset from (20, 0) to (0,
  // 20). Added to the arm's place (10, -100), that is (10, -80).
  track.position = 0.3;
  const pose = new SkeletonPose(figure);
  pose.take([track]);
  const { tx, ty } = pose.bones[0]?.matrix ?? { tx: 0, ty: 0 };
  expect([tx, ty].map(Math.round)).toEqual([10, -80]);
});

test('a figure is posed only when it looks different', async () => {
  const posed = vi.spyOn(SkeletonPose.prototype, 'take');
  // Calls the render callback by hand, as nothing is rendered here, and returns how often the
  // figure has been posed so far.
  const draw = () => {
    const { body } = skeleton;
    body.onRender?.call(body, undefined as never);
    return posed.mock.calls.length;
  };
  skeleton.play('Attack');
  const counts = [draw(), draw()];
  await frames(1);
  counts.push(draw(), draw());
  await frames(20);
  counts.push(draw());
  // Attack ended at frame 18 and holds its last pose, so this frame adds no posing; hiding a part
  // does.
  await frames(1);
  counts.push(draw());
  skeleton.showPart('hand', false);
  counts.push(draw());
  expect(counts).toEqual([1, 1, 2, 2, 3, 3, 4]);
});
