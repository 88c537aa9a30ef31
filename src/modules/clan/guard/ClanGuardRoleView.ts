import { RoleView } from '@/component';
import type { RoleData } from '@/model/meta/look/RoleData';

/** A beast in its garden. */
export class ClanGuardRoleView extends RoleView {
  /** Its name stands below its feet, where no horn covers it. */
  override setData(role: RoleData | null, autoPlay = false, map: object | null = null): void {
    super.setData(role, autoPlay, map, true);
  }

  /** It is glad of what it gets. */
  guardFeed(): void {
    this.changeAction('skill', this.roleData?.dir, 'stand');
  }
}
