import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { stamp, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { CircleTreasure } from '@/model/meta/circle/CircleTreasureData';
import type { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import type { Item } from '@/model/meta/item/Item';
import type layout from './SceneOfferView.layout';

/** Between the quests at the left and the buttons at the right, in the place of the prompts, which rest meanwhile. */
const [LEFT, FROM_FOOT] = [262, 356];
/** Under the compass, where the hero himself stands so low. */
const ABOVE = 420;

interface Offer {
  hint: string;
  action: string;
  icon?: string;
  /** What the scene hears once the button was pressed. */
  closeEvent: string;
}

// biome-ignore lint/correctness/noUnusedVariables: it merges with the class only with the same parameters
export interface SceneOfferView<Thing> extends Named<typeof layout> {}

/** A button for what can be done where the hero stands. */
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

  /** `feet`: how low the hero stands on the stage. */
  layout(feet: number): void {
    const low = ClientConfig.height - FROM_FOOT;
    this.pos(LEFT, feet < low ? low : ABOVE);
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
