/*
 * Drives the guide from outside: screens are opened on a real GameApp, taps go through the
 * engine's pointer, and time passes only as the tests advance the clock. Each fake screen is
 * registered as a mediator's view, which is how GuideView finds it, picks a step and builds its
 * tip. The earlier tests check which step leads and when it rests or ends, the later ones where
 * bubble and finger stand among texts, faces and buttons. GuideView keeps its state in statics, so
 * it is set back before each test. The waits are chosen against the timers of GuideView and
 * GuideTipView.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { skinUrl } from '@/component/layout/skins';
import { GameConfig } from '@/conf/GameConfig';
import { Facade, Mediator, Service } from '@/core/mvc';
import { RecordingSocket } from '@/core/mvc/testing';
import { GuideView } from '@/core/ui';
import {
  type Callback,
  clock,
  List,
  loader,
  Point,
  pointer,
  Rect,
  runCallback,
  Sprite,
  setFaultSink,
  signPlaces,
  signsIn,
  Texture,
  TextureSource,
} from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { GameApp } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { ListEntrance } from '../list/ListEntrance';
import { installPopups } from '../popups';
import { GuideTipView } from './GuideTipView';
import { HAND } from './hands';
import { placeOf } from './reach';

/**
 * Both steps count as one guide whose progress is kept under the id of FREE, so a count stored for
 * FREE also ends FORCED. The test about the group rests on that.
 */
const FORCED = 12405;
const FREE = 12401;

/** A screen with buttons that guides point at. */
class Hall extends Sprite implements GuideClient {
  /**
   * The keys are the ids that the screen lists. A key with null still lists its step but names no
   * target, which tests use when they replace getGuideTarget or take a target away.
   */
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
  /**
   * Integer keys come out in ascending order, whatever the order in which a test set them, so
   * 11701 is listed before 12401.
   */
  getGuideList = () => Object.keys(this.targets).map(Number);
  getGuideTarget = (id: number) => this.targets[id] ?? null;
  getGuideRect = (): Rect | null => null;
}
/**
 * Adds nothing of its own: GuideView looks for its clients among the view components of the
 * registered mediators, so a screen without one would never be asked.
 */
class HallMediator extends Mediator {}
class Clerk extends Service {}

/**
 * Of two halls the one opened later leads, since findStep goes through the mediators from the last
 * to the first.
 */
function openHall(): Hall {
  const hall = GameApp.getInstance().popupLayer.addChild(new Hall());
  Facade.registerMediator(new HallMediator(hall));
  return hall;
}

/**
 * The 50 ms let the check that a tap asks for run and the view follow its target, but stay well
 * below the 600 ms after which a tap is judged to have done nothing.
 */
function tap(x: number, y: number): void {
  pointer.down(x, y);
  pointer.up(x, y);
  clock.advance(50);
}

// The order at the end matters: finishPathGuide asks for a new check if a path was set, and hide
// then drops that request along with any view left from the test before. The other way round, a
// test could start with a check already pending.
beforeEach(() => {
  Facade.reset();
  GameData.profile.simpleData.guide = {};
  // The count of 2 lets the guide be seen twice before it is over. The mask of 1 makes the other
  // step block everything around its target.
  const guide = [
    { id: FREE, text: '走吧', count: 2 },
    { id: FORCED, mask: 1 },
  ];
  GameConfig.load({ guide });
  GameApp.open();
  installPopups();
  GuideView.finishPathGuide();
  GuideView.hide();
  GuideView.isPlayerStill = false;
});

