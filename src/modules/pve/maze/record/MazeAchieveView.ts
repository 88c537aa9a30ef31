import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { Maze } from '@/model/meta/maze/Maze';
import { AbstractPopup } from '@/view';
import type layout from './MazeAchieveView.layout';
import { MazeAchieveViewItem } from './MazeAchieveViewItem';

export interface MazeAchieveView extends Named<typeof layout> {}

/** The achievements of one maze. */
export class MazeAchieveView extends AbstractPopup {
  private readonly maze: Maze;

  constructor(mazeId: number) {
    super(true);
    this.maze = GameData.mazeData.mazeMap[mazeId];
  }

  override createChildren(): void {
    super.createChildren();
    const { maze, achieveList } = this;
    this.nameLabel.text = maze.getTemplate().name;
    achieveList.itemRender = MazeAchieveViewItem;
    new ListEntrance(achieveList, 'rise');
    achieveList.array = maze.achieveList;
    this.nothingView.visible = !maze.achieveList.length;
    maze.onUpdate(this, this.drawRate);
    this.drawRate();
  }

  private drawRate(): void {
    const { achieveList: all } = this.maze;
    this.rateBar.value = this.maze.getMazeAchieveReachRate();
    this.rateBar.label = `${all.filter(({ reached }) => reached).length}/${all.length}`;
  }
}
