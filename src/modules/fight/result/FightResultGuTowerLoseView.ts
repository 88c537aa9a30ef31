import { TextureUtil } from '@/component/layout/TextureUtil';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { FightResultLoseView } from './FightResultLoseView';

const CONDITIONS = 3;
const ROW = { url: 'ui/fight/result/lose_condition_bg.png', width: 560, height: 54, gap: 8 };
const TOP = 136;
const STAR = 38;
const MARK = 40;
/** From one part below the conditions to the next. */
const STRONGER_GAP = 34;
const LIST_DOWN = 130;
const BUTTON_DOWN = 118;
const COUNTDOWN_GAP = 30;
/** What the countdown needs below its middle. */
const FOOT = 24;
const CENTER_Y = -60;

/** The conditions of the gu tower's fights, and which of them were met. */
export class FightResultGuTowerLoseView extends FightResultLoseView {
  protected override draw(): void {
    super.draw();
    const { infoImg, mainView, strongerImg } = this;
    const { stars = [] } = this.result;
    if (!stars.length) this.loseTip.skin = 'ui/fight/result/lose_condition_encourage.png';
    const conditions = GameConfig.getGuTowerPointTemplate(this.record.defender.playerId)?.starDesc ?? [];
    this.infoView.graphics.clear();
    for (let i = 0; i < CONDITIONS; i++) {
      this.drawCondition(TOP + i * (ROW.height + ROW.gap), conditions[i] ?? '', stars.includes(i + 1));
    }
    const end = TOP + CONDITIONS * (ROW.height + ROW.gap) - ROW.gap + STRONGER_GAP;
    strongerImg.bottom = mainView.height - (infoImg.y + end) - strongerImg.height;
    this.strongerList.bottom = strongerImg.bottom - LIST_DOWN;
    this.confirmBtn.bottom = this.strongerList.bottom - BUTTON_DOWN;
  }

  /** On a short stage everything moves up, so that the last line still shows. */
  override layout(): void {
    const { confirmBtn, mainView } = this;
    const belowMiddle = mainView.height / 2 - confirmBtn.bottom + COUNTDOWN_GAP + FOOT;
    mainView.centerY = Math.min(CENTER_Y, ClientConfig.height / 2 - belowMiddle);
    super.layout();
  }

  override refreshCountDown(): void {
    const { mainView } = this;
    const y = mainView.height - this.confirmBtn.bottom + COUNTDOWN_GAP;
    this.drawCountDown(this.countDownView.graphics, mainView.width / 2, y);
  }

  private drawCondition(y: number, text: string, isMet: boolean): void {
    const { graphics } = this.infoView;
    const { url, width, height } = ROW;
    const x = (this.infoImg.width - width) / 2;
    const middle = y + height / 2;
    const star = isMet ? 'ui/custom/star_38.png' : 'ui/custom/star_gray_38.png';
    const mark = isMet ? 'ui/customother/right_40.png' : 'ui/customother/wrong_40.png';
    const color = isMet ? '#71FF45' : '#bfbfbf';
    const colors = TextUtil.colorDarkMap;
    drawPicture(graphics, url, x, y, width, height);
    drawPicture(graphics, star, x + 11, middle - STAR / 2, STAR, STAR);
    TextureUtil.drawRichText(
      graphics,
      text,
      x + 63,
      middle,
      { font: 'body', size: 26, color, valign: 'middle' },
      colors,
    );
    drawPicture(graphics, mark, x + width - 50, middle - MARK / 2, MARK, MARK);
  }
}
