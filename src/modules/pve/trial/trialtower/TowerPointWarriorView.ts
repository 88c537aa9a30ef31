import { RoleView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { View } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import type { PointWarriorData } from './PointWarriorData';

const TO_THE_RIGHT = 4;
const GROUND = 40;

/** One of those who guard a floor. */
export class TowerPointWarriorView extends View {
  private readonly figure = this.addChild(new RoleView());

  constructor() {
    super();
    this.size(160, 220);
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
    this.figure.pos(this.width / 2, this.height - GROUND);
    this.figure.setData(role, autoPlay);
  }
}
