/*
 * Exercises how screens open, cover, hide and close one another, with mediators registered at a
 * Facade on a GameApp that is opened anew before each test. Many cases build a mediator class from
 * a base and some flags with screen, show it with open, and then read removed, destroyed, visible
 * or the flags of uiStatus. Others start or offer a Command, whose screen appears once its script
 * has come and, if the game itself brings it, once its turn has come. Time in the engine moves
 * only through clock.advance, while settled lets real promises finish, so the order of the two
 * matters in the asynchronous cases.
 */
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { AbstractFullTabPopup, AbstractFullTabPopupMediator } from '@/component';
import { FeatureWith_128 } from '@/component/feature/tabs';
import { node, tabFrame } from '@/component/layout';
import { ButtonTab } from '@/component/tab/ButtonTab';
import { ButtonTabData } from '@/component/tab/ButtonTabData';
import { Command, Facade, Service } from '@/core/mvc';
import { scriptOf } from '@/core/mvc/scripts';
import { RecordingSocket } from '@/core/mvc/testing';
import { uiCalls } from '@/core/ui';
import {
  addLayouts,
  Button,
  clock,
  Dispatcher,
  Image,
  LastTap,
  loader,
  phoneTime,
  pointer,
  runCallback,
  SEEN_AFTER,
  Sprite,
  Stage,
  setFaultSink,
  setSources,
  Texture,
  TextureSource,
} from '@/engine';
import { Activity } from '@/model/meta/activity/Activity';
import type { Feature } from '@/model/meta/feature/Feature';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { follow, Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import {
  AbstractFullPopup,
  AbstractFullPopupMediator,
  AbstractFullScreenMediator,
  AbstractPopup,
  AbstractPopupMediator,
  GameApp,
  openPopup,
  PlainMediator,
  page,
  popup,
  registerScreens,
} from '.';
import type { ScreenFlags } from './screenFlags';

/**
 * The view behind many of the cases: an empty image as bg and a fixed size of 600 by 400, so that
 * no layout has to be loaded for it.
 */
class Popup extends AbstractPopup {
  override createChildren() {
    super.createChildren();
    this.bg = this.addChild(new Image());
    this.size(600, 400);
  }
}
class Page extends AbstractFullPopup {}

/** A mediator class of its own for each screen of a test, with the flags that its constructor would set. */
const screen = (base: any, flags: Partial<ScreenFlags> = {}) =>
  class extends base {
    constructor(view: Sprite, command?: Command) {
      super(view, command);
      // The flags are written after super, so they win over the values that the base class sets on
      // its fields. They are in place before open registers the mediator, so registration already
      // acts on them.
      Object.assign(this, flags);
    }
  } as unknown as new (
    view: Sprite,
    command?: Command,
  ) => AbstractPopupMediator<Popup>;

/**
 * Puts the view on its layer and then registers a mediator for it, which is what makes other
 * screens close or hide. A view that has a parent already stays where it hangs; a test uses this
 * to open a screen on another layer or inside another screen. The mediator is returned even when
 * it has been removed again during registration.
 */
function open(cls: ReturnType<typeof screen>, view: Sprite = new Popup()) {
  const app = GameApp.getInstance();
  if (!view.parent) {
    // Asks the class before there is an instance. This holds for subclasses, such as those that
    // screen makes, but not for AbstractFullScreenMediator itself, whose own prototype is not an
    // instance of it. A scene goes in at index sceneCount, everything else on top of the popup
    // layer.
    if (cls.prototype instanceof AbstractFullScreenMediator) app.addChildAt(view, app.sceneCount);
    else app.popupLayer.addChild(view);
  }
  const mediator = new cls(view);
  Facade.registerMediator(mediator);
  return mediator;
}

let app: GameApp;
beforeEach(() => {
  // Some cases make screens throw on purpose. Their faults go to an empty sink, and the one before
  // is put back when the test ends.
  const sink = setFaultSink(() => {});
  onTestFinished(() => {
    setFaultSink(sink);
  });
  Facade.reset();
  uiCalls.length = 0;
  GameData.uiStatus.refresh();
  app = GameApp.open();
});

const popupBase = AbstractPopupMediator;
const pageBase = AbstractFullPopupMediator;
const sceneBase = AbstractFullScreenMediator;
const FIGHT = { closeOtherScene: false, changeSceneCount: true };

// Each row gives the base and flags of the first screen, then those of the second, and whether the
// first stays. Rows differ by few flags to show which one decides: closeWhenPopup: false saves a
// popup from another popup but not from a page, while a page with closeWhenFullPopup: false as
// well survives the next page.
it.each<[string, any, Partial<ScreenFlags>, any, Partial<ScreenFlags>, boolean]>([
  ['a popup closes the one before', popupBase, {}, popupBase, {}, false],
  ['a popup that leaves others alone', popupBase, {}, popupBase, { closeOtherPopup: false }, true],
  ['a popup that stays', popupBase, { closeWhenPopup: false }, popupBase, {}, true],
  ['a page closes what gives way to pages', popupBase, { closeWhenPopup: false }, pageBase, {}, false],
  ['a page over one that stays', pageBase, { closeWhenPopup: false, closeWhenFullPopup: false }, pageBase, {}, true],
  [
    'a page of the bar over one that hides it',
    pageBase,
    { closeWhenFullPopup: false },
    pageBase,
    { hideNavigator: false },
    false,
  ],
  ['a popup over a page', pageBase, {}, popupBase, {}, true],
  ['a page that says it gives way', pageBase, { closeWhenPopup: true }, popupBase, {}, false],
  ['a fight over such a page', pageBase, { closeWhenPopup: true }, sceneBase, FIGHT, false],
  ['a fight over a popup', popupBase, {}, sceneBase, FIGHT, false],
  ['a scene over a page', pageBase, {}, sceneBase, {}, false],
  ['a popup over a scene', sceneBase, {}, popupBase, {}, true],
  ['the next scene', sceneBase, {}, sceneBase, {}, false],
  ['a fight over a scene', sceneBase, {}, sceneBase, { closeOtherScene: false }, true],
])('keeps or closes the first of two screens: %s', (_, first, firstFlags, second, secondFlags, stays) => {
  const below = open(screen(first, firstFlags));
  open(screen(second, secondFlags));
  // Both are checked, because a mediator that is gone while its view still lives, or the reverse,
  // would be half a closing.
  expect(below.removed).toBe(!stays);
  expect(below.view.destroyed).toBe(!stays);
});

class Ranks extends Service {}
/**
 * The commands below inherit this module and differ from one another only by their class, which is
 * what close goes by.
 */
class PageCmd extends Command {
  static override readonly module = 'common';
}
class SettingsCmd extends PageCmd {}
class AwardsCmd extends PageCmd {}

const AWARDS = 46602;

function close(command: typeof PageCmd) {
  // The constructor is compared exactly, so close(PageCmd) leaves a SettingsCmd alone although
  // that extends PageCmd. A mediator without a command gives undefined here and is passed over.
  for (const one of Facade.getMediators()) if (one.command?.constructor === command) Facade.removeMediator(one);
}

/**
 * Opens a popup beside the page, without closing it, and clicks a tab there. onTap runs inside the
 * TAB_SELECTED event, so a request made in it belongs to that very tap.
 */
function tapTab(onTap: () => void) {
  const { view } = open(screen(popupBase, { closeOtherPopup: false }));
  const tab = view.addChild(new ButtonTab());
  tab.dataSource = new ButtonTabData('', 1);
  view.on('TAB_SELECTED', null, onTap);
  tab.event('click');
}

// goOn is what the player does between asking for the list and its answer; isWanted is what
// answered must then say. Moving on to another screen makes the answer stale, while coming back to
// the page or asking again makes it count once more.
it.each<[string, (ranks: Ranks) => unknown, boolean]>([
  ['still looks at the page', () => {}, true],
  ['has closed it', () => close(PageCmd), true],
  ['has opened something else', () => SettingsCmd.start(), false],
  [
    'has opened something else and closed it',
    () => {
      SettingsCmd.start();
      close(SettingsCmd);
    },
    true,
  ],
  ['has opened a popup that has no command', () => openPopup(screen(popupBase), Popup), false],
  [
    'has turned to another page',
    () => {
      // The hall with two open tabs starts on tabs[1], since the orders are 8 and 7 and the lowest
      // comes first. Choosing tabs[0] is therefore a real change of page.
      const { view, tabs } = openHall(2);
      Dispatcher.dispatch(view, 'FEATURE_SELECTED', tabs[0]);
    },
    false,
  ],
  ['has tapped a tab', () => tapTab(() => {}), false],
  ['has tapped a tab that asks for it', (ranks) => tapTab(() => ranks.rpcOnce('rankRO', 'getRankList')), true],
  ['gets first what he had asked for before', () => Service.receive(AWARDS, 1), true],
  [
    'has opened something else, and hears of other things',
    (ranks) => {
      SettingsCmd.start();
      ranks.answered('getAwards');
    },
    false,
  ],
  [
    'has opened something else, and asks once more',
    (ranks) => {
      SettingsCmd.start();
      ranks.rpcOnce('rankRO', 'getRankList');
    },
    true,
  ],
])('knows whether a list that comes late is still wanted by a player who %s', (_, goOn, isWanted) => {
  Object.assign(Service, { socket: new RecordingSocket(), handshaken: true });
  const { opener } = Command;
  // Opens a plain popup for each started command at once, with no script to wait for. The command
  // is handed to the mediator, so close can find it, and closeOtherPopup: false keeps the page
  // below open. The opener is static and shared, hence the restoring below.
  Command.opener = (command) => {
    const view = app.popupLayer.addChild(new Popup());
    Facade.registerMediator(new (screen(popupBase, { closeOtherPopup: false }))(view, command));
  };
  onTestFinished(() => {
    Service.reset();
    Command.opener = opener;
  });
  const ranks = Facade.getService(Ranks);
  // The awards open a screen of their own when their answer comes. The row that receives AWARDS
  // first shows that such a screen, opened by an answer and not by the player, does not make the
  // list unwanted.
  ranks.onRpc(AWARDS, () => ranks.answered('getAwards') && AwardsCmd.start());
  PageCmd.start();
  // Both requests go out after PageCmd has opened its popup, so that this is the screen they are
  // made from.
  for (const method of ['getAwards', 'getRankList']) ranks.rpcOnce('rankRO', method);
  goOn(ranks);
  expect(ranks.answered('getRankList')).toBe(isWanted);
});

it('brings an area back when the last screen that hides it has gone', () => {
  const { resFlag, navigatorFlag } = GameData.uiStatus;
  const hides = { hideRes: true, closeOtherPopup: false };
  const first = open(screen(popupBase, hides));
  const second = open(screen(popupBase, { ...hides, hideNavigator: false }));
  // The first popup hides both areas, as a popup hides the navigation bar unless told otherwise;
  // the second hides only the resources. When the first goes, the bar returns, but the resources
  // wait for the second.
  expect([resFlag.visible, navigatorFlag.visible]).toEqual([false, false]);
  first.closeHandler();
  expect([resFlag.visible, navigatorFlag.visible]).toEqual([false, true]);
  second.closeHandler();
  expect(resFlag.visible).toBe(true);
});

it('leaves the areas to the popup above while it waits unseen itself', () => {
  const { navigatorFlag } = GameData.uiStatus;
  open(screen(popupBase, { hideWhenPopup: true }));
  const above = open(screen(popupBase, { closeOtherPopup: false, hideNavigator: false }));
  // The lower popup would hide the bar, but it is out of sight itself through hideWhenPopup, so
  // its wish does not count. It counts again as soon as the popup above has closed.
  expect(navigatorFlag.visible).toBe(true);
  above.closeHandler();
  expect(navigatorFlag.visible).toBe(false);
});

it('leaves the navigation bar to a page of that bar, also over a scene that hides it', () => {
  const { navigatorFlag } = GameData.uiStatus;
  // The scene has to outlive the page here, because the last expectation needs it to hide the bar
  // once more.
  open(screen(sceneBase, { hideNavigator: true, closeWhenNavigateSelect: false }));
  const shop = open(screen(pageBase, { hideNavigator: false }));
  expect(navigatorFlag.visible).toBe(true);
  shop.closeHandler();
  expect(navigatorFlag.visible).toBe(false);
});

it('lets a place that keeps the navigation bar itself, as the inn, hide its own areas', () => {
  open(screen(sceneBase, { isFullPopup: true, hideNavigator: false, hideRes: true } as Partial<ScreenFlags>));
  expect(GameData.uiStatus.resFlag.visible).toBe(false);
});

it('leaves the navigation bar to a page under which the world map opens, but not to one under a fight', () => {
  const { navigatorFlag } = GameData.uiStatus;
  const map = new Popup();
  open(screen(pageBase, { hideNavigator: false }));
  // The map gets its parent before open is called, so it stays on the surface layer instead of
  // going to the popup layer. There it does not take the bar from the page, whereas the fight
  // opened afterwards does.
  app.surfaceLayer.addChild(map);
  open(screen(popupBase), map);
  expect(navigatorFlag.visible).toBe(true);
  open(screen(sceneBase, { ...FIGHT, hideNavigator: true }));
  expect(navigatorFlag.visible).toBe(false);
});

it('shows a screen again when all reasons to hide it are gone', () => {
  const below = open(screen(popupBase, { hideWhenShowFight: true, hideWhenPopup: true }));
  const above = open(screen(popupBase, { closeOtherPopup: false }));
  Facade.notify('SHOW_FIGHT', new FightRecord());
  // The fight is announced twice but ended once. One HIDE_FIGHT has to be enough, so the reason is
  // a state and not a count. Until then the popup stays unseen even though the one above it has
  // closed.
  Facade.notify('SHOW_FIGHT', new FightRecord());
  above.closeHandler();
  expect(below.view.visible).toBe(false);
  Facade.notify('HIDE_FIGHT');
  expect(below.view.visible).toBe(true);
});

it('leaves the screens over a scene in sight while a fight plays inside it', () => {
  const clan = open(screen(pageBase, { hideWhenShowFight: true }));
  // A record with a container plays inside a scene, so hideWhenShowFight does not apply to it.
  Facade.notify('SHOW_FIGHT', Object.assign(new FightRecord(), { container: new Sprite() }));
  expect(clan.view.visible).toBe(true);
});

it('keeps a page and a waiting popup unseen under a fight, its talks and its result', () => {
  const below = [open(screen(pageBase), new Page()), open(screen(popupBase, { hideWhenShowFight: true }))];
  // Tells a closed screen from a hidden one, so that a screen that was closed by mistake cannot
  // pass for one that only waits unseen.
  const state = () => below.map(({ removed, view }) => (removed ? 'closed' : view.visible));
  const fight = open(screen(sceneBase, { ...FIGHT, closeWhenDialogueCreate: false }));
  // The fight survives this through closeWhenDialogueCreate: false. Neither the talk nor the
  // result popup may bring the two screens below back; they return when the fight itself has
  // closed.
  Facade.notify('DIALOGUE_CREATE', fight);
  const result = open(screen(popupBase));
  expect(state()).toEqual([false, false]);
  result.closeHandler();
  fight.closeHandler();
  expect(state()).toEqual([true, true]);
});

it('ends all that a screen and its mediator follow, wherever it hangs', () => {
  const mediator = open(screen(popupBase));
  const record = new Updater();
  const heard = vi.fn();
  // Registers the same handler in five ways, for the mediator and for a new child of its view. It
  // hides the imported function of the same name within this test. The second call, after closing,
  // adds a child to a view that is gone already, and nothing of that may stick either.
  const follow = () => {
    for (const caller of [mediator, mediator.view.addChild(new Sprite())]) {
      record.onUpdate(caller, heard);
      Stage.root.on('shake', caller, heard);
      Facade.addNotify('ON_SHOW', caller, heard);
      DateUtil.onFrame(caller, heard);
      clock.loop(caller, 10, null, heard);
    }
  };
  follow();
  mediator.closeHandler();
  // An answer that comes late may try again.
  follow();
  // Long enough for ten rounds of the 10 ms loop and for frame handlers, if one of them were still
  // alive.
  clock.advance(100);
  expect(heard).not.toHaveBeenCalled();
  // Silence is not enough: the listeners themselves must be gone, since one left behind would keep
  // a closed screen in memory.
  expect([record.hasListener('UPDATE'), Stage.root.hasListener('shake'), Facade.isHeard('ON_SHOW')]).not.toContain(
    true,
  );
});

it('draws what an open screen and its parts show anew after a lost line, each once', () => {
  const mediator = open(screen(popupBase));
  const { view } = mediator;
  // This popup hangs inside the first view but has a mediator of its own, so it can be reached
  // both as a part and as an open screen. It still has to draw only once.
  const page = open(screen(popupBase), view.addChild(new Popup()));
  const [draw, drawPart, drawPage, drawLeft, act] = Array.from({ length: 5 }, () => vi.fn());
  const [record, other] = [new Updater(), new Updater()];
  // The view follows two records with the same handler, yet one reconnection may call draw only
  // once.
  for (const data of [record, other]) data.onUpdate(view, draw);
  record.onUpdate(view.addChild(new Sprite()), drawPart);
  record.onUpdate(page.view, drawPage);
  follow(view, record, drawLeft);
  // Following null lets go of the record followed just before, so drawLeft is expected to stay at
  // zero calls.
  follow(view, null, drawLeft);
  // What a mediator does with news may ask the server, or play something.
  record.onUpdate(mediator, act);
  Facade.notify('RECONNECTED');
  clock.advance(40);
  expect([draw, drawPart, drawPage, drawLeft, act].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1, 0, 0]);
});

