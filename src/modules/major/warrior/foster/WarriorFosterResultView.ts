import { AttrRows, Rays, ResultPopup, WarriorView } from '@/component';
import type { Named } from '@/component/layout';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { risenLines } from '../risenLines';
import { FOSTER_ATTRIBUTES, gainsAt } from './fosterGains';
import type layout from './WarriorFosterResultView.layout';

export interface WarriorFosterResultView extends Named<typeof layout> {}

/** A hero has broken through: his layer, and what that has added to his attributes. */
export class WarriorFosterResultView extends ResultPopup {
  constructor(private readonly warrior: Warrior) {
    super({ title: '突破成功' });
  }

  override createChildren(): void {
    super.createChildren();
    const { warrior } = this;
    const level = warrior.getFosterLevel();
    this.raysBox.addChild(new Rays(280));
    this.headBox.addChild(new WarriorView()).dataSource = warrior;
    this.nameLabel.text = warrior.getFormTemplate().name;
    this.content
      .addChild(new AttrRows())
      .pos(56, 292)
      .setData([
        { name: '修煉', value: `${level}層`, next: `${level + 1}層` },
        ...risenLines(FOSTER_ATTRIBUTES, gainsAt(level - 1, true), gainsAt(level)),
      ]);
  }
}
