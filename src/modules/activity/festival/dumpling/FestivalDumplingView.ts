import { CurrencyView } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';
import type { DumplingMaterial } from '@/model/meta/festival/FestivalDumpling';
import type { FestivalDumplings } from '@/model/meta/festival/FestivalDumplings';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { KitchenSlot } from '../kitchen/KitchenSlot';
import { KitchenView } from '../kitchen/KitchenView';
import { DumplingItemView } from './DumplingItemView';
import { FestivalDumplingNpcView } from './FestivalDumplingNpcView';
import { FestivalDumplingTooltip } from './FestivalDumplingTooltip';
import type layout from './FestivalDumplingView.layout';

const PITCH = 150;
const GUESTS = { x: 20, y: 192, pitch: 100 };

/** What goes into the next dumpling, and the recipe that it follows; 0: none. */
export interface DumplingChoice {
  fastId: number;
  meatId: number;
  vegeId: number;
  cookType: number;
}

export interface FestivalDumplingView extends Named<typeof layout> {}

/** Where dumplings are made, and who waits for them. Raises "E_DUMPLING_CLICK" from its places. */
export class FestivalDumplingView extends KitchenView {
  static readonly SKINS = { id: 34000015, num: 10 };

  choice: DumplingChoice = { fastId: 0, meatId: 0, vegeId: 0, cookType: 0 };
  isCooking = false;
  dumplings!: FestivalDumplings;
  private readonly npcList = new Sprite().pos(GUESTS.x, GUESTS.y);
  private readonly skins = new KitchenSlot('E_DUMPLING_CLICK', '餃子皮');
  private readonly materials = ['鮮肉', '蔬菜', '做法'].map((caption) => {
    const slot = Object.assign(new KitchenSlot('E_DUMPLING_CLICK', caption), { tooltipClass: FestivalDumplingTooltip });
    const icon = slot.addChild(new DumplingItemView());
    return { slot, icon };
  });

  constructor() {
    const reminder = '送宴請對象喜歡的餃子會收到對方的<#ff59ff>珍貴回禮<#n>';
    super({ activityId: ActivityId.FESTIVAL_DUMPLINGS, cook: 1010, reminder, timePattern: '<#82FF30>{0}<#n>後結束' });
  }

  override createChildren(): void {
    super.createChildren();
    const { skins, materials, slotBox } = this;
    this.counterBox.addChild(new CurrencyView(true)).itemId = FestivalDumplingView.SKINS.id;
    [skins, ...materials.map(({ slot }) => slot)].forEach((slot, i) => {
      slotBox.addChild(slot).x = i * PITCH;
    });
    skins.showNum = true;
    this.addChild(this.npcList);
  }

  setData(dumplings: FestivalDumplings): void {
    this.dumplings = dumplings;
    this.refreshSelect();
    DateUtil.onDaily(this, this.drawNpcList);
    this.drawNpcList();
  }

  /** The guests by today. */
  drawNpcList(): void {
    const day = GameData.activityData.getActivity(ActivityId.FESTIVAL_DUMPLINGS)?.getPassDay() ?? 0;
    for (const cell of [...this.npcList.children]) cell.destroy();
    this.dumplings.getFestivalDumplingNpcsByDay(day).forEach((guest, i) => {
      const cell = this.npcList.addChild(new FestivalDumplingNpcView());
      cell.x = i * GUESTS.pitch;
      cell.dataSource = guest;
    });
  }

  /** The chosen materials; all are there when it can be cooked. */
  get chosen(): DumplingMaterial[] {
    const { dumplingMaterialMap: materials, dumplingCookMap: ways } = this.dumplings;
    const { meatId, vegeId, cookType } = this.choice;
    return [materials[meatId], materials[vegeId], ways[cookType]].filter((one) => !!one);
  }

  refreshSelect(): void {
    const { chosen, skins, materials } = this;
    const { id, num } = FestivalDumplingView.SKINS;
    skins.dataSource = chosen.length ? AwardItem.createBy(id, num) : null;
    materials.forEach(({ slot, icon }, i) => {
      const material = chosen.find(({ type }) => type === i + 1) ?? null;
      icon.dataSource = slot.tooltipData = material;
      icon.visible = !!material;
    });
    this.startBtn.disabled = this.isCooking || chosen.length < materials.length;
  }
}
