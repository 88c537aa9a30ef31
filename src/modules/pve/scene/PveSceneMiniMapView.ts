import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher, Point, Stage, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR, MINUTE } from '@/utils/spans';
import { GameApp } from '@/view';
import { PveSceneMapItem } from './PveSceneMapItem';
import { PveSceneMiniMapContent } from './PveSceneMiniMapContent';
import type layout from './PveSceneMiniMapView.layout';

const { ENTRY_MAP } = PveSceneMapItem;
const STORY_SCENE = 1;
/** Beside the round map. */
const LIST_PLACE = -222;
const [DAWN, DUSK] = [6, 18];

export interface PveSceneMiniMapView extends Named<typeof layout> {}

/** The corner with the map: where the player is, and the ways to the larger maps and to other scenes. */
export class PveSceneMiniMapView extends View {
  readonly mapContent = new PveSceneMiniMapContent();

  constructor() {
    super();
    this.createView('PveSceneMiniMapView');
    this.mapLayer.addChild(this.mapContent);
    this.mapList.itemRender = PveSceneMapItem;
    this.mapListBtn.on('click', this, this.toggleList);
    // It opens above the buttons of the main view, from where its taps don't come by here.
    this.mapListBox.on(ENTRY_MAP, this, (sceneId: number) => Dispatcher.dispatch(this, ENTRY_MAP, sceneId));
    this.closeList();
    this.timerLoop(MINUTE, this, this.showTimeOfDay);
    this.showTimeOfDay();
  }

  get scene(): PveScene | null {
    return this.mapContent.scene;
  }

  setPveScene(scene: PveScene | null): void {
    this.mapContent.setData(scene);
    this.closeList();
  }

  /** All scenes of the story that the player can see the way to. */
  private toggleList(): void {
    if (this.mapListBox.parent) {
      this.closeList();
      return;
    }
    const { pveData } = GameData;
    const scenes = GameConfig.getSheetList('pveScene', 'id').flatMap(({ id, type, pre }) => {
      const isNear = type === STORY_SCENE && (!pre || pveData.getScene(pre)?.open);
      return (isNear && pveData.getScene(id)) || [];
    });
    this.mapList.array = scenes;
    this.mapList.scrollTo(Math.max(0, scenes.indexOf(pveData.currScene!) - 1));
    const { x, y } = this.localToGlobal(new Point(LIST_PLACE, 0));
    GameApp.getInstance().surfaceLayer.addChild(this.mapListBox).pos(x, y);
    // The next tap has chosen a scene, or wants something else.
    this.callLater(this, () => Stage.root.on('click', this, this.closeList));
  }

  private closeList(): void {
    Stage.root.off('click', this, this.closeList);
    this.mapListBox.removeSelf();
  }

  private showTimeOfDay(): void {
    const hour = DateUtil.getDailyTime(DateUtil.now()) / HOUR;
    this.dayMode.skin = hour >= DAWN && hour < DUSK ? 'ui/main/mini_map_day.png' : 'ui/main/mini_map_night.png';
  }

  override destroy(destroyChildren?: boolean): void {
    this.closeList();
    this.mapListBox.destroy();
    super.destroy(destroyChildren);
  }
}
