import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { PointerEvt, RichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameResource } from '@/utils/GameResource';
import { FightResultInfoWinView } from './FightResultInfoWinView';

const LINE = { size: 22, color: onDark.text };
/** The box with its text, from the foot of the screen. */
export const BOX = { size: 28, gap: 10, bottom: 106 };

/** A victory that the next fight may follow. While its box is ticked, the end of the countdown leads on to that. */
export abstract class FightResultNextWinView extends FightResultInfoWinView {
  /** Beside the box. */
  autoStartNextText: RichText | null = null;

  /** Raised when the countdown leads on. */
  protected abstract readonly autoEvent: string;
  protected abstract readonly nextText: string;
  /** The player's choice. */
  protected abstract goesOn: boolean;

  protected override init(): void {
    super.init();
    const { bottomView, autoStartNextBox } = this;
    // Beside the buttons the player leaves, whatever the box says.
    bottomView.off('click', this, this.confirm);
    bottomView.on('click', this, this.cancel);
    autoStartNextBox.on('click', this, this.selectAutoStart);
  }

  /** `isUnlocked`: the next fight may follow by itself. */
  protected offerNext(hasNext: boolean, isUnlocked = true): void {
    const { yesBtn, cancelBtn, confirmBtn, autoStartNextBox } = this;
    yesBtn.visible = cancelBtn.visible = hasNext;
    confirmBtn.visible = !hasNext && !ClientConfig.recordData;
    autoStartNextBox.visible = hasNext && isUnlocked;
    autoStartNextBox.selected = this.goesOn;
  }

  override refreshCountDown(): void {
    const { visible, selected } = this.autoStartNextBox;
    if (this.record.replay) return;
    // The seconds stand where they lead.
    this.drawHint(visible && selected ? '點擊空白處關閉' : undefined);
    if (visible) this.drawAutoStart(selected);
  }

  override onCountDown(): void {
    const { autoStartNextBox } = this;
    const isAuto = autoStartNextBox.visible && autoStartNextBox.selected;
    if (ClientConfig.recordData || this.countDown > 0 || !isAuto) {
      super.onCountDown();
      return;
    }
    this.clearTimer(this, this.onCountDown);
    this.onAuto();
  }

  onAuto(): void {
    this.event(this.autoEvent);
  }

  selectCheckBox(e?: PointerEvt): void {
    this.autoStartNextBox.selected = !this.autoStartNextBox.selected;
    this.selectAutoStart(e);
  }

  selectAutoStart(e?: PointerEvt): void {
    e?.stopPropagation();
    this.goesOn = this.autoStartNextBox.selected;
    this.refreshCountDown();
  }

  private drawAutoStart(selected: boolean): void {
    const { autoStartNextBox: box, bottomView, countDown, mainView } = this;
    const text = selected ? '<#g>{0}秒<#n>後以當前陣型自動挑戰' : this.nextText;
    if (!this.autoStartNextText) {
      this.autoStartNextText = bottomView.addChild(TextUtil.createHtmlDivElement(LINE.size, false, LINE.color));
      this.autoStartNextText.on('click', this, this.selectCheckBox);
    }
    const line = this.autoStartNextText;
    line.innerHTML = TextUtil.parse(GameResource.fill(text, countDown), null, TextUtil.colorDarkMap);
    line.size(line.contextWidth, line.contextHeight);
    const middle = mainView.height - BOX.bottom - BOX.size / 2;
    box.x = (mainView.width - BOX.size - BOX.gap - line.contextWidth) / 2;
    line.pos(box.x + BOX.size + BOX.gap, middle - line.contextHeight / 2 - 1);
  }
}
