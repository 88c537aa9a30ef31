import { beforeEach, expect, it } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { clock, Sprite, Stage, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { DramaTransitionView as Cover } from './DramaTransitionView';

const FRAME_MS = 20;

beforeEach(() => {
  // There are no pictures here.
  setFaultSink(() => {});
  testGame();
  GameApp.open();
  Cover.hide(null, true);
  SpeedUtil.setSpeedRate(2);
});

/** How long a fade takes, and that it runs at the usual speed. */
function timeOf(start: (done: () => void) => void): number {
  const from = clock.now;
  let end = 0;
  start(() => (end = clock.now));
  while (!end && clock.now - from < 5000) {
    expect(SpeedUtil.getSpeedRate()).toBe(1);
    clock.advance(FRAME_MS);
  }
  expect(SpeedUtil.getSpeedRate()).toBe(2);
  return end - from;
}

const near = (ms: number) => Math.round(ms / 100) * 100;

it('takes its own time, and leaves the speed of the game as it was', () => {
  const times = [
    timeOf((done) => Cover.light(done)),
    timeOf((done) => Cover.transparent(done)),
    timeOf((done) => Cover.transition(done, true)),
    timeOf((done) => Cover.hide(done)),
  ];
  expect(times.map(near)).toEqual([540 + 960, 240 + 960, 540 + 960 + 240 + 960, 0.4 * 640].map(near));
  expect([Cover.isShow(), ClientConfig.isInDramaTransition, GameData.pveData.memoryMode]).toEqual([false, false, 0]);
});

it('gives the speed back when a fade is interrupted, and keeps the look of the new cover', () => {
  Cover.light(null, true);
  Cover.hide();
  clock.advance(100);
  Cover.light(null, true);
  clock.advance(300);
  expect([Cover.isShow(), GameData.pveData.memoryMode]).toEqual([true, 1]);
  clock.advance(900);
  expect(SpeedUtil.getSpeedRate()).toBe(2);
});

it('is gone at once when the player logs out', () => {
  Cover.light();
  clock.advance(600);
  Facade.notify('LOGOUT');
  expect([Cover.isShow(), GameApp.getInstance().tipLayer.numChildren, SpeedUtil.getSpeedRate()]).toEqual([false, 0, 2]);
});

it('goes by itself when nothing follows', () => {
  Cover.light(null, true);
  clock.advance(3000);
  expect([Cover.isShow(), GameData.pveData.memoryMode]).toEqual([false, 0]);
});

it('keeps what it hides from blind taps, and goes when somebody talks there', () => {
  const { tipLayer: layer, popupLayer } = GameApp.getInstance();
  const { questsData } = GameData;
  const answer = popupLayer.addChild(new Sprite().size(720, 1280));
  answer.mouseEnabled = true;
  const isHit = () => Stage.root.findHit(360, 640) === answer;
  questsData.dialogue = DialogueContext.create([1], null, { layer });
  Cover.light(null, true);
  clock.advance(3000);
  expect([Cover.isShow(), isHit()]).toEqual([true, false]);
  questsData.dialogue = DialogueContext.create([2]);
  clock.advance(1500);
  expect([Cover.isShow(), isHit()]).toEqual([false, true]);
  questsData.dialogue = null;
});

it('covers the old scene until the next one comes, however slow the line is, or is refused', () => {
  Cover.light(null, true);
  Facade.notify('PVE_SCENE_ASKED');
  clock.advance(5000);
  expect(Cover.isShow()).toBe(true);
  Facade.notify('REQUEST_REFUSED', { object: 'pveRO', method: 'enter', text: '' });
  clock.advance(500);
  expect(Cover.isShow()).toBe(false);
});
