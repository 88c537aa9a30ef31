import { AttrRows, Rays, ResultPopup } from '@/component';
import { Image, Sprite } from '@/engine';
import type { WarriorGasUpgradeCmd } from '../../../commands';
import { LEVELS_A_FLOOR, levelName, pentagonUrl } from './gasLevels';

const PENTAGON = 220;

type Breakthrough = WarriorGasUpgradeCmd['context'];

/** A breakthrough of the five energies: a card for a level, the large panel when a new floor begins. */
export class WarriorGasUpgradeView extends ResultPopup {
  constructor(private readonly params: Breakthrough) {
    super(params.newLevel % LEVELS_A_FLOOR === 1 ? { title: '五氣朝元' } : { frame: 'card', title: '突破成功' });
  }

  override createChildren(): void {
    super.createChildren();
    const { oldLevel, newLevel, attrStr } = this.params;
    const picture = new Sprite().size(PENTAGON, PENTAGON);
    picture.addChild(new Rays(PENTAGON * 1.5)).pos(PENTAGON / 2, PENTAGON / 2);
    picture.addChild(new Image(pentagonUrl(oldLevel % LEVELS_A_FLOOR || LEVELS_A_FLOOR))).size(PENTAGON, PENTAGON);
    const [levels, gain] = [new AttrRows({ width: 520 }), new AttrRows({ width: 520 })];
    levels.setData([
      { name: '五氣', value: levelName(oldLevel), next: newLevel > oldLevel ? levelName(newLevel) : '已滿階' },
    ]);
    gain.setData([{ name: '突破加成', value: attrStr }]);
    this.stack(picture, levels, gain);
  }
}
