import { type Command, Mediator, type Notice } from '@/core/mvc';
import { type AlertContext, AlertView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { drawFollowed } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { popupFlags, type ScreenFlags } from './screenFlags';
import { screens } from './screens';

/** The flags lie on the prototypes, so that what a class sets itself can be told from what it has inherited. */
const FlaggedMediator = Mediator as abstract new (view: Sprite, command?: Command) => Mediator & ScreenFlags;

/**
 * Drives a popup; base of the mediators of all other screens, too.
 *
 *     export class MailViewMediator extends AbstractPopupMediator<MailView> {
 *       override onRegister() {
 *         super.onRegister();
 *         this.view.takeBtn.on('click', this, this.onTake);
 *       }
 *     }
 *
 * One that reads `this.command.context` names its command, too: `AbstractPopupMediator<MailMsgView, MailMsgCmd>`.
 */
export abstract class AbstractPopupMediator<
  V extends Sprite = Sprite,
  K extends Command | undefined = Command | undefined,
> extends FlaggedMediator {
  /** What has opened the screen. A page inside another screen has none. */
  declare readonly command: K;
  /** One that covers the whole stage also closes what has `closeWhenFullPopup`. */
  readonly isFullPopup: boolean = false;
  /** Screens of these features stay open when this one closes the others. */
  closeExcepts: readonly number[] = [];

  constructor(
    override readonly viewComponent: V,
    command?: K,
  ) {
    super(viewComponent, command);
  }

  get view(): V {
    return this.viewComponent;
  }

  /** Here the flags take effect, so a subclass may still change one before it calls this. The view is laid out, too. */
  override onRegister(): void {
    this.preLoadAssets();
    this.viewComponent.on('CLOSE', this, this.closeHandler);
    super.onRegister();
    screens.opened(this);
    this.layOut();
    DateUtil.onDaily(this, this.onNewDay);
  }

  /** Call the base first. */
  override listNotify(): void {
    super.listNotify();
    this.onNotify('RECONNECTED', this.onReconnected);
    // After a refusal it shows again what the server holds.
    for (const news of ['RECONNECTED', 'CHOICES_CHANGED', 'REQUEST_REFUSED'] as const)
      this.onNotify(news, this.drawSoon);
    this.onNotify('NAVIGATE_CLICK', this.onNavigateClick);
    this.onNotify('SHOW_FIGHT', this.notifyShowFight);
    this.onNotify('RESIZE', this.layOut);
  }

  override onRemoveNotify(): void {
    screens.release(this);
  }

  /** Call the base last. */
  override onRemove(): void {
    screens.closePages(this);
    super.onRemove();
  }

  /** The player wants to leave. An override that doesn't call the base keeps the screen open. */
  closeHandler(_event?: unknown): void {
    this.removeMediator(this);
    if (this.showSceneWhenClose) GameData.featureData.selectGround();
  }

  /**
   * What he has opened since closes, as for a button of the navigation bar. A screen that the game starts again by itself says
   * here when.
   */
  override comeBack(_context?: unknown): void {
    screens.comeBack(this);
  }

  /** Its command was started while it is open. Frames switch their tab or hero here. */
  override onStartAgain(_context: NonNullable<K>['context']): void {}

  /** The connection was lost and is there again. */
  onReconnected(_notice: Notice<'RECONNECTED'>): void {}

  /**
   * Midnight. What the view and its parts follow is drawn anew by itself; an override asks again for what the server tells only
   * when it is asked.
   */
  onNewDay(): void {
    this.drawSoon();
  }

  /** `data` is the feature id of the tapped button. */
  onNavigateClick(_notice: Notice<'NAVIGATE_CLICK'>): void {
    if (this.closeWhenNavigateSelect && !screens.containerOf(this)) this.removeMediator(this);
  }

  notifyShowFight(_notice: Notice<'SHOW_FIGHT'>): void {}

  /** Asks something that is settled once this screen has gone: the question goes with it. */
  protected askHere(question: AlertContext): void {
    question.until = () => this.removed;
    AlertView.confirm(question);
  }

  /** Hides the screen for a while. It stays open. */
  setVisible(visible: boolean): void {
    this.viewComponent.visible = visible;
  }

  /** Begin loading here what the screen will show soon. */
  preLoadAssets(): void {}

  /** Pictures that have to be here before a tab opens. */
  getUIUrl(_featureId?: number): string | string[] | null {
    return null;
  }

  /**
   * A page inside another screen hides only what its own class says: the screen around it has settled the rest. One that waits
   * unseen under others leaves it to them, and so does one that lies under a page of the navigation bar.
   */
  override hides(flag: string): boolean {
    const isOwn = Object.hasOwn(this, flag) || !screens.containerOf(this);
    return super.hides(flag) && isOwn && !screens.waitsForPopup(this) && !screens.liesUnderBar(this);
  }

  /** Who sees the screen needs no reminder of it today, nor when a day begins meanwhile. `recount` counts its red dot. */
  protected endReminder(name: string, recount: () => void): void {
    const end = () => {
      GameData.setLocalTipTime(name);
      recount();
    };
    DateUtil.onDaily(this, end);
    end();
  }

  /** Later, since some screens close with what has gone meanwhile. */
  private drawSoon(): void {
    this.view.callLater(this, this.drawAnew);
  }

  /** A page is drawn with the screen around it. */
  private drawAnew(): void {
    if (!screens.containerOf(this)) drawFollowed(this.view);
  }

  private layOut(): void {
    (this.viewComponent as { layout?(): void }).layout?.();
  }
}

Object.assign(AbstractPopupMediator.prototype, popupFlags);
