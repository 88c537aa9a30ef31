import { drawTag, ListCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark, paper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';

const [WIDTH, HEIGHT] = [140, 200];
const CENTRED = { font: 'title', align: 'center', valign: 'middle' } as const;

/** A chapter in the review's strip. Raises "SELECT_CHAPTER_BUTTON" with an open one that isn't shown. */
export class QuestsSeeInfoChapter extends ListCell<QuestsChapter> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.on('click', this, this.onClick);
  }

  protected draw(chapter: QuestsChapter): void {
    const { graphics } = this;
    const url = AssetsUtil.getQuestsChapterInfoUrl(`tab_${chapter.id}`);
    this.name = `chapter${chapter.id}`;
    graphics.clear();
    AssetsUtil.commonPool.putItem(url, this);
    drawPicture(graphics, url, 0, 0, WIDTH, HEIGHT);
    if (chapter.status === QuestsChapter.STATUS_LOCKED) this.drawLock();
    else this.drawOpen(chapter);
  }

  private drawLock(): void {
    const { graphics } = this;
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, WIDTH, HEIGHT);
    TextureUtil.drawSkin(graphics, 'lock', WIDTH / 2 - 18, 58, 36, 41);
    graphics.fillText('未解鎖', WIDTH / 2, 126, { ...CENTRED, size: 22, color: onDark.text, stroke: ink[900] });
  }

  private drawOpen(chapter: QuestsChapter): void {
    const { graphics } = this;
    const isShown = chapter.hasFlag(QuestsChapter.FLAG_SELECTED);
    if (isShown) TextureUtil.drawSkin(graphics, 'wareLight', 4, 2, WIDTH - 8, HEIGHT - 4);
    TextureUtil.drawSkin(graphics, isShown ? 'buttonSmall' : 'plate', 14, HEIGHT - 52, WIDTH - 28, 40);
    graphics.fillText(`第${chapter.id}章`, WIDTH / 2, HEIGHT - 32, {
      ...CENTRED,
      size: 24,
      color: isShown ? paper[50] : gold[100],
    });
    if (chapter.status === QuestsChapter.STATUS_FINISHED) TextureUtil.drawSkin(graphics, 'tick', 10, 10, 34, 29);
    if (chapter.hasFlag(QuestsChapter.FLAG_AWARD)) TextureUtil.drawTipAlert(graphics, WIDTH - 12, 10);
    else if (chapter.hasFlag(QuestsChapter.FLAG_NEW)) drawTag(graphics, '新', WIDTH - 52, 10);
  }

  private onClick(): void {
    const chapter = this.dataSource;
    if (!chapter || chapter.status === QuestsChapter.STATUS_LOCKED || chapter.hasFlag(QuestsChapter.FLAG_SELECTED))
      return;
    Dispatcher.dispatch(this, 'SELECT_CHAPTER_BUTTON', chapter);
  }
}
