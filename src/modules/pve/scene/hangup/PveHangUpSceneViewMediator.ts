import { FeatureId } from '@/conf/feature/FeatureId';
import { FormationNumTemplate } from '@/conf/fight/FormationNumTemplate';
import { Command, type Notifications } from '@/core/mvc';
import { AlertContext, AlertView, CommonRuleView, LoadingView, TipsView } from '@/core/ui';
import { SoundUtil } from '@/media/SoundUtil';
import { LightenTemplate } from '@/model/meta/festival/LightenTemplate';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveHangUpService } from '@/model/service/pve/pve/PveHangUpService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { UniversalFormationCmd } from '@/modules/major/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullScreenMediator, GameApp } from '@/view';
import { PveHangUpAwardCmd, PveHangUpChangeSceneCmd, PveSceneNavigateCmd } from '../../commands';
import { PveSceneNavigateViewMediator } from '../PveSceneNavigateViewMediator';
import { SKIP_FEATURE } from './HangUpControls';
import { PveHangUpAwardViewMediator } from './PveHangUpAwardViewMediator';
import { PATH_EFFECT, type PveHangUpSceneView } from './PveHangUpSceneView';

const IDLE_FIGHT = 33;
const LINEUP = 1;
const RULE = 5901;
/** A request that the server has ignored is repeated after so long. */
const ASK_AGAIN_MS = 2000;
const FLY = { above: 180, size: 36 };

/** Runs the idle scene: starts and stops the hunt, and asks for a fight whenever one is due. */
export class PveHangUpSceneViewMediator extends AbstractFullScreenMediator<PveHangUpSceneView> {
  override sceneType = 1;
  override closeWhenDramaCreate = false;
  override closeWhenDialogueCreate = false;
  override closeWhenNavigateSelect = false;
  override hideNavigator = true;
  override hideGuaji = true;
  override hideChat = true;
  override hideItemUse = true;
  override hidePveSceneContent = false;

  private fightMode = false;
  private lockFightTime = 0;
  /** The next scene is on its way. */
  private hasLeft = false;
  /** The fight that will play when the scene has faded out. */
  private coming: FightRecord | null = null;
  private readonly pve = this.getService(PveHangUpService);

  private get commonData() {
    return GameData.profile.commonData;
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { pveData, uiStatus } = GameData;
    const fights = this.getService(FightService);
    view.setData(pveData.currScene);
    view.enableFog = false;
    this.listenToView();
    fights.registerFightEnd(IDLE_FIGHT, () => this.fightEnd());
    fights.registerFightGiveUp(IDLE_FIGHT, () => this.fightEnd());
    uiStatus.onUpdate(this, this.onUiStatusUpdate);
    DateUtil.onTimer(this, this.onTimer);
    LoadingView.hide();

    SoundUtil.playMusicTemplate(view.scene!.getTemplate().sound);
    const { targetPos } = view.context;
    if (targetPos) view.pathPointTo(targetPos.x, targetPos.y);
    // The scene alone takes long enough to be felt. What was won meanwhile shows unless the player opens something himself.
    const open = () => this.onHangUpStatus(false);
    view.callLater(this, () => Command.offer(open, (show) => this.hasLeft || GameApp.getInstance().hasPopup || show()));
  }

  private listenToView(): void {
    const { view } = this;
    const { bgView } = view;
    view.on('ROLE_MOVE_END', view, view.walkOn);
    view.on('MAP_CLICK', this, this.onMapClick);
    view.miniMapView.miniMapBtn.on('click', this, this.onMapClick);
    bgView.backBtn.on('click', this, this.exit);
    bgView.tableImg.on('click', this, () => PveHangUpAwardCmd.start());
    bgView.receiveBtn.on('click', this, () => PveHangUpAwardCmd.start());
    bgView.switchBtn.on('click', this, () => PveHangUpChangeSceneCmd.start());
    bgView.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    bgView.startBtn.on('click', this, this.checkLightenOpen);
    bgView.skipBtn.on('click', this, this.skipStopHangUp);
  }

