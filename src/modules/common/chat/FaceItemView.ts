import { type Callback, drawPicture, Rect, runCallback, Sprite } from '@/engine';
import { ChatUtil } from '@/model/meta/social/ChatUtil';

const SIZE = 40;

export interface FaceViewContext {
  faceId: number;
  clickHandler: Callback;
}

/** A face to choose. It takes taps up to the middle of the gap around it. */
export class FaceItemView extends Sprite {
  static readonly STEP = 64;

  constructor({ faceId, clickHandler }: FaceViewContext) {
    super();
    const { STEP } = FaceItemView;
    this.size(SIZE, SIZE).name = `face${faceId}`;
    this.hitArea = new Rect((SIZE - STEP) / 2, (SIZE - STEP) / 2, STEP, STEP);
    drawPicture(this.graphics, ChatUtil.getFaceUrl(faceId), 0, 0, SIZE, SIZE);
    this.on('click', null, () => runCallback(clickHandler));
  }
}