it('lets only the target of a forced step through, and everything when it has gone', () => {
  const hall = openHall();
  const target = (hall.targets[FORCED] = hall.addButton('target', 300, 600));
  hall.addButton('other', 20, 20);
  GuideView.check();
  clock.advance(50);
  expect(GuideView.current()?.id).toBe(FORCED);
  // This lies inside the other button, which spans 20 to 120 across and 20 to 80 down, but one of
  // the four side sprites is above it and takes the tap. The next tap, at the middle of the
  // target, goes through the gap between them.
  tap(50, 50);
  tap(350, 630);
  expect(hall.taps).toEqual(['target']);

  // No check is asked for here: the view follows its target each frame and lays the four sides
  // anew, so the gap has moved down by 100 when the tap comes.
  target.y = 700;
  clock.advance(50);
  tap(350, 730);
  expect(hall.taps).toEqual(['target', 'target']);

  // An unseen target is out of reach, so the next frame asks for a check, which finds no step and
  // removes the view together with its sides.
  target.visible = false;
  clock.advance(50);
  tap(50, 50);
  expect([hall.taps.at(-1), GuideView.current()]).toEqual(['other', null]);
});

it('leaves a step out whose target has done nothing three times', () => {
  const hall = openHall();
  hall.targets[FORCED] = hall.addButton('target', 300, 600);
  hall.addButton('other', 20, 20);
  GuideView.check();
  clock.advance(50);
  // The step must still lead before the second and third tap, so fewer failures than three are
  // shown not to be enough. Each round waits 50 + 700 ms, past the 600 ms after which the tap is
  // counted as vain.
  for (let taps = 0; taps < 3; taps++) {
    expect(GuideView.current()?.id).toBe(FORCED);
    tap(350, 630);
    clock.advance(700);
  }
  expect(GuideView.current()).toBeNull();
  tap(50, 50);
  expect(hall.taps.at(-1)).toBe('other');
  // Sent there anew, he is shown the way again.
  GuideView.pathGuideTemplateId = FORCED;
  // Setting the path clears the vain taps of its group but asks for no check. The look that found
  // nothing repeats itself after 400 ms, and 500 ms leave room for it.
  clock.advance(500);
  expect(GuideView.current()?.id).toBe(FORCED);
});

it('rests once its target was tapped, until the answer shows what there is to do', () => {
  Service.reset();
  Object.assign(Service, { socket: new RecordingSocket(), handshaken: true });
  const clerk = Facade.getService(Clerk);
  const hall = openHall();
  const target = (hall.targets[FREE] = hall.addButton('target', 300, 600));
  // The request makes an answer due. Until it comes, GuideView puts off its next look and the
  // judgement of the tap.
  target.on('click', null, () => clerk.rpcOnce('hallRO', 'ring'));
  const next = hall.addButton('next', 300, 800);
  GuideView.check();
  clock.advance(50);
  // Undefined when there is no guide at all, false when the step stands but its tip rests after a
  // tap.
  const hand = () => GuideView.instance?.children.find((part) => part instanceof GuideTipView)?.visible;
  expect(hand()).toBe(true);
  tap(350, 630);
  // Far longer than the 600 ms of a judgement: while the answer is due, judge only calls itself
  // again every 100 ms, so the hand stays away and no vain tap is counted.
  clock.advance(5000);
  expect([hand(), GuideView.current()?.id]).toEqual([false, FREE]);
  hall.targets[FREE] = null;
  hall.targets[FORCED] = next;
  clerk.answered('ring');
  // The waiting look tries again every 100 ms, so it comes within this time, finds the other step,
  // and a new step brings the hand back.
  clock.advance(200);
  expect([hand(), GuideView.current()?.id]).toEqual([true, FORCED]);
});

it('rests once its target was tapped, until the red dots are counted', () => {
  const hall = openHall();
  const target = (hall.targets[FREE] = hall.addButton('target', 300, 600));
  // Only the last of the 300 jobs takes the target away. A look made before the queue is empty
  // would still find it and show the hand again.
  const dots = Array.from({ length: 300 }, (_, i) => () => {
    if (i === 299) hall.targets[FREE] = null;
  });
  target.on('click', null, () => dots.forEach((count) => void CallLater.add(null, count)));
  GuideView.check();
  clock.advance(50);
  tap(350, 630);
  const hand = () => GuideView.instance?.children.find((part) => part instanceof GuideTipView)?.visible;
  const seen = new Set<boolean | undefined>();
  // 100 frames of 20 ms make 2 seconds, well past the 600 ms at which the tap would be judged if
  // nothing were queued.
  for (let frame = 0; frame < 100; frame++) {
    clock.advance(20);
    seen.add(hand());
  }
  // A set keeps the order of first sight: the hand is hidden, then the guide is gone. A true among
  // them would mean that the hand came back for a step that was already done.
  expect([...seen]).toEqual([false, undefined]);
});

