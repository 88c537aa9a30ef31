import { ResultPopup } from '@/component';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { Item } from '@/model/meta/item/Item';
import { beforeAndAfter } from '../../beforeAndAfter';
import { SoulItemView } from '../SoulItemView';
import { SoulSkillView } from './SoulSkillView';

/** A piece before and after its forging, and the skill that it has got. */
export class SoulEquipForgeResultView extends ResultPopup {
  constructor(private readonly before: SoulEquip) {
    super({ title: '神鑄成功', count: 'atOnce' });
  }

  override createChildren(): void {
    super.createChildren();
    const { item } = this.before;
    const [from, to] = [Item.createBy(item.templateId, 1, this.before), item].map((dataSource) =>
      Object.assign(new SoulItemView(114, 106), { showLock: false, showEffect: false, dataSource }),
    );
    this.stack(beforeAndAfter(from, to), new SoulSkillView().setSkill(item.needInstance(SoulEquip).optionSkillId));
  }
}
