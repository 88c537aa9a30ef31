import type { SkinName } from '@/component/layout/skins';
import { GameConfig } from '@/conf/GameConfig';
import { RoundMark } from '../grid/RoundMark';

const GROUNDS: SkinName[] = [
  'elementAll',
  'elementMetal',
  'elementWood',
  'elementWater',
  'elementFire',
  'elementEarth',
];

/** The round mark of an element. */
export class WarriorElement extends RoundMark {
  constructor(id: number) {
    super(id, GROUNDS[id] ?? 'elementAll', GameConfig.getWarriorElementTemplate(id)?.name ?? '');
  }
}
