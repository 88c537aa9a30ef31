import { type Mediator, type NoticeName, type Notifications, ScreenPart } from '@/core/mvc';
import type { RoleData } from '@/model/meta/look/RoleData';

/** The mediator of a screen in which the player's role walks. */
export interface HeroScreen extends Mediator {
  readonly hero: RoleData | null;
  /** Another scene is on its way. Until it shows, this one stays as a picture. */
  readonly hasLeft: boolean;
  readonly isGone: boolean;
  /** The hero takes no orders until all who hold him have let go. */
  hold(part: ScreenPart): void;
  free(part: ScreenPart): void;
}

/** One trade of such a screen. While it holds the hero he takes no orders. */
export abstract class HeroPart<M extends HeroScreen> extends ScreenPart<M> {
  /** The player's role as it stands there. */
  protected get hero(): M['hero'] {
    return this.screen.hero;
  }

  /** Fights, dialogues and answers may end after the player has left. */
  protected get isGone(): boolean {
    return this.screen.isGone;
  }

  protected hold(): void {
    this.screen.hold(this);
  }

  protected free(): void {
    this.screen.free(this);
  }

  /** Listens for as long as the player is there. */
  protected hear<N extends NoticeName>(name: N, handler: (data: Notifications[N]) => void): void {
    this.onNotify(name, ({ data }) => this.screen.hasLeft || handler(data));
  }
}