it('asks each screen itself to go, so that one may refuse', () => {
  class Stubborn extends AbstractPopupMediator {
    /**
     * Does nothing on purpose. Neither the popup that opens next nor its own closeHandler can then
     * take it away, which shows that both go through this method.
     */
    override removeMediator() {}
  }
  const stubborn = open(Stubborn as any);
  open(screen(popupBase));
  stubborn.closeHandler();
  expect(stubborn.removed).toBe(false);
});

it('removes a screen again that fails while it opens', () => {
  class Broken extends AbstractPopupMediator {
    override onRegister() {
      // The base registers first, so the failure comes when the screen already counts as open and
      // has taken effect on others. All of that has to be undone.
      super.onRegister();
      throw new Error('broken');
    }
  }
  const broken = open(Broken as any, new (class extends Popup {})(true));
  expect([broken.removed, broken.view.destroyed, Facade.getMediators().length]).toEqual([true, true, 0]);
  // What the screen hid while it was opening must be in sight again as well.
  expect(GameData.uiStatus.surfaceFlag.visible).toBe(true);
});

it.each(['view', 'mediator'])('leaves no popup behind whose %s fails and that fails to go, too', (failing) => {
  // Throws only in the part that the current row names, so one class pair serves both rows.
  const failIn = (part: string) => {
    if (part === failing) throw new Error('broken');
  };
  class HalfBuilt extends Popup {
    override createChildren() {
      super.createChildren();
      failIn('view');
    }
    override destroy() {
      // The clean-up fails too. The popup must leave the layer and the mediator list all the same,
      // and the command must still learn through notOpened that its screen did not come.
      throw new Error('half built');
    }
  }
  class HalfBuiltMediator extends AbstractPopupMediator {
    override onRegister() {
      super.onRegister();
      failIn('mediator');
    }
  }
  let isEnded = false;
  class HalfBuiltCmd extends Command {
    override notOpened() {
      isEnded = true;
    }
  }
  // Runs the opening directly, without registering the screen or loading a script, so the failure
  // happens inside run itself.
  popup(HalfBuiltCmd, HalfBuiltMediator, () => new HalfBuilt()).run(new HalfBuiltCmd());
  clock.advance(100);
  expect([app.popupLayer.numChildren, Facade.getMediators(), isEnded]).toEqual([0, [], true]);
});

