import { Sprite } from '../display/Sprite';
import { pointer } from './pointer';

const WIDTH = 720;
const MIN_HEIGHT = 1280;
const MAX_HEIGHT = 1580;

class Root extends Sprite {
  constructor() {
    super();
    this.becomeRoot();
  }
}

/** The area that the player sees: 720 wide, as high as the window allows. Whatever lies in `root` is displayed. */
export class Stage {
  static width = WIDTH;
  static height = MIN_HEIGHT;
  /**
   * Raises "resize" when the height has changed, "blur" when the player turns away and "written" when he leaves a text field,
   * and hears every "mousemove" and "mouseup".
   */
  static readonly root: Sprite = new Root();
  /** What the stage is drawn on. Null where there is no page. */
  static canvas: HTMLCanvasElement | null = null;
  /** The text field that is being written in. */
  static focus: Sprite | null = null;
  /** A mouse hovers, so things may show themselves under it; on phones a press does that. */
  static isDesktop = false;
  /** Pictures a second; the game's own pace doesn't depend on it. */
  static frameRate = 60;
  /** What the phone's notch and its lower rim take of the window, in pixels of the page. The stage keeps out of them. */
  static safeTop = 0;
  static safeBottom = 0;
  /** Size of a stage pixel in pixels of the page, and of the screen. */
  static scale = 1;
  static resolution = 1;

  static get mouseX(): number {
    return pointer.x;
  }

  static get mouseY(): number {
    return pointer.y;
  }

  /** Fits the stage into a window. On windows of other forms it lies in the middle. */
  static fit(windowWidth: number, windowHeight: number): { left: number; top: number } {
    // A window that is too short for both gives the rims what the shortest stage leaves.
    const spare = Math.max(0, windowHeight - (windowWidth * MIN_HEIGHT) / WIDTH);
    const share = Math.min(1, spare / (Stage.safeTop + Stage.safeBottom || 1));
    const safeTop = Stage.safeTop * share;
    windowHeight -= safeTop + Stage.safeBottom * share;
    const wanted = (WIDTH * windowHeight) / windowWidth;
    const height = Math.round(Math.min(MAX_HEIGHT, Math.max(MIN_HEIGHT, wanted)));
    Stage.scale = Math.min(windowWidth / WIDTH, windowHeight / height);
    if (height !== Stage.height) {
      Stage.height = height;
      Stage.root.size(WIDTH, height);
      Stage.root.event('resize');
    }
    return {
      left: (windowWidth - WIDTH * Stage.scale) / 2,
      top: safeTop + (windowHeight - height * Stage.scale) / 2,
    };
  }
}

Stage.root.size(Stage.width, Stage.height);
pointer.root = Stage.root;
