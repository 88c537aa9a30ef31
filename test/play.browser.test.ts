import { beforeEach, expect, it } from 'vitest';
import { button, label, list, popupFrame } from '@/component/layout';
import { Command } from '@/core/mvc';
import { addLayouts, type Button, Label, type List, liveObjects, Stage } from '@/engine';
import { AbstractPopup, AbstractPopupMediator, popup, registerScreens } from '@/view';
import { type Game, play } from './play';

const layout = popupFrame({ title: '信箋', height: 900 }, [
  label({ var: 'countLabel', x: 60, y: 90 }),
  list({ var: 'letterList', x: 40, y: 140, width: 590, height: 500 }),
  button({ var: 'readBtn', label: '全部讀取', centerX: 0, y: 760 }),
]);

class LetterCell extends Label {
  override get dataSource() {
    return this.text;
  }
  override set dataSource(text: string) {
    this.text = text;
  }
}

class LettersCmd extends Command<number> {
  static override readonly module = 'debug';
}
class LettersView extends AbstractPopup {
  declare countLabel: Label;
  declare letterList: List;
  declare readBtn: Button;
  override createChildren() {
    super.createChildren();
    this.letterList.itemRender = LetterCell;
  }
}
class LettersViewMediator extends AbstractPopupMediator<LettersView, Command<number>> {
  override onRegister() {
    super.onRegister();
    const { view } = this;
    view.letterList.array = Array.from({ length: this.command.context }, (_, i) => `第${i + 1}封`);
    view.readBtn.on('click', this, () => {
      view.letterList.array = [];
      view.countLabel.text = '沒有新的信';
    });
  }
}
registerScreens([popup(LettersCmd, LettersViewMediator, () => new LettersView(true))]);

let game: Game;
beforeEach(async () => {
  game = await play();
  addLayouts({ LettersView: layout });
});

it('opens a screen, taps what the player sees and reads what has changed', async () => {
  await game.open(LettersCmd, 200);
  expect(game.text).toContain('信箋');
  expect(game.text).toContain('第1封');
  expect(game.text).not.toContain('第200封');
  await game.tap('全部讀取');
  expect(game.text).toContain('沒有新的信');
  expect(game.text).not.toContain('第1封');
  await game.tap('closeBtn');
  expect(game.shows('letterList')).toBe(false);
});

it('closes a popup by a tap beside it, and not by one on its paper', async () => {
  const view = await game.open<number, LettersView>(LettersCmd, 0);
  await game.tap(view.countLabel);
  expect(game.shows('readBtn')).toBe(true);
  await game.tapAt(360, 1270);
  expect(game.shows('readBtn')).toBe(false);
});

it('lays open screens out again when the stage gets another height', async () => {
  const view = await game.open<number, LettersView>(LettersCmd, 0);
  const share = () => view.y / (Stage.height - view.height);
  const before = view.y;
  game.resize(1580);
  expect(view.y).toBeGreaterThan(before + 100);
  expect(share()).toBeCloseTo(0.44, 2);
  game.resize(1280);
  expect(view.y).toBe(before);
});

it('draws nothing while a screen stands still', async () => {
  await game.open(LettersCmd, 20);
  await game.develop();
  expect(game.drawn(50)).toBe(0);
  game.find('countLabel').text = '1';
  expect(game.drawn(50)).toBeGreaterThan(0);
});

it('leaves nothing behind when a screen is opened and closed many times', async () => {
  const openAndClose = async () => {
    await game.open(LettersCmd, 20);
    await game.tap('closeBtn');
  };
  // Pictures that nobody shows give their memory back within a minute.
  const left = () => {
    game.wait(61_000);
    return liveObjects();
  };
  await openAndClose();
  const before = left();
  for (let times = 0; times < 50; times++) await openAndClose();
  expect(left()).toEqual(before);
});