it('lets go of the lock of a popup that is removed while it opens', () => {
  // Each call leaves a popup in the middle of its opening, holding the lock. Two such popups show
  // that the lock is held for each of them: closing the first does not free what the second still
  // holds.
  const opening = () => {
    const view = new Popup(true);
    const mediator = open(screen(popupBase, { closeOtherPopup: false }), view);
    view.layout();
    return mediator;
  };
  const first = opening();
  const second = opening();
  first.closeHandler();
  expect(GameData.uiStatus.isLocked()).toBe(true);
  second.closeHandler();
  expect(GameData.uiStatus.isLocked()).toBe(false);
  opening();
  // The third popup is left to finish its opening, which gives the lock back without any closing.
  clock.advance(500);
  expect(GameData.uiStatus.isLocked()).toBe(false);
});

it('keeps the ground of an open page until the next one has come, or for good when that never comes', () => {
  // The layout is found by the name of the class below, and var makes its image the bg of the
  // view.
  addLayouts({ PaintedView: node('View', {}, [node('Image', { var: 'bg' })]) });
  class PaintedView extends AbstractFullPopup {}
  const picture = (url: string) => new Texture(new TextureSource(null, 720, 1580), url);
  const answers: Record<string, (texture: Texture | null) => void> = {};
  onTestFinished(() => void vi.restoreAllMocks());
  vi.spyOn(loader, 'load').mockImplementation((url, done) => {
    // Keeps the callback of each load under its url, so the test decides when a picture arrives.
    // Null stands for one that could not be loaded.
    answers[`${url}`] = (texture) => runCallback(done, texture);
  });
  const { bg } = Stage.root.addChild(new PaintedView());
  const seen = ['dawn.jpg', 'noon.jpg', 'lost.jpg'].map((url) => {
    bg.skin = url;
    // Read after the new skin is set but before its picture is there, so it shows what the player
    // sees in between. For noon.jpg that is still dawn.jpg, and for lost.jpg the ground stays
    // noon.jpg before and after.
    const before = bg.source?.url;
    answers[url]!(url === 'lost.jpg' ? null : picture(url));
    return [before, bg.source?.url];
  });
  expect(seen).toEqual([
    [undefined, 'dawn.jpg'],
    ['dawn.jpg', 'noon.jpg'],
    ['noon.jpg', 'noon.jpg'],
  ]);
});

