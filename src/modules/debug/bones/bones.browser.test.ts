/*
 * Plays the game to check that each of the sixteen buttons leads to a screen, and that the view is
 * empty and disabled before the login. The debug flag has to be set before the command opens the
 * guarded popup, and is cleared after each test.
 */
import { afterEach, expect, it } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import type { Button } from '@/engine';
import { play } from '../../../../test/play';
import { DebugBoneShowCmd } from '../commands';
import { WarriorsBoneTestView } from './WarriorsBoneTestView';

afterEach(() => void (ClientConfig.debug = false));

it('opens each of its screens on a form that has one', async () => {
  const game = await play('player', { whole: true });
  ClientConfig.debug = true;
  const view: WarriorsBoneTestView = await game.open(DebugBoneShowCmd);
  const buttons = view.waysBox.children as Button[];
  expect(buttons).toHaveLength(16);
  for (const button of buttons) {
    // Tries forms until one enables the button. pick() replaces the list's array, but the loop
    // goes on over the one it began with.
    for (const { pick } of view.warriorList.array) {
      pick();
      if (!button.disabled) break;
    }
    // What opens differs by button, so new mediators are found by comparison with those registered
    // before the tap.
    const before = Facade.getMediators();
    const opened = () => Facade.getMediators().filter((one) => !before.includes(one));
    await game.tap(button);
    await game.until(() => opened().length, `${button.label} opened nothing`);
    await game.rest();
    // Clears the opened screens away, so that the next button starts from the bones view again.
    for (const screen of opened()) Facade.removeMediator(screen);
  }
  await game.tap('backBtn');
  await game.rest();
  expect(game.all(WarriorsBoneTestView)).toEqual([]);
});

it('has nothing to show before the login', async () => {
  const game = await play('player', { login: true });
  await game.waitFor('loginBtn');
  ClientConfig.debug = true;
  const view: WarriorsBoneTestView = await game.open(DebugBoneShowCmd);
  expect([view.warriorList.length, view.waysBox.disabled]).toEqual([0, true]);
});
