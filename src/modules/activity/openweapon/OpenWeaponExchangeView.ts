import {
  ActivityHead,
  type Floor,
  FloorChain,
  type FloorPlace,
  type Gift,
  GiftCard,
  GiftGrid,
  ItemTooltip,
  ListEntrance,
  limitText,
  Sparkles,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TooltipProxy } from '@/component/tooltip/TooltipProxy';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import type { OpenWeaponData } from '@/model/meta/activity/OpenWeaponData';
import type { OpenWeaponExchange, OpenWeaponExchangeFloor } from '@/model/meta/activity/OpenWeaponExchange';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './OpenWeaponExchangeView.layout';

const ACTIVITY = 3026;
const ORE = 210300001;
const NAMES = ['第一層', '第二層', '第三層', '第四層', '第五層'];
/** Around the crater, seen from the left end of the panel's edge; on the lowest stage. */
const PLACES: readonly FloorPlace[] = [
  { x: 236, y: -100 },
  { x: 566, y: -92 },
  { x: 430, y: -220 },
  { x: 624, y: -340 },
  { x: 286, y: -414, isBubbleBelow: true },
];
/** On the tallest one they stand so much further apart, and are so much larger. */
const [SPREAD, GROWTH] = [0.46, 0.16];
const LIGHTS = { x: 120, y: -640, width: 560, height: 600, number: 27 };

/** A ware of a floor. */
class OpenWeaponExchangeViewItem extends GiftCard<OpenWeaponExchange> {
  protected override readonly events = { buy: 'E_OPEN_WEAPON_EXCHANGE', locked: 'E_OPEN_WEAPON_LOCKED' };

  constructor() {
    super('small');
  }

  protected describe(ware: OpenWeaponExchange): Gift {
    const { name, awardItem, consume, limit } = ware.getTemplate();
    return {
      title: name,
      awards: awardItem ? [awardItem] : [],
      price: consume,
      limit: limit > 0 ? limitText('限兌', ware.left, limit) : '不限次數',
      soldOut: !ware.hasBuyCount(),
      locked: !ware.isUnlock(),
    };
  }
}

export interface OpenWeaponExchangeView extends Named<typeof layout> {}

/** Five floors of wares for ore. What is spent opens the next one. */
export class OpenWeaponExchangeView extends AbstractFullPopup {
  private readonly chain = new FloorChain(PLACES);
  private readonly grid = new GiftGrid(OpenWeaponExchangeViewItem);
  private entrance!: ListEntrance;
  private hunt: OpenWeaponData | null = null;
  /** By its template; 0 before any was chosen. */
  private selectFloor = 0;

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({
      ...{ picture: AssetsUtil.getOpenWeaponUrl('exchange.jpg'), pictureFoot: 1110 },
      ...{ title: '玄鐵兌換', mark: '鐵', currency: ORE },
    });
    this.headBox.addChild(head).setTime(GameData.activityData.getActivity(ACTIVITY)?.stopTime ?? 0);
    head.scene.addChildren(Sparkles.shop(LIGHTS), this.chain);
    this.wareBox.addChild(this.grid);
    this.entrance = new ListEntrance(this.grid, 'slide');
    this.drawItemView();
  }

  override layout(): void {
    super.layout();
    const share = ClientConfig.heightShare;
    const places = PLACES.map((place) => ({ ...place, y: place.y * (1 + SPREAD * share) }));
    this.chain.place(places, 1 + GROWTH * share);
  }

  setData(hunt: OpenWeaponData): void {
    this.hunt = hunt;
    follow(this, hunt, this.draw);
    this.selectNewFloor(hunt.exchangeFloorList.findLast(({ unlock }) => unlock));
  }

  selectNewFloor(floor?: OpenWeaponExchangeFloor): void {
    this.selectFloor = floor?.templateId ?? this.selectFloor;
    this.entrance.replay();
    this.draw();
  }

  /** A floor has just opened. */
  celebrate(floor: OpenWeaponExchangeFloor): void {
    this.chain.celebrate(floor.templateId);
  }

  private draw(): void {
    const { hunt, selectFloor } = this;
    if (!hunt) return;
    const { exchangeFloorList: floors } = hunt;
    const next = floors.find(({ unlock }) => !unlock);
    this.chain.setData(
      floors.map(
        (floor, i): Floor => ({
          ...{ key: floor.templateId, name: NAMES[i], isOpen: floor.unlock },
          picture: AssetsUtil.getOpenWeaponUrl(`floor_${floor.templateId}${floor.unlock ? '' : '_off'}.png`),
          isSelected: floor.templateId === selectFloor,
          note: floor === next ? GameResource.getResource('再消耗<#o>{0}<#n>', floor.lessConsume?.num ?? 0) : '',
        }),
      ),
    );
    writeIn(this.floorBox, NAMES[selectFloor - 1], { font: 'title', size: 28 });
    const wares = hunt.getExchangeListByFloor(selectFloor);
    this.grid.array = wares.sort((a, b) => +b.hasBuyCount() - +a.hasBuyCount() || a.templateId - b.templateId);
  }

  /** What ore turns into that is left at the end. */
  private drawItemView(): void {
    const award = GameConfig.getItemTemplate(ORE)?.awards[0];
    const target = award && GameConfig.getItemTemplate(award.id);
    if (!target) return;
    const note = '活動結束後未消耗的道具自動轉化為<{0}>{1}<#n>';
    writeIn(
      this.bottomView,
      GameResource.getResource(note, ColorTemplate.getHexRichColorInBright(target.color), target.name),
      {
        ...{ size: 22, color: onPaper.number, align: 'right' },
      },
    );
    new TooltipProxy(this.detailBtn, target, ItemTooltip);
  }
}