it('stays when the tap that has opened it comes twice, and goes by a tap beside it later', () => {
  const { view } = open(screen(popupBase), new Popup(true));
  view.layout();
  // The tap has the view itself as its target, not a child, which is how a tap beside the popup
  // reaches it.
  const tapBeside = () => {
    const tap = { target: view, stageX: 5, stageY: 5 };
    view.event('mousedown', tap);
    view.event('click', tap);
    return view.destroyed;
  };
  clock.advance(150);
  expect(tapBeside()).toBe(false);
  // The first tap came 150 ms after opening and was ignored as an echo of the tap that opened the
  // popup. This one comes after 650 ms and closes it.
  clock.advance(500);
  expect(tapBeside()).toBe(true);
});

it('closes by no finger that still rests where it has tapped, but by the next tap there', () => {
  const start = phoneTime();
  const begun = clock.now;
  // Ties the phone's time to the test clock, so that both move together when the clock is
  // advanced.
  setSources({ now: () => start + clock.now - begun });
  LastTap.seenAfter = SEEN_AFTER;
  const below = app.surfaceLayer.addChild(new Sprite().size(100, 100));
  let popup: Popup | undefined;
  // Listens once, so that later presses on the same spot cannot open a second popup.
  below.once('click', null, () => {
    popup = open(screen(popupBase)).view;
    popup.layout();
  });
  const press = (ms: number) => {
    pointer.down(1, 1);
    clock.advance(ms);
    pointer.up(1, 1);
    clock.advance(100);
    return popup?.destroyed;
  };
  // The first press opens the popup at 40 ms. The second goes down at 140 ms, only 100 ms after
  // that, and does not close it although the finger lifts at 540 ms: what counts is when it went
  // down. The third goes down at 640 ms and closes it.
  expect([40, 400, 400].map(press)).toEqual([false, false, true]);
});

