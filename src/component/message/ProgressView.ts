import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { type Callback, Ease, type Sprite, Tween, View } from '@/engine';
import { GameApp } from '@/view';
import { runSafely } from '../dialog/runSafely';
import { workBand } from './bands';
import type layout from './ProgressView.layout';

const BUSY = '進行中';

export interface ProgressView extends Named<typeof layout> {}

/** How far the player is with gathering or opening something. It ends without a result when he does something else. */
export class ProgressView extends View {
  private static instance: ProgressView | null = null;

  /** `ms` as the caller wants it, already at the game's rate. `action`: an id of the sheet of ways to gather. */
  static show(ms: number, done: Callback, parent: Sprite | null = null, action = 0): void {
    ProgressView.stop();
    const view = (parent ?? GameApp.getInstance().surfaceLayer).addChild(new ProgressView());
    ProgressView.instance = view;
    view.nameLabel.text = GameConfig.getCollectActionTemplate(action)?.name || BUSY;
    Tween.to(view.bar, { value: 1 }, ms, Ease.linear, () => {
      ProgressView.stop();
      runSafely(done);
    });
  }

  /** It may have gone with the scene in which it stood. */
  static isShown(): boolean {
    return ProgressView.instance?.destroyed === false;
  }

  static stop(): void {
    ProgressView.instance?.destroy();
    ProgressView.instance = null;
  }

  private constructor() {
    super();
    this.createView('ProgressView');
    this.mouseEnabled = false;
    this.place();
    Facade.addNotify('RESIZE', this, this.place);
  }

  private place(): void {
    this.pos((ClientConfig.width - this.width) / 2, workBand());
  }
}
