import { AwakenSkillUpgradeView, WarriorWeaponPhotoInfoView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { type ApexWarrior, EQUIP, type Growth, LEVEL, STAR, TALENT, WEAPON } from '@/model/meta/tournament/ApexWarrior';
import { WeaponPhoto } from '@/model/meta/weapon/WeaponPhoto';
import { page, popup, registerScreens } from '@/view';
import { ApexAwakenSkillCmd, ApexCmd, ApexEquipChainCmd, ApexWarriorWeaponInfoCmd } from '../../../commands';
import { PartnerChainView } from '../../partner/PartnerChainView';
import { PartnerHubView } from '../../partner/PartnerHubView';
import { PartnerPageView } from '../../partner/PartnerPageView';
import { ApexEquipChainViewMediator } from './ApexEquipChainViewMediator';
import { ApexInfoMediator } from './ApexInfoMediator';
import { ApexPageMediator } from './ApexPageMediator';
import { ApexViewMediator } from './ApexViewMediator';

/** A lent weapon is none of those that the player has owned. */
class PartnerWeapon extends WeaponPhoto {
  constructor(private readonly partner: ApexWarrior) {
    super(partner.weaponTemplate!.itemId);
  }

  override get starNum(): number {
    return this.partner.weaponStar;
  }
}

const raising = (kind: Growth) => (partner: ApexWarrior) => new ApexPageMediator(new PartnerPageView(partner, kind));

registerScreens([
  popup(ApexAwakenSkillCmd, ApexInfoMediator, (skill) => new AwakenSkillUpgradeView(skill, true)),
  popup(ApexCmd, ApexViewMediator, (partner) => new PartnerHubView(GameData.apexData, partner)),
  popup(ApexEquipChainCmd, ApexEquipChainViewMediator, (partner) => new PartnerChainView(partner)),
  popup(ApexWarriorWeaponInfoCmd, ApexInfoMediator, (partner) => {
    const weapon = new PartnerWeapon(partner);
    const view = new WarriorWeaponPhotoInfoView(weapon, '神兵詳情');
    partner.onUpdate(view, () => weapon.update());
    return view;
  }),
  page(310200101, raising(LEVEL)),
  page(310200102, raising(STAR)),
  page(310200103, raising(TALENT)),
  page(310200104, raising(EQUIP)),
  page(310200108, raising(WEAPON)),
]);