  override listNotify(): void {
    super.listNotify();
    const { view } = this;
    this.onNotify('PVE_SCENE_LEFT', this.onLeft);
    this.onNotify('PVE_SCENE_REMOVE', () => this.removeMediator(this));
    this.onNotify('PATH_STOP', () => {
      view.role?.roleData?.halt();
      view.takeLead();
      view.walkOn();
    });
    this.onNotify('PVE_MAP_NAVIGATE', ({ data }) => {
      view.takeLead();
      view.pathOnMap(data);
    });
    this.onNotify('HANG_UP_CHANGE_STATUS', ({ data }) => this.onHangUpStatus(data));
    this.onNotify('HANG_UP_SCENE_FIGHT', ({ data }) => this.onPveSceneFight(data));
    this.onNotify('HANG_UP_FIGHT_RESULT', ({ data }) => this.onFightResult(data));
    this.onNotify('HANG_UP_AWARD', () => view.bgView.onUpdateStatus());
    this.onNotify('HANG_UP_REFRESH_AWARD', () => view.bgView.onTime());
  }

  override onRemove(): void {
    this.onLeft();
    this.view.setData(null);
    super.onRemove();
  }

  /** A fight that still plays ends here: the server keeps what it has brought. */
  private onLeft(): void {
    if (this.hasLeft) return;
    this.hasLeft = this.view.pause = true;
    this.view.mouseEnabled = false;
    TipsView.removeLoopEffect(PATH_EFFECT);
    TipsView.hideGuideTip();
    const fights = this.getService(FightService);
    fights.forget(this.coming);
    if (GameData.fightData.fight?.type === IDLE_FIGHT) fights.fightEnd(false);
  }

  private onUiStatusUpdate(): void {
    const { pveSceneContentFlag, mapFlag } = GameData.uiStatus;
    if (this.hasLeft) return;
    this.view.showContent(!GameData.fightData.fight && pveSceneContentFlag.visible);
    this.view.bgView.visible = mapFlag.visible;
    this.view.miniMapView.visible = mapFlag.visible && !this.fightMode;
  }

  private checkLightenOpen(): void {
    if (this.commonData.isHangingUp || !LightenTemplate.checkOneKeyFinishByFeatureId(FeatureId.MAZE)) {
      this.changeHangUpStatus();
      return;
    }
    const question = new AlertContext(
      '大俠，現在正在<#g>輕鬆假日<#n>期間，可選擇<#g>一鍵完成<#n>幻境除妖，是否前往<#g>輕鬆假日<#n>？',
      () => this.changeHangUpStatus(),
      () => this.getService(FeatureService).openFeature(FeatureId.FESTIVAL_HOLIDAY),
    );
    const labels = { yesLabel: '開始掛機', cancelLabel: '前往' };
    this.ask(Object.assign(question, labels, { closeRunCancel: false }));
  }

  private changeHangUpStatus(): void {
    const { commonData } = this;
    const change = () => this.pve.changeHangUpStatus(false);
    if (commonData.isHangingUp) change();
    else if (commonData.checkHangUpTime()) TipsView.showAlert('今日掛機已達上限');
    else if (hasBenchedHeroes()) {
      const question = new AlertContext(
        '當前有可上陣夥伴，是否前往佈陣？',
        () => UniversalFormationCmd.start(LINEUP),
        change,
        'center',
      );
      this.ask(Object.assign(question, { closeRunCancel: false }));
    } else change();
  }

  private onHangUpStatus(skipStop: boolean): void {
    if (this.hasLeft) return;
    this.showStatus();
    if (skipStop) this.skipPveHangUp();
  }

  private showStatus(): void {
    const { view, commonData } = this;
    const { startBtn } = view.bgView;
    view.bgView.onUpdateStatus();
    TipsView.hideGuideTip();
    if (commonData.isHangingUp) {
      view.hunt();
      return;
    }
    TipsView.removeLoopEffect(PATH_EFFECT);
    view.role?.roleData?.halt();
    if (!commonData.checkHangUpTime()) TipsView.showGuideTip(startBtn);
    else if (commonData.hangUpAwardList.length) PveHangUpAwardCmd.start();
  }

