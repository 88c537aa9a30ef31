import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import {
  Button,
  clock,
  LastTap,
  type PointerEvt,
  pointer,
  Rect,
  SEEN_AFTER,
  Sprite,
  Stage,
  setSources,
  Tween,
} from '..';

let heard: string[];
let panel: Sprite;
let button: Sprite;

function listen(s: Sprite, name: string): void {
  for (const type of ['mousedown', 'mouseup', 'mouseover', 'mouseout', 'click'])
    s.on(type, null, (e: PointerEvt) => heard.push(`${name} ${type}${e.target === s ? '' : ' below'}`));
}

beforeEach(() => {
  Stage.root.removeChildren();
  pointer.cancel();
  heard = [];
  panel = Stage.root.addChild(new Sprite().size(400, 400));
  button = panel.addChild(new Sprite().size(100, 50));
});

it('sends a tap from the topmost sprite up through its parents', () => {
  listen(button, 'button');
  panel.on('click', null, (e: PointerEvt) => heard.push(`panel ${e.currentTarget === panel}`));
  pointer.down(10, 10);
  pointer.up(12, 11);
  expect(heard).toEqual([
    'button mouseover',
    'button mousedown',
    'button mouseup',
    'button click',
    'panel true',
    'button mouseout',
  ]);
});

it('gives no click when the release lies elsewhere, but the stage hears it', () => {
  listen(button, 'button');
  Stage.root.once('mouseup', null, () => heard.push('released'));
  pointer.down(10, 10);
  pointer.move(600, 600);
  pointer.up(600, 600);
  expect(heard).toEqual(['button mouseover', 'button mousedown', 'button mouseout', 'released']);
});

it('tells the stage of a release that someone stopped on its way', () => {
  button.on('mouseup', null, (e: PointerEvt) => e.stopPropagation());
  Stage.root.once('mouseup', null, () => heard.push('released'));
  pointer.down(10, 10);
  pointer.up(10, 10);
  expect(heard).toEqual(['released']);
});

it('lets the button go when a list claims the press, and only one list can', () => {
  listen(button, 'button');
  pointer.down(10, 10);
  heard = [];
  expect(pointer.claim(panel)).toBe(true);
  expect(pointer.claim(Stage.root)).toBe(false);
  pointer.up(10, 10);
  expect(heard).toEqual(['button mouseout']);
});

