import { RoleView } from '@/component';
import { onDark } from '@/component/layout/tokens';
import type { RacePet } from '@/model/meta/festival/race/RacePet';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { follow } from '@/model/meta/Updater';

const SIZE = 1.15;

/** A pet on its lane. */
export class PetRaceRoleView extends RoleView {
  readonly petRole = new RoleData();

  constructor(
    readonly pet: RacePet,
    x: number,
  ) {
    super();
    const { assets, name } = pet.getTemplate();
    Object.assign(this.petRole, { id: pet.templateId, bodyAssets: assets, name, showNameBg: true, scale: SIZE });
    this.hasShadow = false;
    this.enableButtonProxy();
    this.setData(this.petRole, true, null, true);
    this.pos(x, pet.y);
    follow(this, pet, this.colorName);
    this.colorName();
  }

  /** The one that he has bet on has another colour. */
  private colorName() {
    const isOwn = GameData.petRaceData.betPetRaceId === this.pet.templateId;
    this.petRole.colorName = isOwn ? onDark.good : onDark.text;
    this.drawName();
  }
}