it('keeps the bars of the main view and the way into the chat right above the topmost page, and below its popups', () => {
  const main = app.popupLayer.addChild(new Sprite());
  app.mainView = main;
  app.enableChat();
  const chat = app.topChatBtn;
  // Leaves out other children of the popup layer, so that only the order of the screens, the main
  // view and the chat button is compared.
  const isScreen = (view: Sprite) => view === main || view === chat || view instanceof AbstractPopup;
  const order = () => app.popupLayer.children.filter(isScreen);
  const stays = { closeOtherPopup: false, closeWhenFullPopup: false };
  const page = open(screen(pageBase, stays), new Page()).view;
  page.layout();
  const question = open(screen(popupBase, stays)).view;
  expect(order()).toEqual([page, main, chat, question]);
  const over = open(screen(pageBase, stays), new Page());
  over.view.layout();
  // The main view and the chat button have moved up over the new page, which leaves the older
  // popup below them. Closing that page has to put them back between the first page and its popup.
  expect(order()).toEqual([page, question, over.view, main, chat]);
  over.closeHandler();
  expect(order()).toEqual([page, main, chat, question]);
});

class LetterCmd extends Command<string> {
  static override readonly module = 'debug';
}
class LostCmd extends Command {
  static override readonly module = 'debug';
  static lost = 0;
  override notOpened() {
    LostCmd.lost++;
  }
}
/**
 * Compared by identity below: a stop of any other Activity object, even one with equal contents,
 * leaves the letter open.
 */
const FESTIVAL = new Activity();
class LetterView extends Popup {
  constructor(readonly letter: string) {
    super();
  }
}
class LetterViewMediator extends AbstractPopupMediator<LetterView, LetterCmd> {
  readonly later: string[] = [];
  override listNotify() {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', ({ data }) => data === FESTIVAL && this.removeMediator(this));
  }
  /**
   * Receives the context of a start that finds this screen open or on its way, instead of a second
   * screen being opened. The letters are kept in the order they came.
   */
  override onStartAgain(letter: string) {
    this.later.push(letter);
  }
}

class NewsViewMediator extends LetterViewMediator {
  /**
   * Lets the news stand beside an answer that is already open, so a test can see both.
   */
  override closeOtherPopup = false;
}

/**
 * Waits for a real timer and not for the engine's clock. Promise steps that are already due run
 * before it, so one call lets a script's arrival or failure take effect.
 */
const settled = () => new Promise((done) => setTimeout(done));

/** Scripts come when the test says so. */
function holdScripts() {
  const waiting: [arrive: () => void, fail: () => void][] = [];
  // Each request for a script adds a pair to waiting: entry 0 lets it arrive, entry 1 makes it
  // fail. The promise stays open until the test calls one of them.
  loader.importModule = () =>
    new Promise((resolve, reject) => waiting.push([() => resolve(null), () => reject('lost')]));
  return waiting;
}

it('tells of a lost script and asks for it again with the next tap; then five quick taps reach one screen', async () => {
  const scripts = holdScripts();
  LetterCmd.start('first');
  clock.advance(320);
  expect(uiCalls.map(({ entry }) => entry)).toEqual(['LoadingView.show']);
  for (let tries = 0; tries < 3; tries++) {
    // Fails the request that is waiting. The next try enters the list only after settled, and
    // after the third failure the loading view goes and an alert tells the player.
    scripts.shift()![1]();
    await settled();
  }
  expect(uiCalls.map(({ entry }) => entry)).toEqual(['LoadingView.show', 'LoadingView.hide', 'TipsView.showAlert']);

  for (let taps = 0; taps < 5; taps++) LetterCmd.start(`${taps}`);
  // Five quick starts share one request. The first will open the screen; the others are passed on
  // to it through onStartAgain.
  expect(scripts).toHaveLength(1);
  registerScreens([popup(LetterCmd, LetterViewMediator, (letter) => new LetterView(letter))]);
  scripts[0][0]();
  // The script is here, but its promise has not been handled yet, so nothing can have opened
  // before settled has run.
  expect(Facade.getMediators()).toHaveLength(0);
  await settled();
  const [letter, ...more] = Facade.getMediators() as LetterViewMediator[];
  expect([letter.view.letter, letter.later, more]).toEqual(['0', ['1', '2', '3', '4'], []]);
});