  private skipStopHangUp(): void {
    const { commonData } = this;
    const cost = commonData.getHangUpSkipConsume();
    if (commonData.checkHangUpTime()) TipsView.showAlert('今日掛機已達上限');
    else if (cost && GameData.featureData.isFeatureOpen(SKIP_FEATURE) && GameUtil.checkItemConsume(cost, true, true)) {
      if (commonData.isHangingUp) this.pve.changeHangUpStatus(true);
      else this.skipPveHangUp();
    }
  }

  private skipPveHangUp(): void {
    const { commonData } = this;
    const cost = commonData.getHangUpSkipConsume();
    if (!cost) return;
    const { templateId } = this.view.scene!;
    const item = cost.getTemplate();
    const text = GameResource.fill(
      '是否消耗<#g>{0}<#n><{1}>[{2}]<#n>跳過剩餘\n掛機時間<#g>{3}<#n>？',
      ...[cost.num, item.getHexColorInBright(), item.name],
      GameResource.getFormatRemainTime(commonData.hangUpFullTime - commonData.getHangUpSumTime()),
    );
    const pay = () => this.pve.skipHangUp(templateId);
    this.ask(payQuestion({ price: () => cost, text, pay }));
  }

  private onMapClick(): void {
    if (this.view.scene?.isPass()) PveSceneNavigateCmd.start();
    else TipsView.showAlert('需通關當前地圖才可查看小地圖');
  }

  private exit(): void {
    const leave = () => this.getService(PveService).enterPveScene(0, 0, true);
    const question = new AlertContext('是否退出掛機介面？退出後掛機會停止', leave, null, 'center');
    if (this.commonData.isHangingUp) this.ask(question);
    else leave();
  }

  private ask(question: AlertContext): void {
    question.singleton = true;
    question.until = () => this.hasLeft;
    AlertView.confirm(question);
  }

  private onTimer(): void {
    const { commonData } = this;
    const now = DateUtil.now();
    if (!commonData.isHangingUp || this.hasLeft || this.fightMode || GameData.fightData.fight) return;
    if (commonData.checkHangUpTime()) {
      this.pve.changeHangUpStatus(false);
      return;
    }
    const scene = this.view.scene!;
    if (now < this.lockFightTime || now < commonData.hangUpFightTime || !scene.isPass() || !scene.getTemplate().fog)
      return;
    this.lockFightTime = now + ASK_AGAIN_MS;
    // It takes its awards as it goes, before the fight adds to them.
    this.removeMediatorByType(PveHangUpAwardViewMediator);
    this.rpc('pveRO', 'hangUpAttack');
  }

  private onPveSceneFight(record: FightRecord): void {
    const { view } = this;
    if (this.hasLeft) {
      this.getService(FightService).forget(record);
      return;
    }
    this.coming = record;
    this.fightMode = true;
    TipsView.removeLoopEffect(PATH_EFFECT);
    this.removeMediatorByType(PveSceneNavigateViewMediator);
    view.showFight(record, () => {
      if (this.hasLeft) return;
      record.container = view.featureLayer;
      record.hasGround = (place) => view.contentPanel.hasGround(place);
      this.getService(FightService).showFight(record);
      this.onUiStatusUpdate();
    });
  }

  private onFightResult({ result, record }: Notifications['HANG_UP_FIGHT_RESULT']): void {
    const { view } = this;
    const awards = record.review || record.replay ? [] : (result.reliableList ?? []);
    if (awards.length) {
      const from = { x: view.width / 2, y: view.height / 2 - FLY.above };
      TipsView.showScaleFlyEffect(
        awards.map(({ id }) => id),
        from,
        view,
        FLY.size,
      );
      this.pve.addHangUpAwards(awards);
    }
    this.getService(FightService).playEnd(record);
  }

  private fightEnd(): void {
    if (this.hasLeft) return;
    this.fightMode = false;
    this.view.showScene();
    this.onUiStatusUpdate();
  }
}

/** The line-up has room for a hero who isn't in it. */
function hasBenchedHeroes(): boolean {
  const { formationData, warriorData, profile } = GameData;
  const placed = formationData.getFormationByType(LINEUP).warriorList.length;
  // Without anybody, the server hasn't told of it yet.
  return (
    placed > 0 &&
    placed < Math.min(FormationNumTemplate.getCurrentLevelMax(profile.level), warriorData.recruitedList.length)
  );
}
