/*
 * Stands between the tower's view, its service and GameData. A tap on a card passes the checks in
 * onCard and turn before the service is asked. The answer comes back as a notice that lets the
 * view reveal the card, and the view's TURN_END then leads to the awards or the next floor. While
 * the view is drawing, taps and fresh data are held off, since a redraw destroys the cards that
 * move.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, TipsView } from '@/core/ui';
import { CardTreasureItem, goodsOf } from '@/model/meta/activity/CardTreasureData';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { CardTreasureService } from '@/model/service/activity/draw/CardTreasureService';
import { CardTreasurePrizeCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CardTreasureView } from './CardTreasureView';

/** Drives the tower of cards. */
export class CardTreasureViewMediator extends ActivityScreenMediator<CardTreasureView> {
  /** The next floor is on its way, and waits for the clouds. */
  private isClimbing = false;

  protected override readonly activityId = ActivityId.CARD_TREASURE;
  private readonly service = this.getService(CardTreasureService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    // Draws what GameData holds already. The request at the end brings newer data, which arrive
    // through onData.
    view.draw();
    view.on('CARD_CLICK', this, this.onCard);
    view.on('TURN_END', this, this.onTurnEnd);
    for (const way of [view.chooseBtn, view.prizeView, view.superView]) way.on('click', this, this.openPrizes);
    // It is still there while the clouds close.
    view.nextBtn.on('click', this, () => view.isDrawing || this.service.enterNextFloor());
    this.service.getCardTreasureData();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CARD_TREASURE_GET_DATA', this.onData);
    // With data the notice starts the floor, and the cards are turned down and shuffled. Without,
    // only the prize is drawn anew and the cards stay as they lie.
    this.onNotify('CARD_TREASURE_PRIZE', ({ data }) => (data ? this.view.startFloor() : this.view.refreshPrize()));
    this.onNotify('CARD_TREASURE_LOTTERY', ({ data }: Notice<'CARD_TREASURE_LOTTERY'>) => this.view.reveal(data));
    // Only remembered here. The floor's data come with their own notice, and onData then closes
    // the clouds.
    this.onNotify('CARD_TREASURE_NEXT_FLOOR', () => {
      this.isClimbing = true;
    });
  }

  /** The floor may have got lost on its way. */
  override onStartAgain(): void {
    // While cards move nothing is asked, since onData wouldn't draw the answer anyway.
    if (!this.view.isDrawing) this.service.getCardTreasureData();
  }

  override onReconnected(): void {
    this.service.getCardTreasureData();
  }

  /** What was turned is his, also when he leaves before he has seen it. */
  override onRemove(): void {
    // Taken before the base class clears up. Taking it empties the field, so the same card can't
    // be handed out twice.
    const card = this.view.takeUnshown();
    super.onRemove();
    if (card && (GameData.inited || GameData.reconnect)) AwardResultView.alert({ awardList: goodsOf(card) });
  }

  private onData(): void {
    const { view, isClimbing } = this;
    // Cleared at once, so one climb brings the clouds once and later data are drawn plainly.
    this.isClimbing = false;
    // The view draws the new floor itself once the clouds have had their time. Drawing here would
    // show it too early.
    if (isClimbing) view.cloudEffect();
    else if (!view.isDrawing) view.draw();
  }

  private onCard(card: CardTreasureItem): void {
    const { treasurePrize, treasurePrized, treasurePrizedNotConfirmNextTime: isSure } = GameData.cardTreasureData;
    if (this.view.isDrawing) return;
    // This comes before the look at the status: as long as no prize is chosen, a tap on any card
    // leads to the choice.
    if (!treasurePrize) CardTreasurePrizeCmd.start();
    else if (card.status !== CardTreasureItem.HIDDEN) return;
    else if (treasurePrized && !isSure) this.askToGoOn(card);
    else this.turn(card);
  }

  private turn(card: CardTreasureItem): void {
    const { treasureConsume, treasureConsumeNum } = GameData.cardTreasureData;
    // The cost is checked on both ways here, straight from the tap and after the question.
    if (GameUtil.checkItem(treasureConsume, treasureConsumeNum, true, true)) this.service.lottery(card);
  }

  private askToGoOn(card: CardTreasureItem): void {
    const question = new AlertContext(
      '本層終極獎勵已獲得，是否繼續在本層翻牌？',
      (checkBox: boolean) => {
        // The tick is kept only when he agrees. onCard reads it as isSure and then turns further
        // cards without asking.
        GameData.cardTreasureData.treasurePrizedNotConfirmNextTime = checkBox;
        this.turn(card);
      },
      null,
      'center',
    );
    question.title = '提示';
    question.check = true;
    question.checkText = '本層不再提示';
    this.askHere(question);
  }

  private openPrizes(): void {
    if (GameData.cardTreasureData.treasurePrized) TipsView.showAlert('本層終極獎勵已領取');
    else if (!this.view.isDrawing) CardTreasurePrizeCmd.start();
  }

  private onTurnEnd(card: CardTreasureItem): void {
    const { cardTreasureData: data } = GameData;
    // On floor 2 of 5 a found prize points to the next floor. On floor 5 of 5 the text says that
    // all is won.
    const isBelowTop = data.treasureFloor < data.treasureMaxFloor;
    if (card.status === CardTreasureItem.PRIZE) {
      const content = isBelowTop ? '已獲得本層終極獎勵，可前往下一層' : '恭喜您已獲得所有終極獎勵';
      AwardResultView.alert({ awardList: goodsOf(card), content });
    } else if (isBelowTop && !data.checkHaveAwardCell()) {
      // The same function fills both callbacks, so either answer climbs.
      const climb = () => this.service.enterNextFloor();
      AlertView.alert(new AlertContext('本層終極獎勵皆已獲得，即將前往下一層', climb, climb, 'center'));
    }
  }
}