describe('a second tap in the same place', () => {
  let now = 1000;

  beforeEach(() => {
    LastTap.seenAfter = SEEN_AFTER;
    setSources({ now: () => now });
    panel.on('click', null, () => heard.push('below'));
    button.on('click', null, (e: PointerEvt) => {
      heard.push('button');
      e.stopPropagation();
    });
    // The last test's tap is forgotten.
    pointer.lastTap = new LastTap();
    pass(1000);
  });

  function pass(ms: number): void {
    for (let i = 0; i < ms; i += 20) {
      now += 20;
      clock.advance(20);
    }
  }

  function tap(x = 10, y = 10): void {
    pointer.down(x, y);
    pass(40);
    pointer.up(x, y);
  }

  it.each<[string, () => void]>([
    ['has closed', () => button.removeSelf()],
    ['is disabled', () => (button.disabled = true)],
    ['has moved away', () => (button.y = 200)],
    ['got something above it', () => panel.addChild(new Sprite().size(400, 400)).on('click', null, () => {})],
  ])('is still for what %s', (_, change) => {
    button.once('click', null, change);
    tap();
    for (const gap of [120, 160]) {
      pass(gap);
      tap(14, 12);
    }
    expect(heard).toEqual(['button']);
    // By now the player has seen it.
    pass(200);
    tap();
    expect(heard.length).toBeGreaterThan(1);
  });

  it('touches nothing beside it either that has just come up', () => {
    const rows = [0, 20].map((y) => panel.addChildAt(new Sprite().size(100, 20).pos(0, y), 0));
    for (const row of rows) row.on('click', null, () => heard.push('row'));
    button.once('click', null, () => button.removeSelf());
    tap(10, 10);
    pass(120);
    tap(10, 30);
    expect(heard).toEqual(['button']);
  });

  it('is still for what an answer has taken away just before it', () => {
    tap();
    pass(600);
    button.removeSelf();
    pass(80);
    tap();
    expect(heard).toEqual(['button']);
  });

  it('is still for it when a busy game shows the change late, or hears late of the tap', () => {
    button.once('click', null, () => button.removeSelf());
    tap();
    clock.step(80);
    // This picture takes long.
    now += 600;
    tap();
    pass(400);
    pointer.down(10, 10, now - 300);
    pointer.up(10, 10);
    expect(heard).toEqual(['button']);
    tap();
    expect(heard).toEqual(['button', 'below']);
  });

  it('counts at once while nothing has changed, elsewhere, and on a board for quick fingers', () => {
    tap();
    tap();
    button.removeSelf();
    tap(300, 300);
    expect(heard).toEqual(['button', 'button', 'below']);
    panel.takesEachTap = true;
    panel.addChild(button);
    tap();
    button.removeSelf();
    tap();
    expect(heard.slice(3)).toEqual(['button', 'below']);
  });

  it('counts a tenth of a second after the picture that shows something else there, for a finger that has rested', () => {
    for (const until of [400, 420, 440, 460]) {
      const next = new Sprite().size(100, 50);
      next.on('click', null, () => heard.push('next'));
      tap();
      pass(until);
      panel.addChild(next);
      pass(100);
      tap();
      pass(460);
      tap();
      next.removeSelf();
      pass(500);
    }
    expect(heard).toEqual(Array(4).fill(['button', 'next', 'below']).flat());
  });

  it('is no purchase with a button that has just come, also when something else lay there before', () => {
    const again = new Button('', '再抽').size(100, 50);
    again.on('click', null, () => heard.push('purchase'));
    tap();
    button.removeSelf();
    pass(600);
    panel.addChild(again);
    pass(80);
    tap();
    expect(heard).not.toContain('purchase');
    pass(300);
    tap();
    expect(heard).toContain('purchase');
  });

  it.each([60, 700])('buys again once that was seen, whatever passes over it, on frames of %i ms', (ms) => {
    const passing = new Sprite().size(400, 400);
    passing.on('click', null, () => {});
    button = panel.addChild(new Button('', '購買').size(100, 50));
    button.on('click', null, () => heard.push('purchase'));
    pass(500);
    tap();
    (button as Button).label = '再次購買';
    for (let i = 0; i < 18; i++) {
      if (i % 4 === 2) panel.addChild(passing);
      if (i % 4 === 0) passing.removeSelf();
      now += ms;
      clock.step(ms);
    }
    tap();
    expect(heard.filter((name) => name === 'purchase')).toHaveLength(2);
  });

  interface Cards {
    lies?: boolean;
    cards?: number;
    comesAfter?: number;
    /** So long the answer takes. Then the card's files are still to come. */
    answeredAfter?: number;
    /** It is a show that takes so long. */
    endsAfter?: number;
    isBeside?: boolean;
    pays?: 'each';
    gap: number;
  }
  it.each<[string, number, Cards]>([
    ['nothing when it begins with a card that lies there', 0, { lies: true, gap: 460 }],
    ['once when it taps on before the card has come', 1, { comesAfter: 1000, gap: 450 }],
    ['once when it taps before the card is seen', 1, { comesAfter: 300, gap: 450 }],
    ['once where two cards come each time', 1, { cards: 2, gap: 450 }],
    ['once when the answer is quicker than the card', 1, { answeredAfter: 20, comesAfter: 400, gap: 100 }],
    ['once when the answer comes while it is down', 1, { answeredAfter: 80, comesAfter: 400, gap: 100 }],
    ['nothing more while the card is loading', 2, { answeredAfter: 20, comesAfter: 700, gap: 550 }],
    ['once when it closes the card in less than half a second', 1, { gap: 480 }],
    ['once when it taps on just after a show', 1, { endsAfter: 500, gap: 450 }],
    ['each time when it rests half a second', 3, { gap: 500 }],
    ['each time when it closes the card elsewhere', 3, { isBeside: true, gap: 460 }],
    ['once with a double tap, and all that follow as quickly', 1, { cards: 0, gap: 120 }],
    ['with each tap what takes each', 5, { cards: 0, gap: 120, pays: 'each' }],
    ['once what takes each when a card comes', 1, { gap: 450, pays: 'each' }],
  ])(
    'of five lets a finger buy %s',
    (_, bought, { lies, cards = 1, answeredAfter, comesAfter = 100, endsAfter, isBeside, pays = true, gap }) => {
      let waits = false;
      const deal = (left: number) => {
        waits = false;
        LastTap.awaited.clear();
        if (!left) return;
        const card = panel.addChild(new Sprite().size(400, 400));
        const close = () => {
          card.removeSelf();
          deal(left - 1);
        };
        if (endsAfter) clock.once(null, endsAfter, null, close);
        card.on('click', null, () => endsAfter || close());
      };
      const buy = vi.fn(() => {
        waits = cards > 0;
        clock.once(null, comesAfter, null, () => deal(cards));
        if (answeredAfter) clock.once(null, answeredAfter, null, () => (waits = !LastTap.awaited.add(buy)));
      });
      button.pays = pays;
      button.on('click', null, () => waits || buy());
      if (lies) deal(1);
      for (let i = 0; i < 5; i++) {
        tap(10, isBeside && i % 2 ? 300 : 10);
        pass(gap - 40);
      }
      expect(buy).toHaveBeenCalledTimes(bought);
    },
  );

  it.each([10, 300])('answers a question at %i that comes while what was tapped at 10 is loading', (y) => {
    button.pays = true;
    tap();
    LastTap.awaited.add(button);
    onTestFinished(() => LastTap.awaited.clear());
    const yes = panel.addChild(new Button('', '確定').size(100, 50).pos(0, y - 10));
    yes.pays = true;
    yes.on('click', null, () => heard.push('yes'));
    pass(600);
    tap(10, y);
    expect(heard).toContain('yes');
  });

  it('pays nothing that has changed while the finger was down', () => {
    const offer = panel.addChild(new Button('', '免費').size(100, 50));
    offer.pays = true;
    offer.on('click', null, () => heard.push(offer.label));
    pointer.down(10, 10);
    offer.label = '購買';
    pointer.up(10, 10);
    pass(500);
    tap();
    expect(heard.filter((name) => name !== 'below')).toEqual(['購買']);
  });

  it('buys once for a finger that taps on while the award shows where the next one is sold', () => {
    const award = new Sprite().size(100, 50);
    award.mouseEnabled = true;
    const buy = vi.fn(() => {
      clock.once(null, 100, null, () => button.addChild(award));
      clock.once(null, 2100, null, () => award.removeSelf());
    });
    button.pays = true;
    button.on('click', null, () => award.parent || buy());
    for (let i = 0; i < 12; i++) {
      tap();
      pass(360);
    }
    expect(buy).toHaveBeenCalledOnce();
    pass(640);
    tap();
    expect(buy).toHaveBeenCalledTimes(2);
  });

  it('leaves what pays pale after a tap that comes too soon, until one counts again, whatever else moves it', () => {
    const card = panel.addChild(new Sprite().size(400, 400));
    card.on('click', null, () => card.removeSelf());
    button.pays = true;
    tap();
    expect(button.strength).toBe(1);
    for (const ms of [400, 300]) {
      pass(ms);
      tap();
      expect(button.strength).toBeLessThan(0.5);
      Tween.clearAll(button);
    }
    pass(440);
    expect(button.strength).toBeLessThan(1);
    pass(20);
    expect(button.strength).toBe(1);
    expect(heard).not.toContain('button');
    tap();
    expect(heard).toContain('button');
  });

  it.each([
    ['holds what has come to lie there when the finger stays, and is no click', 0, ['reel mouseup']],
    ['holds nothing when the finger had left, and a busy game hears late of it', 120, []],
  ])('%s', (_, late, end) => {
    const reel = new Sprite().size(400, 400);
    listen(reel, 'reel');
    button.once('click', null, () => panel.addChild(reel));
    tap();
    pass(100);
    tap();
    pass(100);
    pointer.down(10, 10);
    pass(300);
    expect(heard).toEqual(['button']);
    pass(100);
    pointer.up(10, 10, late);
    expect(heard.slice(1)).toEqual(['reel mouseover', 'reel mousedown', ...end, 'reel mouseout']);
  });

  it('is for no other row either that has just moved there', () => {
    const records = [{ id: 1 }, { id: 2 }, { id: 3 }, { id: 4 }];
    const rows = records.map((_, i) => panel.addChild(new Sprite().size(300, 80).pos(0, 80 * i)));
    const fill = () => {
      for (const [i, row] of rows.entries()) row.dataSource = records[i];
    };
    for (const row of rows) row.on('click', null, () => heard.push(`row ${row.dataSource.id}`));
    const rowsHeard = () => heard.filter((name) => name.startsWith('row'));
    button.removeSelf();
    fill();
    tap(10, 10);
    tap(10, 90);
    expect(rowsHeard()).toEqual(['row 1', 'row 2']);
    pass(600);
    records.push(...records.splice(0, 2));
    fill();
    pass(80);
    tap(10, 10);
    expect(rowsHeard()).toHaveLength(2);
    pass(300);
    tap(10, 10);
    expect(rowsHeard()[2]).toBe('row 3');
  });

  const item = { id: 7 };
  it.each<[string, object, object, object]>([
    ['the next record in a cell', { dataSource: { id: 1 } }, { dataSource: { id: 1 } }, { dataSource: { id: 2 } }],
    [
      'what has taken its place there',
      { dataSource: { item, level: 1 } },
      { dataSource: { item, level: 2 } },
      { dataSource: { item: { id: 8 }, level: 2 } },
    ],
    [
      'another player',
      { dataSource: { profileId: 1 } },
      { dataSource: { profileId: 1 } },
      { dataSource: { profileId: 2 } },
    ],
    ['other words', { label: '升10級' }, { label: '升3級' }, { label: '突破' }],
  ])('is for the same button, and not for %s', (_, first, same, other) => {
    button.removeSelf();
    button = panel.addChild(new Button('', '購買').size(100, 50)) as Button;
    button.on('click', null, () => heard.push('button'));
    Object.assign(button, first);
    pass(500);
    tap();
    Object.assign(button, same);
    pass(460);
    tap();
    expect(heard.filter((name) => name === 'button')).toHaveLength(2);
    // A button that rests until the answer has come lies under the finger anew.
    button.disabled = true;
    pass(600);
    Object.assign(button, other, { disabled: false });
    pass(100);
    tap();
    expect(heard.filter((name) => name === 'button')).toHaveLength(2);
    pass(460);
    tap();
    expect(heard.filter((name) => name === 'button')).toHaveLength(3);
  });
});

