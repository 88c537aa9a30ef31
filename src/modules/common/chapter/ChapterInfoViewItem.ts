import { ListCell, showRedDot } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark, onPaper, paper } from '@/component/layout/tokens';
import { drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { chapterNumber } from './chapterTexts';

export const CARD = { width: 212, height: 640 };
/** The painting on the scroll, and the slip that bears the chapter's name. */
const PICTURE = { x: 18, y: 48, width: 176, height: 500 };
const SLIP = { x: 26, y: 56, width: 44, letter: 34 };

const CENTRED = { font: 'title', align: 'center', valign: 'middle' } as const;

/** A chapter as a hanging scroll: its picture, its name, and how far the player has come in it. */
export class ChapterInfoViewItem extends ListCell<QuestsChapter> {
  constructor() {
    super();
    this.size(CARD.width, CARD.height);
  }

  protected draw(chapter: QuestsChapter): void {
    const { graphics } = this;
    const url = AssetsUtil.getQuestsChapterInfoUrl(`card_${chapter.id}`);
    const middle = CARD.width / 2;
    this.name = `chapter${chapter.id}`;
    graphics.clear();
    AssetsUtil.commonPool.putItem(url, this);
    drawPicture(graphics, url, 0, 0, CARD.width, CARD.height);
    graphics.fillText(chapterNumber(chapter), middle, 568, { ...CENTRED, size: 26, color: onPaper.text });
    if (chapter.status === QuestsChapter.STATUS_LOCKED) this.drawLock();
    else {
      this.drawName(chapter.getTemplate().name);
      const [text, color] = describe(chapter);
      graphics.fillText(text, middle, 597, { ...CENTRED, font: 'body', size: 20, bold: true, color });
    }
    showRedDot(this, isUnread(chapter), CARD.width - 22, 52);
  }

  private drawName(name: string): void {
    const { x, y, width, letter } = SLIP;
    this.graphics.drawRect(x, y, width, name.length * letter + 16, paper[50], gold[700], 2);
    [...name].forEach((glyph, i) => {
      this.graphics.fillText(glyph, x + width / 2, y + 8 + (i + 0.5) * letter, {
        ...CENTRED,
        size: 29,
        color: onPaper.text,
      });
    });
  }

  private drawLock(): void {
    const { graphics } = this;
    const { x, y, width, height } = PICTURE;
    graphics.drawRect(x, y, width, height, ink[900], null, 0, 0.72);
    TextureUtil.drawSkin(graphics, 'lock', x + width / 2 - 24, 230, 48, 54);
    graphics.fillText('未解鎖', x + width / 2, 316, { ...CENTRED, size: 28, color: onDark.text });
  }
}

/** Only a reading stands between the player and its award. */
const isUnread = ({ status, available, received }: QuestsChapter) =>
  status === QuestsChapter.STATUS_FINISHED && !available && !received;

function describe(chapter: QuestsChapter): [text: string, color: string] {
  if (isUnread(chapter)) return ['尚未閱讀', onPaper.bad];
  if (chapter.status === QuestsChapter.STATUS_FINISHED) return ['已完成', onPaper.good];
  const pages = chapter.getChapterTemplateArrById();
  const done = pages.filter(({ questId }) => GameData.questsData.finished[questId]);
  return [`進行中 ${done.length}/${pages.length}`, onPaper.number];
}
