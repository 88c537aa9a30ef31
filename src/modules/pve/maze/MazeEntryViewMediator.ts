import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { MazeRatioTemplate } from '@/conf/maze/MazeRatioTemplate';
import { MazeTemplate } from '@/conf/maze/MazeTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { LightenTemplate } from '@/model/meta/festival/LightenTemplate';
import { GameData } from '@/model/meta/GameData';
import { Maze } from '@/model/meta/maze/Maze';
import { SWEEP } from '@/model/meta/maze/MazeData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { MazeAchieveCmd, MazeRankCmd } from '../commands';
import type { MazeEntryView } from './MazeEntryView';
import { askToWaive, giveUpColor } from './waives';

const BEST = 3;

export class MazeEntryViewMediator extends AbstractPopupMediator<MazeEntryView> {
  override hidePveSceneContent = false;
  override closeWhenPopup = false;
  private readonly service = this.getService(MazeService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { maze } = view;
    view.okBtn.on('click', this, () => this.service.enter(0, false, maze.templateId));
    view.finishBtn.on('click', this, this.finishMazeAlert);
    view.openBtn.on('click', this, this.openMaze);
    view.oneKeyBtn.on('click', this, this.oneKeyFinish);
    view.infoBtn.on('click', null, () => MazeAchieveCmd.start(maze.templateId));
    view.moreBtn.on('click', null, () => {
      MazeRankCmd.start({ maze, rankType: maze.getMazeRatioTemplateByType(view.selectType)?.rankType ?? 0 });
    });
  }

  /** The ranks don't come with the profile. Their own popup lies over this one. */
  override onReconnected(): void {
    this.service.getRankList(this.view.maze.templateId);
  }

  private openMaze(): void {
    const { maze, selectType } = this.view;
    const { type, levelReq, pre, templateId } = { ...maze.getTemplate(), templateId: maze.templateId };
    const { profile, mazeData } = GameData;
    if (profile.getCd(CounterId.MAZE).getValue() <= 0) TipsView.showAlert('挑戰次數不足');
    else if (type === MazeTemplate.NOT_OPEN) return;
    else if (levelReq > 0 && profile.level < levelReq) TipsView.showAlert('主角等級不足');
    else if (mazeData.mazeMap[pre] && !mazeData.mazeMap[pre].passed) TipsView.showAlert('前置迷宮未通關');
    else if (selectType > maze.type + 1 || selectType > MazeRatioTemplate.getMazeRatioMax(templateId)) return;
    else if (LightenTemplate.checkOneKeyFinishByFeatureId(FeatureId.MAZE)) this.offerHoliday();
    else this.openMazeAlert();
  }

  private offerHoliday(): void {
    const text = '大俠，現在正在<#g>輕鬆假日<#n>期間，可選擇<#g>一鍵完成<#n>迷宮，是否前往<#g>輕鬆假日<#n>？';
    const context = new AlertContext(
      text,
      () => this.openMazeAlert(),
      () => this.openFestivalLighten(),
      'center',
    );
    AlertView.confirm(Object.assign(context, { yesLabel: '開啟迷宮', cancelLabel: '前往', closeRunCancel: false }));
  }

  private openFestivalLighten(): void {
    this.getService(FeatureService).openFeature(FeatureId.FESTIVAL_HOLIDAY);
    this.removeMediator(this);
  }

  private openMazeAlert(): void {
    const { maze, selectType, proposedFc } = this.view;
    const text =
      '迷宮開啟後即消耗挑戰次數，同一時間僅能開啟一個迷宮，是否確認進入本迷宮？<br>可上陣夥伴等級：<#g>{0}級<#n><br>推薦戰力：{1}';
    const { warriorLevel } = maze.getTemplate();
    const context = new AlertContext(
      GameResource.fill(text, warriorLevel, GameResource.getLongNumber(proposedFc)),
      () => this.service.refreshTheMaze(maze.templateId, selectType),
      null,
      'center',
    );
    AlertView.confirm(context);
  }

  private oneKeyFinish(): void {
    const { maze, selectType } = this.view;
    if (!maze.getTemplate().checkShowOneKeyBtn()) return;
    if (!GameData.mazeData.checkOneKeyMaze()) {
      const [, , mazeId, type] = ConstantTemplate.getValueList(SWEEP);
      const [name, difficulty] = [
        GameConfig.getMazeTemplate(mazeId)?.name,
        GameConfig.getMazeRatioTemplate(mazeId, type)?.name,
      ];
      TipsView.showAlert(GameResource.fill('通關迷宮【{0}】{1}難度後開啟掃蕩功能', name ?? '', difficulty ?? ''));
    } else if (GameData.profile.getCd(CounterId.MAZE).getValue() <= 0) TipsView.showAlert('挑戰次數不足');
    else if ((maze.typeScoreMap?.[selectType] ?? 0) < BEST) TipsView.showAlert('該難度甲級通關後可掃蕩');
    else this.askToSweep();
  }

  private askToSweep(): void {
    const { maze, selectType } = this.view;
    const sweep = () => this.service.oneKeyFinishMaze(maze.templateId, selectType);
    const context = new AlertContext('掃蕩後將<#r>扣除1次挑戰次數<#n>，是否確認掃蕩？', sweep, null, 'center');
    context.yesLabel = '確定掃蕩';
    context.bottomContent = '（一鍵掃蕩後將獲得模擬通關後的獎勵，任務和成就<#g>只統計通關次數和開啟次數<#n>）';
    AlertView.confirm(context);
  }

  private finishMazeAlert(): void {
    const settle = () => this.finishMaze();
    if (this.view.maze.hasFlag(Maze.FLAG_NO_WAIVE)) {
      const context = new AlertContext('是否立即結束當前迷宮？', settle, null, 'center');
      AlertView.confirm(Object.assign(context, { leading: 10 }));
      return;
    }
    const until = () => this.removed;
    const left = GameData.profile.getCd(CounterId.MAZE_WAIVES).getValue();
    const text = '請選擇結束當前迷宮方式<br>（今日可放棄：<{0}>{1}<#n>次）';
    const context = new AlertContext(
      GameResource.fill(text, giveUpColor(left), left),
      () => askToWaive(() => this.finishMaze(true), until),
      settle,
      'center',
    );
    const labels = { yesLabel: '放棄迷宮', cancelLabel: '結算迷宮' };
    AlertView.confirm(Object.assign(context, labels, { closeRunCancel: false, leading: 10, until }));
  }

  private finishMaze(waive = false): void {
    this.service.mazeExit(waive);
    this.removeMediator(this);
  }
}