it('follows the topmost screen, leaves a standing step alone when asked gently, and ends with its group', () => {
  const below = openHall();
  below.targets[FREE] = below.addButton('below', 300, 600);
  GuideView.check();
  // No time has to pass, since current() itself carries out a pending check.
  expect(GuideView.current()?.id).toBe(FREE);
  const above = openHall();
  above.targets[FORCED] = above.addButton('above', 300, 300);
  // The gentle check keeps FREE because its target can still be reached and its screen still names
  // it, though a higher screen now has a step. The full check after it looks anew from the top.
  GuideView.check(false);
  expect(GuideView.current()?.id).toBe(FREE);
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FORCED);

  // Once is below the count of 2, so the guide goes on. With 2 it is over for both steps, yet
  // lastGuideTemplateId keeps the step that was shown last.
  GameData.profile.simpleData.guide[FREE] = 1;
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FORCED);
  GameData.profile.simpleData.guide[FREE] = 2;
  GuideView.check();
  expect([GuideView.current(), GuideView.lastGuideTemplateId]).toEqual([null, FORCED]);

  // A path into the group overrides the finished count. FORCED leads although the path names FREE,
  // because the upper screen is asked first and any step of the group will do.
  GuideView.pathGuideTemplateId = FREE;
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FORCED);
  // The next player wasn't sent to it.
  Facade.notify('LOGOUT');
  // Logging out sets the path back to 0, so the stored count of 2 applies again.
  GuideView.check();
  expect(GuideView.current()).toBeNull();
});

it('leads on the way that a quest has sent the player before anything else that a screen has to show', () => {
  const OTHER = 11701;
  GameConfig.load({ guide: [{ id: OTHER }, { id: FREE }] });
  const hall = openHall();
  for (const id of [OTHER, FREE]) hall.targets[id] = hall.addButton('target', 300, id === FREE ? 600 : 300);
  GuideView.check();
  expect(GuideView.current()?.id).toBe(OTHER);
  // OTHER was just shown, so its guide counts as begun and would go on first. Steps of the path
  // are put even before those, which is what this proves.
  GuideView.pathGuideTemplateId = FREE;
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FREE);
});

it('passes over a target whose screen fails to name it, and tells of the fault', () => {
  const places: string[] = [];
  setFaultSink((_, place) => places.push(place));
  const below = openHall();
  below.targets[FREE] = below.addButton('below', 300, 600);
  const above = openHall();
  // The null only puts the id into the list. The target itself is asked of the method below, which
  // throws.
  above.targets[FORCED] = null;
  above.getGuideTarget = () => {
    throw new TypeError('no hero yet');
  };
  GuideView.check();
  expect(GuideView.current()?.id).toBe(FREE);
  // The list may hold more reports than one, since an id can stand among the begun steps as well
  // as in the whole list and is then asked for twice in one look.
  expect(places).toContain(`the target of guide ${FORCED}`);
});

it('says of a step that waits until the player stands still that it is due', () => {
  const hall = openHall();
  const target = hall.addButton('target', 300, 600);
  // Stands for a screen that names its target only while the player is still. The list of ids
  // doesn't depend on that.
  hall.getGuideTarget = () => (GuideView.isPlayerStill ? target : null);
  const look = () => {
    GuideView.check();
    return [GuideView.isDue(), GuideView.isHasGuideView()];
  };
  expect(look()).toEqual([false, false]);
  hall.targets[FREE] = target;
  // isDue sets isPlayerStill for one search and takes it back, so it learns of the step without
  // building a view. That is why the second value stays false.
  expect(look()).toEqual([true, false]);
  GuideView.isPlayerStill = true;
  expect(look()).toEqual([true, true]);
});

