import { pulse, Sparkles, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { GuMergeColorTemplate } from '@/conf/gu/GuMergeColorTemplate';
import { GuTypeTemplate } from '@/conf/gu/GuTypeTemplate';
import type { AwardItem } from '@/conf/item/AwardItem';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawPicture, Ease, Image, Point, type Sprite, stamp, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GuCardView } from '../GuCardView';
import { fastPick, PLACES, PRECIOUS } from './fastPick';
import { GuColorRateView } from './GuColorRateView';
import type layout from './GuMergeView.layout';

const MERGE_ALL = 100217031;
/** Of the furnace's mouth, in the painting of 1580 that stands on the stage's lower edge. */
const MOUTH = 1580 - 811;
const LIGHT = 480;
const FLIGHT = { ms: 300, step: 300 };
const FINAL = { usual: 'ui_warrior_lottery_meet', precious: 'ui_gu_merge' };
/** Around the mouth. */
const STARS = { x: -230, y: -190, width: 460, height: 260, number: 9 };
const LIGHTS = { x: -300, y: -260, width: 600, height: 520, number: 9, seed: 2 };
const PLUS = 38;

/** Also of a pile, one card goes into the furnace. */
const singleCard = () => Object.assign(new GuCardView(), { showNum: false });

export interface GuMergeView extends Named<typeof layout> {}

/** The furnace, which melts three cards into one. A tap on one of its places raises "E_PLACE". */
export class GuMergeView extends View {
  /** The chosen cards, by the ids of their items in the order of the places. */
  itemIds: number[] = [];
  /** They fly, and what has become of them is still to be shown. */
  private shows: (() => void) | null = null;
  private readonly cells = Array.from({ length: PLACES }, singleCard);
  private readonly feature = GameData.featureData.getFeature(MERGE_ALL);

  get isPlaying(): boolean {
    return !!this.shows;
  }

  /** The chosen cards that are still in the bag. */
  get chosen(): Item[] {
    return this.itemIds.flatMap((id) => GameData.itemData.getItemById(id) ?? []);
  }

  override createChildren(): void {
    this.createView('GuMergeView');
    const { furnaceBox } = this;
    const light = furnaceBox.addChild(new Image('ui/bg/gu_furnace_light.png'));
    pulse(light.pivot(LIGHT / 2, LIGHT / 2));
    furnaceBox.addChild(Sparkles.lighten(STARS, LIGHTS, 3));
    furnaceBox.mouseEnabled = false;
    new TooltipProxy(this.rateTipBtn, '同種類靈蠱加入越多，融煉出對應種類機率提升');
    [this.first, this.second, this.third].forEach((place, i) => {
      const cell = place.addChild(this.cells[i]);
      cell.mouseEnabled = false;
      place.on('mousedown', this, () => stamp(place));
      place.on('click', this, () => Dispatcher.dispatch(this, 'E_PLACE'));
    });
    this.feature.onUpdate(this, this.onFeatureUpdate);
    this.onFeatureUpdate();
    this.refreshView();
  }

  layout(): void {
    this.furnaceBox.y = this.height - MOUTH;
  }

  override changeSize(): void {
    super.changeSize();
    if (this.furnaceBox) this.layout();
  }

  /** Cards that have left the bag leave the furnace, too. */
  refreshView(): void {
    if (this.shows) return;
    const { chosen, cells } = this;
    this.itemIds = chosen.map(({ id }) => id);
    const isFull = chosen.length === PLACES;
    cells.forEach((cell, i) => {
      this.drawPlace(cell.parent as Sprite, !chosen[i]);
      cell.visible = !!chosen[i];
      cell.dataSource = chosen[i] ?? null;
    });
    this.drawOdds(chosen.map(({ templateId }) => templateId));
    this.startBtn.disabled = !isFull;
    this.fastAddBtn.gray = this.mergeAllBtn.gray = !freeCards().length;
    this.fastAddBtn.label = isFull ? '一鍵取消' : '一鍵添加';
  }

