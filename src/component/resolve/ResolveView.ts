import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { TextUtil } from '@/media/TextUtil';
import type { Item } from '@/model/meta/item/Item';
import type { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { writeIn } from '../control/writeIn';
import { PickGrid, type PickOptions } from '../grid/PickGrid';
import { QualityChecks } from '../grid/QualityChecks';
import type { resolvePage } from './layouts';

export interface Resolving extends Pick<PickOptions<Item>, 'ask' | 'cell'> {
  /** Tells when things come and go. */
  source: Updater;
  /** A box for each of these ticks all its things. */
  colors: readonly number[];
  /** The item that they become. */
  yields: number;
  /** The word behind their number. */
  counter: string;
  emptyText: string;
}

export interface ResolveView extends Named<ReturnType<typeof resolvePage<[]>>> {}

/** A page on which the player ticks things that he can do without, and sees what they become. */
export abstract class ResolveView extends AbstractFullPopup {
  readonly grid: PickGrid;
  private readonly checks: QualityChecks;

  constructor(private readonly resolving: Resolving) {
    super();
    const { ask, cell, colors, emptyText } = resolving;
    this.grid = new PickGrid({ ask, cell, emptyText, columns: 4, names: true, notes: true });
    this.checks = new QualityChecks(this.grid, colors);
  }

  /** What can be resolved, in its order. */
  protected abstract listItems(): Item[];
  /** How much a thing yields, with all that lie with it. */
  protected abstract worthOf(item: Item): number;

  /** In the order in which they were ticked. */
  get resolveItemList(): Item[] {
    return this.grid.pickedItems;
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawPicked);
    this.colorBox.addChild(this.checks);
    this.resolving.source.onUpdate(this, () => this.callLater(this, this.setResolve));
    this.fill(true);
  }

  /** Lists what is left. */
  setResolve(): void {
    this.fill(false);
  }

  private fill(anew: boolean): void {
    const name = GameConfig.getItemTemplate(this.resolving.yields)?.name;
    const noteOf = (item: Item) => GameResource.fill('{0}+{1}', name, this.worthOf(item));
    const entries = this.listItems().map((item) => ({ key: item.id, item, note: noteOf(item) }));
    this.grid.setData(entries, anew);
    this.checks.draw();
    this.drawPicked();
  }

  private drawPicked(): void {
    const { yields, counter } = this.resolving;
    const picked = this.resolveItemList;
    const sum = picked.reduce((all, item) => all + this.worthOf(item), 0);
    const gain = TextUtil.getSmallPriceText(GameResource.getLongNumber(sum), yields, '#g');
    writeIn(this.sumBox, `已選<#o>${picked.length}<#n>${counter}，可得 ${gain}`, { size: 24 });
  }
}