it('points at nothing that is covered, and comes by itself when the cover has gone', () => {
  const below = openHall();
  below.targets[FREE] = below.addButton('below', 20, 20);
  const hall = openHall();
  const target = (hall.targets[FORCED] = hall.addButton('target', 300, 600));
  const coverWith = (width: number, height: number) => {
    const cover = GameApp.getInstance().popupLayer.addChild(new Sprite()).pos(0, 590).size(width, height);
    cover.mouseEnabled = true;
    return cover;
  };
  // The strip reaches from 590 to 690 and so hides the target at 600 to 660, while the lower
  // screen's button at 20 stays free and leads instead.
  const strip = coverWith(720, 100);
  GuideView.check();
  expect([GuideView.current()?.id, GuideView.checkGuidable(target)]).toEqual([FREE, false]);
  strip.destroy();
  // Nothing tells the guide that the cover has gone. A look that passed over a covered target
  // repeats after 400 ms, and this waits for it.
  clock.advance(500);
  expect(GuideView.current()?.id).toBe(FORCED);
});

it.each([
  ['in the middle', 300, 600, 660],
  ['at the foot', 600, 1210, 1100],
  ['at the top', 10, 10, 80],
])('stands beside a target %s, on the stage and off the text there', (_, x, y, textAt) => {
  const hall = openHall();
  const target = (hall.targets[FREE] = hall.addButton('target', x, y));
  hall
    .addChild(new Sprite())
    .graphics.fillText('必須讀到的字必須讀到的字', 180, textAt, { size: 22, font: 'text', color: '#000' });
  GuideView.check();
  // The tip shows after 300 ms and one more look 100 ms later that finds the target unmoved, so
  // 500 ms are enough for a target at rest.
  clock.advance(500);
  // The tip's first child is the bubble, and the bubble's first child is its paper, whose size is
  // that of the words with their padding. The tail is left out of the measure.
  const [ground] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children[0].children;
  const words = placeOf(ground);
  const free = [placeOf(target), ...signPlaces(hall)].every((place) => words.intersection(place).isEmpty);
  expect([free, words.x >= 0, words.y >= 0, words.right <= 720, words.bottom <= 1280]).toEqual(Array(5).fill(true));
});

it('stands beside the card that it means, between the faces and the names of the others, with its finger in no face', () => {
  GameConfig.load({ guide: [{ id: FREE, text: '點一下，請這位夥伴入隊。' }] });
  const hall = openHall();
  const portrait = new Texture(new TextureSource(null, 166, 284), 'warrior/1.png');
  // Filled column by column with three cards each, so index 3 is the top card of the second
  // column, at 189 and 184.
  const cards = [14, 189, 364, 539].flatMap((x) => [184, 482, 780].map((y) => hall.addButton('card', x, y)));
  for (const { graphics } of cards.map((card) => card.size(166, 284))) {
    graphics.drawTexture(portrait, 0, 0, 166, 284);
    for (const [text, y] of [
      ['傳說', 17],
      ['阿蒲', 209],
      ['可招募', 246],
    ] as const) {
      graphics.fillText(text, 55, y, { size: 22, font: 'text', color: '#000' });
    }
  }
  // These two lines fill the space right above the top row, so the words can't simply go there.
  for (const y of [110, 145]) {
    hall.graphics.fillText('必須讀到的字'.repeat(5), 10, y, { size: 22, font: 'text', color: '#000' });
  }
  const target = (hall.targets[FREE] = cards[3]!);
  GuideView.check();
  clock.advance(500);
  const [bubble, finger] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
  const words = placeOf(bubble.children[0]);
  const { x, y, width, height } = target;
  // The card is widened by 20 on each side: words that touch this frame count as standing beside
  // it.
  const isNear = !words.intersection(new Rect(x - 20, y - 20, width + 40, height + 40)).isEmpty;
  const { texts, faces } = signsIn([hall]);
  // The covered signs themselves are kept, not just a yes or no, so a failure tells which text or
  // face lies under the words.
  const covered = [...texts, ...faces].filter((sign) => !words.intersection(sign).isEmpty);
  const tip = finger.localToGlobal(new Point());
  expect([isNear, covered, faces.filter((face) => face.contains(tip.x, tip.y))]).toEqual([true, [], []]);
});