class NewsCmd extends LetterCmd {
  /**
   * A script name of its own gives this command a request separate from that of AnswerCmd, so the
   * two can arrive in either order.
   */
  override get script() {
    return 'news';
  }
}
class AnswerCmd extends LetterCmd {
  override get script() {
    return 'answer';
  }
}

it('brings unseen what nobody has asked for, and shows it in its turn, after what the player has asked for', async () => {
  registerScreens([
    popup(NewsCmd, NewsViewMediator, (letter) => new LetterView(letter)),
    popup(AnswerCmd, LetterViewMediator, (letter) => new LetterView(letter)),
  ]);
  const letters = () => Facade.getMediators().map(({ command }) => command!.context);
  const scripts = holdScripts();
  const turn = vi.fn();
  // With a second argument, an offered screen does not show itself: turn receives a function that
  // opens it when the time has come.
  Command.offer(() => NewsCmd.start('news'), turn);
  clock.advance(2000);
  // Two seconds of waiting show no loading view, since the player has not asked for anything.
  expect(uiCalls).toEqual([]);
  AnswerCmd.start('answer');
  scripts[0]![0]();
  await settled();
  clock.advance(200);
  // The news has arrived first, but an answer that the player asked for is still on its way, so
  // its turn is held back.
  expect(turn).not.toHaveBeenCalled();
  scripts[1]![0]();
  await settled();
  clock.advance(200);
  expect(letters()).toEqual(['answer']);
  turn.mock.calls[0]![0]();
  expect(letters()).toEqual(['answer', 'news']);
});

it.each([
  ['a card that only tells something', true, true],
  ['what can take or choose something', false, false],
])('closes %s by a tap that comes before the player has seen it: %s', async (_, celebrates, closes) => {
  // Celebrates is set on the view as it is made, before the mediator is registered. Such a card
  // may go with an early tap, while a view that could take or choose something must first have
  // been in sight for a while.
  registerScreens([
    popup(NewsCmd, NewsViewMediator, (letter) => Object.assign(new LetterView(letter), { celebrates })),
  ]);
  Command.offer(() => NewsCmd.start('news'));
  await settled();
  clock.advance(200);
  const [news] = Facade.getMediators();
  const tapBeside = () => {
    pointer.down(1, 1);
    pointer.up(1, 1);
  };
  tapBeside();
  expect(news!.removed).toBe(closes);
  clock.advance(3000);
  tapBeside();
  expect(news!.removed).toBe(true);
});

it('waits for the pictures that are asked for late, too, and takes no tap before', () => {
  onTestFinished(() => void vi.restoreAllMocks());
  let missing = ['wheel'];
  vi.spyOn(loader, 'awaitedBy').mockImplementation(() => missing);
  const load = vi.spyOn(loader, 'load').mockImplementation(() => {});
  const arrive = (next: string[]) => {
    // The list changes before the callback runs, because the view asks again what is missing when
    // a picture arrives. After wheel it finds awards, so it stays transparent and takes no tap;
    // only an empty list brings it into sight.
    missing = next;
    (load.mock.lastCall![1] as () => void)();
  };
  const { view } = open(screen(popupBase), Object.assign(new Popup(), { celebrates: true, easing: true }));
  view.show();
  clock.advance(20);
  arrive(['awards']);
  expect([view.alpha, view.mouseEnabled]).toEqual([0, false]);
  arrive([]);
  expect([view.alpha, view.mouseEnabled]).toEqual([1, true]);
});

it('keeps what nobody has asked for off the stage while its pictures are on their way', async () => {
  onTestFinished(() => void vi.restoreAllMocks());
  const awaited = vi.spyOn(loader, 'awaitedBy').mockReturnValue(['mound']);
  Command.offer(() => LetterCmd.start('by itself'));
  await settled();
  clock.advance(9000);
  // After nine seconds of waiting there must be no mediator, no popup and no lock, so that the
  // game goes on undisturbed by something nobody knows of.
  expect([Facade.getMediators(), GameApp.getInstance().hasPopup, GameData.uiStatus.isLocked()]).toEqual([
    [],
    false,
    false,
  ]);
  awaited.mockReturnValue([]);
  clock.advance(100);
  expect(Facade.getMediators()).toHaveLength(1);
});

it.each(['load', 'awaitedBy'] as const)('opens it without a picture that never comes: %s', async (way) => {
  onTestFinished(() => void vi.restoreAllMocks());
  if (way === 'load') vi.spyOn(loader, way).mockImplementation(() => {});
  else vi.spyOn(loader, way).mockReturnValue(['mound']);
  Command.offer(() => LetterCmd.start('by itself'));
  await settled();
  expect(Facade.getMediators()).toHaveLength(0);
  // The case before still holds its popup back after 9 seconds, but the waiting has an end. By
  // 20.1 seconds it opens, whether the load never answers or the picture is still reported as
  // missing.
  clock.advance(20_100);
  expect(Facade.getMediators()).toHaveLength(1);
});

