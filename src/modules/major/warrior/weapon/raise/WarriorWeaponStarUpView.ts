import {
  AttrRows,
  attrLines,
  describeWeaponItem,
  Showcase,
  showRedDot,
  TooltipProxy,
  WeaponOwner,
  WeaponTooltip,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { WeaponStarTemplate } from '@/conf/weapon/weapon';
import { GameData } from '@/model/meta/GameData';
import { ForgeMaterial } from '@/model/meta/item/ForgeMaterial';
import { Item } from '@/model/meta/item/Item';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { AbstractFullPopup } from '@/view';
import { PACK } from '../weapons';
import type layout from './WarriorWeaponStarUpView.layout';
import { WeaponMaterialView } from './WeaponMaterialView';

/** Stands for any weapon of a quality. */
const ANY_WEAPON = 210200000;
const FIGURE = 1.1;

export interface WarriorWeaponStarUpView extends Named<typeof layout> {}

/** Raises a weapon by a star or, behind its last one, to a better quality. Others of its kind go into it. */
export class WarriorWeaponStarUpView extends AbstractFullPopup {
  /** The weapons that the player has chosen for the step. */
  sameWeaponIdArr: number[] = [];
  commonWeaponIdArr: number[] = [];
  private readonly showcase = new Showcase<Item>({ describe: describeWeaponItem, largest: FIGURE });
  private readonly owner = new WeaponOwner(560);
  private readonly rows = new AttrRows({ width: 636 });

  constructor(readonly starItem: Item) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { starItem, showcase } = this;
    this.showBox.addChild(showcase).setData([starItem]);
    this.ownerBox.addChild(this.owner);
    this.attrBox.addChild(this.rows);
    new TooltipProxy(this.tipBtn, starItem, WeaponTooltip);
    // The step may change with anything in the bag: what was chosen can be locked, worn or gone.
    GameData.itemData.getItemPack(PACK).onUpdate(this, () => this.callLater(this, this.draw));
    this.draw();
  }

  get weapon(): Weapon {
    return this.starItem.needInstance(Weapon);
  }

  /** What the next step takes. Null at the end of the road. */
  get step(): WeaponStarTemplate | null {
    return this.weapon.getNextStep();
  }

  /** The first part of the price that is missing. */
  get shortCell(): WeaponMaterialView | null {
    return this.cells.find(({ isMet }) => !isMet) ?? null;
  }

  /** What could go into the step as weapons of its name, or as others: the plain and the strange ones first. */
  getSameOrNotList(same: boolean, limitLock = false): Item[] {
    const { templateId } = this.starItem;
    const taken = same ? this.commonWeaponIdArr : this.sameWeaponIdArr;
    const fits = (item: Item) =>
      same ? item.templateId === templateId : this.step?.advance || !Weapon.isLegend(item.templateId);
    const rank = (item: Item) => 2 * Number(Weapon.isLegend(item.templateId)) + Number(item.templateId === templateId);
    return this.weapon
      .getFodder(limitLock)
      .filter((item) => fits(item) && !taken.includes(item.id))
      .sort((a, b) => rank(a) - rank(b) || a.id - b.id);
  }

  draw(): void {
    const { weapon, step, starBtn } = this;
    this.dropLost();
    this.showcase.redraw();
    this.owner.setData(weapon.getWarriorFormTemplate());
    this.drawGrowth();
    this.drawConsume();
    const isQuality = !!step?.nextId;
    this.titleLabel.text = isQuality ? '神兵升品' : '神兵升星';
    this.topLabel.visible = !step;
    starBtn.visible = !!step;
    starBtn.label = isQuality ? '提升品質' : '升星';
    showRedDot(starBtn, !!step && !this.shortCell);
  }

  private get cells(): WeaponMaterialView[] {
    return this.consumeArr.children as WeaponMaterialView[];
  }

  private dropLost(): void {
    const keep = (ids: number[], same: boolean) => {
      const open = this.getSameOrNotList(same, true).map(({ id }) => id);
      return ids.filter((id) => open.includes(id));
    };
    this.sameWeaponIdArr = keep(this.sameWeaponIdArr, true);
    this.commonWeaponIdArr = keep(this.commonWeaponIdArr, false);
  }

  private drawGrowth(): void {
    const { starItem, weapon, step } = this;
    const { star } = weapon;
    const [nextId, nextStar] = step?.nextId ? [step.nextId, 1] : [starItem.templateId, star + 1];
    const nextName = GameConfig.getItemTemplate(nextId)?.name ?? '';
    const first = step?.nextId
      ? { name: '神兵', value: starItem.template.name, next: nextName }
      : { name: '星級', value: { stars: star }, next: step && { stars: nextStar } };
    const next = step && Weapon.attributesOf(nextId, nextStar);
    this.rows.setData([first, ...attrLines(starItem.getAttributes(), next)]);
    const skills = GameConfig.getWeaponTemplate(nextId)?.getSkillTemplateList() ?? [];
    const skill = step && skills.find((one) => one.star === nextStar);
    writeIn(this.skillBox, skill && `${nextStar}星技能　<#o>【${skill.name}】<#n>${skill.getDesc(skill.level)}`, {
      size: 22,
    });
  }

  private drawConsume(): void {
    const { consumeArr, step, starItem } = this;
    const { color } = starItem.template;
    const fodder = (templateId: number, chosen: number[], need: number) =>
      need ? [new ForgeMaterial(Item.createBy(templateId, chosen.length), need)] : [];
    const costs = step
      ? [
          ...fodder(starItem.templateId, this.sameWeaponIdArr, step.sameNum),
          ...fodder(ANY_WEAPON + color, this.commonWeaponIdArr, step.commonNum),
          ...step.consumeList,
        ]
      : [];
    for (const cell of this.cells.slice(costs.length)) cell.destroy();
    while (this.cells.length < costs.length) consumeArr.addChild(new WeaponMaterialView(88, 80));
    for (const [i, cell] of this.cells.entries()) cell.dataSource = costs[i];
    consumeArr.refresh();
  }
}