it('says nothing before its paper and the hand are there', () => {
  const waiting: Callback[] = [];
  // Must come before the check, since the tip starts loading as it is built. The callbacks are
  // held back, as on a line where the pictures haven't come yet.
  vi.spyOn(loader, 'load').mockImplementation((_, done = null) => void waiting.push(done));
  const hall = openHall();
  hall.targets[FREE] = hall.addButton('target', 300, 600);
  GuideView.check();
  clock.advance(2000);
  const [words] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
  expect(words.alpha).toBe(0);
  for (const done of waiting) runCallback(done);
  expect(words.alpha).toBe(1);
});

it('stays beside a target that has others all around it, and covers rather these than what there is to read', () => {
  const hall = openHall();
  // Eight columns and seven rows of buttons of 100 by 60 with gaps of 2, so words near the target
  // can't help lying on some button. The target is the fourth of the fourth row: 3 * 102 = 306 and
  // 400 + 3 * 62 = 586.
  for (let x = 0; x < 720; x += 102) for (let y = 400; y < 820; y += 62) hall.addButton(`${x}/${y}`, x, y);
  const target = (hall.targets[FREE] = hall.children.find(({ x, y }) => x === 306 && y === 586)!);
  const note = hall.addChild(new Sprite()).pos(0, 540);
  note.graphics.fillText('必須讀到的字必須讀到的字', 200, 0, { size: 22, font: 'text', color: '#000' });
  GuideView.check();
  clock.advance(500);
  const [{ children }] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
  const [ground, tail] = children;
  const words = placeOf(ground);
  const { x, y, width, height } = placeOf(target);
  const isNear = !words.intersection(new Rect(x - 20, y - 20, width + 40, height + 40)).isEmpty;
  // Only the signs of the note are checked. Covering neighbouring buttons is allowed here.
  const isFree = signPlaces(note).every((sign) => words.intersection(sign).isEmpty);
  expect([isNear, isFree, tail.visible]).toEqual([true, true, true]);
});

it('covers rather a text than the picture of a round button, such as the way back', () => {
  const hall = openHall();
  const back = hall.addButton('back', 20, 1190).size(78, 78);
  const write = (text: string, x: number, y: number) =>
    hall.addChild(new Sprite()).graphics.fillText(text, x, y, { size: 20, font: 'text', color: '#000' });
  // Lines every 34 pixels fill the screen above the target, and one more stands to its right, so
  // any place near it costs something.
  for (let y = 600; y < 1180; y += 34) write('必須讀到的字'.repeat(6), 0, y);
  hall.targets[FREE] = hall.addButton('target', 160, 1186).size(90, 90);
  write('必須讀到的字'.repeat(4), 260, 1220);
  GuideView.check();
  clock.advance(500);
  const [{ children }] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
  const { x, y } = placeOf(back);
  // Only the middle of the button has to stay free, 78 - 2 * 20 = 38 wide and high. Words may
  // overlap its rim.
  expect(placeOf(children[0]).intersection(new Rect(x + 20, y + 20, 38, 38)).isEmpty).toBe(true);
});

