import { showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import type { Button, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import { GUIDE_REVIEW } from '@/model/service/common/quests/QuestsService';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { QuestsSeeInfoChapter } from './QuestsSeeInfoChapter';
import { QuestsSeeInfoListItem } from './QuestsSeeInfoListItem';
import type layout from './QuestsSeeInfoView.layout';

const GUIDE_CHAPTER = 14303;
/** So many chapters show side by side. */
const IN_SIGHT = 4;
const SCROLL_MS = 240;
const GAP = 8;

const isReceived = ({ status }: QuestsSeeInfo) => status === QuestsSeeInfo.STATUS_RECEIVED;

/** Somebody waits to tell the player of it. */
function isCalling(entry: QuestsSeeInfo): boolean {
  const { passive, seeId } = entry.getSeeInfoQuestsTemplate();
  return !isReceived(entry) && passive > 0 && entry.getQuests()?.templateId === seeId;
}

export interface QuestsSeeInfoView extends Named<typeof layout> {}

/** The side stories, chapter by chapter. */
export class QuestsSeeInfoView extends AbstractFullPopup implements GuideClient {
  currentChapter: QuestsChapter | null = null;
  private readonly cards = new Map<QuestsSeeInfo, QuestsSeeInfoListItem>();

  static sortSeeQuests(a: QuestsSeeInfo, b: QuestsSeeInfo): number {
    return (
      +b.isCompassable() - +a.isCompassable() ||
      +isCalling(b) - +isCalling(a) ||
      +isReceived(a) - +isReceived(b) ||
      a.templateId - b.templateId
    );
  }

  get chapters(): QuestsChapter[] {
    return this.chapterList.array;
  }

  override createChildren(): void {
    super.createChildren();
    const { chapterList } = this;
    chapterList.itemRender = QuestsSeeInfoChapter;
    chapterList.hScrollBar!.changeHandler = () => this.checkPage();
    this.leftBtn.on('click', null, () => this.turnPage(-1));
    this.rightBtn.on('click', null, () => this.turnPage(1));
    this.draw();
  }

  draw(): void {
    this.chapterList.array = GameData.questsSeeInfoData.initChapter().sort((a, b) => a.id - b.id);
    this.chapterList.refresh();
    this.leftBtn.visible = this.rightBtn.visible = this.chapters.length > IN_SIGHT;
    for (const chapter of this.chapters) chapter.onUpdate(this, this.checkNextTips);
    this.checkPage();
  }

  /** Shows the current chapter from its top. */
  updateQuests(): void {
    const chapter = this.currentChapter;
    if (!chapter) return;
    this.picture.skin = AssetsUtil.getQuestsChapterInfoUrl(`view_${chapter.id}`);
    this.chapterLabel.text = `第${chapter.id}章　${chapter.getTemplate().name}`;
    this.upQuestsSort();
    this.questsPanel.scrollTo(0, 0);
  }

  /** Gives each entry of the chapter its card and its place. */
  upQuestsSort(): QuestsSeeInfo[] {
    const { cards, questsPanel } = this;
    const all = GameData.questsSeeInfoData.getQuestsSeeInfoListByChapter(this.currentChapter?.id ?? 0);
    const entries = all.filter((entry) => entry.isListed()).sort(QuestsSeeInfoView.sortSeeQuests);
    for (const [entry, card] of cards) {
      if (entries.includes(entry)) continue;
      card.destroy();
      cards.delete(entry);
    }
    let y = GAP / 2;
    for (const entry of entries) {
      const card = cards.get(entry) ?? new QuestsSeeInfoListItem();
      cards.set(entry, questsPanel.addChild(card));
      card.dataSource = entry;
      card.pos((questsPanel.width - card.width) / 2, y);
      y += card.height + GAP;
    }
    questsPanel.refresh();
    this.nothingView.visible = !entries.length;
    this.countLabel.text = entries.length ? `本章支線 ${entries.filter(isReceived).length}/${entries.length}` : '';
    return entries;
  }

  /** The current chapter comes into sight, with those before it. */
  scrollTo(): void {
    if (this.currentChapter) this.slideTo(this.chapters.indexOf(this.currentChapter) - IN_SIGHT / 2);
  }

  getGuideList(): number[] {
    return [GUIDE_CHAPTER, GUIDE_REVIEW];
  }

  getGuideTarget(id: number): Sprite | null {
    if (id === GUIDE_CHAPTER) return this.chapterList.getCell(0);
    const [first] = [...this.cards.values()].sort((a, b) => a.y - b.y);
    return first?.button.visible ? first.button : null;
  }

  getGuideRect(): null {
    return null;
  }

  private get firstInSight(): number {
    return Math.round(this.chapterList.hScrollBar!.value / this.chapterList.cellWidth);
  }

  private turnPage(direction: number): void {
    this.slideTo(this.firstInSight + direction * IN_SIGHT);
  }

  private slideTo(index: number): void {
    const first = Math.max(0, Math.min(index, this.chapters.length - IN_SIGHT));
    this.chapterList.tweenTo(first, SpeedUtil.transformTime(SCROLL_MS));
  }

  private checkPage(): void {
    const { value, max } = this.chapterList.hScrollBar!;
    enable(this.leftBtn, value > 0);
    enable(this.rightBtn, value < max);
    this.checkNextTips();
  }

  /** A scroll button tells of an award that lies beyond its end of the strip. */
  private checkNextTips(): void {
    const { chapters, firstInSight, leftBtn, rightBtn } = this;
    const hasAward = (chapter: QuestsChapter) => chapter.hasFlag(QuestsChapter.FLAG_AWARD);
    showRedDot(leftBtn, chapters.slice(0, Math.max(0, firstInSight)).some(hasAward), 8, 4);
    showRedDot(rightBtn, chapters.slice(firstInSight + IN_SIGHT).some(hasAward), 48, 4);
  }
}

function enable(button: Button, on: boolean): void {
  button.disabled = !on;
  button.alpha = on ? 1 : 0.6;
}
