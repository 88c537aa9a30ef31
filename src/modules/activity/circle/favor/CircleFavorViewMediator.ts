import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { CircleFavorService } from '@/model/service/activity/circle/CircleFavorService';
import { ItemPathCmd } from '@/modules/common/commands';
import { GameResource } from '@/utils/GameResource';
import { openPopup } from '@/view';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { CircleFavorInteractView } from './CircleFavorInteractView';
import { CircleFavorInteractViewMediator } from './CircleFavorInteractViewMediator';
import { CircleFavorSelectView } from './CircleFavorSelectView';
import { CircleFavorSelectViewMediator } from './CircleFavorSelectViewMediator';
import { CircleFavorTipView } from './CircleFavorTipView';
import { CircleFavorTipViewMediator } from './CircleFavorTipViewMediator';
import { type CircleFavorView, TALK_ITEM } from './CircleFavorView';

export class CircleFavorViewMediator extends ActivityScreenMediator<CircleFavorView> {
  /** What the talk that is on has brought. */
  private gain = 0;
  /** The partner's level, as the player knows it. */
  private knownLevel = 0;

  protected override readonly activityId = ActivityId.CIRCLE_FAVOR;
  private readonly service = this.getService(CircleFavorService);

  private get level(): number {
    const { circleFavorWarriorId: formId, circleFavorWarriorLevel: levels } = GameData.profile.activityData.circleFavor;
    return levels[formId] ?? 1;
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    this.knownLevel = this.level;
    GameData.circleActivityData.favorLevelUp = false;
    view.setData(GameData.circleActivityData);
    view.selectBg.on('click', this, this.onSelect);
    view.selectBtn.on('click', this, this.onSelect);
    view.lockBtn.on('click', this, this.onLock);
    view.interactBtn.on('click', this, this.onInteract);
    view.on('E_CLICK', this, ({ state }: { state: string }) => state === 'due' && this.service.receiveFavorAward());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CIRCLE_FAVOR_LOCK_WARRIOR', () => {
      this.knownLevel = this.level;
    });
    this.onNotify('CIRCLE_FAVOR_RECEIVE_AWARD', () => this.view.setData(GameData.circleActivityData));
    this.onNotify('CIRCLE_FAVOR_ADD_FAVOR', () => !this.view.holdsLevel && this.showLevelUp());
    this.onNotify('CIRCLE_FAVOR_BEFORE_ANSWER', this.openTalk);
    this.onNotify('CIRCLE_FAVOR_GUESS_RESULT', ({ data: exp }) => {
      this.gain += exp;
    });
    this.onNotify('CIRCLE_FAVOR_CLOSE_INTERACT', this.showGain);
  }

  private onSelect(): void {
    if (GameData.profile.activityData.circleFavor.circleFavorWarriorId) return;
    this.service.checkFavorWarriors();
    openPopup(CircleFavorSelectViewMediator, CircleFavorSelectView);
  }

  /** There is no way back until the next run. */
  private onLock(): void {
    const { temporaryFormId } = GameData.circleActivityData;
    const name = GameConfig.getWarriorFormTemplate(temporaryFormId)?.name ?? '';
    const text = GameResource.fill('確定指定<#o>{0}<#n>嗎？<br>本期活動內<#r>不可更換<#n>。', name);
    const question = new AlertContext(text, () => this.service.selectFavorWarrior(temporaryFormId), null, 'center');
    this.askHere(Object.assign(question, { title: '指定夥伴' }));
  }

  /** A question that waits for its answer goes on. */
  private onInteract(): void {
    const { favorQuestion: question } = GameData.circleActivityData;
    if (question && !question.rightAnswer) this.openTalk();
    else if (GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS).getValue() > 0) this.service.randomQuestion();
    else ItemPathCmd.start(TALK_ITEM);
  }

  private openTalk(): void {
    if (!GameData.profile.activityData.circleFavor.circleFavorWarriorId) return;
    this.view.holdsLevel = true;
    openPopup(CircleFavorInteractViewMediator, CircleFavorInteractView);
  }

  /** First the partner's bar fills, then his new level is told. */
  private showGain(): void {
    const { view, gain } = this;
    this.gain = 0;
    view.holdsLevel = false;
    if (gain) view.updateLater(gain);
    this.showLevelUp();
  }

  private showLevelUp(): void {
    const { circleActivityData: data } = GameData;
    const { knownLevel } = this;
    if (!data.favorLevelUp) return;
    data.favorLevelUp = false;
    this.knownLevel = this.level;
    openPopup(CircleFavorTipViewMediator, CircleFavorTipView, knownLevel);
  }
}
