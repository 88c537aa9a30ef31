import { ButtonTab, ButtonTabData, ButtonTabDataList, GuideTipView } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { EquipExploreTemplate } from '@/conf/gear/EquipExploreTemplate';
import type { EquipExploreGroupTemplate } from '@/conf/gear/gear';
import { GuideView } from '@/core/ui';
import { middleOf, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { EquipExploreContext } from '@/model/meta/gear/EquipExploreContext';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { EquipExploreSceneView } from './EquipExploreSceneView';
import type layout from './EquipExploreView.layout';
import { EquipExploreViewItem } from './EquipExploreViewItem';
import { staminaCounter, staminaView } from './stamina';

const TAB = { width: 170, height: 62 };
const [AMULET_GUIDE, GROUP_GUIDE, PLACE_GUIDE] = [11606, 20010, 20011];
/** Where the words of a hint stand. */

export interface EquipExploreView extends Named<typeof layout> {}

/** The places where materials are found, group by group, under their part of the world map. */
export class EquipExploreView extends AbstractFullPopup implements GuideClient {
  private readonly scene = new EquipExploreSceneView();
  private readonly groups = new ButtonTabDataList(
    GameConfig.getSheetList('equipExploreGroup', 'id').map((group) => new ButtonTabData(group.name, group)),
    TAB.width,
    TAB.height,
  );
  /** The place that the finger points at. */
  private targetTemplate: EquipExploreTemplate | null = null;
  private pointer: GuideTipView | null = null;

  constructor(private context?: EquipExploreContext) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.sceneBox.addChild(this.scene);
    this.staminaBox.addChild(staminaView(staminaCounter()));
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.groups.itemList;
    this.placeList.itemRender = EquipExploreViewItem;
    this.frameLoop(1, this, this.placePointer);
  }

  /** Shows the place or the group that is asked for; else what the lineup needs. */
  setContext(context = this.context): void {
    this.context = context;
    GameData.itemData.equipExplore.selectEquip = context?.selectEquip ?? null;
    if (context?.type === EquipExploreContext.GROUP) this.onSelectGroup(context.templateId);
    else {
      const target = this.initTemplate ?? GameData.itemData.equipExplore.getExploreTemplateByNeed();
      this.onSelectGroup(target?.group, target);
    }
  }

  onSelectGroup(groupId = 0, target: EquipExploreTemplate | null = null): void {
    const { groups, placeList } = this;
    const index = Math.max(
      0,
      groups.itemList.findIndex(({ data }) => data.id === groupId),
    );
    const tab = groups.itemList[index];
    if (!tab) return;
    groups.select(tab);
    this.tabList.scrollTo(Math.max(0, index - 1));
    this.scene.setPlace(GameConfig.getPvePlaceTemplate(tab.data.placeId));
    const places = GameConfig.getSheetList('equipExplore', 'id').filter(({ group }) => group === tab.data.id);
    const row = target ? places.indexOf(target) : 0;
    placeList.array = places;
    placeList.scrollTo(Math.max(0, row - 1));
    this.stopPointing();
    this.targetTemplate = target;
    if (!target) return;
    this.pointer = this.addChild(new GuideTipView());
    if (!GameData.itemData.equipExplore.isOpen(target)) this.pointer.show('完成主線任務才能解鎖哦').points = false;
    this.placePointer();
  }

  /** The player has found his way. */
  stopPointing(): void {
    this.pointer?.destroy();
    this.pointer = null;
  }

  getGuideList(): number[] {
    return [AMULET_GUIDE, GROUP_GUIDE, PLACE_GUIDE];
  }

  getGuideTarget(id: number): Sprite | null {
    const { context, initTemplate } = this;
    if (!this.visible || !context) return null;
    if (id === AMULET_GUIDE) {
      const slot = context.selectEquip;
      return slot?.isAmulet && slot.canExploreForge() ? (this.cellOf(this.targetTemplate)?.tenBtn ?? null) : null;
    }
    if (!GameData.questsData.majorExpExplore || !initTemplate) return null;
    if (id === PLACE_GUIDE) return this.cellOf(initTemplate)?.tenBtn ?? null;
    return initTemplate.group === this.group?.id ? null : this.getGroupTabByGroupId(initTemplate.group);
  }

  getGuideRect(): null {
    return null;
  }

  get group(): EquipExploreGroupTemplate | undefined {
    return this.groups.selected?.data;
  }

  /** The place of the item that the screen was opened for. */
  private get initTemplate(): EquipExploreTemplate | null {
    const { context } = this;
    if (context?.type !== EquipExploreContext.ITEM) return null;
    return EquipExploreTemplate.getTemplateByItemTemplateId(context.templateId);
  }

  private getGroupTabByGroupId(groupId: number): Sprite | null {
    return this.tabList.getCell(this.groups.itemList.findIndex(({ data }) => data.id === groupId));
  }

  private cellOf(place: EquipExploreTemplate | null): EquipExploreViewItem | null {
    const cell = this.placeList.getCell(this.placeList.array.indexOf(place));
    return cell instanceof EquipExploreViewItem ? cell : null;
  }

  /** The finger moves with the list, and gives way to that of a guide. */
  private placePointer(): void {
    const { pointer, placeList } = this;
    if (!pointer) return;
    const cell = this.cellOf(this.targetTemplate);
    const button = cell?.tenBtn.visible ? cell.tenBtn : cell?.lockBtn;
    const spot = button && this.globalToLocal(middleOf(button));
    const isSeen = !!spot && spot.y > placeList.y && spot.y < placeList.y + placeList.height;
    pointer.visible = isSeen && !GuideView.isHasGuideView();
    if (button && pointer.visible) pointer.standBy(button);
  }
}
