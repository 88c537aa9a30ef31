import { CHIME, describeWeapon, FANFARE, ResultPopup, SkillStrip, WeaponOwner } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import { GameConfig } from '@/conf/GameConfig';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { ForgedWeapon } from '@/model/meta/weapon/contexts';
import { HornService } from '@/model/service/common/social/HornService';
import type { WeaponForgeResultCmd } from '../../../commands';
import { ResultMediator } from '../../ResultMediator';

const ORANGE = 5;
const HORN = 37201;
const FIGURE = { feet: 300, scale: 0.9 };
const [OWNER, SKILLS] = [330, 640];

/** Presents what the smith has made. */
export class WeaponForgeResultView extends ResultPopup {
  constructor(private readonly forged: ForgedWeapon) {
    const color = GameConfig.getItemTemplate(forged.awardItem.id)?.color ?? 1;
    super({
      frame: 'stage',
      title: forged.newWeapon ? '新得神兵' : '神兵出爐',
      quality: qualityIndex(color),
      sound: color >= ORANGE ? FANFARE : CHIME,
    });
  }

  override createChildren(): void {
    super.createChildren();
    const { id } = this.forged.awardItem;
    const looks = describeWeapon(id, 1);
    const weapon = GameConfig.getWeaponTemplate(id);
    const owner = new WeaponOwner(OWNER, true);
    const skills = new SkillStrip(SKILLS);
    this.figure.addChild(new ShowcaseFigure()).pos(0, FIGURE.feet).scale(FIGURE.scale).show(looks.figure);
    this.banner.setData(looks);
    owner.setData(GameConfig.getWarriorFormTemplate(weapon?.formId ?? 0));
    skills.setData(weapon?.getSkillTemplateList() ?? []);
    this.stack(owner, skills);
  }
}

export class WeaponForgeResultViewMediator extends ResultMediator<WeaponForgeResultView> {
  declare readonly command: WeaponForgeResultCmd;
  override hideRes = true;

  override onRegister(): void {
    super.onRegister();
    this.showHorn();
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('WEAPON_FORGE_RESULT_CLOSE', this.command.context);
  }

  private showHorn(): void {
    const { id } = this.command.context.awardItem;
    const template = GameConfig.getItemTemplate(id);
    if (!template || template.color < ORANGE) return;
    const weapon = TextUtil.getItemShowText({ num: 1, getTemplate: () => template });
    this.getService(HornService).announce(HORN, TextUtil.escape(GameData.profile.name), weapon);
  }
}