it('lets a dragged sprite give way beyond its area and spring back', () => {
  button.on('mousedown', null, () => button.startDrag(new Rect(0, 0, 200, 0), 50));
  button.on('dragend', null, () => heard.push(`end ${button.x > 200 && button.x < 250}`));
  button.on('click', null, () => heard.push('click'));
  pointer.down(10, 10);
  pointer.move(110, 40);
  expect([button.x, button.y > 0 && button.y < 30]).toEqual([100, true]);
  pointer.move(500, 10);
  pointer.up(500, 10);
  clock.advance(1000);
  expect([button.x, button.y]).toEqual([200, 0]);
  expect(heard).toEqual(['end true']);
});

it.each([
  [360, 640, 0, 1280, 0, 0],
  [390, 844, 0, 1558, 0, 0],
  [390, 844, 34, 1433, 0, 34],
  [360, 680, 30, 1280, 0, 20],
  [360, 900, 0, 1580, 0, 55],
  [1280, 720, 30, 1280, 437.5, 0],
])('fits the stage into a window of %i × %i with a notch of %i', (w, h, notch, height, left, top) => {
  Object.assign(Stage, { safeTop: notch, safeBottom: notch });
  const at = Stage.fit(w, h);
  Object.assign(Stage, { safeTop: 0, safeBottom: 0 });
  expect(Stage.height).toBe(height);
  expect(at.left).toBeCloseTo(left, 0);
  expect(at.top).toBeCloseTo(top, 0);
});
