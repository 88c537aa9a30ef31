import {
  attrLines,
  BagGrid,
  describeWeaponItem,
  Showcase,
  TooltipProxy,
  WeaponItemView_104_96,
  WeaponOwner,
  WeaponTooltip,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { isSettled } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './WarriorWeaponReplaceView.layout';
import { bestFirst, formOf, PACK } from './weapons';

export const GUIDE_WEAR = 27406;
const CELL = 104;
const COLUMNS = 5;
/** Of the whole popup, and what it has above the grid. */
const HEIGHT = 1120;
const SHOWN = { top: 592, without: 66 };
const FOOT = 100;

/** Without a weapon its shade shows. */
interface Shown {
  item: Item | null;
}

export interface WarriorWeaponReplaceView extends Named<typeof layout> {}

/** All of the player's weapons, of which one hero may wear one. */
export class WarriorWeaponReplaceView extends AbstractPopup implements GuideClient {
  selectItem: Item | null = null;
  private readonly pack = GameData.itemData.getItemPack(PACK);
  private readonly owner = new WeaponOwner(214);
  private readonly showcase = new Showcase<Shown>({ describe: ({ item }) => describeWeaponItem(item), scenery: false });
  private readonly weaponList = new BagGrid<Item>({
    cell: WeaponItemView_104_96,
    columns: COLUMNS,
    emptyText: '還沒有神兵',
    redDot: (item) => item === this.warrior.gear.getWarriorReplaceWeapon(),
  });
  private tooltip: TooltipProxy | null = null;

  constructor(readonly warrior: Warrior) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.showBox.addChild(this.showcase);
    this.ownerBox.addChild(this.owner);
    this.gridBox.addChild(this.weaponList);
    this.tooltip = new TooltipProxy(this.tipBtn, null, WeaponTooltip);
    this.pack.onUpdate(this, () => this.callLater(this, this.draw));
    this.draw(true);
  }

  /** `anew`: on opening, and when the list shows others. What the hero wears is chosen then, or else what suits him best. */
  draw(anew = false): void {
    const items = this.getItemList();
    const { weaponItem } = this.warrior.gear;
    const advised = this.warrior.gear.getWarriorReplaceWeapon();
    const listed = (item: Item | null) => (item && items.includes(item) ? item : null);
    if (anew) this.selectItem = listed(weaponItem) ?? listed(this.selectItem) ?? listed(advised);
    this.selectItem = listed(this.selectItem) ?? items[0] ?? null;
    this.weaponList.setData(items, anew);
    if (anew) this.showChosen(items);
    this.update();
    this.showWay(!this.pack.getItemList().length && !weaponItem);
  }

  /** The chosen one may lie below the first lines. */
  private showChosen(items: Item[]): void {
    const { list } = this.weaponList;
    const index = items.indexOf(this.selectItem!);
    if (index > list.endIndex - COLUMNS) list.scrollTo(index);
  }

  /** Who has no weapon yet is told where they come from, without an empty stand above it. */
  private showWay(isPoor: boolean): void {
    const { showBox, exclusiveBtn, captionLabel, pathBtn, replaceBtn, forgeBtn, gridBox } = this;
    const lift = isPoor ? SHOWN.top - SHOWN.without : 0;
    showBox.visible = exclusiveBtn.visible = captionLabel.visible = pathBtn.visible = !isPoor;
    forgeBtn.visible = isPoor;
    replaceBtn.visible &&= !isPoor;
    gridBox.y = SHOWN.top - lift;
    if (this.height === HEIGHT - lift) return;
    this.height = HEIGHT - lift;
    forgeBtn.y = this.height - FOOT;
    if (this.parent) this.layout();
  }

  select(item: Item): void {
    this.selectItem = item;
    this.update();
  }

  flash(): void {
    const cell = this.weaponList.cellOf((item) => item === this.selectItem);
    if (cell) TipsView.showEffect('equip_succ', cell, CELL / 2, CELL / 2, { scale: 0.9 });
  }

  getGuideList(): number[] {
    return [GUIDE_WEAR];
  }

  getGuideTarget(): Sprite | null {
    const { warrior, replaceBtn } = this;
    const isFirst = warrior.isMajor() && !warrior.gear.weaponItem;
    return this.visible && isFirst && this.selectItem && replaceBtn.visible ? replaceBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  /** Those that were made for the hero's form come first. */
  private getItemList(): Item[] {
    const { formId } = this.warrior;
    const isOwn = (item: Item) => formOf(item) === formId;
    const items = this.pack.getItemList().filter((item) => !this.exclusiveBtn.selected || isOwn(item));
    return items.sort((a, b) => Number(isOwn(b)) - Number(isOwn(a)) || bestFirst(a, b));
  }

  private update(): void {
    const { selectItem: item, warrior, showcase, unequip, replaceBtn } = this;
    const isWorn = isSettled(!!item && item === warrior.gear.weaponItem);
    this.weaponList.selected = item;
    showcase.setData([{ item }]);
    this.owner.setData(item?.getInstance(Weapon)?.getWarriorFormTemplate());
    this.attrBg.visible = this.tipBtn.visible = !!item;
    writeIn(this.attrBox, item && factsOf(item), { size: 23 });
    this.tooltip!.toolTipData = item;
    unequip.visible = isWorn;
    replaceBtn.visible = !isWorn;
    // It looks spent, and still tells why.
    replaceBtn.skin = skinUrl(item ? 'buttonPrimary' : 'buttonDisabled');
    replaceBtn.label = warrior.gear.weaponItem ? '替換' : '穿戴';
  }
}

function factsOf(item: Item): string {
  const star = item.getInstance(Weapon)?.star ?? 0;
  const skills = GameConfig.getWeaponTemplate(item.templateId)?.getSkillTemplateList() ?? [];
  return [
    '<#c>基礎屬性<#n>',
    ...attrLines(item.getAttributes()).map(({ name, value }) => `${name}　<#g>${value}<#n>`),
    ' ',
    '<#c>神兵技能<#n>',
    ...skills.map((skill) =>
      skill.star > star ? `<${onPaper.soft}>${skill.name}（${skill.star}星）<#n>` : skill.name,
    ),
  ].join('<br>');
}