it.each([
  ['the stage has changed', () => Facade.notify('RESIZE')],
  ['a tap has opened or closed something', () => tap(700, 1270)],
  ['other parts of the screen show', () => GameData.uiStatus.update()],
  ['there is news', () => GameData.promptData.addPrompt(1004, null)],
])('leaves free what stands beside its target, and what comes later as soon as the hero stands and %s', (_, change) => {
  const hall = openHall();
  hall.targets[FREE] = hall.addButton('target', 300, 600);
  GuideView.check();
  // Still within the first 300 ms, when the tip has chosen no place yet. The pill added now
  // therefore counts in the first choice.
  clock.advance(200);
  hall.addButton('pill', 300, 520);
  clock.advance(500);
  const ground = () => placeOf(GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children[0]);
  const isFree = () => signPlaces(hall).every((sign) => ground().intersection(sign).isEmpty);
  const first = ground();
  expect(isFree()).toBe(true);
  // Lies within the bubble on purpose: it stays covered until the tip chooses its place anew.
  const late = hall.addChild(new Sprite()).pos(first.x + 5, first.y + 10);
  late.graphics.fillText('後來', 0, 0, { size: 22, font: 'text', color: '#000' });
  const { groundFlag } = GameData.uiStatus;
  // Stands for the walking hero: the look that follows a change finds the ground flag not visible
  // and doesn't mark the place as stale, so the words stay where they are.
  groundFlag.add(hall);
  change();
  clock.advance(2000);
  expect(ground()).toEqual(first);
  groundFlag.remove(hall);
  // The earlier change was not remembered, so another one is needed. Its look comes 300 ms later,
  // and the next frame chooses a place off the new text.
  change();
  clock.advance(1000);
  expect(isFree()).toBe(true);
});

it('takes the same place beside a target that has just slid in as beside one that stood there', () => {
  const hall = openHall();
  const target = (hall.targets[FREE] = hall.addButton('target', 668, 600));
  GuideView.check();
  // 20 steps of 25 ms make 500 ms, longer than the first wait of 300 ms. The tip would show in the
  // middle of the slide if it didn't wait for two looks that find the target at the same place.
  for (; target.x > 568; target.x -= 5) clock.advance(25);
  const hint = () => {
    clock.advance(1000);
    const [words, finger] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
    return [placeOf(words), finger.scaleX];
  };
  const first = hint();
  // The next check builds a new view and tip, which have no earlier place to hold on to and meet
  // the target at rest.
  GuideView.hide();
  GuideView.check();
  expect(hint()).toEqual(first);
});

it('takes the same place beside a card whose list enters within a few long frames as beside one that stood there', () => {
  class Card extends Sprite {
    constructor() {
      super();
      this.size(158, 230).graphics.fillText('青瓷盞', 40, 160, { size: 26, font: 'text', color: '#000' });
      this.on('click', null, () => {});
    }
  }
  const hall = openHall();
  const list = hall.addChild(new List()).pos(28, 434).size(664, 720);
  Object.assign(list, { itemRender: Card, repeatX: 4, spaceX: 8, spaceY: 8, array: Array(12).fill(0) });
  new ListEntrance(list);
  hall.targets[FREE] = null;
  // The fourth cell, the last of the first row, is asked of the list at each call. The null above
  // is needed only to list the id.
  hall.getGuideTarget = () => list.getCell(3);
  GuideView.check();
  const hint = () => {
    // Each step is one frame of 450 ms, longer than both the first wait and the pause between
    // looks. The tip must still wait for the entrance to finish, though few frames pass.
    for (let frame = 0; frame < 8; frame++) clock.step(450);
    const [words, finger] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
    return [placeOf(words), finger.localToGlobal(new Point())];
  };
  const first = hint();
  GuideView.hide();
  GuideView.check();
  expect(hint()).toEqual(first);
});

it('touches the side of a target with a price above and a note below', () => {
  const hall = openHall();
  const target = (hall.targets[FREE] = hall.addButton('target', 300, 600));
  for (const y of [560, 700]) hall.graphics.fillText('60', 338, y, { size: 22, font: 'text', color: '#000' });
  GuideView.check();
  clock.advance(500);
  const [, finger] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
  const { x, y } = finger.localToGlobal(new Point());
  // The texts above and below leave the sides: the tip touches the right part of the button,
  // beyond 380, at half its height, 600 + 60 / 2 = 630.
  expect([x > target.x + 80, y]).toEqual([true, 630]);
});

it('touches a wide button off its middle where another one stands close above it', () => {
  const hall = openHall();
  const target = (hall.targets[FORCED] = hall.addButton('target', 472, 1190).size(224, 87));
  const help = hall.addButton('help', 652, 1104).size(54, 57);
  hall.graphics.fillText('必須讀到的字', 366, 1118, { size: 22, font: 'text', color: '#000' });
  GuideView.check();
  clock.advance(500);
  const [, finger] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
  const { x } = finger.localToGlobal(new Point());
  // The hand reaches right from its tip, or left when it is mirrored, so its right edge is the tip
  // itself in the second case. It must end before 652, where the other button begins.
  const right = finger.scaleX < 0 ? x : x + HAND.width;
  expect([x > target.x, right <= help.x]).toEqual([true, true]);
});