it('keeps no popup whose turn never came', async () => {
  // Spying on initChildren records each view as it is built, so even those that never reach the
  // stage can be looked at.
  const make = vi.spyOn(LetterView.prototype, 'initChildren');
  onTestFinished(() => make.mockRestore());
  for (const letter of ['one', 'two']) {
    Command.offer(
      () => LetterCmd.start(letter),
      () => {},
    );
    await settled();
    clock.advance(200);
  }
  // The second offer has taken the place of the first, whose view is destroyed. The second is
  // still waiting for its turn and therefore lives.
  expect(make.mock.contexts.map((view) => (view as LetterView).destroyed)).toEqual([true, false]);
});

it('opens nothing that was asked for before the logout', async () => {
  LetterCmd.start('late');
  Facade.notify('LOGOUT');
  await settled();
  expect(Facade.getMediators()).toHaveLength(0);
});

it('opens nothing for which it is too late once it has been loaded', async () => {
  let isOn = true;
  // The condition holds when the command starts and is asked again after loading, when it has
  // turned false, so the screen is dropped.
  Command.startIf(
    () => isOn,
    () => LetterCmd.start('late'),
  );
  isOn = false;
  await settled();
  expect(Facade.getMediators()).toHaveLength(0);
});

it.each([
  ['an activity stops', () => Facade.notify('ACTIVITY_STOP', FESTIVAL), 0],
  ['another activity stops', () => Facade.notify('ACTIVITY_STOP', new Activity()), 1],
  ['the player leaves the scene', () => Facade.notify('PVE_SCENE_LEFT'), 0],
])('leaves open what was on its way when %s only if that would not have closed it', async (_, happens, left) => {
  LetterCmd.start('late');
  // Happens while the screen is still loading and has no registered mediator to hear it. What
  // counts is whether its mediator would have closed itself: only a stop of FESTIVAL does that,
  // not one of another activity.
  happens();
  await settled();
  expect(Facade.getMediators()).toHaveLength(left);
});

it('shows a screen that the player asks for again, but closes nothing over one that the game brings up to date', async () => {
  LetterCmd.start('first');
  await settled();
  const above = open(screen(popupBase, { closeOtherPopup: false }));
  Command.offer(() => LetterCmd.start('by itself'));
  await settled();
  expect(above.removed).toBe(false);
  Facade.notify('RECONNECTED');
  // A start that follows a reconnection counts as the game refreshing what is open, so the popup
  // above stays.
  LetterCmd.start('up to date');
  await settled();
  expect(above.removed).toBe(false);
  // A finger going down marks the next start as the player's own wish, and now the screen comes to
  // the front by closing what covers it.
  pointer.down(1, 1);
  LetterCmd.start('asked for');
  await settled();
  expect(above.removed).toBe(true);
});

it('leaves a fight and its result to the player when a page below is asked for', () => {
  const below = open(screen(pageBase));
  // These flags keep the popup open under the fight and the result, so that it is still there for
  // comeBack to close. The result, opened after the fight, has to stay.
  const since = open(screen(popupBase, { closeWhenPopup: false, staysUnderFight: true, hideWhenShowFight: true }));
  open(screen(sceneBase, { ...FIGHT, closeWhenNavigateSelect: false }));
  const result = open(screen(popupBase));
  below.comeBack();
  expect([since.removed, result.removed]).toEqual([true, false]);
});

it('goes on at once when a command has no screen', async () => {
  LostCmd.start();
  await settled();
  expect(LostCmd.lost).toBe(1);
});

const HALL = 4711;
addLayouts({ HallView: tabFrame() });
class HallView extends AbstractFullTabPopup {
  get featureId() {
    return HALL;
  }
}
class HallMediator extends AbstractFullTabPopupMediator<HallView> {
  override hideNavigator = false;
  protected override get pageContext() {
    return 'hero';
  }
}
/**
 * Eight ids from 471101 to 471115 in steps of two. One page factory serves them all and takes the
 * name from the hall's pageContext.
 */
const TABS = Array.from({ length: 8 }, (_, i) => HALL * 100 + 1 + i * 2);
registerScreens([page(TABS, (name: string) => new PlainMediator(Object.assign(new Popup(), { name })))]);

/**
 * Sets up the features, then opens a hall over them. Only the first openTabs are open, and the
 * orders fall from 8, so the last open tab is shown first: with three open, tabs[2] has order 6
 * and leads.
 */
function openHall(openTabs: number, first: Feature | null = null, View = HallView, ids = TABS) {
  const tabs = ids.map((id) => GameData.featureData.getFeature(id));
  tabs.forEach((tab, i) => {
    tab.open = i < openTabs;
    tab.order = 8 - i;
  });
  // Gets a copy, so that sorting the children cannot change the order of the array by which the
  // tests pick tabs.
  GameData.featureData.getFeature(HALL).setChildren([...tabs]);
  const view = app.popupLayer.addChild(new View(first));
  const hall = new HallMediator(view);
  Facade.registerMediator(hall);
  return { view, hall, tabs };
}

it.each([
  [8, 6 * 88 + 5 * 12, true],
  [3, 3 * 88 + 2 * 12, false],
  [0, 0, false],
])('shows %i tabs and the page of the first one', (count, width, scrolls) => {
  // Feature 1 is not a tab of this hall, so the hall falls back to its first tab, or to no page
  // when none is open.
  const { view, hall, tabs } = openHall(count, GameData.featureData.getFeature(1));
  expect(view.tabList.array).toHaveLength(count);
  // A tab is 88 wide with gaps of 12. Three take 288 and fit; eight are cut to the width of six,
  // 588, and scroll.
  expect([view.tabList.width, !!view.tabList.hScrollBar]).toEqual([width, scrolls]);
  expect(view.currentFeature).toBe(count ? tabs[count - 1] : null);
  expect(!!hall.current).toBe(count > 0);
});

