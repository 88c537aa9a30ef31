import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView, CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { MazeData } from '@/model/meta/maze/MazeData';
import type { MazeWarrior } from '@/model/meta/maze/MazeWarrior';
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
import { MazePart, PROPS } from './MazePart';
import { MazePropItemUseView } from './panels/MazePropItemUseView';
import type { MazePropItemView } from './panels/MazePropItemView';

const RULE = 1401;

/** Prop → the flag that it sets, and what is said when that is set already, and when it has worked. */
const REVEALS: Record<number, [flag: number, useless: string, worked?: string]> = {
  821: [MazeData.FLAG_MAP, '本層迷宮地圖已全開，無需重複使用', '使用成功，本層迷宮區域已全部解鎖'],
  822: [MazeData.FLAG_BOXES, '本層迷宮寶箱已全部顯示，無需重複使用', '使用成功，本層寶箱位置已全部顯示'],
  823: [MazeData.FLAG_MONSTERS, '本層迷宮怪物已全部顯示，無需重複使用', '使用成功，本層怪物位置已全部顯示'],
  824: [MazeData.FLAG_AVOID, '已經處於避妖狀態，無需重複使用'],
};
const [CURE, BLESSING] = [801, 811];

declare module '@/core/mvc' {
  interface Notifications {
    /** The player wants to see the map. */
    MAZE_MAZE_ON_OPEN_MAP: undefined;
  }
}

/** What the player does with the panels: he uses props, looks at maps and lists, and heals his heroes. */
export class MazeTools extends MazePart {
  override listNotify(): void {
    const { view } = this;
    // The run may end before the player is home.
    const { templateId } = GameData.mazeData;
    view.on('MINI_MAP_CLICK', this, this.onMap);
    view.on('ITEM_CLICK', this, this.onItemClick);
    view.on('WARRIOR_CURE', this, (warrior: MazeWarrior) => MazeCureCmd.start(warrior));
    view.panels.mapBtn.on('click', this, this.onMap);
    view.panels.bagBtn.on('click', null, () => MazeBagCmd.start());
    view.panels.buffListView.on('click', null, () => MazeBuffCmd.start());
    view.panels.questsBg.on('click', null, () => MazeQuestsCmd.start(false));
    view.panels.achieveBtn.on('click', null, () => MazeAchieveCmd.start(templateId));
    view.panels.collectionBtn.on('click', this, () =>
      this.getService(FeatureService).openFeature(FeatureId.COLLECTION),
    );
    view.panels.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    this.hear('MAZE_MAZE_ON_OPEN_MAP', () => this.onMap());
    this.hear('MAZE_MINI_MAP_UPDATE', (itemId) => this.openMiniMap(itemId));
    this.hear('MAZE_USE_ITEM', ({ templateId }) => this.view.panels.flyBuffEffect(templateId));
    this.hear('MAZE_TARGET_SHOW_AWARD', (target) => {
      AwardResultView.alert({ awardList: target.getTemplate().awardList, proxy: view });
    });
    this.hear('MAZE_ACHIEVE_UPDATE', () => this.view.panels.upAchieveRed());
  }

  private onMap(): void {
    if (!this.isGone && !this.screen.fights.isOn) MazeSceneNavigateCmd.start();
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
      TipsView.showAlert(GameResource.fill('該物品本層最多可使用{0}個', limit));
    } else this.maze.useItem(item.id);
  }
}
