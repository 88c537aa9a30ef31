import type { BoxStop, RoleView } from '@/component';
import { resumeGames } from '@/component/scene/resumeGames';
import type { ClanForestScoreTemplate } from '@/conf/clan/ClanForestScoreTemplate';
import { RuleId } from '@/conf/feature/RuleId';
import { AlertContext, AlertView, CommonRuleView, LoadingView, TipsView } from '@/core/ui';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import { ClanForestService } from '@/model/service/common/clan/ClanForestService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { UniversalFormationCmd } from '@/modules/major/commands';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullScreenMediator, openPopup } from '@/view';
import { ClanForestBattleView } from './ClanForestBattleView';
import { ClanForestBattleViewMediator } from './ClanForestBattleViewMediator';
import { ClanForestRankView } from './ClanForestRankView';
import { ClanForestRankViewMediator } from './ClanForestRankViewMediator';
import { ClanForestRecordView } from './ClanForestRecordView';
import { ClanForestRecordViewMediator } from './ClanForestRecordViewMediator';
import type { ClanForestSceneView } from './ClanForestSceneView';

/** Runs the forest: who walks where, and who fights. */
export class ClanForestSceneViewMediator extends AbstractFullScreenMediator<ClanForestSceneView> {
  override sceneType = 1;
  override closeWhenDramaCreate = false;
  override closeWhenDialogueCreate = false;
  override closeWhenNavigateSelect = false;
  override hideNavigator = true;
  override hideQuests = true;
  override hideGuaji = true;
  override hideMap = true;
  override hidePlotArea = true;
  override hideBranchQuest = true;
  override hideRightFeature = true;
  override hideLeftFeature = true;
  override hideNoticeFeature = true;
  override hideActivityPrompt = true;
  override hideFeatureForeshow = true;
  override hideChat = true;
  override hideTopChat = true;
  override hideRes = true;
  override hidePveSceneContent = false;
  private readonly service = this.getService(ClanForestService);
  private hasLeft = false;

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    const { ground, forest } = view;
    const scene = GameData.pveData.currScene!;
    ground.setData(scene);
    ground.on('POINT_CLICK', this, this.onPointClick);
    ground.on('ROLE_MOVE_START', this, ({ roleData }: RoleView) => {
      this.getService(PveService).move(roleData?.path ?? []);
    });
    ground.on('ROLE_MOVE_END', this, ({ roleData }: RoleView) => roleData && this.onAttack(roleData));
    view.boxBar.on('E_CLICK', this, this.receiveAward);
    view.backBtn.on('click', null, () => service.enterPveScene());
    view.formationBtn.on('click', null, () => UniversalFormationCmd.start());
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RuleId.CLAN_FOREST));
    view.rankBtn.on('click', null, () => openPopup(ClanForestRankViewMediator, ClanForestRankView, forest));
    view.recordBtn.on('click', null, () => openPopup(ClanForestRecordViewMediator, ClanForestRecordView, forest));
    view.monsterBtn.on('click', this, this.goToNearest);
    view.bossBtn.on('click', this, this.goToNearest);
    SoundUtil.playMusicTemplate(scene.getTemplate().sound);
    LoadingView.hide();

    resumeGames();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PVE_SCENE_LEFT', () => {
      this.hasLeft = this.view.ground.pause = true;
      this.view.mouseEnabled = false;
    });
    this.onNotify('PVE_SCENE_REMOVE', () => this.removeMediator(this));
    this.onNotify('CLAN_FOREST_FIGHT', ({ data }) => this.showStrike(data.templateId, data.playerId));
    this.onNotify('CLAN_FOREST_REFRESH_BOX', () => this.view.drawStatusView());
  }

  override onRemove(): void {
    this.view.ground.setData(null);
    super.onRemove();
  }

  private onPointClick({ id }: RoleData): void {
    const { ground } = this.view;
    if (!ground.role?.roleData?.locked) ground.pathNpc(id);
  }

  /** To the boss when only he is left, else to the nearest of the others. */
  private goToNearest(): void {
    const { forest, ground } = this.view;
    const hero = ground.role?.roleData;
    const wantsBoss = forest.checkBossStatus();
    if (!hero) return;
    const distance = ({ x, y }: { x: number; y: number }) => Astar.distance(x, y, hero.x, hero.y);
    const [nearest] = forest.pointList
      .filter((point) => !point.hide() && point.getTemplate().boss === wantsBoss)
      .map((point) => point.getPoint())
      .sort((a, b) => distance(a) - distance(b));
    if (nearest) ground.pathNpc(nearest.id);
  }

  /** The hero stands before a monster. */
  private onAttack(hero: RoleData): void {
    const target = hero.pathTarget;
    const { forest } = this.view;
    hero.pathTarget = 0;
    if (this.hasLeft || !target) return;
    const point = forest.getClanForestPointById(target);
    const hindrance = this.service.getForestHindrance(point?.templateId ?? 0);
    if (hindrance || !point) {
      TipsView.showAlert(hindrance);
      return;
    }
    this.view.hideStatusView();
    openPopup(ClanForestBattleViewMediator, ClanForestBattleView, forest, point.templateId);
  }

  /** Whoever has fallen goes when the blow has been seen. */
  private showStrike(templateId: number, playerId: number): void {
    const { forest, ground } = this.view;
    const point = forest.getPoint(templateId);
    if (!point) return;
    const { id } = point.getPoint();
    ground.strike(id, playerId, () => {
      if (point.hide() && !this.removed) ground.scene?.updateNpcStatus({ [id]: false }, false, [id]);
    });
  }

  private receiveAward({ state, template }: BoxStop & { template: ClanForestScoreTemplate }): void {
    if (state === 'due') {
      this.service.receiveForestAward(template.id);
      return;
    }
    const text = GameResource.fill('妖獸秘境積分達到<#g>{0}<#n>可領', template.score);
    const preview = { title: '獎勵預覽', itemList: template.awardItems, received: state === 'taken' };
    AlertView.alertAwardView(Object.assign(new AlertContext(text, null, null, 'center'), preview));
  }
}
