import { type NoticeName, type Notifications, ScreenPart } from '@/core/mvc';
import type { RoleData } from '@/model/meta/look/RoleData';
import type { PveSceneViewMediator } from './PveSceneViewMediator';

/** One trade of the scene. While it holds the hero he takes no orders. */
export abstract class ScenePart extends ScreenPart<PveSceneViewMediator> {
  /** The player's role as it stands in the scene. */
  protected get hero(): RoleData | null {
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

  /** The hero does one thing at a time, and this is its next step. */
  protected after(ms: number, step: () => void): void {
    this.screen.after(ms, step);
  }

  /** Listens for as long as the player is in this scene. */
  protected hear<N extends NoticeName>(name: N, handler: (data: Notifications[N]) => void): void {
    this.onNotify(name, ({ data }) => this.screen.hasLeft || handler(data));
  }
}
