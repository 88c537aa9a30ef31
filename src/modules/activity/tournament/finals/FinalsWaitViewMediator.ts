import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { FinalsSide } from '@/model/meta/tournament/FinalsRound';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractFullPopupMediator } from '@/view';
import {
  ApexFormationCmd,
  ApexSupportCmd,
  AreaBattleSupportCmd,
  DragonFormationCmd,
  DragonSupportCmd,
  FinalsWaitCmd,
} from '../../commands';
import type { FinalsWaitView } from './FinalsWaitView';
import { serviceOf } from './serviceOf';

const FORMATION_TYPE = 7;
const CHEER = 1;
const MATCHES = 1;
const SUPPORT: Record<number, typeof AreaBattleSupportCmd | typeof DragonSupportCmd | typeof ApexSupportCmd> = {
  [AreaActivityId.AREA_BATTLE]: AreaBattleSupportCmd,
  [AreaActivityId.DRAGON]: DragonSupportCmd,
  [AreaActivityId.APEX]: ApexSupportCmd,
};

export class FinalsWaitViewMediator extends AbstractFullPopupMediator<FinalsWaitView, FinalsWaitCmd> {
  /** The player comes back to it from each game, and from his line-up. */
  override hideWhenShowFight = true;
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  /** The names of both sides stand in its place. */
  override hideRes = true;

  private readonly service = serviceOf(this.command.context);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    const { left, right } = view.round;
    view.round.onUpdate(this, this.goOn);
    view.attFormBtn.on('click', this, this.openFormation);
    view.myRecordBtn.on('click', null, () => service.getMyFinals(MATCHES));
    view.spireBtn.on('click', null, () => view.inspiring.accept(() => service.onlineInspire()));
    view.leftCheerBtn.on('click', this, () => this.cheer(left));
    view.rightCheerBtn.on('click', this, () => this.cheer(right));
  }

  override listNotify(): void {
    super.listNotify();
    for (const saved of ['FORMATION_SAVE_SUCC', 'DRAGON_FORMATION_SAVE_SUCC', 'APEX_FORMATION_SAVE_SUCC'] as const) {
      this.onNotify(saved, () => this.service.getFinalsRoundData());
    }
    this.onNotify(this.service.championNotice, this.goOn);
    this.onNotify('FINALS_MATCH_OVER', ({ data }) => data === this.service.data && this.removeMediator(this));
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data === this.service.activity && this.removeMediator(this));
  }

  override onReconnected(): void {
    this.service.getFinalsRoundData();
  }

  /** Another match takes the place of the one that shows. */
  override onStartAgain(context: FinalsWaitCmd['context']): void {
    if (this.isCurrent) return;
    this.removeMediator(this);
    FinalsWaitCmd.start(context);
  }

  override onRemove(): void {
    if (this.isCurrent) this.service.leaveFinals();
    super.onRemove();
  }

  private get isCurrent(): boolean {
    return this.view.round === this.service.data.finalsRound;
  }

  /** From a match that is over into the player's own of the next round, as soon as that begins. */
  private goOn(): void {
    if (this.view.round.isDecided && !GameData.fightData.fight) this.service.enterOwnMatch();
  }

  private cheer({ data: { id } }: FinalsSide): void {
    SUPPORT[this.service.activityId].start({ id, type: CHEER });
  }

  private openFormation(): void {
    const { activityId } = this.service;
    if (!this.view.mayArrange) TipsView.showAlert(this.view.captainLabel.text);
    else if (activityId === AreaActivityId.AREA_BATTLE)
      this.getService(FeatureService).openFeature(FeatureId.KEPT_LINEUPS, FORMATION_TYPE);
    else if (activityId === AreaActivityId.DRAGON) DragonFormationCmd.start();
    else ApexFormationCmd.start();
  }
}
