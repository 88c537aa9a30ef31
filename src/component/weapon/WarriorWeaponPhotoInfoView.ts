import type { Named } from '@/component/layout';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';
import { Item } from '@/model/meta/item/Item';
import { Weapon } from '@/model/meta/weapon/Weapon';
import type { WeaponPhoto } from '@/model/meta/weapon/WeaponPhoto';
import { AbstractPopup } from '@/view';
import { AwardCell } from '../claim/AwardCell';
import { dressTitle } from '../control/dress';
import { writeIn } from '../control/writeIn';
import { attrText } from '../growth/attrLines';
import { Showcase } from '../growth/Showcase';
import { TooltipProxy } from '../tooltip/TooltipProxy';
import { WeaponTooltip } from '../tooltip/WeaponTooltip';
import { describeWeapon } from './describeWeapon';
import type layout from './WarriorWeaponPhotoInfoView.layout';
import { WeaponOwner } from './WeaponOwner';
import { WeaponSkills } from './WeaponSkills';

/** Constants: the award of a usual entry, and of a legendary one. */
const AWARDS = { usual: 6701, legendary: 6702 };
const WIDTH = 556;

export interface WarriorWeaponPhotoInfoView extends Named<typeof layout> {}

/** Any weapon of the game. Opened from the handbook it has an award; a tap on that raises "RECEIVE". */
export class WarriorWeaponPhotoInfoView extends AbstractPopup {
  private readonly showcase = new Showcase<WeaponPhoto>({
    describe: ({ itemId, starNum }) => describeWeapon(itemId, starNum),
    scenery: false,
  });
  private readonly owner = new WeaponOwner(430);
  private readonly skills = new WeaponSkills(WIDTH);
  private readonly award = new AwardCell(88);
  private tip!: TooltipProxy;

  /** With a title of its own it tells of somebody else's weapon, and offers nothing. */
  constructor(
    readonly photo: WeaponPhoto,
    private readonly title = '',
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { photo, activateBox, award } = this;
    if (this.title) dressTitle(this, this.title);
    this.showBox.addChild(this.showcase).setData([photo]);
    this.ownerBox.addChild(this.owner);
    this.skillBox.addChild(this.skills);
    const num = ConstantTemplate.getIntValue(AWARDS[photo.isLegend ? 'legendary' : 'usual']);
    activateBox.addChild(award).pos(6, 0).dataSource = AwardItem.createBy(JADE, num);
    award.name = 'activateAward';
    writeIn(activateBox.addChild(new Sprite().pos(0, 92).size(100, 30)), '啟動獎勵', { size: 22, align: 'center' });
    award.on('click', this, () => photo.isNew && this.event('RECEIVE'));
    this.tip = new TooltipProxy(this.tipBtn, null, WeaponTooltip);
    photo.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { photo, award, activateBox } = this;
    const { isActivate, isNew } = photo;
    activateBox.visible = !this.title && (isNew || !isActivate);
    award.mark = isNew ? 'due' : 'locked';
    this.pathBtn.visible = !this.title;
    this.showcase.redraw();
    this.owner.setData(photo.getWarriorFormTemplate());
    writeIn(this.attrBox, attrText(Weapon.attributesOf(photo.itemId, photo.starNum)), { size: 23 });
    this.skills.setData(photo.getWeaponTemplate(), photo.starNum);
    const weapon = Item.createBy(photo.itemId, 1);
    weapon.needInstance(Weapon).star = photo.starNum;
    this.tip.toolTipData = weapon;
  }
}
