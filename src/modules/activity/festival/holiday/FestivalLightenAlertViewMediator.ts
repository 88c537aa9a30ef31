/*
 * Turns the player's choice into a claim. Jade asks for consent first; finishing the tasks checks
 * them in order and may offer doubled awards. Every path that claims ends in `receive`, which
 * tells the service and closes the popup. A failed check or a question left unanswered claims
 * nothing, so the popup stays open for another choice.
 */
import { onPaper } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AlertContext } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { DOUBLE_PRICE } from '@/model/meta/trial/XuyuMirageData';
import { FestivalHolidayService } from '@/model/service/activity/festival/FestivalHolidayService';
import { ElfTreasureService } from '@/model/service/common/elf/ElfTreasureService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { GameResource } from '@/utils/GameResource';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { FestivalLightenAlertView } from './FestivalLightenAlertView';

export class FestivalLightenAlertViewMediator extends ActivityScreenMediator<FestivalLightenAlertView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_HOLIDAY;

  override onRegister(): void {
    super.onRegister();
    this.view.selectBtn.on('click', this, this.onReceive);
  }

  private onReceive(): void {
    if (this.view.selectFinish) this.receiveFinish();
    else this.receiveGoldAlert();
  }

  /**
   * Taking the jade rules out finishing the tasks, so nothing is sent before the player agrees.
   * Without an award in the offer the tap has no effect.
   */
  private receiveGoldAlert(): void {
    const award = GameData.festivalData.holiday.lightenTemplate?.awardItem;
    if (!award) return;
    const jade = TextUtil.getSmallPriceText(award.num, award.id, onPaper.good, true);
    const text = '是否選擇領取{0}靈玉？選擇後將無法再選擇一鍵完成副本。';
    const take = () => this.receive(FestivalLightenAlertView.SELECT_TYPE_GLOB);
    const question = new AlertContext(GameResource.fill(text, jade), take, null, 'center');
    this.askHere(Object.assign(question, { singleton: true }));
  }

  /** The first task that needs a word decides. */
  private receiveFinish(): void {
    for (const { featureId } of this.view.valueList) {
      // A failed check of the map room ends the attempt with nothing claimed; a passed one lets
      // the loop go on to the next task.
      if (featureId === FeatureId.ELF_TREASURE && !this.getService(ElfTreasureService).checkMapRoom()) return;
      if (featureId === FeatureId.XUYU_MIRAGE) {
        // The question claims by its own answers, so the loop must end here, or the claim below
        // would be sent without waiting.
        this.askForDouble();
        return;
      }
    }
    this.onFinish(false);
  }

  /**
   * Both answers claim the awards, and only the flag for doubling differs. As cancelling is a real
   * choice here, `closeRunCancel` is off, so that closing the question is not taken for "不購買".
   */
  private askForDouble(): void {
    // A function, so the price is looked up when the question needs it.
    const price = () => ConstantTemplate.getConsumeItem(DOUBLE_PRICE);
    const text = '是否購買須臾幻境雙倍獎勵？';
    const cancelHandler = () => this.onFinish(false);
    const more = { yesLabel: '購買', cancelLabel: '不購買', cancelHandler, closeRunCancel: false };
    this.askHere(payQuestion({ price, text, pay: () => this.onFinish(true), onButton: true }, more));
  }

  private onFinish(buysDouble: boolean): void {
    this.receive(FestivalLightenAlertView.SELECT_TYPE_FINISH, buysDouble);
  }

  /**
   * Closes the popup right after sending, without waiting for an answer.
   */
  private receive(type: number, buysDouble = false): void {
    this.getService(FestivalHolidayService).receiveLightenAward(type, buysDouble);
    this.removeMediator(this);
  }
}
