import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { AbstractPopupMediator } from '@/view';
import { ChapterInfoAwardCmd } from '../commands';
import { ChapterInfoItem } from './ChapterInfoItem';
import { ChapterInfoItemMediator } from './ChapterInfoItemMediator';
import type { ChapterInfoView } from './ChapterInfoView';

export class ChapterInfoViewMediator extends AbstractPopupMediator<ChapterInfoView> {
  /** The chapter's page that lies in place of the carousel. */
  current: ChapterInfoItemMediator | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const chapters = GameData.questsSeeInfoData.initChapter();
    const major = GameData.questsData.majorQuests?.templateId ?? 0;
    view.setData(chapters, chapters.find((chapter) => chapter.getQuestsId(major)) ?? chapters.findLast(isOpen));
    view.on('CAROUSEL_CLICK', this, this.openPage);
    view.on('CAROUSEL_REFUSED', this, this.showLocked);
    view.awardBtn.on('click', null, () => ChapterInfoAwardCmd.start());
    GameData.questsSeeInfoData.onUpdate(view, view.redraw);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CHAPTER_UPDATE', this.refresh);
  }

  override onReconnected(): void {
    this.refresh();
  }

  closePage(): void {
    if (this.current) this.removeMediator(this.current);
    this.current = null;
    this.setViewVisible(true);
  }

  /** The landscape and its leaves stay. */
  setViewVisible(visible: boolean): void {
    this.view.shelf.visible = visible;
  }

  private openPage(chapter: QuestsChapter): void {
    if (this.current) return;
    if (!isOpen(chapter)) {
      this.showLocked();
      return;
    }
    this.current = new ChapterInfoItemMediator(this.view.addChild(new ChapterInfoItem(chapter)));
    this.registerMediator(this.current);
    this.setViewVisible(false);
  }

  private showLocked(): void {
    TipsView.showAlert('後續章節未解鎖');
  }

  private refresh(): void {
    GameData.questsSeeInfoData.checkChapterStatus();
    this.view.redraw();
  }
}

const isOpen = ({ status }: QuestsChapter) => status !== QuestsChapter.STATUS_LOCKED;
