import { BubbleView, type FloorPlace, Sparkles } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { FloorShopView } from '../../shared/FloorShopView';
import { FestivalMerchantViewItem } from './FestivalMerchantViewItem';

const NEW_YEAR = 7;
/** Along his way. */
const PLACES: readonly FloorPlace[] = [
  { x: 190, y: -104 },
  { x: 412, y: -104 },
  { x: 246, y: -318 },
  { x: 548, y: -350 },
  { x: 372, y: -442, isBubbleBelow: true },
];
const STARS = { x: 128, y: -640, width: 560, height: 560, number: 27 };
/** Where he speaks from, and for how long, in ms. */
const TALK = { x: 602, y: -167, widest: 190, size: 20, stays: 6000 };

/** A merchant who travels far. */
export class FestivalMerchantView extends FloorShopView {
  private readonly bubble = new BubbleView(TALK.widest, TALK.size);

  constructor() {
    super({
      picture: 'ui/bg/festival/merchant.jpg',
      pictureFoot: 1110,
      title: '雲遊商人',
      mark: '商',
      activity: ActivityId.FESTIVAL_MERCHANT,
      card: FestivalMerchantViewItem,
      places: PLACES,
      lights: Sparkles.lighten(STARS, { ...STARS, seed: 1 }, 3),
      house: (name) => `ui/festival/merchant_floor_${name}.png`,
    });
    const { bubble } = this;
    this.head.scene.addChild(bubble.pos(TALK.x, TALK.y));
    bubble.mouseEnabled = false;
    this.timerOnce(TALK.stays, bubble, bubble.destroy);
  }

  protected get record() {
    return GameData.festivalData.merchant;
  }

  protected get floors() {
    return this.record.merchantFloorList;
  }

  protected waresOf(floor: number) {
    return this.record.merchantFloorExchangeMap[floor] ?? [];
  }

  protected override draw(): void {
    const { floors, chosen, highest } = this;
    // They may come after the page has opened.
    if (!chosen && floors.length) {
      this.choose(highest || floors[0].floor);
      return;
    }
    super.draw();
    this.drawItemView();
  }

  private drawItemView(): void {
    const { head, detailBtn, bubble, record } = this;
    const currency = GameConfig.getItemTemplate(record.merchantFloorList[0]?.mainConsumeId ?? 0);
    const price = GameConfig.getItemTemplate(record.merchantList[0]?.consume?.id ?? 0);
    detailBtn.visible = !!currency;
    if (!currency) return;
    head.currencyView.itemId = currency.id;
    this.setNote(GameResource.fill('活動結束後未消耗的<#o>[{0}]<#n>將自動回收', currency.name), currency);
    if (bubble.destroyed) return;
    bubble.draw(
      GameData.globalInfo.festival === NEW_YEAR
        ? '新年快樂，恭喜發財！少俠你來看一看瞧一瞧，無不是神兵利器，異獸奇珍！'
        : GameResource.fill('聽說少俠收集到不少{0}，我願意拿天南海北的寶物交換', price?.name ?? ''),
    );
  }
}
