import { FeatureLayoutUtil } from '@/component';
import { MoreFeaturesView } from '@/component/feature/MoreFeaturesView';
import { ClientConfig } from '@/conf/ClientConfig';
import { Sprite } from '@/engine';

const EDGE = 4;
/** Under the inn's badge. */
const TOP = 132;
const MOST_BUTTONS = 4;

/** The entries that stand at the right of other scenes, in one short column: here the room needs the width. */
export class PopupFeature extends Sprite {
  readonly area = this.addChild(new Sprite());
  private readonly moreView = this.addChild(new MoreFeaturesView(this.area));

  constructor() {
    super();
    this.mouseThrough = this.area.mouseThrough = true;
  }

  layout(): void {
    const { STEP_X, STEP_Y } = FeatureLayoutUtil;
    this.area.size(STEP_X, MOST_BUTTONS * STEP_Y).pos(ClientConfig.width - STEP_X - EDGE, TOP);
    this.moreView.layout();
  }
}
