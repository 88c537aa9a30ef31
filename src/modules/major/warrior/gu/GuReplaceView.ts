import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { WarriorGu } from '@/model/meta/gu/WarriorGu';
import { AbstractPopup } from '@/view';
import type layout from './GuReplaceView.layout';
import { type GuOffer, GuReplaceViewEquippedItem, GuReplaceViewItem } from './GuReplaceViewItem';

export interface GuReplaceView extends Named<typeof layout> {}

/** The gu in one of a hero's slots, and all that could serve him there, the strongest first. */
export class GuReplaceView extends AbstractPopup {
  private readonly equipped = new GuReplaceViewEquippedItem();

  constructor(readonly warriorGu: WarriorGu) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.equippedBox.addChild(this.equipped);
    this.guListView.itemRender = GuReplaceViewItem;
    GameData.guData.onUpdate(this, () => this.callLater(this, this.draw));
    this.draw();
  }

  private draw(): void {
    const { equipped, warriorGu } = this;
    const { gu: equippedGu, warrior } = warriorGu;
    const served = warrior.gear.guList.map(({ gu }) => gu);
    const offers = GameData.guData.recruitedList
      .filter((gu) => !served.includes(gu))
      .sort((a, b) => b.getFc() - a.getFc())
      .map((gu): GuOffer => ({ gu, equippedGu }));
    equipped.visible = !!equippedGu;
    equipped.dataSource = equippedGu && { gu: equippedGu, equippedGu };
    this.emptyLabel.visible = !equippedGu;
    this.guListView.array = offers;
    this.nothingView.visible = !offers.length;
  }
}
