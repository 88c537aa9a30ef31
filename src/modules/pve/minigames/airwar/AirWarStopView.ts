import { StartCountDown } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import { AbstractPopup, GameApp } from '@/view';
import type layout from './AirWarStopView.layout';

export interface AirWarStopView extends Omit<Named<typeof layout>, 'bg' | 'backBtn'> {}

/** A pause. Whoever goes on is counted back in, and "GAME_CONTINUE" is raised then. */
export class AirWarStopView extends AbstractPopup {
  private readonly count = new StartCountDown();
  private isCounting = false;

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.backBtn.on('click', this, this.goOn);
    this.addChild(this.count).pos(this.width / 2, this.height / 2);
  }

  /** Only its own buttons lead out of it. */
  override onClose(): void {}

  override onEscape(): boolean {
    this.goOn();
    return true;
  }

  private goOn(): void {
    if (this.isCounting) return;
    this.isCounting = true;
    this.bg.visible = false;
    this.modalAlpha = 0;
    GameApp.getInstance().checkCoverLayer();
    this.count.start(() => Dispatcher.dispatch(this, 'GAME_CONTINUE'));
  }
}
