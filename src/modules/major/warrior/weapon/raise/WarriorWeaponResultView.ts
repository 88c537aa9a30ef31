import { AttrRows, attrLines, describeWeapon, FANFARE, ResultPopup, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import { Sprite } from '@/engine';
import type { WeaponRise } from '@/model/meta/weapon/contexts';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { ResultMediator } from '../../ResultMediator';

const WIDTH = 610;
const FIGURE = { feet: 280, scale: 0.84 };

/** A weapon has reached a better quality. */
export class WarriorWeaponResultView extends ResultPopup {
  constructor(private readonly rise: WeaponRise) {
    super({
      frame: 'stage',
      title: '神兵進階',
      quality: qualityIndex(rise.newItem.itemTemplate.color),
      sound: FANFARE,
    });
  }

  override createChildren(): void {
    super.createChildren();
    const { oldItem, newItem } = this.rise;
    const [old, now] = [oldItem, newItem].map(({ itemTemplate, star }) => Weapon.attributesOf(itemTemplate.id, star));
    const rows = new AttrRows({ width: WIDTH, dark: true });
    const looks = describeWeapon(newItem.itemTemplate.id, newItem.star);
    this.figure.addChild(new ShowcaseFigure()).pos(0, FIGURE.feet).scale(FIGURE.scale).show(looks.figure);
    rows.setData([
      { name: '神兵', value: oldItem.itemTemplate.name, next: newItem.itemTemplate.name },
      { name: '星級', value: { stars: oldItem.star }, next: { stars: newItem.star } },
      ...attrLines(old, now),
    ]);
    const skills = newItem.skillList.map((skill) => {
      const line = new Sprite().size(WIDTH, 36);
      writeIn(line, `<#y>【${skill.name}】<#n>${skill.getDesc(skill.level)}`, {
        on: 'dark',
        size: 24,
        align: 'center',
      });
      return line;
    });
    this.stack(rows, ...skills);
  }
}

export class WarriorWeaponResultViewMediator extends ResultMediator<WarriorWeaponResultView> {
  override hideRes = true;
}
