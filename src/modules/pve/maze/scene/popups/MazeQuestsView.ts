import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { MazeQuestsItemView } from './MazeQuestsItemView';
import type layout from './MazeQuestsView.layout';

export interface MazeQuestsView extends Named<typeof layout> {}

/** What the level asks for, and what that brings. */
export class MazeQuestsView extends AbstractPopup {
  /** `openScene`: it has opened with the level, whose name comes after it. */
  constructor(readonly openScene = false) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.questsList.itemRender = MazeQuestsItemView;
    new ListEntrance(this.questsList, 'rise');
    GameData.mazeData.on('TARGET_LIST_UPDATE', this, this.draw);
    this.draw();
  }

  private draw(): void {
    const targets = GameData.mazeData.getShowTargetList();
    this.questsList.array = targets;
    this.nothingView.visible = !targets.length;
  }
}
