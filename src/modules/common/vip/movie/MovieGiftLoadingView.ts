import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher, Image } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './MovieGiftLoadingView.layout';

/** The video lasts so long as this count, which each of the game's steps brings on a little. */
const END = 6;
const STEP = 1 / 24;
const SPIN = 5;
const PICTURES = 4;
const STEPS_A_PICTURE = 4;

export interface MovieGiftLoadingView extends Named<typeof layout> {}

/** The video plays. Raises "E_MOVIE_END" when it is over. */
export class MovieGiftLoadingView extends AbstractPopup {
  override closeAnyWhere = false;
  /** The player has left it, and gets nothing. */
  block = false;

  private readonly film = new Image();
  private readonly reel = new Image('ui/gift/video_reel.png');
  private steps = 0;

  override createChildren(): void {
    super.createChildren();
    const { film, reel, stageBox } = this;
    stageBox.addChild(film).size(stageBox.width, stageBox.height);
    reel.anchorX = reel.anchorY = 0.5;
    stageBox.addChild(reel).pos(stageBox.width - 44, 44);
    DateUtil.onFrame(this, this.play);
    this.draw();
  }

  private play(): void {
    this.steps++;
    this.reel.rotation = (this.steps * SPIN) % 360;
    this.draw();
    if (this.steps * STEP < END) return;
    DateUtil.offFrame(this, this.play);
    Dispatcher.dispatch(this, 'E_MOVIE_END');
  }

  private draw(): void {
    const picture = (Math.floor(this.steps / STEPS_A_PICTURE) % PICTURES) + 1;
    this.film.skin = `ui/gift/video_${picture}.png`;
    const left = Math.floor(END + 1 - this.steps * STEP);
    const text = GameResource.fill('廣告播放中(剩餘{0}秒)', left);
    writeIn(this.textBox, text, { size: 22, color: onPaper.number, align: 'center' });
  }
}
