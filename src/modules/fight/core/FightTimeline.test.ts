import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { type FightAction, FightOp } from '@/model/meta/fight/FightAction';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightView } from './FightView';
import { createFightView } from './fightScreens';

const UNKNOWN = 4;

beforeEach(() => {
  Facade.reset();
  ClientConfig.debug = false;
});

function open(actionList: FightAction[]) {
  const record = new FightRecord();
  record.setData({ id: 1, type: 14, actionList, attacker: { id: 1 }, defender: { id: 2 } });
  record.replay = true;
  const view = new FightView(record);
  const begun: [number, number][] = [];
  const { translateOne } = view.timeline;
  // A round of number n stands for something that holds the next action n frames.
  view.timeline.translateOne = (action) => {
    if (action.op === FightOp.ROUND) {
      begun.push([view.timeline.currentTime, view.timeline.regTime]);
      view.timeline.hold(view.timeline.regTime + (action.round ?? 0));
    } else translateOne.call(view.timeline, action);
  };
  return { record, view, begun };
}

const hold = (round: number): FightAction => ({ op: FightOp.ROUND, round });

describe('an action begins', () => {
  it.each<[string, FightAction[], [frame: number, start: number][]]>([
    [
      'together with the one before, if that holds nothing',
      [hold(0), hold(0)],
      [
        [1, 1],
        [1, 1],
      ],
    ],
    [
      'in the frame after the hold of the one before',
      [hold(8), hold(0)],
      [
        [1, 1],
        [10, 10],
      ],
    ],
    [
      'with its batch',
      [{ op: FightOp.BATCH, actionList: [hold(8), hold(3)] }, hold(0)],
      [
        [1, 1],
        [1, 1],
        [10, 10],
      ],
    ],
    [
      'at its offset in a batch',
      [{ op: FightOp.BATCH, offset: [0, 4], actionList: [hold(8), hold(8)] }, hold(0)],
      [
        [1, 1],
        [5, 5],
        [14, 14],
      ],
    ],
    [
      'where the one before ends in a series',
      [{ op: FightOp.SERIES, actionList: [hold(5), hold(3)] }, hold(0)],
      [
        [1, 1],
        [6, 6],
        [10, 10],
      ],
    ],
    [
      'in its wrapper as if it stood alone',
      [{ op: FightOp.WRAPPED, action: hold(2) }, hold(0)],
      [
        [1, 1],
        [4, 4],
      ],
    ],
  ])('%s', (_, actions, times) => {
    const { view, begun, record } = open(actions);
    for (let i = 0; i < 30; i++) view.timeline.update();
    expect(begun).toEqual(times);
    expect(record.actionIndex).toBe(actions.length);
  });

  it('after the line-up has landed', () => {
    const { view, record } = open([]);
    record.attacker.setData({ warriorList: [{ id: 1, templateId: 1, pos: 0 }] }, 8);
    view.timeline.lineUp();
    expect(view.timeline.regTime).toBe(20);
  });
});

it('plays a scene from its first frame through its last one, and then clears it away', () => {
  const { view } = open([]);
  const seen: unknown[] = [];
  const scene = (frame: number, isLast: boolean) => seen.push([view.timeline.currentTime, frame, isLast]);
  view.timeline.play(scene, { at: 3, frames: 3, end: () => seen.push('gone') });
  for (let i = 0; i < 10; i++) view.timeline.update();
  expect(seen).toEqual([[3, 1, false], [4, 2, false], [5, 3, true], 'gone']);
});

it('passes over what it does not know, and over what fails', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { view, begun } = open([{ op: UNKNOWN }, { op: FightOp.QI, formationId: 9, delta: 3 }, hold(0)]);
  view.timeline.update();
  view.timeline.update();
  expect(log).toHaveBeenCalledWith('unknown fight action op: 4');
  expect(begun).toHaveLength(1);
});

it('ends a skip even where an unknown action has stopped the timeline for good', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  ClientConfig.debug = true;
  const { view, record } = open([{ op: UNKNOWN }, hold(0)]);
  view.timeline.update();
  view.timeline.update();
  record.quickEndMode = true;
  view.timeline.quickEnd();
  expect(record.actionIndex).toBe(1);
});

it.each([
  [14, false, true],
  [1, false, false],
  [1, true, true],
])('lets a fight of type %i be skipped that the server allows, in the story from a point on', (type, isPassed, can) => {
  vi.spyOn(GameData.pveData, 'isPointPass').mockReturnValue(isPassed);
  const record = new FightRecord();
  record.setData({ id: 1, type });
  const view = new FightView(record);
  expect(view.controls.checkQuickEndEnable()).toBe(false);
  record.setData({ id: 1, type, quickEndAble: true });
  expect(view.controls.checkQuickEndEnable()).toBe(can);
});

it('always offers speed in the finals of the area battle', () => {
  const offers = [16, 27].map((type) => {
    const record = new FightRecord();
    record.setData({ id: 1, type });
    return createFightView(record).checkSpeedUpEnable();
  });
  expect(offers).toEqual([true, false]);
});

it('stands still while somebody talks', () => {
  const { view, record, begun } = open([hold(0)]);
  record.talking = true;
  view.timeline.update();
  expect(view.timeline.currentTime).toBe(0);
  view.finishTalking();
  view.timeline.update();
  view.timeline.update();
  expect(begun).toHaveLength(1);
});
