import type { Box } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractFullPopup } from '@/view';
import { ElfListView } from './ElfListView';

/** The base of the tabs that raise one spirit, which the player chooses from the list at their foot. */
export abstract class ElfGrowthView extends AbstractFullPopup {
  declare listBox: Box;
  readonly listView: ElfListView;
  /** The spirit that shows. */
  selectElf: Item | null = null;

  /** `flag`: what a red dot means here. */
  constructor(
    private readonly featureId: number,
    protected readonly flag: number,
  ) {
    super();
    this.listView = new ElfListView(flag);
  }

  override createChildren(): void {
    super.createChildren();
    this.listBox.addChild(this.listView).on('ITEM_CLICK', this, this.setData);
    GameData.elfData.onUpdate(this, this.init);
    // A part of the protagonist's attack is theirs, too.
    GameData.warriorData.getMajorWarrior().onUpdate(this, this.init);
    GameData.featureData.getFeature(this.featureId).onUpdate(this, this.init);
  }

  /** Begins with the spirit that the other tab has shown last, else with the first. */
  start(elf = GameData.elfData.selectElfItem): void {
    this.setData(elf);
    this.callLater(this.listView, this.listView.reveal);
  }

  setData(elf: Item | null): void {
    this.select(elf);
    this.init();
    GameData.elfData.selectElfItem = this.selectElf;
  }

  /** Reads the spirits anew. One that has changed its pack is another object by now, and one may have gone. */
  init(): void {
    const elves = GameData.elfData.getElfList();
    this.select(elves.find(({ id }) => id === this.selectElf?.id) ?? elves[0] ?? null);
    this.listView.setData(elves, this.selectElf);
    if (this.selectElf) this.draw(this.selectElf, elves);
    this.upRedTip();
  }

  protected abstract draw(elf: Item, elves: Item[]): void;

  /** The red dot of the tab's button. */
  protected abstract upRedTip(): void;

  private select(elf: Item | null): void {
    this.selectElf?.offFlagChange(this, this.upRedTip);
    this.selectElf = elf;
    elf?.onFlagChange(this, this.upRedTip);
  }
}
