import { CdContext, CdView, CloudView, CurrencyView, RoleView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { VITALITY } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { Image, Point, Sprite, type View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { CareerType } from '@/model/meta/career/CareerData';
import type { FarmOtherLand } from '@/model/meta/career/FarmOtherLand';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { BubbleData } from '@/model/meta/pve/BubbleData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './FarmerGroundView.layout';
import { FarmerGroundViewItem } from './FarmerGroundViewItem';
import { CELL, placeGround, placePlots } from './plots';

const FARM_COIN = 10100028;

const OWNER = { x: 330, y: 512, dir: 6 };
const OWN_NAME = { colorName: '#ccff99', colorNameBorder: '#104500' };

/** The dog's way round the farm, and how often it sets out. */
const KENNEL = { x: 660, y: 760 };
const PATROL = [
  { x: 50, y: 650 },
  { x: 250, y: 550 },
  { x: 660, y: 740 },
];
const PATROL_MS = 7000;
const FAR_LEFT = 100;
const BARK = { type: 4, ms: 3000 };
const DOG_SIZE = 0.76;
/** What it says stays on the stage. */
const MARGIN = 12;

const CLOUDS = { above: 300, alpha: 0.7 };
/** How crops leave the plot. */
const [MOST_ICONS, ICON] = [30, 36];
const BURST = { width: 300, height: 300, burstMs: 400, step: 40 };

export interface FarmerGroundView extends Named<typeof layout> {}

/** A farm with its plots, its owner and his dog: the player's own, or one that he visits. */
export class FarmerGroundView extends AbstractFullPopup {
  readonly farmerInfo = GameData.careerData.farmerInfo;
  /** Whose farm shows; null: the player's own. */
  farmOtherLand: FarmOtherLand | null = null;
  readonly landMap: Record<number, FarmerGroundViewItem> = {};

  private readonly beds = new Image('ui/farm/beds.png');
  private readonly roleView = new RoleView();
  private readonly dogView = new RoleView();
  private readonly dog = new RoleData();
  private overlays = 0;

  override createChildren(): void {
    super.createChildren();
    const { fieldBox, roleView, dogView } = this;
    fieldBox.addChild(this.beds);
    fieldBox.addChild(roleView).pos(OWNER.x, OWNER.y);
    fieldBox.addChild(dogView);
    this.createPlots();
    const vitality = {
      cd: GameData.profile.getCd(CounterId.VITALITY),
      desc: '活力值：',
      itemTemplateId: VITALITY,
      showMax: false,
    };
    this.vitalityBox.addChild(new CdView(new CdContext({ ...vitality, iconTex: AssetsUtil.getItemUrl(VITALITY) })));
    this.coinBox.addChild(new CurrencyView(true)).itemId = FARM_COIN;
    this.frameLoop(1, this, this.moveDog);
    this.timerLoop(PATROL_MS, this, this.sendDog);
    DateUtil.onTimer(this, this.drawReapBtn);
    follow(this, this.career, this.drawLevel);
    this.draw();
    this.sendDog();
  }

  override layout(): void {
    super.layout();
    const { x, y, width, height } = placeGround();
    this.beds.pos(x, y).size(width, height);
    for (const [i, place] of placePlots().entries()) this.landMap[i + 1]?.place(place);
  }

  /** Visits a farm, or comes home, through the clouds. */
  openOtherFarm(farm: FarmOtherLand | null): void {
    this.farmOtherLand = farm;
    const clouds = this.addChild(new CloudView());
    clouds.alpha = CLOUDS.alpha;
    clouds.pos(0, -CLOUDS.above).start(() => this.draw());
  }

  draw(): void {
    const { farmOtherLand: farm, farmerInfo } = this;
    const { profile } = GameData;
    const lands = (farm ?? farmerInfo).farmLandList;
    const role = farm ? farm.getRoleData() : Object.assign(profile.getRoleData(), OWN_NAME);
    role.dir = OWNER.dir;
    for (const item of Object.values(this.landMap)) item.setData(null);
    for (const land of lands) this.landMap[land.pos]?.setData(land);
    const name = TextUtil.escape(farm ? farm.getName() : profile.name);
    writeIn(this.nameBox, name, { on: 'dark', size: 24, font: 'title', color: gold[100] });
    this.drawLevel();
    this.roleView.setData(role, true);
    this.callDog();
    this.drawReapBtn();
  }

  private get career() {
    return GameData.careerData.getCareerByType(CareerType.FARMER)!;
  }

  private drawLevel(): void {
    const { level } = this.farmOtherLand ? { level: this.farmOtherLand.farmerLevel } : this.career;
    writeIn(this.levelBox, GameResource.fill('農夫等級：<#g>{0}級<#n>', level), { on: 'dark', size: 21 });
  }

  /** Crops burst out of a plot and fly to the store. */
  awardFly(pos: number, itemTemplateId: number, itemNum = MOST_ICONS): void {
    const item = this.landMap[pos];
    if (!item) return;
    const from = item.localToGlobal(new Point(CELL.x, CELL.y));
    TipsView.showResFlyEffect(itemTemplateId, from, null, this, { ...BURST, count: itemNum, size: ICON });
    this.farmerInfo.farmLandMap[pos]?.update();
  }

  /** A plot has risen by a level: at the height of the effect the news and the better soil show. */
  onFrame(pos: number, frameIndex: number): void {
    if (frameIndex !== GameConfig.getEffectTemplate('furniture_upgrade')?.key) return;
    TipsView.showTextTweenEffect('upgrade_succ');
    this.farmerInfo.farmLandMap[pos]?.update();
  }

  private createPlots(): void {
    const { fieldBox } = this;
    const signs = new Sprite();
    const count = placePlots().length;
    for (const { id } of GameConfig.getSheetList('farmLand', 'id')) {
      if (id > count) continue;
      const item = fieldBox.addChild(new FarmerGroundViewItem());
      item.name = `land${id}`;
      signs.addChild(item.signs);
      this.landMap[id] = item;
    }
    fieldBox.addChild(signs);
  }

  /** Lies at the foot of the farm, in place of the buttons. */
  lay(page: View): void {
    this.addChild(page);
    this.overlays++;
    this.clearFoot();
    page.once('undisplay', this, () => {
      this.overlays--;
      if (!this.destroyed) this.clearFoot();
    });
  }

  /** Pages at the foot would cut the buttons and what is written on the lower plots. */
  private clearFoot(): void {
    const isFree = !this.overlays;
    this.buttonBox.visible = isFree;
    for (const { condition } of Object.values(this.landMap)) condition.visible = isFree;
  }

  /** Crops ripen by themselves. */
  private drawReapBtn(): void {
    this.allReapBtn.gray = !this.farmerInfo.farmLandList.some((land) => land.canReap());
  }

  /** The dog of this farm stands where it always begins. */
  private callDog(): void {
    const { dog, dogView } = this;
    const assets = (this.farmOtherLand ?? this.farmerInfo).getFarmFightTemplate()?.assetsId ?? 0;
    dog.setPath(null);
    dogView.clearBubble();
    Object.assign(dog, {
      bodyAssets: assets,
      dir: OWNER.dir,
      action: 'stand',
      bubbleData: null,
      scale: DOG_SIZE,
      ...KENNEL,
    });
    dogView.setData(dog, true, this);
  }

  /** It barks before it leaves its house: on the way its words would lie over the farmer. */
  private sendDog(): void {
    const { dog } = this;
    if (dog.path) return;
    if (dog.x < FAR_LEFT) {
      dog.setPath(PATROL);
      return;
    }
    const bubble = (this.farmOtherLand ?? this.farmerInfo).getFarmFightTemplate()?.getBubble() ?? '';
    dog.bubbleData = new BubbleData();
    dog.bubbleData.say(bubble, BARK.ms, BARK.type);
    this.dogView.drawBubble();
    this.placeBubble();
    this.timerOnce(BARK.ms, this, this.leaveHouse);
  }

  private leaveHouse(): void {
    this.dogView.clearBubble();
    this.dog.setPath([...PATROL].reverse());
  }

  private moveDog(): void {
    if (this.dog.move()) this.dogView.place();
  }

  private placeBubble(): void {
    const { bubbleView, x } = this.dogView;
    const { width } = bubbleView.getOwnBounds();
    const left = Math.max(MARGIN, Math.min(x - width / 2, this.width - width - MARGIN));
    bubbleView.x = left + width / 2 - x;
  }
}
