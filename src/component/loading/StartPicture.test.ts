/*
 * Opens the start picture in a fresh app and follows it through a loading sign, a question and the
 * first scene, checking when the page's picture is hidden and when the main buttons show.
 */
import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { clock, Sprite, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameApp } from '@/view';
import { StartPicture } from './StartPicture';

it('lets the page’s picture go for a question, though its own has not come, and goes itself for the first scene', () => {
  const sink = setFaultSink(() => {});
  const hideImg = vi.fn();
  vi.stubGlobal('hideImg', hideImg);
  const app = GameApp.open();
  StartPicture.open();
  const [picture] = app.children;
  const { mainFlag, surfaceFlag } = GameData.uiStatus;
  const buttons = () => [mainFlag.visible, surfaceFlag.visible];
  expect(buttons()).toEqual([false, false]);
  // Something on the loading layer alone is no reason to uncover the game; the popup below is.
  app.loadingLayer.addChild(new Sprite());
  clock.advance(200);
  expect(hideImg).not.toHaveBeenCalled();
  app.popupLayer.addChild(new Sprite());
  clock.advance(200);
  // Checked before the scene comes, because `destroy` calls `hideImg` too and would hide a failure
  // of the frame loop.
  expect(hideImg).toHaveBeenCalled();
  Facade.notify('SCENE_CLEAN', [null, true, false]);
  expect([picture.destroyed, app.children.includes(picture), ...buttons()]).toEqual([true, false, true, true]);
  vi.unstubAllGlobals();
  setFaultSink(sink);
});
