import { type Box, Image, type Panel } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AbstractFullPopup } from '@/view';
import type { CareerLook } from './careerLook';
import { FOOT, HEAD } from './layoutParts';

/** Below this the scene would be a mere strip. */
const LEAST_SCENE = 160;
/** How far the scene goes on behind the paper's bitten corners. */
const BEHIND = 26;

/** A page of a career. Its paper is as high as what it lists, and the career's scene takes the rest of the stage. */
export abstract class CareerPageView extends AbstractFullPopup {
  declare sceneBox: Panel;
  declare paperBox: Box;
  private readonly scene = new Image();

  constructor(readonly look: CareerLook<any, any>) {
    super();
  }

  /** The paper's height with all that it lists. */
  protected abstract get wholeHeight(): number;

  override createChildren(): void {
    super.createChildren();
    this.scene.skin = AssetsUtil.getUIBgUrl(this.look.scene.picture);
    this.sceneBox.addChild(this.scene);
  }

  override layout(): void {
    super.layout();
    const { sceneBox, paperBox, scene } = this;
    const room = this.height - HEAD - FOOT;
    const paper = Math.min(this.wholeHeight, room - LEAST_SCENE);
    paperBox.top = this.height - FOOT - paper;
    sceneBox.bottom = FOOT + paper - BEHIND;
    const { foot } = this.look.scene;
    const height = room - paper + BEHIND;
    // Where little is listed, the picture grows to fill the place above it.
    const scale = Math.max(1, height / foot);
    scene.scale(scale).pos((this.width * (1 - scale)) / 2, height - foot * scale);
  }
}
