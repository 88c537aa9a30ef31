import { CountDownView } from '@/component';
import type { Named } from '@/component/layout';
import type { AwardItem } from '@/conf/item/AwardItem';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { Dispatcher, type PointerEvt } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ThousandLottery } from '@/model/meta/summon/ThousandLottery';
import { showTimeLeft, USED_UP, writeUseCount } from '../boxTexts';
import { DealtCardsView } from './DealtCardsView';
import type { DrawnCards } from './DrawnCards';
import type { Slot } from './slots';
import { WarriorLotteryResultCardView } from './WarriorLotteryResultCardView';
import type layout from './WarriorThousandResultView.layout';

/** With so many good cards a result isn't dropped without a question. */
const GOOD_RESULT = 2;

class WarriorThousandResultCardView extends WarriorLotteryResultCardView {
  /** Nobody joins before the player has chosen. */
  override isShowRecruit(): boolean {
    return false;
  }
}

export interface WarriorThousandResultView extends Named<typeof layout> {}

/** The latest ten of a thousand box. Raises "E_OPEN_SAVE" and "E_OPEN_SELECT". */
export class WarriorThousandResultView extends DealtCardsView {
  private readonly timeView = new CountDownView();

  get box(): Item {
    return this.context.thousandLottery!;
  }

  private get draws(): ThousandLottery {
    return ThousandLottery.of(this.box);
  }

  override createChildren(): void {
    super.createChildren();
    this.timeSp.addChild(this.timeView);
    this.saveBtn.on('click', this, this.openSave);
    this.selectBtn.on('click', this, this.openSelect);
  }

  /** A result that isn't saved asks first. */
  override onClose(e?: PointerEvt): void {
    if (this.draws.currIsSave) {
      super.onClose(e);
      return;
    }
    const question = this.askToSave('本次結果<#r>未保存<#n>，是否前往保存本次結果？', () => this.confirmClose());
    question.yesLabel = '繼續退出';
    AlertView.confirm(question);
  }

  protected override createCard(award: AwardItem, cards: DrawnCards, slot: Slot): WarriorLotteryResultCardView {
    return new WarriorThousandResultCardView(award, cards, slot);
  }

  protected override dealEnd(): void {
    this.quicklyBtn.label = '快速翻牌';
    super.dealEnd();
  }

  protected override end(): void {
    super.end();
    Object.assign(this.quicklyBtn, { label: '重置十連', pays: true });
    this.quicklyBtn.visible = true;
    writeUseCount(this.countSp, this.box);
    showTimeLeft(this.timeView, this.box, '{0}後千機寶匣失效', '', () => this.event('CLOSE'));
  }

  /** When all cards lie open, the same button draws anew. */
  protected override onQuickly(): void {
    const { draws } = this;
    const isGood = !draws.currIsSave && draws.getCurrAdvancedNum() >= GOOD_RESULT;
    if (!this.hasEnded) super.onQuickly();
    else if (isGood && GameData.lotteryData.thousandLotteryAlert) this.askToReset();
    else this.confirmLottery(false);
  }

  private askToReset(): void {
    const text = '本次十連召喚<#o>結果較好<#n>，是否重置本次結果？';
    const question = this.askToSave(text, (silences) => this.confirmLottery(silences));
    question.title = '重置十連';
    question.yesLabel = '仍然重置';
    question.check = true;
    question.checkText = '本次登入期間不再提示';
    AlertView.confirm(question);
  }

  /** The box may expire below the question. */
  private askToSave(text: string, yes: (isChecked: boolean) => void): AlertContext {
    const question = new AlertContext(text, yes, () => this.openSave(), 'center');
    question.until = () => this.destroyed;
    question.cancelLabel = '前往保存';
    question.closeRunCancel = false;
    question.singleton = true;
    return question;
  }

  private confirmLottery(silences: boolean): void {
    if (silences) GameData.lotteryData.thousandLotteryAlert = false;
    if (this.draws.isUsedUp) {
      TipsView.showAlert(USED_UP);
      this.openSelect();
    } else this.continueLottery();
  }

  private confirmClose(): void {
    super.onClose();
  }

  private openSave(): void {
    Dispatcher.dispatch(this, 'E_OPEN_SAVE');
  }

  private openSelect(): void {
    Dispatcher.dispatch(this, 'E_OPEN_SELECT');
  }
}
