/*
 * Plays simulated fights through a real `FightView` and checks that the way of watching doesn't
 * change how they end. `open` builds record and view from a script; `play` drives the timeline
 * until a `FightResultCmd` is opened, then sums up both sides, the field and the waves. Commands
 * are caught in `opened` and not carried out, so that list is where `play` finds the dialogues to
 * answer and the result to stop at.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { Command } from '@/core/mvc';
import { clock, liveObjects } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DialogueCmd } from '@/modules/common/commands';
import { fightScripts, scriptedFight } from '../../../../world/features/fight/battle/scripts';
import { simulateFight } from '../../../../world/features/fight/battle/simulateFight';
import { shorten } from '../../../../world/game/framing';
import { playGame } from '../../../../world/playGame';
import { FightResultCmd } from '../commands';
import { FightView } from './FightView';

const names = Object.keys(fightScripts).filter((name) => name !== 'crowd');
const LONGEST = 60_000;

let opened: Command[] = [];
// Vitest runs the function that `beforeAll` gives back as its clean-up, so the game stops after
// the last test.
beforeAll(async () => (await playGame('player', FightService)).stop);
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  opened = [];
  vi.spyOn(Command, 'opener').mockImplementation((command) => {
    opened.push(command);
  });
});

function open(name: string, isTerse = false) {
  const data = scriptedFight(name, GameData.profile.id);
  const record = new FightRecord();
  const order = { data, seed: 1, script: name, choices: [], byHand: false };
  const sent = { ...data, actionList: simulateFight(order) };
  // `shorten` gets a whole message, so the fight goes in as the second part of a pair and is taken
  // out again.
  record.setData(isTerse ? (shorten([1, sent]) as [number, typeof sent])[1] : sent);
  GameData.fightData.fight = record;
  const view = new FightView(record);
  view.timeline.lineUp();
  return { record, view };
}

/** Dialogues are read at once. */
function answerDialogues() {
  for (const command of opened) if (command instanceof DialogueCmd) command.context.run('callback');
}

/** Plays until the result opens, with a skip after so many frames. */
function play(name: string, skipAfter = LONGEST, isTerse = false) {
  const { record, view } = open(name, isTerse);
  const isOver = () => opened.some((command) => command instanceof FightResultCmd);
  // The limit turns a fight that never reaches its result into a failed `isOver` instead of an
  // endless loop. As `frame` stays below `LONGEST`, the default of `skipAfter` means no skip at
  // all.
  for (let frame = 0; frame < LONGEST && !isOver(); frame++) {
    if (frame === skipAfter) record.quickEndMode = true;
    if (record.quickEndMode) view.timeline.quickEnd();
    else view.timeline.update();
    if (record.talking) {
      answerDialogues();
      view.finishTalking();
    }
  }
  // Sorted by id, so that the order in which fighters joined the list doesn't count as a
  // difference.
  const side = ({ warriorList, qi }: FightRecord['attacker']) => ({
    qi,
    warriors: warriorList.map(({ id, hp, morale }) => [id, hp, morale]).sort(([a], [b]) => a! - b!),
  });
  const end = {
    isOver: isOver(),
    attacker: side(record.attacker),
    defender: side(record.defender),
    field: Object.keys(view.field.fighters).length,
    waves: record.course.waveResult,
  };
  // A test calls `play` several times, and `beforeEach` doesn't run in between: with the old
  // result still in the list the next fight would be over before its first frame.
  opened = [];
  const hidden = Object.values(view.field.fighters).filter(({ visible, alpha }) => !visible || alpha < 0.5);
  view.destroy();
  return { end, hidden: hidden.length, dark: view.field.darkness.visible };
}

it.each(names)('ends the fight "%s" alike, whether it is watched or skipped', (name) => {
  const watched = play(name);
  expect(watched.end.isOver).toBe(true);
  // From the line-up, and in the middle of talks, blows and team skills.
  for (const frame of [0, 5, 30, 60, 200, 300, 330, 350, 370]) {
    const skipped = play(name, frame);
    // The frame stands on both sides just so that a failure tells which skip went wrong.
    expect([frame, skipped.end]).toEqual([frame, watched.end]);
    expect([frame, skipped.hidden]).toEqual([frame, 0]);
  }
});

it.each(names)('plays the fight "%s" alike when the server leaves out what is 0', (name) => {
  expect(play(name, LONGEST, true)).toEqual(play(name));
});

it('leaves nothing behind after a hundred fights', () => {
  const fight = (i: number) => play(names[i % names.length]!, [LONGEST, 60, 330][i % 3]);
  const alive = () => {
    // Lets whatever ends by itself within a second do so before the count.
    clock.advance(1000);
    return [liveObjects().timers, liveObjects().tweens];
  };
  // The first fifty fill what is made once and kept; only growth during the second fifty fails the
  // test. Fight 0 is watched, 1 skipped at frame 60, 2 at frame 330, and so on in turn.
  for (let i = 0; i < 50; i++) fight(i);
  const before = alive();
  for (let i = 0; i < 50; i++) fight(i);
  expect(alive()).toEqual(before);
});
