import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper, paper, seal } from '@/component/layout/tokens';
import { drawPicture, measureTextWidth } from '@/engine';
import { ButtonTab } from '../tab/ButtonTab';
import { ButtonTabData } from '../tab/ButtonTabData';
import { ButtonTabDataList } from '../tab/ButtonTabDataList';

const SIZE = { width: 560, height: 68 };
const TEXT = 24;
const BADGE = { x: 38, radius: 19 };
/** Left and right of the text. */
const ROOM = 70;

/** How an option stands once the answer is known. */
export interface Verdict {
  isRight: boolean;
  /** In place of the mark, such as what it would have brought. */
  note?: string;
}

/** The options of a question, numbered from 1. Each holds its text. */
export const answerTabs = (answers: readonly string[]): ButtonTabDataList<string> =>
  new ButtonTabDataList(
    answers.map((text, i) =>
      new ButtonTabData(String(i + 1), text, SIZE.width, SIZE.height).setSkin(
        skinUrl('rowOwn'),
        skinUrl('row'),
        skinGrid('row'),
      ),
    ),
  );

/** An option of a question, on a row of its own. A tap raises "TAB_SELECTED" with its tab; refresh the list when the answer is known. */
export abstract class AnswerRow extends ButtonTab {
  static readonly size = SIZE;

  /** Null until somebody has judged. */
  protected abstract verdictOn(text: string): Verdict | null;

  override pays = true;

  protected override draw(): void {
    const { dataSource: tab, width, height } = this;
    if (!tab) return;
    const { graphics } = this.face;
    const middle = height / 2;
    const text = tab.data as string;
    const verdict = this.verdictOn(text);
    const line = { valign: 'middle', align: 'center' } as const;
    this.drawSkin(width, height);
    graphics.drawCircle(BADGE.x, middle, BADGE.radius, seal[500]);
    graphics.fillText(tab.label, BADGE.x, middle, { font: 'title', size: 22, color: paper[50], ...line });
    const size = Math.min(TEXT, Math.floor((TEXT * (width - 2 * ROOM)) / measureTextWidth(text, TEXT, 'body')));
    graphics.fillText(text, width / 2, middle, { font: 'body', size, color: onPaper.text, ...line });
    if (!verdict) return;
    const { isRight, note } = verdict;
    if (note) {
      const style = { font: 'body', size: 22, bold: true, color: isRight ? onPaper.good : onPaper.soft } as const;
      graphics.fillText(note, width - 20, middle, { ...style, align: 'right', valign: 'middle' });
    } else
      drawPicture(graphics, `ui/customother/${isRight ? 'right' : 'worng'}_icon.png`, width - 62, middle - 22, 44, 44);
  }
}
