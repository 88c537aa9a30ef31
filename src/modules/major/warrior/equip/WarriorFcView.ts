import { AttrRows, WarriorView } from '@/component';
import type { Named } from '@/component/layout';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './WarriorFcView.layout';

export interface WarriorFcView extends Named<typeof layout> {}

/** What a hero's combat power is made of. */
export class WarriorFcView extends AbstractPopup {
  private readonly attributes = new AttrRows({ columns: 2 });
  private readonly shares = new AttrRows();

  constructor(private readonly warrior: Warrior) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.headBox.addChild(new WarriorView(104, 96, false)).dataSource = this.warrior;
    this.attrBox.addChild(this.attributes);
    this.shareBox.addChild(this.shares);
    this.warrior.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { warrior } = this;
    const keys = PropertyConstants.DEFAULT_PROP_LIST;
    const values = PropertyConstants.pick(warrior.getForm(), keys);
    const [all, stones, gu] = [warrior.getFc(), warrior.gear.getDevilSetFc(), warrior.gear.getGuFc()];
    this.nameLabel.text = warrior.getFormTemplate().name;
    this.levelLabel.text = GameUtil.getShowLevel(warrior.level);
    this.fcLabel.text = `戰力 ${GameResource.getLongNumber(all)}`;
    this.attributes.setData(
      keys.map((key) => ({
        name: PropertyConstants.getTitle(key),
        value: PropertyConstants.getFormatValue(key, values[key] ?? 0),
      })),
    );
    this.shares.setData([
      { name: '自身與裝備', value: Math.max(0, all - stones - gu) },
      { name: '魄晶', value: stones },
      { name: '靈蠱', value: gu },
    ]);
  }
}
