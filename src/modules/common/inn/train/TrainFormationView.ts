import { FilterRow, ItemView, PickGrid, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './TrainFormationView.layout';
import { fragmentsOf, WarriorDebrisView } from './WarriorDebrisView';

export interface TrainFormationView extends Named<typeof layout> {}

/** Who is to train in a room, and what he will bring from it. */
export class TrainFormationView extends AbstractPopup {
  private readonly grid = new PickGrid<Warrior>({
    single: true,
    names: true,
    columns: 5,
    cell: WarriorDebrisView,
    emptyText: '沒有可以練功的夥伴',
  });
  private readonly filter = FilterRow.ofElements();
  private readonly hero = new WarriorView(124, 114);
  private readonly award = new ItemView(84, 76);

  constructor(readonly roomId: number) {
    super(true);
  }

  get selectWarrior(): Warrior | null {
    return this.grid.pickedItems[0] ?? null;
  }

  override createChildren(): void {
    super.createChildren();
    this.heroBox.addChild(this.hero);
    this.awardBox.addChild(this.award);
    this.award.showCell = true;
    this.award.showNum = false;
    this.filterBox.addChild(this.filter).centerX = 0;
    this.gridBox.addChild(this.grid);
    this.filter.on('E_SELECT', this, this.checkWarriorList);
    this.grid.on('PICK_CHANGE', this, this.switchWarrior);
    const text = GameResource.fill('練功時長：<#F16000>{0}小時<#n>', GameData.trainData.trainTime);
    writeIn(this.timeBox, text, { size: 24 });
    this.checkWarriorList();
    this.switchWarrior();
  }

  private checkWarriorList(): void {
    const entries = GameData.warriorData.getTrainWarriors().map((item) => ({
      key: item.templateId,
      item,
      barred: item.getForm().hasFlag(WarriorFormState.FLAG_TRAIN) && '練功中',
    }));
    this.grid.setData(entries, true, ({ item }) => this.filter.passes(item.getElementType()));
  }

  private switchWarrior(): void {
    const warrior = this.selectWarrior;
    this.hero.dataSource = warrior;
    this.nameLabel.text = warrior?.getFormTemplate().name ?? '請先選擇夥伴';
    this.award.dataSource = warrior && AwardItem.create({ id: warrior.getFormTemplate().fragment, num: 1 });
    follow(this, warrior && GameData.itemData.getDefaultItem(warrior.getFormTemplate().fragment), this.drawFragments);
    this.drawFragments();
  }

  private drawFragments(): void {
    const warrior = this.selectWarrior;
    const { held, needed } = warrior ? fragmentsOf(warrior) : { held: 0, needed: 0 };
    const text = needed ? GameResource.fill('下一星碎片：<#g>{0}<#n>/{1}', held, needed) : '已達到最高星';
    writeIn(this.fragmentBox, warrior && text, { size: 22 });
  }
}
