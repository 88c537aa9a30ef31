import { beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { clock, RichText, type Sprite, Stage } from '@/engine';
import { GameApp } from '@/view';
import { installPopups } from '../popups';

beforeEach(() => {
  Facade.reset();
  GameApp.open();
  installPopups();
});

const texts = (sprite: Sprite = GameApp.getInstance().messageLayer): string[] =>
  sprite instanceof RichText ? [sprite.innerHTML] : sprite.children.flatMap(texts);

it('lets each of ten messages be read for its time, whatever the player taps meanwhile', () => {
  for (let i = 0; i < 10; i++) TipsView.showAlert(`第${i}則`);
  expect(texts()).toEqual(['第0則', '第1則', '第2則', '第3則', '第4則']);
  clock.advance(1400);
  expect(texts()).toHaveLength(5);
  expect(Stage.root.findHit(360, Stage.height * 0.4)).toBe(null);
  clock.advance(600);
  expect(texts()).toEqual(['第5則', '第6則', '第7則', '第8則', '第9則']);
  clock.advance(2000);
  expect(texts()).toEqual([]);
});

it('says the same once while a button is tapped again and again, and nothing for nothing', () => {
  for (let i = 0; i < 3; i++) TipsView.showAlert('功能尚未開放');
  TipsView.showAlert('');
  expect(texts()).toHaveLength(1);
  clock.advance(600);
  TipsView.showAlert('功能尚未開放');
  expect(texts()).toHaveLength(2);
});

it('brings news that last back after shorter ones', () => {
  TipsView.showBlackAlertAlways('正在前往蠱母傳聞地點');
  TipsView.showBlackAlert('您已在該場景！', 1000);
  clock.advance(500);
  expect(texts()).toEqual(['您已在該場景！']);
  clock.advance(1000);
  expect(texts()).toEqual(['正在前往蠱母傳聞地點']);
  TipsView.hideBlackAlertAlways();
  clock.advance(500);
  expect(texts()).toEqual([]);
});
