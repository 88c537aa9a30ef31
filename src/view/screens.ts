import { Command, Facade, type Mediator, type NoticeOf } from '@/core/mvc';
import { EventNode, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { VipCmd } from '@/modules/common/commands';
import type { AbstractPopupMediator } from './AbstractPopupMediator';
import { GameApp } from './GameApp';
import type { ScreenFlags } from './screenFlags';

type Screen = AbstractPopupMediator<Sprite>;

/** Raised when the first screen with the flag opens, and when the last one has gone. */
const HOLDS: [flag: keyof ScreenFlags, begin: NoticeOf, end: NoticeOf][] = [
  ['lockMazePoint', 'MAZE_LOCK_POINT', 'MAZE_UNLOCK_POINT'],
  ['lockPvePoint', 'LOCK_PVE_POINT', 'UNLOCK_PVE_POINT'],
  ['hideInn', 'HIDE_INN', 'SHOW_INN'],
];

/** After these some screens close, also one that was still on its way. */
const ENDS = ['FIGHT_END', 'FIGHT_ENDED', 'ACTIVITY_STOP', 'AREA_ACTIVITY_STOP', 'REGION_ACTIVITY_STOP'] as const;

declare module '@/core/mvc' {
  interface Notifications {
    SCENE_CLEAN: [sender: Screen | null, closesScenes: boolean, screenLoading: boolean];
    HIDE_INN: undefined;
    SHOW_INN: undefined;
    LOCK_PVE_POINT: undefined;
    UNLOCK_PVE_POINT: undefined;
    MAZE_LOCK_POINT: undefined;
    MAZE_UNLOCK_POINT: undefined;
  }
}

/** Which of the open screens close and hide each other. The rules are the screens' own flags. */
class Screens {
  private readonly hidden = new WeakSet<Screen>();
  private fightShows = false;
  /** After a lost line the open screens ask for what has changed. Until the player taps, he has asked for nothing himself. */
  private isResuming = false;

  /** Hears what the screens can't tell by opening. */
  listen(): void {
    this.fightShows = this.isResuming = false;
    Facade.addNotify('RECONNECTED', this, () => (this.isResuming = true));
    Stage.root.on('mousedown', this, () => (this.isResuming = false));
    const closeOthers = (flag: 'closeWhenDramaCreate' | 'closeWhenDialogueCreate') => (notice: { data: Mediator }) =>
      this.close((other) => other !== notice.data && other[flag] && !this.isUnderFight(other));
    Facade.addNotify('DRAMA_CREATE', this, closeOthers('closeWhenDramaCreate'));
    Facade.addNotify('DIALOGUE_CREATE', this, closeOthers('closeWhenDialogueCreate'));
    // One that plays inside a scene lies under all that is open.
    Facade.addNotify('SHOW_FIGHT', this, ({ data: record }) => this.showFight(!record?.container));
    Facade.addNotify('HIDE_FIGHT', this, () => this.showFight(false));
    Facade.addNotify('SCENE_CLEAN', this, ({ data: [sender, closesScenes] }) =>
      this.close(
        (other) =>
          other !== sender &&
          !isSpared(other, sender) &&
          (closesScenes || !this.isUnderFight(other)) &&
          (this.isScene(other) ? closesScenes : other.closeWhenClean),
      ),
    );
    // What was asked for in one scene has nothing to do in the next.
    const isOfScene = (screen: Screen) => screen.closeWhenClean && !this.isScene(screen);
    for (const way of ['PVE_SCENE_LEFT', 'MAZE_SCENE_LEFT'] as const) {
      Facade.addNotify(way, this, () => tellComing((screen) => isScreen(screen) && this.close(isOfScene, [screen])));
    }
    for (const end of ENDS) {
      Facade.addNotify(end, this, (notice: unknown) =>
        tellComing((screen) => {
          for (const owner of [screen, ...screen.parts]) EventNode.eventFor(owner, end, notice);
        }),
      );
    }
    Facade.mediatorRemoved = (mediator) => {
      if (isScreen(mediator)) this.arrange();
    };
  }

  opened(screen: Screen): void {
    if (!this.containerOf(screen)) this.closeOthers(screen);
    for (const [flag, begin] of HOLDS) if (screen[flag]) Facade.notify(begin);
    this.arrange();
  }

  /** Whether an open screen has the flag: for those that no area of the main view stands for. */
  isAny(flag: keyof ScreenFlags): boolean {
    return this.all.some((screen) => screen[flag]);
  }

  /** Takes back what the screen holds, unless another one still holds it. */
  release(screen: Screen): void {
    for (const [flag, , end] of HOLDS) if (screen[flag] && !this.isAny(flag)) Facade.notify(end);
  }

  /** The screen that a page lies in. Null for a screen of its own. */
  containerOf(screen: Screen): Screen | null {
    for (let node = screen.viewComponent.parent; node; node = node.parent) {
      const container = this.all.find((other) => other !== screen && other.viewComponent === node);
      if (container) return container;
    }
    return null;
  }

  /** Another popup is open above it, and shows in its place. */
  waitsForPopup(screen: Screen): boolean {
    if (!screen.hideWhenPopup) return false;
    const { all } = this;
    const above = all.slice(all.indexOf(screen) + 1);
    return above.some((other) => GameApp.getInstance().isPopup(other.viewComponent));
  }

  /**
   * A page that leaves the navigation bar to the player lies over it. A scene stays there, whatever it hides, and the world map
   * may even have opened later.
   */
  liesUnderBar(screen: Screen): boolean {
    const { all } = this;
    const app = GameApp.getInstance();
    const isGround = !this.containerOf(screen) && !app.isPopup(screen.viewComponent);
    const above = isGround ? all.filter((other) => !this.isUnderFight(other)) : all.slice(all.indexOf(screen) + 1);
    const isPage = (other: Screen) => other.isFullPopup && (!other.hideNavigator || other.leavesScene);
    return above.some((other) => isPage(other) && app.isPopup(other.viewComponent));
  }

  /** Closes what the player has opened since, as a button of the navigation bar does. A fight over it goes on, with its result. */
  closeSince(screen: Screen): void {
    const since = this.all.slice(this.all.indexOf(screen) + 1);
    const isUnderFight = this.isUnderFight(screen);
    this.close(
      (other) => since.includes(other) && other.closeWhenNavigateSelect && this.isUnderFight(other) === isUnderFight,
    );
  }

  /** The player asks for a screen that is open: he gets to see it. */
  comeBack(screen: Screen): void {
    if (!this.isResuming) this.closeSince(screen);
  }

  closePages(container: Screen): void {
    for (const page of this.all) {
      if (page !== container && container.viewComponent.contains(page.viewComponent)) page.removeMediator(page);
    }
  }

  private get all(): Screen[] {
    return Facade.getMediators().filter(isScreen);
  }

  /** Scenes give way to the next one alone: a fight lies over them, and leads back. */
  private closeOthers(screen: Screen): void {
    const isScene = this.isScene(screen);
    this.close(
      (other) =>
        other !== screen &&
        !isSpared(other, screen) &&
        ((isScene && screen.closeOtherScene) || !this.isUnderFight(other)) &&
        ((screen.closeOtherPopup && other.closeWhenPopup) ||
          (screen.isFullPopup && (other.closeWhenFullPopup || wouldHideBar(other, screen))) ||
          (isScene && other.closeWhenScene && !this.isScene(other))),
    );
    const { closeOtherScene, command } = screen;
    if (isScene) Facade.notify('SCENE_CLEAN', [screen, closeOtherScene, command?.screenLoading() ?? false]);
  }

  /** Asks each one itself, since some may refuse. Pages go with the screen that they lie in. */
  private close(isMeant: (screen: Screen) => boolean, among = this.all): void {
    for (const screen of among) {
      if (!screen.removed && !this.containerOf(screen) && isMeant(screen)) screen.removeMediator(screen);
    }
  }

  private showFight(shows: boolean): void {
    this.fightShows = shows;
    this.arrange();
  }

  /** Shows everything as the open screens want it now. */
  private arrange(): void {
    const { uiStatus } = GameData;
    const couldUse = uiStatus.hideItemUseFlag.visible;
    uiStatus.refresh();
    if (!couldUse && uiStatus.hideItemUseFlag.visible) Facade.notify('ITEM_USE_VIEW_CHECK');
    this.hideAndShow();
    GameApp.getInstance().checkCoverLayer();
  }

  private hideAndShow(): void {
    const own = this.all.filter((screen) => !this.containerOf(screen));
    const isVipOpen = own.some(({ command }) => command instanceof VipCmd);
    for (const screen of own) {
      const hides =
        (screen.hideWhenShowFight && this.fightShows) ||
        this.isUnderFight(screen) ||
        (screen.hideWhenShowVip && isVipOpen && !(screen.command instanceof VipCmd)) ||
        this.waitsForPopup(screen);
      if (hides === this.hidden.has(screen)) continue;
      if (hides) this.hidden.add(screen);
      else this.hidden.delete(screen);
      screen.setVisible(!hides);
    }
  }

  /** It was open when a fight took the scene's place, and is there again afterwards. */
  private isUnderFight(screen: Screen): boolean {
    const waits = screen.hideWhenShowFight || (screen.staysUnderFight && !screen.closeWhenPopup);
    if (!waits || this.isScene(screen)) return false;
    const { all } = this;
    return all.slice(all.indexOf(screen) + 1).some((other) => other.changeSceneCount);
  }

  private isScene(screen: Screen): boolean {
    return GameApp.getInstance().isScene(screen.viewComponent);
  }
}

function tellComing(tell: (screen: Mediator) => void): void {
  for (const { missed } of [...Command.opening, ...Command.postponed]) missed.push(tell);
}

/** The only way on from a page of the navigation bar is that bar, however the player came there. */
const wouldHideBar = (screen: Screen, page: Screen) =>
  !page.hideNavigator && screen.hideNavigator && screen.closeWhenNavigateSelect;

/** The player has asked for it together with the one that opens. */
function isSpared({ viewComponent }: Screen, by: Screen | null): boolean {
  const { featureId } = viewComponent as { featureId?: number };
  return !!featureId && !!by?.closeExcepts?.includes(featureId);
}

/** The screens' own class can't be asked here: it needs this file. */
const isScreen = (mediator: Mediator): mediator is Screen => 'closeOtherPopup' in mediator;

export const screens = new Screens();
