import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { PointRow, SceneRow } from '../PickRow';
import type layout from './DebugFightPointView.layout';

const [ALL, NO_SCENE] = [0, -1];
const STORY = 1;
/** Scenes without a tab: their points are found under 全部. */
const UNLISTED = [1000, 1001];

export interface DebugFightPointView extends Named<typeof layout> {}

/** Points by their scenes and by what is typed. A tap raises "E_SELECT_POINT" with the point's id. */
export class DebugFightPointView extends AbstractPopup {
  /** The scene that was chosen last, and how far its list and that of the points were scrolled: for the next opening. */
  private static scene = ALL;
  private static scrolled = [0, 0];

  constructor(readonly side: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.sceneList.itemRender = SceneRow;
    this.pointList.itemRender = PointRow;
    this.filterInput.on('input', this, this.refreshList);
    this.selectScene(DebugFightPointView.scene);
    for (const [i, list] of this.lists.entries()) {
      list.refreshIfStale();
      if (list.vScrollBar) list.vScrollBar.value = DebugFightPointView.scrolled[i];
    }
  }

  override destroy(): void {
    DebugFightPointView.scrolled = this.lists.map(({ vScrollBar }) => vScrollBar?.value ?? 0);
    super.destroy();
  }

  private get lists() {
    return [this.sceneList, this.pointList];
  }

  private selectScene(scene: number): void {
    DebugFightPointView.scene = scene;
    this.filterInput.text = '';
    const { allPointList } = GameData.debugFightData;
    const scenes = GameConfig.getSheetList('pveScene', 'id').filter(
      ({ id, type }) => type === STORY && !UNLISTED.includes(id) && allPointList.some((point) => point.scene === id),
    );
    this.sceneList.array = [{ id: ALL, name: '全部' }, { id: NO_SCENE, name: '特殊' }, ...scenes].map(
      ({ id, name }) => {
        return { label: name, isOn: id === scene, pick: () => this.selectScene(id) };
      },
    );
    this.refreshList();
  }

  private refreshList(): void {
    const { scene } = DebugFightPointView;
    const typed = this.filterInput.text.trim();
    this.pointList.array = GameData.debugFightData.allPointList
      .filter((point) => scene === ALL || point.scene === Math.max(0, scene))
      .map(({ id, name }) => ({ label: `${id}-${name}`, pick: () => Dispatcher.dispatch(this, 'E_SELECT_POINT', id) }))
      .filter(({ label }) => label.includes(typed));
  }
}
