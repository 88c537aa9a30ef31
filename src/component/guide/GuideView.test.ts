import { beforeEach, expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade, Mediator } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { clock, pointer, type Rect, Sprite } from '@/engine';
import type { GuideClient } from '@/interfaces/GuideClient';
import { GameData } from '@/model/meta/GameData';
import { GameApp } from '@/view';
import { installPopups } from '../popups';

const FORCED = 12405;
const FREE = 12401;

/** A screen with buttons that guides point at. */
class Hall extends Sprite implements GuideClient {
  readonly targets: Record<number, Sprite | null> = {};
  taps: string[] = [];
  constructor() {
    super();
    this.size(720, 1280);
  }
  addButton(name: string, x: number, y: number): Sprite {
    const button = this.addChild(new Sprite()).pos(x, y).size(100, 60);
    button.on('click', this, () => this.taps.push(name));
    return button;
  }
  getGuideList = () => Object.keys(this.targets).map(Number);
  getGuideTarget = (id: number) => this.targets[id] ?? null;
  getGuideRect = (): Rect | null => null;
}
class HallMediator extends Mediator {}

function openHall(): Hall {
  const hall = GameApp.getInstance().popupLayer.addChild(new Hall());
  Facade.registerMediator(new HallMediator(hall));
  return hall;
}

function tap(x: number, y: number): void {
  pointer.down(x, y);
  pointer.up(x, y);
  clock.advance(50);
}

beforeEach(() => {
  Facade.reset();
  GameData.profile.simpleData.guide = {};
  const guide = [
    { id: FREE, text: '走吧', count: 2 },
    { id: FORCED, mask: 1 },
  ];
  GameConfig.load({ guide });
  GameApp.open();
  installPopups();
  GuideView.hide();
});

it('lets only the target of a forced step through, and everything when it has gone', () => {
  const hall = openHall();
  const target = (hall.targets[FORCED] = hall.addButton('target', 300, 600));
  hall.addButton('other', 20, 20);
  GuideView.check();
  clock.advance(50);
  expect(GuideView.current()?.id).toBe(FORCED);
  tap(50, 50);
  tap(350, 630);
  expect(hall.taps).toEqual(['target']);

  target.y = 700;
  clock.advance(50);
  tap(350, 730);
  expect(hall.taps).toEqual(['target', 'target']);

  target.visible = false;
  clock.advance(50);
  tap(50, 50);
  expect([hall.taps.at(-1), GuideView.current()]).toEqual(['other', null]);
});

it('sets the player free when the target does nothing', () => {
  const hall = openHall();
  hall.targets[FORCED] = hall.addButton('target', 300, 600);
  hall.addButton('other', 20, 20);
  GuideView.check();
  clock.advance(50);
  for (let taps = 0; taps < 3; taps++) tap(350, 630);
  tap(50, 50);
  expect(hall.taps.at(-1)).toBe('other');
});

it('follows the topmost screen, leaves a standing step alone when asked gently, and ends with its group', () => {
  const below = openHall();
  below.targets[FREE] = below.addButton('below', 300, 600);
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FREE);
  const above = openHall();
  above.targets[FORCED] = above.addButton('above', 300, 300);
  GuideView.check(false);
  expect(GuideView.current()?.id).toBe(FREE);
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FORCED);

  GameData.profile.simpleData.guide[FREE] = 1;
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FORCED);
  GameData.profile.simpleData.guide[FREE] = 2;
  GuideView.check();
  expect([GuideView.current(), GuideView.lastGuideTemplateId]).toEqual([null, FORCED]);

  GuideView.pathGuideTemplateId = FREE;
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FORCED);
  // The next player wasn't sent to it.
  Facade.notify('LOGOUT');
  GuideView.check();
  expect(GuideView.current()).toBeNull();
});

it('points at nothing that is covered', () => {
  const hall = openHall();
  const target = (hall.targets[FREE] = hall.addButton('target', 300, 600));
  const cover = GameApp.getInstance().popupLayer.addChild(new Sprite()).size(720, 1280);
  cover.mouseEnabled = true;
  GuideView.check();
  expect([GuideView.current(), GuideView.checkGuidable(target)]).toEqual([null, false]);
  cover.destroy();
  expect(GuideView.checkGuidable(target)).toBe(true);
});