it('counts nothing that a board hides, and all that lies on it', () => {
  const hall = new Sprite();
  const write = (text: string, y: number) =>
    hall.addChild(new Sprite()).graphics.fillText(text, 20, y, { size: 20, font: 'text', color: '#000' });
  write('藏著', 20);
  write('看得見', 300);
  const texture = new Texture(new TextureSource(null, 100, 100), skinUrl('board'));
  const board = hall.addChild(new Sprite());
  board.graphics.drawTexture(texture, 0, 0, 200, 200);
  write('板上', 100);
  // The text at 20 lies under the board of 200 by 200 and is dropped. The one at 300 is outside
  // it, and the one at 100 was added after it and lies on top. Dividing by 100 and rounding leaves
  // 3 and 1, in the order they were added.
  expect(signPlaces(hall).map(({ y }) => Math.round(y / 100))).toEqual([3, 1]);
});

it('takes a row of buttons for no button, though it takes taps', () => {
  const row = new Sprite().size(300, 60);
  row.on('click', null, () => {});
  const buttons = [0, 100, 200].map((x) => row.addChild(new Sprite()).pos(x, 0).size(60, 60));
  for (const button of buttons) button.on('click', null, () => {});
  // The row has a click handler too, but only the three buttons inside it are counted. Otherwise
  // the gaps of 40 between them would seem taken.
  expect(signPlaces(row)).toEqual(buttons.map((button) => placeOf(button)));
});

it.each([
  ['beside', [120, 1220], [100, 0], [120, 1150]],
  ['below', [10, 700], [0, 66], [114, 710]],
])('lays no finger on the tab %s the one that it means', (_, [left, top], [across, down], [textX, textY]) => {
  const hall = openHall();
  // The middle tab is the target. In the first case the tabs touch, at 20, 120 and 220; in the
  // second they stand 6 apart, at 634, 700 and 766.
  const tabs = [-1, 0, 1].map((i) => hall.addButton('tab', left! + i * across!, top! + i * down!));
  hall.targets[FREE] = tabs[1]!;
  hall.graphics.fillText('必須讀到的字', textX!, textY!, { size: 22, font: 'text', color: '#000' });
  GuideView.check();
  clock.advance(500);
  const [, finger] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
  const { x, y } = finger.localToGlobal(new Point());
  const wayTo = (tab: Sprite) => Math.hypot(tab.x + tab.width / 2 - x, tab.y + tab.height / 2 - y);
  // The tip must be nearer to the middle of the target than to that of either neighbour, so nobody
  // takes it to mean another tab.
  expect(tabs.map(wayTo).indexOf(Math.min(...tabs.map(wayTo)))).toBe(1);
});

it('covers none of the buttons above and below its target with the hand, whatever their size', () => {
  const hall = openHall();
  hall.targets[FREE] = hall.addButton('target', 302, 600).size(100, 92);
  // Both stand 10 away from the target but differ from it in size, so they don't count as its
  // twins and must be avoided as ordinary buttons.
  const others = [hall.addButton('above', 340, 510).size(140, 80), hall.addButton('below', 250, 702).size(200, 80)];
  GuideView.check();
  clock.advance(500);
  const [, finger] = GuideView.instance!.children.find((part) => part instanceof GuideTipView)!.children;
  const { x, y } = finger.localToGlobal(new Point());
  const { width, height } = HAND;
  // A negative scale mirrors the hand around its tip, so its area then starts one width to the
  // left or one height above.
  const hand = new Rect(finger.scaleX < 0 ? x - width : x, finger.scaleY < 0 ? y - height : y, width, height);
  expect(others.every((other) => hand.intersection(placeOf(other)).isEmpty)).toBe(true);
});
