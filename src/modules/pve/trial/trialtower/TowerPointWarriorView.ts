import { RoleView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { View } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import type { PointWarriorData } from './PointWarriorData';

const TO_THE_RIGHT = 4;
const SIZE = { width: 160, height: 220 };
/** Below his feet. */
const GROUND = 40;

/** One of those who guard a floor. */
export class TowerPointWarriorView extends View {
  /** Where he stands, from the top. */
  static readonly FEET = SIZE.height - GROUND;

  private readonly figure = this.addChild(new RoleView());

  constructor() {
    super();
    this.size(SIZE.width, SIZE.height);
    this.figure.showName = false;
    this.mouseEnabled = false;
  }

  override get dataSource(): PointWarriorData | null {
    return super.dataSource;
  }

  /** The same one again leaves the figure alone. */
  override set dataSource(data: PointWarriorData | null) {
    const shown = this.dataSource;
    if (!data || (shown?.warriorId === data.warriorId && shown.autoPlay === data.autoPlay)) return;
    super.dataSource = data;
    const { warriorId: id, autoPlay } = data;
    const bodyAssets = GameConfig.getPveWarriorTemplate(id)?.getUnitTemplate()?.assets ?? 0;
    const role = Object.assign(new RoleData(), { id, bodyAssets, dir: TO_THE_RIGHT, action: 'stand' });
    this.figure.pos(this.width / 2, TowerPointWarriorView.FEET);
    this.figure.setData(role, autoPlay);
  }
}
