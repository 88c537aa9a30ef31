import {
  ActivityHead,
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
import type { ProfileActivityData } from '@/model/meta/activity/ProfileActivityData';
import { CircleExchangeFloor } from '@/model/meta/circle/CircleExchangeFloor';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './CircleExchangeView.layout';
import { CircleExchangeViewItem } from './CircleExchangeViewItem';

const ACTIVITY = 3034;
const TOKEN = 34600001;
const NAMES = ['第一層', '第二層', '第三層', '第四層', '第五層'];
/** Up the mountain, seen from the left end of the panel's edge; on the lowest stage. */
const PLACES: readonly FloorPlace[] = [
  { x: 250, y: -104 },
  { x: 580, y: -84 },
  { x: 414, y: -226 },
  { x: 622, y: -352 },
  { x: 336, y: -414, isBubbleBelow: true },
];
/** On the tallest one they stand so much further apart, and are so much larger. */
const [SPREAD, GROWTH] = [0.46, 0.16];
const STARS = [
  ...[128, 228, 305, 426].flatMap((x) => [-640, -520, -400, -280, -160].map((y) => [x, y] as const)),
  ...([526, 590, 582, 680, 624, 680, 540] as const).map((x, i) => [x, -620 + i * 84] as const),
];
const TWINKLE = { ...Sparkles.SHOP, points: STARS, period: 1280, peak: 1 };

export interface CircleExchangeView extends Named<typeof layout> {}

/** Five floors of wares. What is spent opens the next one. */
export class CircleExchangeView extends AbstractFullPopup {
  private readonly chain = new FloorChain(PLACES);
  private readonly grid = new GiftGrid(CircleExchangeViewItem);
  private entrance!: ListEntrance;
  private record: ProfileActivityData | null = null;
  /** The floor whose wares show, by its template; 0 before any was open. */
  private selectFloor = 0;

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({
      ...{ picture: 'ui/bg/circle/exchange.jpg', pictureFoot: 1110, title: '輪轉兌換', mark: '輪', currency: TOKEN },
    });
    const activity = GameData.activityData.getActivity(ACTIVITY);
    this.headBox.addChild(head).setTime(activity?.isRunning() ? activity.stopTime : 0);
    head.scene.addChildren(new Sparkles([TWINKLE]), this.chain);
    this.wareBox.addChild(this.grid);
    this.entrance = new ListEntrance(this.grid, 'slide');
    new TooltipProxy(this.detailBtn, GameConfig.getItemTemplate(TOKEN), ItemTooltip);
  }

  override layout(): void {
    super.layout();
    const share = ClientConfig.heightShare;
    const places = PLACES.map((place) => ({ ...place, y: place.y * (1 + SPREAD * share) }));
    this.chain.place(places, 1 + GROWTH * share);
  }

  setData(record: ProfileActivityData): void {
    this.record = record;
    follow(this, record, this.draw);
    const note = '活動結束後未消耗的<#o>[{0}]<#n>可保留至下期活動';
    writeIn(this.bottomView, GameResource.getResource(note, GameConfig.getItemTemplate(TOKEN)?.name ?? ''), {
      ...{ size: 22, color: onPaper.number, align: 'right' },
    });
    this.selectNewFloor(record.circleExchangeFloorList.findLast(({ unlock }) => unlock));
  }

  /** Without a floor none is marked, and the wares stay. */
  selectNewFloor(floor?: CircleExchangeFloor): void {
    for (const one of this.record?.circleExchangeFloorList ?? []) {
      one.setFlag(CircleExchangeFloor.FLAG_SELECTED, one === floor);
    }
    if (floor) this.selectFloor = floor.templateId;
    this.entrance.replay();
    this.draw();
  }

  /** A floor has just opened. */
  celebrate(floor: CircleExchangeFloor): void {
    this.chain.celebrate(floor.templateId);
  }

  private draw(): void {
    const { record, selectFloor } = this;
    if (!record) return;
    const group = GameData.circleActivityGroupData.getGroup(ACTIVITY)?.group;
    const waresOf = (floor: number) =>
      group === undefined ? [] : record.getCircleExchangeListByFloorAndGroup(floor, group);
    const { circleExchangeFloorList: floors } = record;
    const next = floors.find(({ unlock }) => !unlock);
    this.chain.setData(
      floors.map(
        (floor, i): Floor => ({
          ...{ key: floor.templateId, name: NAMES[i], isOpen: floor.unlock },
          picture: `ui/circleactivity/floor_${floor.templateId}${floor.unlock ? '' : '_off'}.png`,
          isSelected: floor.hasFlag(CircleExchangeFloor.FLAG_SELECTED),
          note: floor === next ? GameResource.getResource('再消耗<#o>{0}<#n>', floor.lessConsume?.num ?? 0) : '',
        }),
      ),
    );
    writeIn(this.floorBox, NAMES[selectFloor - 1], { font: 'title', size: 28 });
    this.grid.array = waresOf(selectFloor);
  }
}
