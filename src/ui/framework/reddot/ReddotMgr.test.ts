/*
 * Checks how a dot's value travels up the tree to its parents, how force, rules and locks alter
 * that, and how badges follow along. The tests share `dots`, fetched again after `dropRun` before
 * each of them, so they count on starting with nodes that no earlier test has set. Keys can be
 * made up on the spot, because a node is created when its key is first set or linked.
 */
import { beforeEach, expect, it } from 'vitest';
import { MsgCenter } from '@/core/events/MsgCenter';
import { MsgType } from '@/core/events/MsgType';
import { dropRun } from '@/layer/run';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from './ReddotEnum';
import { ReddotMgr } from './ReddotMgr';
import type { Badge, ReddotKey } from './ReddotVo';

let dots: ReddotMgr;

beforeEach(() => {
  dropRun();
  dots = ReddotMgr.gInst();
});

const lit = (...keys: ReddotKey[]) => keys.map((key) => dots.getValue(key));
const badge = (): Badge => ({ visible: false });

it('lights all ancestors, and puts out those without another lit child, themselves last', () => {
  const { task, task_cj, task_cj_lv, task_zl } = ReddotEnum;
  const events: unknown[] = [];
  MsgCenter.on(MsgType.reddot_value_change, (change) => events.push(change));
  dots.setValue(task_cj_lv, true);
  dots.setValue(task_zl, 1);
  expect(lit(task, task_cj, task_cj_lv)).toEqual([1, 1, 1]);
  // A plain 0 is ignored here, since `task_cj_lv` below is still lit.
  dots.setValue(task_cj, 0);
  expect(lit(task_cj)).toEqual([1]);
  events.length = 0;
  dots.setValue(task_cj_lv, 0);
  expect(lit(task, task_cj, task_cj_lv)).toEqual([1, 0, 0]);
  // A node passes its change to its parents before it sends its own message, so `task_cj` comes
  // first. `task` sends none, as `task_zl` is still 1 and keeps it lit.
  expect(events).toEqual([
    { key: task_cj, value: 0 },
    { key: task_cj_lv, value: 0 },
  ]);
});

it('puts a node out by force while its child stays lit', () => {
  dots.add('parent', 'node');
  dots.add('node', 'child');
  dots.setValue('child', 2);
  // Force counts for this node alone. The parent gets a plain 0 and goes out because its only
  // child is 0 by then.
  dots.setValue('node', 0, true);
  expect(lit('parent', 'node', 'child')).toEqual([0, 0, 2]);
});

it('follows a rule until it is told something else', () => {
  let isMorning = false;
  dots.setValue('gift', () => isMorning);
  dots.setValue('seen', () => isMorning);
  // A plain value deletes the rule of its key, so `followRules` asks only the one of `gift`.
  dots.setValue('seen', 0);
  isMorning = true;
  expect(lit('gift', 'seen')).toEqual([0, 0]);
  dots.followRules();
  expect(lit('gift', 'seen')).toEqual([1, 0]);
});

it('takes a number and its digits for one key, but a name and the id of that name for two', () => {
  dots.setValue('104908', 1);
  expect(lit(UIConstEnum.seven_day)).toEqual([1]);
  dots.setValue(ReddotEnum.sanhuang, 1);
  expect(lit(ReddotEnum.sanhuang, UIConstEnum.sanhuang)).toEqual([1, 0]);
  // A node linked under itself would count as its own lit child, and a plain 0 could never put it
  // out.
  dots.add(104908, '104908');
  expect(dots.getVoByKey(104908)?.parentVoList).toEqual([]);
});

it('lets the dot of a former period leave its entry', () => {
  dots.add(UIConstEnum.kunlun, '106504_1');
  dots.setValue('106504_1', 1);
  dots.add(UIConstEnum.kunlun, '106504_2');
  dots.remove(UIConstEnum.kunlun, '106504_1');
  expect(lit(UIConstEnum.kunlun)).toEqual([0]);
  dots.remove(UIConstEnum.kunlun, 'never linked');
  dots.setValue('106504_2', 1);
  expect(lit(UIConstEnum.kunlun)).toEqual([1]);
});

it('lights a parent at once when a lit child is added, but not when it is only linked', () => {
  dots.setValue('child', 1);
  dots.initKey('linked', ['child']);
  dots.add('added', 'child');
  expect(lit('linked', 'added')).toEqual([0, 1]);
});

it('shows a badge while its dot is lit, one dot at a time', () => {
  const [image, gone] = [badge(), { ...badge(), disposed: false }];
  dots.setValue('a', 1);
  dots.registerEvent(true, 'a', image);
  dots.registerEvent(true, 'a', gone);
  expect(image.visible).toBe(true);
  dots.registerEvent(true, 'b', image);
  expect(image.visible).toBe(false);
  gone.disposed = true;
  // A disposed badge is dropped from the node without being touched, so `gone` stays visible.
  dots.setValue('a', 0);
  dots.setValue('b', 1);
  expect([image.visible, gone.visible]).toEqual([true, true]);
  dots.registerEvent(false, 'b', image);
  dots.setValue('b', 2);
  expect(image.visible).toBe(false);
});

it('keeps a locked node out, and remembers what it was told', () => {
  dots.add('parent', 'node');
  dots.setValue('node', 1);
  const node = dots.getVoByKey('node');
  node?.setLock(true);
  // While locked, the 2 only replaces the remembered 1; unlocking sets it and lights the parent
  // with 1.
  dots.setValue('node', 2);
  expect(lit('parent', 'node')).toEqual([0, 0]);
  node?.setLock(false);
  expect(lit('parent', 'node')).toEqual([1, 2]);
});
