import { MazeRatioTemplate } from '@/conf/maze/MazeRatioTemplate';
import { GameData } from '@/model/meta/GameData';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { AbstractFullPopupMediator } from '@/view';
import { MazePassCmd } from '../commands';
import type { MazeResultView } from './MazeResultView';

/** It may come while the player's own scene or the inn is still opening. */
export class MazeResultViewMediator extends AbstractFullPopupMediator<MazeResultView> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenScene = false;
  override closeWhenClean = false;
  override closeWhenNavigateSelect = false;
  override hideRes = true;

  /** A difficulty was passed for the first time, and a further one remains. */
  override closeHandler(): void {
    const { templateId, finish, lastType } = this.view.result;
    const maze = GameData.mazeData.mazeMap[templateId];
    const isHigher = finish && maze.type > lastType && maze.type < MazeRatioTemplate.getMazeRatioMax(templateId);
    if (isHigher && !maze.getTemplate().novice) MazePassCmd.start(maze);
    super.closeHandler();
  }

  override onRemove(): void {
    super.onRemove();
    GameData.mazeData.reliableList = [];
    this.getService(MazeService).checkMazeTip();
  }
}
