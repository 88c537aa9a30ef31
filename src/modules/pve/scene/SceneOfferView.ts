import { hover } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { stamp, View } from '@/engine';
import type { CircleTreasure } from '@/model/meta/circle/CircleTreasureData';
import type { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import type { Item } from '@/model/meta/item/Item';
import { AssetsUtil } from '@/utils/AssetsUtil';
import type layout from './SceneOfferView.layout';

const BELOW_FEET = 30;
/** His height with his name, for when there is no room below him. */
const HERO_HEIGHT = 270;
/** The prompts of the main view begin so far above the foot. */
const PROMPTS_TOP = 358;
/** Between the quests at the left and the buttons at the right. */
const SIDES = { left: 240, right: 100 };

interface Offer {
  hint: string;
  action: string;
  icon?: string;
  /** What the scene hears once the button was pressed. */
  closeEvent: string;
}

// biome-ignore lint/correctness/noUnusedVariables: it merges with the class only with the same parameters
export interface SceneOfferView<Thing> extends Named<typeof layout> {}

/** A button at the hero's feet, for what can be done where he stands. */
export abstract class SceneOfferView<Thing> extends View {
  item: Thing | null = null;
  private callback: ((item: Thing) => void) | null = null;

  constructor({ hint, action, icon = '', closeEvent }: Offer) {
    super();
    this.createView('SceneOfferView');
    this.hintLabel.text = hint;
    this.actionLabel.text = action;
    this.icon.skin = icon;
    this.mouseThrough = true;
    hover(this.arrow, { x: 0, y: 4, ms: 1600 });
    this.offerBtn.on('mousedown', null, () => stamp(this.offerBtn));
    this.offerBtn.on('click', this, () => {
      const { parent, item } = this;
      if (item) this.callback?.(item);
      parent?.event(closeEvent);
    });
  }

  setData(item: Thing, callback: (item: Thing) => void): void {
    this.item = item;
    this.callback = callback;
  }

  /** `feet`: where the hero stands on the stage. */
  layout(feet: { x: number; y: number }): void {
    const { width, height } = ClientConfig;
    const x = Math.max(SIDES.left, Math.min(width - SIDES.right - this.width, feet.x - this.width / 2));
    const below = feet.y + BELOW_FEET;
    const fits = below + this.height <= height - PROMPTS_TOP;
    this.pos(Math.round(x), Math.round(fits ? below : feet.y - HERO_HEIGHT - this.height));
    this.arrow.x = Math.max(0, Math.min(this.width, feet.x - this.x));
    this.arrow.visible = fits;
  }
}

export class PveSceneElfUseView extends SceneOfferView<Item> {
  constructor() {
    super({ hint: '圖中標記的地點就在這裡', action: '探索', closeEvent: 'EVENT_CLOSE' });
  }

  override setData(map: Item, callback: (map: Item) => void): void {
    super.setData(map, callback);
    this.icon.skin = AssetsUtil.getItemUrl(map.templateId);
  }
}

export class PveCircleTreasureView extends SceneOfferView<CircleTreasure> {
  constructor() {
    const icon = 'ui/pvescene/offer_dig.png';
    super({ hint: '寶藏就在附近，點擊開始挖寶吧！', action: '挖寶', icon, closeEvent: 'CIRCLE_TREASURE' });
  }
}

export class PveFestivalWalkView extends SceneOfferView<FestivalWalk> {
  constructor() {
    const icon = 'ui/pvescene/offer_walk.png';
    super({ hint: '已找到遊歷點，點擊按鈕完成遊歷', action: '遊歷', icon, closeEvent: 'FESTIVAL_WALK_CLICK' });
  }
}
