import {
  ActivityHead,
  BubbleView,
  type Floor,
  FloorChain,
  type FloorPlace,
  GiftGrid,
  ItemTooltip,
  ListEntrance,
  Sparkles,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TooltipProxy } from '@/component/tooltip/TooltipProxy';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { MerchantFloor } from '@/model/meta/festival/Merchant';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './FestivalMerchantView.layout';
import { FestivalMerchantViewItem } from './FestivalMerchantViewItem';

const ACTIVITY = 6017;
const NEW_YEAR = 7;
const NAMES = ['第一層', '第二層', '第三層', '第四層', '第五層'];
/** Along his way, seen from the left end of the panel's edge; on the lowest stage. */
const PLACES: readonly FloorPlace[] = [
  { x: 190, y: -104 },
  { x: 412, y: -104 },
  { x: 268, y: -300 },
  { x: 548, y: -350 },
  { x: 352, y: -470, isBubbleBelow: true },
];
/** On the tallest one they stand so much further apart, and are so much larger. */
const [SPREAD, GROWTH] = [0.46, 0.16];
const STARS = { x: 128, y: -640, width: 560, height: 560, number: 27 };
/** Where he speaks from, and for how long, in ms. */
const TALK = { x: 602, y: -167, widest: 190, size: 20, stays: 6000 };

export interface FestivalMerchantView extends Named<typeof layout> {}

/** A merchant who travels far. What is spent opens the next floor of his wares. */
export class FestivalMerchantView extends AbstractFullPopup {
  private readonly chain = new FloorChain(PLACES);
  private readonly grid = new GiftGrid(FestivalMerchantViewItem);
  private readonly bubble = new BubbleView(TALK.widest, TALK.size);
  private readonly head = new ActivityHead({
    ...{ picture: 'ui/bg/festival/merchant.jpg', pictureFoot: 1110, title: '雲遊商人', mark: '商' },
  });
  private readonly detail: TooltipProxy[] = [];
  private entrance!: ListEntrance;
  /** The floor whose wares show; 0 before any was chosen. */
  private selectFloor = 0;

  override createChildren(): void {
    super.createChildren();
    const { head, chain, bubble } = this;
    const activity = GameData.activityData.getActivity(ACTIVITY);
    this.headBox.addChild(head).setTime(activity?.isRunning() ? activity.stopTime : 0);
    head.scene.addChildren(Sparkles.lighten(STARS, { ...STARS, seed: 1 }, 3), chain, bubble.pos(TALK.x, TALK.y));
    bubble.mouseEnabled = false;
    this.giftList.addChild(this.grid);
    this.entrance = new ListEntrance(this.grid, 'slide');
    follow(this, this.record, this.draw);
    this.draw();
    this.timerOnce(TALK.stays, bubble, bubble.destroy);
  }

  override layout(): void {
    super.layout();
    const share = ClientConfig.heightShare;
    const places = PLACES.map((place) => ({ ...place, y: place.y * (1 + SPREAD * share) }));
    this.chain.place(places, 1 + GROWTH * share);
  }

  /** Without a floor none is marked, and the wares stay. */
  selectNewFloor(floor?: MerchantFloor): void {
    for (const one of this.record.merchantFloorList) one.setFlag(MerchantFloor.FLAG_SELECTED, one === floor);
    if (floor) this.selectFloor = floor.floor;
    this.entrance.replay();
    this.draw();
  }

  /** A floor has just opened. */
  celebrate({ floor }: MerchantFloor): void {
    this.chain.celebrate(floor);
  }

  private get record() {
    return GameData.profile.festivalData;
  }

  private draw(): void {
    const { record, selectFloor } = this;
    const { merchantFloorList: floors } = record;
    const next = floors.find(({ unlock }) => !unlock);
    // The page opens on the highest floor that is open.
    if (!selectFloor && floors.length) {
      this.selectNewFloor(floors.findLast(({ unlock }) => unlock) ?? floors[0]);
      return;
    }
    this.chain.setData(
      floors.map(
        (floor): Floor => ({
          ...{ key: floor.floor, name: NAMES[floor.floor - 1], isOpen: floor.unlock },
          picture: `ui/festival/merchant_floor_${floor.floor}${floor.unlock ? '' : '_off'}.png`,
          isSelected: floor.hasFlag(MerchantFloor.FLAG_SELECTED),
          note: floor === next ? GameResource.getResource('再消耗<#o>{0}<#n>', floor.lessConsume?.num ?? 0) : '',
        }),
      ),
    );
    writeIn(this.floorBox, NAMES[selectFloor - 1], { font: 'title', size: 28 });
    this.grid.array = record.merchantFloorExchangeMap[selectFloor] ?? [];
    this.drawItemView();
  }

  private drawItemView(): void {
    const { head, bottomView, detailBtn, bubble, detail, record } = this;
    const currency = GameConfig.getItemTemplate(record.merchantFloorList[0]?.mainConsumeId ?? 0);
    const price = GameConfig.getItemTemplate(record.merchantList[0]?.consume?.id ?? 0);
    detailBtn.visible = !!currency;
    if (!currency) return;
    head.currencyView.itemId = currency.id;
    writeIn(bottomView, GameResource.getResource('活動結束後未消耗的<#o>[{0}]<#n>將自動回收', currency.name), {
      ...{ size: 22, color: onPaper.number, align: 'right' },
    });
    if (!detail.length) detail.push(new TooltipProxy(detailBtn, currency, ItemTooltip));
    if (bubble.destroyed) return;
    bubble.draw(
      GameData.globalInfo.festival === NEW_YEAR
        ? '新年快樂，恭喜發財！少俠你來看一看瞧一瞧，無不是神兵利器，異獸奇珍！'
        : GameResource.getResource('聽說少俠收集到不少{0}，我願意拿天南海北的寶物交換', price?.name ?? ''),
    );
  }
}
