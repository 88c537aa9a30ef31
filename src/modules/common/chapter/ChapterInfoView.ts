import { ButterFlyView, Carousel, Sparkles, showRedDot, slotsInRow, turnForever, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { AbstractFullPopup } from '@/view';
import type layout from './ChapterInfoView.layout';
import { CARD, ChapterInfoViewItem } from './ChapterInfoViewItem';
import { ChapterLeaves } from './ChapterLeaves';
import { chapterTitle } from './chapterTexts';

/** So far a drag goes for each step, and so far is enough at its end. */
const SWIPE = [180, 20] as const;
const HALO_MS = 40_000;
const WINGS = [1, 2, 3, 4].map((beat) => `ui/customother/butterfly_left_${beat}.png`);

export interface ChapterInfoView extends Named<typeof layout> {}

/** The chapters as hanging scrolls, of which one is in the centre. Raises the events of its `Carousel`. */
export class ChapterInfoView extends AbstractFullPopup {
  readonly carousel = new Carousel<QuestsChapter>({
    width: 720,
    height: CARD.height,
    card: ChapterInfoViewItem,
    slots: slotsInRow({ x: 360, y: CARD.height / 2 }, CARD.width, { gap: 0 }),
    swipe: SWIPE,
    mayStep: (chapter, direction) => direction < 0 || chapter.chapterStatus !== QuestsChapter.STATUS_LOCKED,
  });

  override createChildren(): void {
    super.createChildren();
    this.infoView.addChild(this.carousel);
    this.on('CAROUSEL_CHANGE', this, this.draw);
    GameData.featureData.getFeature(FeatureId.CHAPTER_INFO).onUpdate(this, this.draw);
    this.decorate();
  }

  setData(chapters: readonly QuestsChapter[], centre: QuestsChapter | undefined): void {
    const sorted = [...chapters].sort((a, b) => a.id - b.id);
    this.carousel.setData(sorted, centre ? sorted.indexOf(centre) : 0);
    this.draw();
  }

  /** The chapters have changed without saying so. */
  redraw(): void {
    this.carousel.redraw();
    this.draw();
  }

  private draw(): void {
    showRedDot(this.awardBtn, GameData.featureData.getFeature(FeatureId.CHAPTER_INFO).displayTipNum > 0);
    const chapter = this.carousel.current;
    if (!chapter) return;
    writeIn(this.nameBox, chapterTitle(chapter), { on: 'dark', font: 'title', size: 32, color: gold[100] });
    this.summaryLabel.text = chapter.getTemplate().summary;
  }

  private decorate(): void {
    const { titleName } = this;
    const area = { width: titleName.width, height: titleName.height };
    titleName.addChild(Sparkles.lighten({ ...area, number: 14 }, { ...area, number: 22, seed: 1 }));
    titleName.addChild(new ButterFlyView()).pos(20, -16).setData(WINGS);
    turnForever(this.halo, HALO_MS);
    this.bgView.addChild(new ChapterLeaves());
  }
}
