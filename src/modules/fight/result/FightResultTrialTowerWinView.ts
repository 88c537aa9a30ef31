import { fontSize, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { PointerEvt, RichText } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { FightResultInfoWinView } from './FightResultInfoWinView';
import { nextOnLevel, passedLines } from './passedLines';

/** The number of the level above which floor may follow floor by itself. */
const UNLOCK_LEVEL = 4603;
const LINE = { size: 22, color: onDark.text };
const BOX = { size: 28, gap: 10, bottom: 106 };

/** A floor of the trial tower. While its box is ticked, the end of the countdown leads on to the next one. */
export class FightResultTrialTowerWinView extends FightResultInfoWinView {
  /** Beside the box. */
  autoStartNextText: RichText | null = null;

  protected override init(): void {
    super.init();
    const { bottomView, autoStartNextBox } = this;
    // Beside the buttons the player leaves, whatever the box says.
    bottomView.off('click', this, this.confirm);
    bottomView.on('click', this, this.cancel);
    autoStartNextBox.on('click', this, this.selectAutoStart);
  }

  protected override drawDetails(): void {
    const { defender, replay } = this.record;
    const won = GameConfig.getTowerPointTemplate(defender.playerId);
    if (!won) return;
    const next = replay ? null : nextOnLevel(won.id);
    const isUnlocked = won.getTowerLevel() > ConstantTemplate.getIntValue(UNLOCK_LEVEL);
    const { yesBtn, cancelBtn, confirmBtn, autoStartNextBox } = this;
    yesBtn.visible = cancelBtn.visible = !!next;
    confirmBtn.visible = !next && !ClientConfig.recordData;
    autoStartNextBox.visible = !!next && isUnlocked;
    autoStartNextBox.selected = GameData.trialData.autoStartNext;
    for (const line of passedLines(won.id, next)) this.drawInfo(...line);
    if (!isUnlocked) this.drawLockHint();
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
    this.event('E_TRIAL_TOWER_AUTO');
  }

  selectCheckBox(e?: PointerEvt): void {
    this.autoStartNextBox.selected = !this.autoStartNextBox.selected;
    this.selectAutoStart(e);
  }

  selectAutoStart(e?: PointerEvt): void {
    e?.stopPropagation();
    GameData.trialData.autoStartNext = this.autoStartNextBox.selected;
    this.refreshCountDown();
  }

  private drawAutoStart(selected: boolean): void {
    const { autoStartNextBox: box, bottomView, countDown, mainView } = this;
    const text = selected ? '<#g>{0}秒<#n>後以當前陣型自動挑戰' : '自動挑戰下一關';
    if (!this.autoStartNextText) {
      this.autoStartNextText = bottomView.addChild(TextUtil.createHtmlDivElement(LINE.size, false, LINE.color));
      this.autoStartNextText.on('click', this, this.selectCheckBox);
    }
    const line = this.autoStartNextText;
    line.innerHTML = TextUtil.parse(GameResource.getResource(text, countDown), null, TextUtil.colorDarkMap);
    line.size(line.contextWidth, line.contextHeight);
    const middle = mainView.height - BOX.bottom - BOX.size / 2;
    box.x = (mainView.width - BOX.size - BOX.gap - line.contextWidth) / 2;
    line.pos(box.x + BOX.size + BOX.gap, middle - line.contextHeight / 2 - 1);
  }

  private drawLockHint(): void {
    const level = ConstantTemplate.getIntValue(UNLOCK_LEVEL);
    const name = level > 0 ? GameResource.getResource('霧嶺秘境第{0}層', level) : '門派試煉';
    const { mainView, textView } = this;
    const y = mainView.height - BOX.bottom - BOX.size / 2;
    const style = { font: 'body', size: fontSize.body, color: onDark.text, align: 'center', valign: 'middle' } as const;
    textView.graphics.fillText(GameResource.getResource('通關{0}解鎖自動挑戰', name), mainView.width / 2, y, style);
  }
}
