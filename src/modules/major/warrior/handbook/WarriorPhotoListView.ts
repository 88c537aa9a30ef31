import { TooltipProxy } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { quality } from '@/component/layout/tokens';
import { WarriorPhotoTemplate } from '@/conf/warrior/WarriorPhotoTemplate';
import { Ease, Sprite, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorPhoto } from '@/model/meta/warrior/WarriorPhoto';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { CollectionHead } from '../CollectionHead';
import { PhotoTotalPropertyView } from './PhotoTotalPropertyView';
import type layout from './WarriorPhotoListView.layout';
import { WarriorPhotoListViewItem } from './WarriorPhotoListViewItem';

const COLUMNS = 4;
const LEFT = 22;
const STEP = { x: 172, y: 476 };
const HEADING = 60;
/** Above the cards of a line, where their red dots reach. */
const MARGIN = 10;
/** The first two lines of a group slide in. */
const SLIDE = { count: 8, way: 64, ms: 240, delay: 100, step: 60 };
const SCROLL_MS = 360;

/** Where an entry stands in the grid. */
interface Place {
  photo: WarriorPhoto;
  /** Within its group. */
  index: number;
  x: number;
  y: number;
}

export interface WarriorPhotoListView extends Named<typeof layout> {}

/** The entries of the handbook, grouped by quality. Only those in sight have a card. */
export class WarriorPhotoListView extends View {
  private readonly head = new CollectionHead();
  /** Bears the headings, and is as high as the whole grid. */
  private readonly grid = new Sprite();
  /** Draws the equal layers of all cards together. */
  private readonly listTop = new Sprite();
  private places: Place[] = [];
  private readonly cards = new Map<Place, WarriorPhotoListViewItem>();

  constructor() {
    super();
    this.createView('WarriorPhotoListView');
    this.addChild(this.head);
    this.photoPanel.addChildren(this.grid, this.listTop);
    this.photoPanel.vScrollBar!.on('change', this, this.showWindow);
    new TooltipProxy(this.detailBtn, GameData.warriorData, PhotoTotalPropertyView);
  }

  /** 0: all. */
  get currentElement(): number {
    return this.head.filter.selectId;
  }

  layout(): void {
    this.showWindow();
  }

  /** Lays the grid out anew, and begins at the first entry that waits for the player. */
  selectElement(element: number): void {
    this.head.filter.selectId = element;
    this.drawProgress();
    this.dropCards(() => true);
    this.drawPanel();
    const bar = this.photoPanel.vScrollBar!;
    this.photoPanel.refresh();
    bar.stopScroll();
    bar.value = this.firstReady ? topOf(this.firstReady) : 0;
    this.showWindow();
    for (const [{ index }, card] of this.cards) if (index < SLIDE.count) slideIn(card, index);
  }

  drawProgress(): void {
    const { warriorData } = GameData;
    this.head.setProgress(warriorData.getRecruitedPhotoNum(), warriorData.getShowPhotoList().length);
  }

  /** Goes on to the first entry that waits, unless that is among the very first. */
  changePanelY(): void {
    const place = this.firstReady;
    if (!place || this.places.indexOf(place) < COLUMNS) return;
    this.photoPanel.vScrollBar!.tweenTo(topOf(place), SpeedUtil.transformTime(SCROLL_MS));
  }

  private get firstReady(): Place | undefined {
    return this.places.find(({ photo }) => photo.hasFlag(WarriorPhoto.FLAG_READY));
  }

  private drawPanel(): void {
    const { grid, width } = this;
    let top = 0;
    grid.graphics.clear();
    this.places = [];
    for (const color of WarriorPhotoTemplate.colorList) {
      const photos = GameData.warriorData.getPhotoListByColorAndElement(color, this.currentElement);
      if (!photos.length) continue;
      const { grade, text } = quality[qualityIndex(color)];
      TextureUtil.drawIconedTitle(grid.graphics, `${grade}品俠客`, width / 2, top + 12, text);
      for (const x of [LEFT, width / 2 + 100])
        grid.graphics.drawRect(x, top + 28, width / 2 - 100 - LEFT, 2, text, null, 0, 0.4);
      top += HEADING;
      for (const [index, photo] of photos.entries()) {
        const [column, line] = [index % COLUMNS, Math.floor(index / COLUMNS)];
        this.places.push({ photo, index, x: LEFT + column * STEP.x, y: top + line * STEP.y });
      }
      top += Math.ceil(photos.length / COLUMNS) * STEP.y;
    }
    grid.size(width, top);
  }

  private showWindow(): void {
    const { vScrollBar, height } = this.photoPanel;
    const top = vScrollBar!.position;
    const isInSight = ({ y }: Place) => y > top - STEP.y && y < top + height;
    this.dropCards((place) => !isInSight(place));
    for (const place of this.places) {
      if (!isInSight(place) || this.cards.has(place)) continue;
      const card = this.grid.addChild(new WarriorPhotoListViewItem()).pos(place.x, place.y);
      card.list(this.listTop, place.index);
      card.dataSource = place.photo;
      this.cards.set(place, card);
    }
  }

  private dropCards(goes: (place: Place) => boolean): void {
    for (const [place, card] of this.cards) {
      if (!goes(place)) continue;
      card.destroy();
      this.cards.delete(place);
    }
  }
}

/** Where a view that begins with its line begins: with the heading above the first one. */
const topOf = ({ index, y }: Place) => Math.max(0, y - (index < COLUMNS ? HEADING : MARGIN));

function slideIn(card: Sprite, index: number): void {
  const [ms, delay] = [SLIDE.ms, SLIDE.delay + (index % COLUMNS) * SLIDE.step].map((time) =>
    SpeedUtil.transformTime(time),
  );
  Tween.from(card, { x: card.x + SLIDE.way, alpha: 0 }, ms, Ease.sineInOut, null, delay);
}