it('takes wide tabs in an order of its own, and scrolls to the chosen one', () => {
  class WideHall extends HallView {
    override createChildren() {
      super.createChildren();
      this.tabList.itemRender = FeatureWith_128;
    }
    override sortFeature(tabs: Feature[]) {
      return tabs.sort((a, b) => a.id - b.id);
    }
  }
  expect(openHall(4, null, WideHall).view.tabList.width).toBe(4 * 128 + 3 * 12);
  const { view, hall, tabs } = openHall(8, GameData.featureData.getFeature(TABS[7]), WideHall);
  const isWhole = (tab: Feature) => {
    // The place of the tab within the visible part of the list. A tab that is not found gives NaN,
    // which fails both comparisons and so counts as not whole.
    const left = (view.getFeatureTab(view.tabList, tab.id)?.x ?? Number.NaN) - view.tabList.hScrollBar!.value;
    return left >= 0 && left + 128 <= view.tabList.width;
  };
  expect(view.tabList.array).toEqual(tabs);
  expect([isWhole(tabs[0]), isWhole(tabs[7])]).toEqual([false, true]);
  hall.onFeatureSelected(tabs[0]);
  clock.advance(300);
  expect([isWhole(tabs[0]), isWhole(tabs[7])]).toEqual([true, false]);
});

it('builds its first page after its first picture when it has taken long itself', async () => {
  let worked = 0;
  // Each reading moves the stopwatch on by 40, so building the hall seems slow. Its first page is
  // then left for after the next frame instead of being built along with it.
  setSources({ stopwatch: () => (worked += 40) });
  const { hall } = openHall(2);
  expect(hall.current).toBeNull();
  clock.advance(20);
  await settled();
  expect(hall.current).toBeTruthy();
});

it('keeps its page until the script of the next is here, and asks again for one that was lost', async () => {
  const LATE = HALL * 100 + 99;
  scriptOf[LATE] = 'late';
  const scripts = holdScripts();
  // The first tab is passed in explicitly, because by order the hall would otherwise start on the
  // late one.
  const { view, hall, tabs } = openHall(2, GameData.featureData.getFeature(TABS[0]), HallView, [TABS[0], LATE]);
  const first = hall.current;
  hall.onFeatureSelected(tabs[1]);
  // The tab already counts as having a page, since its script is known, but the old page stays
  // until the new one can be built. Only after three failures is the hall left empty, and then the
  // player is told.
  expect([hall.hasPage(tabs[1]), hall.current]).toEqual([true, first]);
  for (let tries = 0; tries < 3; tries++) {
    scripts.shift()![1]();
    await settled();
  }
  expect([hall.current, uiCalls.at(-1)?.entry]).toEqual([null, 'TipsView.showAlert']);

  hall.onFeatureSelected(tabs[1]);
  registerScreens([page(LATE, (name: string) => new PlainMediator(Object.assign(new Popup(), { name })))]);
  scripts[0][0]();
  await settled();
  expect(view.infoView.children.map(({ name }) => name)).toEqual(['hero']);
});

it('changes the page alone, and closes it with the screen around it', () => {
  const below = open(screen(popupBase, { closeWhenPopup: false, closeWhenFullPopup: false }));
  const { view, hall, tabs } = openHall(3);
  const first = hall.current!;
  // With three tabs open, tabs[2] is the one already shown. Choosing it again must keep the same
  // page and not build a new one.
  Dispatcher.dispatch(view.tabList, 'FEATURE_SELECTED', tabs[2]);
  expect(hall.current).toBe(first);
  Dispatcher.dispatch(view.infoView, 'FEATURE_SELECTED', GameData.featureData.getFeature(1));
  Dispatcher.dispatch(view.tabList, 'FEATURE_SELECTED', tabs[0]);
  expect([first.removed, tabs[0].hasFlag(1), tabs[2].hasFlag(1)]).toEqual([true, true, false]);

  const page = hall.current as PlainMediator;
  open(screen(popupBase, { closeOtherPopup: false }));
  Facade.notify('SCENE_CLEAN', [null, false, false]);
  expect([below.removed, hall.removed, page.removed]).toEqual([true, true, true]);
});

it('lets a page hide and close nothing that its screen leaves alone', () => {
  const { hall } = openHall(2);
  expect(GameData.uiStatus.navigatorFlag.visible).toBe(true);
  // The popup closes neither the hall nor the page in it, and the page does not hide the bar that
  // the hall has left in sight.
  open(screen(popupBase));
  expect([hall.removed, hall.current!.removed]).toEqual([false, false]);
});

it('leaves the screens behind the navigation bar when another of its buttons is tapped', () => {
  const main = app.popupLayer.addChild(new Sprite());
  app.mainView = main;
  const partners = open(screen(sceneBase), new Page());
  const locked = GameData.featureData.getFeature(1005);
  Dispatcher.dispatch(main, 'OPEN_FEATURE', locked);
  // A locked feature opens nothing, so the tap must not close the scene either. Once the feature
  // is open, the same tap does.
  expect(partners.removed).toBe(false);
  locked.open = true;
  Dispatcher.dispatch(main, 'OPEN_FEATURE', locked);
  expect(partners.removed).toBe(true);
});

it('gives the back key to the topmost window that can close', () => {
  const stays = { closeOtherPopup: false };
  const closable = open(screen(popupBase, stays));
  closable.view.closeBtn = new Button();
  const leaving = open(screen(popupBase, stays));
  leaving.view.closeBtn = new Button();
  // The topmost popup has no close button, and this one, though it has one, has been given to
  // checkCoverLayer. The back key passes over both and closes the lowest.
  app.checkCoverLayer(leaving.view);
  open(screen(popupBase, stays));
  Stage.root.event('escape');
  expect([leaving.removed, closable.removed]).toEqual([false, true]);
});
