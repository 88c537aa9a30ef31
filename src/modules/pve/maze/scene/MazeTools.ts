import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { MazeData } from '@/model/meta/maze/MazeData';
import type { MazeTarget } from '@/model/meta/maze/MazeTarget';
import type { MazeWarrior } from '@/model/meta/maze/MazeWarrior';
import { Astar } from '@/model/meta/pve/Astar';
import { Polygon } from '@/model/meta/pve/Polygon';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { GameResource } from '@/utils/GameResource';
import {
  MazeAchieveCmd,
  MazeBagCmd,
  MazeBuffCmd,
  MazeCureCmd,
  MazeQuestsCmd,
  MazeSceneNavigateCmd,
} from '../../commands';
import { PROPS } from './MazeActions';
import { MazeEncounters } from './MazeEncounters';
import { MazePropItemUseView } from './panels/MazePropItemUseView';
import type { MazePropItemView } from './panels/MazePropItemView';

const COLLECTION = 15001;
const PATH_EFFECT = 'auto_path';

/** Prop → the flag that it sets, and what is said when that is set already, and when it has worked. */
const REVEALS: Record<number, [flag: number, useless: string, worked?: string]> = {
  821: [MazeData.FLAG_MAP, '本層迷宮地圖已全開，無需重複使用', '使用成功，本層迷宮區域已全部解鎖'],
  822: [MazeData.FLAG_BOXES, '本層迷宮寶箱已全部顯示，無需重複使用', '使用成功，本層寶箱位置已全部顯示'],
  823: [MazeData.FLAG_MONSTERS, '本層迷宮怪物已全部顯示，無需重複使用', '使用成功，本層怪物位置已全部顯示'],
  824: [MazeData.FLAG_AVOID, '已經處於避妖狀態，無需重複使用'],
};
const [CURE, BLESSING] = [801, 811];

/** A tap on a map of the level: where on it, and how large it is. */
export interface MapTap {
  mouseX: number;
  mouseY: number;
  width: number;
  height: number;
}

declare module '@/core/mvc' {
  interface Notifications {
    /** The player wants to see the map. */
    MAZE_MAZE_ON_OPEN_MAP: undefined;
    MAZE_NAVIGATE: MapTap;
  }
}

/** What the player does with the panels: he uses props, looks at maps and lists, and heals his heroes. */
export abstract class MazeTools extends MazeEncounters {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    // The run may end before the player is home.
    const { templateId } = GameData.mazeData;
    view.on('MINI_MAP_CLICK', this, this.onMap);
    view.on('ITEM_CLICK', this, this.onItemClick);
    view.on('WARRIOR_CURE', this, (warrior: MazeWarrior) => MazeCureCmd.start(warrior));
    view.panels.mapBtn.on('click', this, this.onMap);
    view.panels.bagBtn.on('click', null, () => MazeBagCmd.start());
    view.panels.buffListView.on('click', null, () => MazeBuffCmd.start());
    view.panels.questsBg.on('click', this, () => this.onOpenQuestsView());
    view.panels.achieveBtn.on('click', null, () => MazeAchieveCmd.start(templateId));
    view.panels.collectionBtn.on('click', this, () => this.getService(FeatureService).openFeature(COLLECTION));
  }

  override listNotify(): void {
    super.listNotify();
    this.hear('MAZE_NAVIGATE', (map) => this.onMazeNavigate(map));
    this.hear('MAZE_MAZE_ON_OPEN_MAP', () => this.onMap());
    this.hear('MAZE_MINI_MAP_UPDATE', (itemId) => this.openMiniMap(itemId));
    this.hear('MAZE_USE_ITEM', ({ templateId }) => this.view.panels.flyBuffEffect(templateId));
    this.hear('MAZE_TARGET_SHOW_AWARD', (target) => this.showTargetAward(target));
    this.hear('MAZE_ACHIEVE_UPDATE', () => this.view.panels.upAchieveRed());
  }

  private onOpenQuestsView(): void {
    if (this.isGone) return;
    MazeQuestsCmd.start(false);
    this.unlockOperate();
  }

  private showTargetAward(target: MazeTarget): void {
    AwardResultView.alert({ awardList: target.getTemplate().awardList, proxy: this.view });
  }

  private onMap(): void {
    if (!this.isGone && !this.isFighting) MazeSceneNavigateCmd.start();
  }

  /** Walks to the tapped place, or as near as the rooms lead that he has been in. */
  private onMazeNavigate({ mouseX, mouseY, width, height }: MapTap): void {
    const mazeData = this.view.level.mazeData!;
    if (mazeData.isAllDead()) {
      TipsView.showAlert('您已戰敗，暫時不可移動');
      return;
    }
    const x = Math.round((mazeData.width * mouseX) / width);
    const y = Math.round((mazeData.height * mouseY) / height);
    const isKnown = mazeData.sceneList.some((room) => room.bound.isIn({ x, y }) && room.canShowInMap());
    const place = isKnown ? { x, y } : this.findNearestEdge(x, y);
    if (!place) return;
    TipsView.addLoopEffect(PATH_EFFECT);
    GameData.questsData.pathEffect = PATH_EFFECT;
    this.view.pathTo(place.x, place.y);
  }

  private findNearestEdge(x: number, y: number) {
    const entered = this.view.level.mazeData!.sceneList.filter((room) => room.entered);
    for (const room of entered) {
      if (!room.peripheralEdgeList.length) {
        room.peripheralEdgeList = Polygon.getPeripheralEdgeList(room.polygonList);
      }
    }
    return Astar.nearestLinePointToPoint(
      x,
      y,
      entered.flatMap(({ peripheralEdgeList }) => peripheralEdgeList),
    );
  }

  /** A prop has revealed something. */
  private openMiniMap(itemId: number): void {
    GameData.mazeData.event('SCENE_CHANGE');
    this.onMap();
    const category = GameConfig.getItemTemplate(itemId)?.category ?? 0;
    TipsView.showAlert(REVEALS[category]?.[2] ?? '');
  }

  private onItemClick(item: Item, cell: MazePropItemView): void {
    MazePropItemUseView.show(item, cell, () => this.useItem(item));
  }

  /** Uses a prop of the maze, unless that would bring nothing. */
  useItem(item: Item | null): void {
    if (item?.packIndex !== PROPS || this.isGone) return;
    const { mazeData } = GameData;
    const { category, target } = item.getTemplate();
    const [flag, useless] = REVEALS[category] ?? [0, ''];
    const limit = category === BLESSING ? (GameConfig.getMazeBuffGroupTemplate(target)?.useMax ?? 0) : 0;
    if (category === CURE) MazeCureCmd.start(item);
    else if (flag && mazeData.hasFlag(flag)) TipsView.showAlert(useless);
    else if (limit && (mazeData.useItemMap[item.templateId] ?? 0) >= limit) {
      TipsView.showAlert(GameResource.getResource('該物品本層最多可使用{0}個', limit));
    } else this.maze.useItem(item.id);
  }
}