  /** Fills the furnace, or empties a full one. False when there is nothing to add. */
  fastSelect(cards: readonly Item[]): boolean {
    const { chosen } = this;
    const added = chosen.length < PLACES ? fastPick(cards, chosen) : [];
    const isChanged = added.length > 0 || chosen.length === PLACES;
    this.itemIds = chosen.length < PLACES ? [...chosen, ...added].map(({ id }) => id) : [];
    this.refreshView();
    return isChanged;
  }

  /** The cards fly into the furnace one after the other. `show` runs once: after that, or when the view has gone. */
  showFlyEffect(awards: readonly AwardItem[], show: () => void): void {
    const isPrecious = awards.some((award) => award.getTemplate().isGu && award.getTemplate().color >= PRECIOUS);
    this.shows = show;
    this.startBtn.disabled = true;
    this.cells.forEach((cell, i) => {
      const last = i === PLACES - 1;
      const key = last ? (isPrecious ? FINAL.precious : FINAL.usual) : 'tavern_open_card';
      const end = last ? () => this.finish() : null;
      this.timerOnce(SpeedUtil.transformTime(i * FLIGHT.step), this, () => this.fly(cell, key, end));
    });
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    const { shows } = this;
    this.shows = null;
    super.destroy(destroyChildren);
    shows?.();
  }

  private fly(cell: GuCardView, key: string, end: (() => void) | null): void {
    const { furnaceBox } = this;
    const flying = this.addChild(singleCard());
    const half = cell.cellSize / 2;
    const from = this.globalToLocal(cell.localToGlobal(new Point()), true);
    flying.dataSource = cell.dataSource;
    flying.mouseEnabled = false;
    flying.pos(from.x, from.y);
    cell.visible = false;
    this.drawPlace(cell.parent as Sprite, true);
    const to = { x: furnaceBox.x - half, y: furnaceBox.y - half };
    Tween.to(flying, to, SpeedUtil.transformTime(FLIGHT.ms), Ease.sineInOut, () => {
      flying.destroy();
      TipsView.showEffect(key, furnaceBox, 0, 0, { end });
    });
  }

  private finish(): void {
    const { shows } = this;
    this.shows = null;
    this.itemIds = [];
    this.refreshView();
    shows?.();
  }

  private drawPlace({ graphics, width }: Sprite, isEmpty: boolean): void {
    graphics.clear();
    if (!isEmpty) return;
    drawPicture(graphics, skinUrl('cellEmpty'), 0, 0, width, width);
    drawPicture(graphics, skinUrl('plus'), (width - PLUS) / 2, (width - PLUS) / 2, PLUS, PLUS);
  }

  private drawOdds(templateIds: number[]): void {
    const { rateBox, typeBox, rateTipBtn } = this;
    const odds = GuMergeColorTemplate.getColorTemplateByItemIds(templateIds);
    const type = GuTypeTemplate.getGuTypeByItemIds(templateIds);
    for (const view of [...rateBox.children]) view.destroy();
    rateBox.addChildren(...odds.map((one, i) => new GuColorRateView(one).pos(i * GuColorRateView.WIDTH, 0)));
    const text = type && GameResource.fill('本次融煉<{0}>{1}<#n>機率提升', '#46C5FF', type.name);
    const hint = templateIds.length ? '' : `<${onDark.soft}>放入靈蠱後，可在此查看融煉機率<#n>`;
    writeIn(typeBox, text ?? hint, { on: 'dark' });
    rateTipBtn.visible = !!type;
  }

  /** Merging everything may still be closed. */
  private onFeatureUpdate(): void {
    this.mergeAllBtn.visible = this.feature.open;
  }
}

/** The cards that may go into the furnace: the player keeps what he has locked. */
export const freeCards = (): Item[] =>
  GameData.itemData
    .getItemPack(Gu.PACK)
    .getItemList()
    .filter((item) => item.isGu && !item.lock);
