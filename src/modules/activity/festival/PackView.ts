import { ActivityHead, GiftGrid, SheetHeight } from '@/component';
import type { Named } from '@/component/layout';
import { FestivalGift } from '@/model/meta/festival/FestivalGift';
import type { FestivalPacks } from '@/model/meta/festival/FestivalPacks';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { FestivalGiftCard } from '../shared/FestivalGiftCard';
import type layout from './PackView.layout';

const LAMP_FLOWER = 36200001;

export interface PackLook {
  picture: string;
  title: string;
  /** The character of the seal. */
  mark: string;
  /** The id of the rule behind the question mark. */
  rule?: number;
}

/** Raises "E_BUY_CLICK" with the pack. */
export class FestivalGiftItemView extends FestivalGiftCard {
  protected override readonly firstLimit = '永久限購';
}

export interface PackView extends Named<typeof layout> {}

/** Packs of the festival, three a line. */
export abstract class PackView extends AbstractFullPopup {
  private readonly grid = new GiftGrid(FestivalGiftItemView);

  constructor(
    readonly packs: FestivalPacks,
    private readonly look: PackLook,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const head = this.headBox.addChild(new ActivityHead({ ...this.look, currency: LAMP_FLOWER }));
    const activity = GameData.activityData.getActivity(this.packs.rules.activityId);
    head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.giftBox.addChild(this.grid);
    this.addChild(new SheetHeight(this.grid));
  }

  /** They have come. */
  showPacks(): void {
    follow(this, this.packs, this.draw);
    this.draw();
  }

  private draw(): void {
    const gifts = [...this.packs.list].sort(FestivalGift.sort);
    this.grid.array = gifts;
    this.nothingView.visible = !gifts.length;
  }
}
