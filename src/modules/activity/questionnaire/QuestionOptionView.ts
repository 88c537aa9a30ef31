/*
 * Draws one answer of a question as a row with a tick box, and reports a click on it. The row does
 * not change isSelected itself: it raises an event with the option's templateId, and its look
 * follows the option it is given.
 */
import { RecordCell } from '@/component';
import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { Image } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { QuestionOption } from '@/model/meta/activity/Question';

const WIDTH = 596;
const TEXT_X = 66;
const [PADDING, LEAST] = [16, 64];
const CHECK = skins.check.width;

/** An option with its tick. Its height follows its text. */
export class QuestionOptionView extends RecordCell<QuestionOption, QuestionOption, 'select'> {
  protected override readonly events = { select: 'E_QUESTIONNAIRE_OPTION_SELECTED' };
  private readonly check = this.addChild(new Image());
  private readonly field = this.addChild(TextUtil.createHtmlDivElement(24, true, onPaper.text));

  constructor() {
    super();
    Object.assign(this.field.style, { width: WIDTH - TEXT_X - PADDING, leading: 5 });
    this.on('click', this, () => this.raise('select'));
  }

  protected describe(option: QuestionOption): QuestionOption {
    return option;
  }

  protected draw({ optionDesc, isSelected }: QuestionOption): void {
    const { field, check, graphics } = this;
    field.innerHTML = TextUtil.parse(optionDesc, null, TextUtil.colorBrightMap);
    // Has to come after innerHTML, which decides contextHeight. A text 24 high would need 24 + 32
    // = 56 and gets the least height, 64; one of 60 gets 92.
    const height = Math.max(LEAST, field.contextHeight + 2 * PADDING);
    this.size(WIDTH, height);
    field.pos(TEXT_X, (height - field.contextHeight) / 2);
    check.skin = skinUrl(isSelected ? 'checkOn' : 'check');
    // Centres the tick in the column left of the text, 66 wide.
    check.pos((TEXT_X - CHECK) / 2, (height - CHECK) / 2);
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'well', 0, 0, WIDTH, height);
  }

  protected override payloadOf({ templateId }: QuestionOption): number {
    return templateId;
  }
}
