import type { Named } from '@/component/layout';
import { type Sprite, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { writeIn } from '../control/writeIn';
import { WarriorView } from '../warrior/WarriorView';
import type layout from './EquipChainSkillView.layout';
import { EquipChainSkillViewItem } from './EquipChainSkillViewItem';

export interface EquipChainSkillView extends Named<typeof layout> {}

/** Every chain of a hero with the skills that it offers. */
export class EquipChainSkillView extends View {
  constructor(private readonly warrior: Warrior) {
    super();
    this.createView('EquipChainSkillView');
    this.chainList.itemRender = EquipChainSkillViewItem;
    this.headBox.addChild(new WarriorView(104, 96, false)).dataSource = warrior;
    const name = TextUtil.escape(warrior.getFormTemplate().name);
    writeIn(this.nameBox, name, { font: 'title', size: 30, align: 'center', on: 'picture' });
  }

  /** The first skill of the first chain that waits for a choice. */
  get dueCell(): Sprite | null {
    const index = this.warrior.gear.chainList.findIndex(({ isLock, selectSkillId }) => !isLock && !selectSkillId);
    const line = this.chainList.getCell(index);
    return line instanceof EquipChainSkillViewItem ? line.skillList.getCell(0) : null;
  }

  draw(): void {
    this.chainList.array = [...this.warrior.gear.chainList];
  }
}
