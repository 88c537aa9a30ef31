/*
 * Shows the gu as cards in a list that can be filtered, with a board for the star total and its
 * bonuses. selectElement fills and sorts the list, while drawTotal writes the board; an update of
 * guData calls only drawTotal, so cards don't jump about. After an activation flyStar sends a star
 * from the card to the board and raises "E_UPDATE_FC" when it lands. The guide methods look for
 * their target among the cards that the filter lets through.
 */
import { FilterRow, ListEntrance, Sparkles, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { GuTotalStarTemplate } from '@/conf/gu/GuTotalStarTemplate';
import { InnFeature } from '@/conf/inn/InnConstants';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { TipsView } from '@/core/ui';
import { Dispatcher, drawPicture, Point, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './GuListView.layout';
import { GuListViewItem } from './GuListViewItem';
import { GuTotalTooltip } from './GuTotalTooltip';

const QUALITIES = [5, 4, 3];
/** Further cards are simply there. */
const ENTERING = 12;
/**
 * Used both for the start of the flight, so far in from the card's corner, and as the number
 * handed to TipsView.fly.
 */
const STAR = 30;
/** Where a new star lands on the board. */
const HEART = new Point(48, 46);
const FIREFLIES = { x: 30, y: 20, width: 660, height: 170, number: 16 };
/**
 * The number for active has to agree with ACTIVATE_GUIDE in GuListViewMediator, which ends that
 * step.
 */
const GUIDES = { wash: 25104, star: 25504, active: 25404 };

/**
 * Read once when the module loads, so GameData must hold both by then, and an object put in their
 * place later would not be noticed.
 */
const { guData, featureData } = GameData;

/** What can be done comes first, then what the player has, each from the best down. */
const listSort = (a: Gu, b: Gu) =>
  Number(b.hasFlag(Gu.FLAG_ACTIVE)) - Number(a.hasFlag(Gu.FLAG_ACTIVE)) ||
  Number(b.activated) - Number(a.activated) ||
  b.getTemplate().color - a.getTemplate().color ||
  b.star - a.star ||
  a.templateId - b.templateId;

export interface GuListView extends Named<typeof layout> {}

/** Every gu that there is, and what all their stars give together. A tap on one raises "E_GU_CLICK". */
export class GuListView extends AbstractFullPopup implements GuideClient {
  readonly colorList = FilterRow.ofQualities(QUALITIES);
  private entrance!: ListEntrance;

  override createChildren(): void {
    super.createChildren();
    const { listView, colorList } = this;
    listView.itemRender = GuListViewItem;
    // Has to exist before selectElement runs below, which replays it.
    this.entrance = new ListEntrance(listView, 'slide', { limit: ENTERING });
    this.filterBox.addChild(colorList).on('E_SELECT', this, this.selectElement);
    this.lightBox.addChild(Sparkles.lighten(FIREFLIES, { ...FIREFLIES, seed: 1 }));
    new TooltipProxy(this.tipBtn, guData, GuTotalTooltip);
    drawPicture(this.starBox.graphics, skinUrl('star'), 10, 0, 76, 76);
    guData.onUpdate(this, this.drawTotal);
    this.selectElement();
    this.drawTotal();
  }

  /** Fills the list anew, in its order. Until then each gu keeps its place, whatever becomes of it. */
  selectElement(): void {
    // filter returns a new array, so the sort below, which works in place, leaves the order of
    // guData.guList alone.
    const shown = guData.guList.filter((gu) => this.colorList.passes(gu.getTemplate().color));
    this.entrance.replay();
    this.listView.scrollTo(0);
    this.listView.array = shown.sort(listSort);
  }

  drawTotal(): void {
    const { recruitedList, guList } = guData;
    const total = guData.getTotalStar();
    const next = GuTotalStarTemplate.getNextTotalStarTemplate(total);
    writeIn(this.currentBox, gainsOf('當前加成', GuTotalStarTemplate.getCurrTotalStarTemplate(total)), { on: 'dark' });
    writeIn(this.nextBox, next ? gainsOf('下檔加成', next) : `<${onDark.warn}>已滿級<#n>`, { on: 'dark' });
    // With 45 stars and the next step at 60 the bar stands at 0.75 and reads 45/60. With no
    // further step it is full and shows the total alone.
    this.starBar.value = next ? total / next.star : 1;
    this.starBar.label = next ? `總星級 ${total}/${next.star}` : `總星級 ${total}`;
    writeIn(this.countBox, `已啟動 <#c>${recruitedList.length}/${guList.length}<#n>`, { align: 'right' });
    writeIn(this.totalLabel, String(total), {
      on: 'dark',
      font: 'title',
      align: 'center',
      size: 34,
      color: onDark.number,
    });
  }

  /** The star of a gu that has just been activated flies to the others. */
  flyStar(templateId: number): void {
    const card = this.cardOf((gu) => gu.templateId === templateId);
    // A gu that the filter hides has no card to start from; then nothing flies and "E_UPDATE_FC"
    // is not raised.
    if (!card) return;
    // The card and the board have different parents, so both ends of the flight are turned into
    // stage coordinates.
    const to = this.starBox.localToGlobal(HEART);
    TipsView.fly(card.localToGlobal(new Point(STAR, STAR)), to, 'ui/custom/star_30.png', STAR, () => {
      // The page may be closed while the star is in the air, and then there is no board left to
      // draw on.
      if (this.destroyed) return;
      TipsView.showEffect('button_click', this.starBox, HEART.x, HEART.y);
      this.drawTotal();
      Dispatcher.dispatch(this, 'E_UPDATE_FC');
    });
  }

  getGuideList(): number[] {
    return [GUIDES.wash, GUIDES.star, GUIDES.active];
  }

  getGuideTarget(id: number): Sprite | null {
    // No target while the page is hidden or the feature is still closed.
    if (!this.visible || !featureData.isFeatureOpen(InnFeature.GU)) return null;
    if (id === GUIDES.wash) return this.cardOf((gu) => gu.activated && gu.canWash);
    if (id === GUIDES.star) return this.cardOf((gu) => gu.activated && gu.hasFlag(Gu.FLAG_STAR));
    // Every id other than wash and star ends up here, so a new guide needs its own branch above.
    return this.cardOf((gu) => !gu.activated && gu.hasFlag(Gu.FLAG_ACTIVE));
  }

  getGuideRect(): null {
    return null;
  }

  private cardOf(test: (gu: Gu) => boolean): Sprite | null {
    // Takes the first match in the order on show, so of several fitting gu the one highest in the
    // list is pointed out.
    return this.listView.getCell(this.listView.array.findIndex(test));
  }
}

function gainsOf(title: string, bonus: GuTotalStarTemplate | null): string {
  // Below the first step there is no bonus yet, and an empty object takes its place.
  const gains = PropertyConstants.getValueDescList(bonus ?? {}, PropertyConstants.GU_STAR_ATT_LIST_SHORT, 1 + 32);
  return `<${onDark.soft}>${title}<#n>　${gains.join('　')}`;
}
