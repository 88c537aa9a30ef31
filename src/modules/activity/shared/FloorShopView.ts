import {
  ActivityHead,
  type ActivityLook,
  type Floor,
  FloorChain,
  type FloorPlace,
  GiftGrid,
  ItemTooltip,
  ListEntrance,
  type Sparkles,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TooltipProxy } from '@/component/tooltip/TooltipProxy';
import { ClientConfig } from '@/conf/ClientConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import type { Goods } from '@/core/ui';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow, type Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './FloorShopView.layout';

export interface FloorShopLook extends ActivityLook {
  activity: number;
  /** A small `GiftCard`. */
  card: new () => Sprite;
  /** Of the floors, seen from the left end of the panel's edge; on the lowest stage. */
  places: readonly FloorPlace[];
  /** The picture of a house by its name: "1", or "1_off" while its floor is closed. */
  house: (name: string) => string;
  lights: Sparkles;
}

export interface ShopFloor {
  /** 1 is the lowest. */
  floor: number;
  unlock: boolean;
  /** What must still be spent before it opens. */
  lessConsume: Goods | null;
}

const NAMES = ['第一層', '第二層', '第三層', '第四層', '第五層'];
/** With all that the tallest stage has to spare, the floors stand so much further apart, and are so much larger. */
const [SPREAD, GROWTH] = [0.46, 0.16];

export interface FloorShopView extends Named<typeof layout> {}

/** Five floors of wares along a way. What is spent opens the next one. */
export abstract class FloorShopView extends AbstractFullPopup {
  protected readonly head: ActivityHead;
  private readonly chain: FloorChain;
  private readonly grid: GiftGrid;
  private entrance!: ListEntrance;
  private detail: TooltipProxy | null = null;
  /** The floor whose wares show; 0 before any was open. */
  protected chosen = 0;

  constructor(private readonly look: FloorShopLook) {
    super();
    this.head = new ActivityHead(look);
    this.chain = new FloorChain(look.places);
    this.grid = new GiftGrid(look.card);
    this.head.scene.addChildren(look.lights, this.chain);
  }

  /** Tells when the floors or their wares change. */
  protected abstract get record(): Updater;
  protected abstract get floors(): readonly ShopFloor[];
  protected abstract waresOf(floor: number): unknown[];

  override createChildren(): void {
    super.createChildren();
    const { head, grid, look } = this;
    const activity = GameData.activityData.getActivity(look.activity);
    this.headBox.addChild(head).setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.wareBox.addChild(grid);
    this.entrance = new ListEntrance(grid, 'slide');
    this.on('E_FLOOR', this, this.choose);
    follow(this, this.record, this.draw);
    this.choose(this.highest);
  }

  override layout(): void {
    super.layout();
    this.placeFloors();
  }

  /** The highest open floor opens before the player's eyes. */
  showNewFloor(): void {
    const { highest } = this;
    if (!highest) return;
    this.choose(highest);
    this.chain.celebrate(highest);
  }

  /** 0 while none is open. */
  protected get highest(): number {
    return this.floors.findLast(({ unlock }) => unlock)?.floor ?? 0;
  }

  protected choose(floor: number): void {
    this.chosen = floor;
    this.entrance.replay();
    this.draw();
  }

  protected draw(): void {
    const { floors, chosen, look } = this;
    const next = floors.find(({ unlock }) => !unlock);
    this.chain.setData(
      floors.map((one): Floor => {
        const { floor, unlock, lessConsume } = one;
        return {
          key: floor,
          name: NAMES[floor - 1],
          isOpen: unlock,
          isSelected: floor === chosen,
          picture: look.house(`${floor}${unlock ? '' : '_off'}`),
          note: one === next ? GameResource.fill('再消耗<#o>{0}<#n>', lessConsume?.num ?? 0) : '',
        };
      }),
    );
    writeIn(this.floorBox, NAMES[chosen - 1], { font: 'title', size: 28 });
    this.grid.array = this.waresOf(chosen);
  }

  /** Says above the wares what becomes of the currency, and tells more of `item` at a touch. */
  protected setNote(note: string, item: ItemTemplate | null): void {
    writeIn(this.noteBox, note, { size: 22, color: onPaper.number, align: 'right' });
    this.detail ??= new TooltipProxy(this.detailBtn, item, ItemTooltip);
  }

  /** What a taller stage has to spare is for the floors, which stay where they are whichever is chosen. */
  private placeFloors(): void {
    const { heightShare } = ClientConfig;
    const places = this.look.places.map((place) => ({ ...place, y: place.y * (1 + SPREAD * heightShare) }));
    this.chain.place(places, 1 + GROWTH * heightShare);
  }
}
