import { RoleView } from '@/component';
import type { RoleData } from '@/model/meta/look/RoleData';

/** Its feet reach lower than a player's. */
const NAME_LOWER = 12;
const TO_THE_PLAYER = 4;

/** A beast in its garden. */
export class ClanGuardRoleView extends RoleView {
  /** Its name stands below its feet, where no horn covers it. */
  override setData(role: RoleData | null, autoPlay = false, map: object | null = null): void {
    super.setData(role, autoPlay, map, true);
  }

  override drawName(): void {
    super.drawName(NAME_LOWER);
  }

  /** It turns to who feeds it, and is glad of what it gets. */
  guardFeed(): void {
    this.changeAction('skill', TO_THE_PLAYER, 'stand');
  }
}
