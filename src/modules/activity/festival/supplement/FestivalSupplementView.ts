import { CdContext, CdView, CLAIM_TOOLTIP_DELAY, Rays } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { FESTIVAL_BAIT } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { UIUtil } from '@/media/UIUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { KitchenSlot } from '../kitchen/KitchenSlot';
import { KitchenView } from '../kitchen/KitchenView';
import type layout from './FestivalSupplementView.layout';

const SEASONINGS = 4;
const PITCH = 130;
const COUNTER_MARGIN = 12;

/** What is to be cooked: recipe and fish, 0 while there is none, and one id a unit of seasoning. */
export interface SuppleChoice {
  suppleId: number;
  mainId: number;
  selectIds: number[];
}

export interface FestivalSupplementView extends Named<typeof layout> {}

/** The festival's kitchen. Raises "E_FISH_CLICK" and "E_SUPPLE_ITEM_CLICK" from its places. */
export class FestivalSupplementView extends KitchenView {
  choice: SuppleChoice = { suppleId: 0, mainId: 0, selectIds: [] };
  /** Something is on the stove. */
  isCooking = false;
  private readonly fish = new KitchenSlot('E_FISH_CLICK', '鮮魚');
  private readonly seasonings = Array.from(
    { length: SEASONINGS },
    () => new KitchenSlot('E_SUPPLE_ITEM_CLICK', '佐料'),
  );
  private readonly albumLight = new Rays(150, gold[100]);

  constructor() {
    const reminder = '送食物給夥伴會收到夥伴的<#FF59FF>珍貴回禮<#n>';
    super({ activityId: ActivityId.FESTIVAL_KITCHEN, cook: 31010, reminder, timePattern: '<#g>{0}<#n>後結束' });
  }

  override createChildren(): void {
    super.createChildren();
    const { counterBox, fishBox, seasoningBox, seasonings, photoBtn, albumLight } = this;
    const counter = new CdView(
      new CdContext({
        cd: GameData.profile.getCd(CounterId.FESTIVAL_CASTS),
        desc: '釣魚次數：',
        showMax: false,
        itemTemplateId: FESTIVAL_BAIT,
        iconTex: UIUtil.getSmallItemUrl(FESTIVAL_BAIT),
        fontColor: onDark.text,
      }),
    );
    // A tap goes fishing.
    counter.tooltipDelay = CLAIM_TOOLTIP_DELAY;
    TextureUtil.drawSkin(counterBox.graphics, 'veil', 0, 0, counterBox.width, counterBox.height);
    counterBox.addChild(counter).pos(COUNTER_MARGIN, (counterBox.height - counter.height) / 2);
    fishBox.addChild(this.fish);
    seasonings.forEach((slot, i) => {
      seasoningBox.addChild(slot).x = i * PITCH;
    });
    photoBtn.addChildAt(albumLight, 0).pos(photoBtn.width / 2, photoBtn.height / 2 - 8);
    albumLight.visible = false;
    this.refreshSelect();
  }

  setFeature(feature: Feature): void {
    this.showTip(this.photoBtn, feature);
  }

  /** Leads the eye to the album, which has something new. */
  lightAlbum(on: boolean): void {
    this.albumLight.visible = on;
  }

  /** A fish that is gone can't be cooked again. The choice keeps it, for when the player has caught another. */
  refreshSelect(): void {
    const { choice, fish, seasonings, startBtn, isCooking } = this;
    const hasFish = choice.mainId > 0 && (isCooking || GameUtil.checkItem(choice.mainId, 1));
    const templateOf = (id = 0) => (id ? GameConfig.getItemTemplate(id) : null);
    fish.dataSource = hasFish ? templateOf(choice.mainId) : null;
    seasonings.forEach((slot, i) => {
      slot.dataSource = templateOf(choice.selectIds[i]);
    });
    startBtn.disabled = isCooking || !hasFish;
  }
}
