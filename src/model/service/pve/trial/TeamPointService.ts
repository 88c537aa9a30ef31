import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TeamPointTemplate } from '@/conf/trial/TeamPointTemplate';
import { Command, Service } from '@/core/mvc';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { TeamPoint, TeamPointGroup } from '@/model/meta/trial/TeamPoint';
import { afterBanner } from '@/model/service/common/quests/stage';
import { TeamPointActiveCmd } from '@/modules/pve/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const { TEAM_ALL_POINT } = TeamPointTemplate;

declare module '@/core/mvc' {
  interface Answers {
    14009: { templateId: number; pass: boolean };
  }
  interface Notifications {
    TEAM_POINT_ACTIVE_OPEN: undefined;
    TEAM_POINT_CURR_GROUP_UPDATE: undefined;
    /** With the day other caves are open. */
    TEAM_POINT_REFRESH_GROUP: undefined;
  }
}

/** The caves in which teams fight: which are open today, how far the player has come, and what he hasn't been told of. */
export class TeamPointService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(14009, this.setTeamPointUpdate);
    this.onNotify('PROFILE_LEVEL_UP', this.onLevelUp);
    for (const change of ['AREA_ACTIVITY_START', 'AREA_ACTIVITY_STOP'] as const) {
      this.onNotify(change, ({ data: { id } }) => id === AreaActivityId.TEAM_POINT && this.checkTeamPointTip());
    }
    this.onNotify('AREA_CD_UPDATE', this.checkTeamPointTip);
  }

  override onInitialize() {
    super.onInitialize();
    const { data } = this;
    const points = GameConfig.getSheetList('teamPoint', 'id').map(({ id }) => new TeamPoint(id));
    for (const point of points) point.pass = data.passedPoints.includes(point.templateId);
    data.pointMap = Object.fromEntries(points.map((point) => [point.templateId, point]));
    this.checkPointListUnlock();
    this.initGroupList();
    // After a lost line the screens stay with the group that the player has chosen.
    const isOpen = data.currentGroup === TEAM_ALL_POINT || data.pointGroupMap[data.currentGroup]?.isOpen;
    if (!GameData.reconnect || !isOpen) data.currentGroup = data.getOpenGroup()?.templateId ?? TEAM_ALL_POINT;
    GameData.profile.getCd(CounterId.TEAM_POINT).onUpdate(this, this.checkTeamPointTip);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkTeamPointTip);
    DateUtil.onDaily(this, this.checkTeamGroupOpen);
    this.checkTeamPointTip();
  }

  private get data() {
    return GameData.teamPointData;
  }

  /** The player's team has fought. */
  finishFight(record: FightRecord): void {
    const { data } = this;
    const point = data.getPointByTemplateId(record.defender.playerId);
    if (record.isWin() && point) {
      point.pass = true;
      point.update();
    }
    data.update();
    this.checkTeamPointTip();
    this.checkPointListUnlock();
  }

  private setTeamPointUpdate({ templateId, pass = false }: { templateId: number; pass: boolean }) {
    const point = this.data.getPointByTemplateId(templateId);
    if (!point) return;
    if (pass && !point.pass) point.addFlag(TeamPoint.FLAG_PASSED_NOW);
    else point.removeFlag(TeamPoint.FLAG_PASSED_NOW);
    point.pass = pass;
    point.update();
    for (const member of this.data.team?.playerList ?? []) {
      member.firstPass = false;
      member.update();
    }
  }

  private onLevelUp(): void {
    this.checkPointListUnlock();
    CallLater.add(this, this.tellLater);
  }

  /** A level-up is celebrated first, and so is the end of the fight that has brought it: that of a team tells it itself. */
  tellLater(isFight = false): void {
    afterBanner('teamPoint', () => this.checkTeamPointEject(isFight));
  }

  private checkPointListUnlock(): void {
    for (const point of Object.values(this.data.pointMap)) point.checkUnlock();
  }

  /** Announces what has opened since, each fight once. Of several the next one is told when the popup closes. */
  checkTeamPointEject(isFight = false): void {
    const { data } = this;
    const { ejectedTeamPoints } = GameData.profile.activityData;
    const isTold = data.activeViewIsOpen || [...Command.opening].some((one) => one instanceof TeamPointActiveCmd);
    const opened = data.getLastUnlockTeamPointTemplateId().flatMap((id) => {
      const next = data.getPointByTemplateId(id)?.getNextPoint();
      next?.checkUnlock();
      return next?.unlock && !ejectedTeamPoints.includes(next.templateId) ? next : [];
    });
    if (isTold || !opened.length) return;
    const [next] = opened;
    this.notify('TEAM_POINT_ACTIVE_OPEN');
    TeamPointActiveCmd.start({ templateId: next.templateId, isFight });
    ejectedTeamPoints.push(next.templateId);
    this.rpc('teamRO', 'teamPointEject', [next.templateId]);
    data.update();
    next.update();
    this.notify('TEAM_POINT_CURR_GROUP_UPDATE');
  }

  private initGroupList(): void {
    const { data } = this;
    for (const template of GameConfig.getSheetList('teamPointGroup', 'id')) {
      const group = (data.pointGroupMap[template.id] ??= new TeamPointGroup(template.id));
      group.isOpen = template.checkOpen();
    }
  }

  /** With the day other groups open. */
  private checkTeamGroupOpen(): void {
    const { data } = this;
    this.initGroupList();
    if (!data.pointGroupMap[data.currentGroup]?.isOpen) {
      data.currentPoint = TEAM_ALL_POINT;
      data.currentGroup = data.getOpenGroup()?.templateId ?? data.currentGroup;
    }
    this.notify('TEAM_POINT_REFRESH_GROUP');
  }

  private checkTeamPointTip(): void {
    CallLater.add(this, this.doCheckTeamPointTip);
  }

  private doCheckTeamPointTip(): void {
    const { featureData, areaActivityData, profile } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.TEAM_TRIAL)) return;
    const isOn = !!areaActivityData.getAreaActivity(AreaActivityId.TEAM_POINT)?.isRunning();
    featureData
      .getFeature(FeatureId.TEAM_TRIAL)
      .setTipNum(Number(isOn && profile.getCd(CounterId.TEAM_POINT).getValue() > 0));
  }
}
