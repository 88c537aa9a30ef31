import { type FloorPlace, type Gift, GiftCard, limitText, Sparkles } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { WEAPON_ORE } from '@/conf/goods';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { OpenWeaponExchange } from '@/model/meta/activity/OpenWeaponExchange';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { FloorShopView } from '../shared/FloorShopView';

/** Around the crater. */
const PLACES: readonly FloorPlace[] = [
  { x: 236, y: -100 },
  { x: 566, y: -92, isBubbleBelow: true },
  { x: 430, y: -220, isBubbleBelow: true },
  { x: 624, y: -340, isBubbleBelow: true },
  { x: 286, y: -414, isBubbleBelow: true },
];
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
      dot: ware.hasEnoughConsume(),
    };
  }
}

/** The floors on which the hunt's ore is spent. */
export class OpenWeaponExchangeView extends FloorShopView {
  constructor() {
    super({
      picture: AssetsUtil.getOpenWeaponUrl('exchange.jpg'),
      pictureFoot: 1110,
      title: '玄鐵兌換',
      mark: '鐵',
      currency: WEAPON_ORE,
      activity: ActivityId.OPEN_WEAPON,
      card: OpenWeaponExchangeViewItem,
      places: PLACES,
      lights: Sparkles.shop(LIGHTS),
      house: (name) => AssetsUtil.getOpenWeaponUrl(`floor_${name}.png`),
    });
  }

  protected get record() {
    return GameData.openWeaponData;
  }

  protected get floors() {
    return this.record.exchangeFloorList.map(({ templateId: floor, unlock, lessConsume }) => ({
      floor,
      unlock,
      lessConsume,
    }));
  }

  override createChildren(): void {
    super.createChildren();
    this.drawItemView();
  }

  protected waresOf(floor: number) {
    const wares = this.record.getExchangeListByFloor(floor);
    return wares.sort((a, b) => +b.hasBuyCount() - +a.hasBuyCount() || a.templateId - b.templateId);
  }

  /** What ore turns into that is left at the end. */
  private drawItemView(): void {
    const award = GameConfig.getItemTemplate(WEAPON_ORE)?.awards[0];
    const target = award && GameConfig.getItemTemplate(award.id);
    if (!target) return;
    const note = '活動結束後未消耗的道具自動轉化為<{0}>{1}<#n>';
    const color = ColorTemplate.getHexColorInBright(target.color);
    this.setNote(GameResource.fill(note, color, target.name), target);
  }
}
