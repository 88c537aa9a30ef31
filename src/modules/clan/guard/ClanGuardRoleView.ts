import { RoleView } from '@/component';

/** A beast in its garden. */
export class ClanGuardRoleView extends RoleView {
  /** It is glad of what it gets. */
  guardFeed(): void {
    this.changeAction('skill', this.roleData?.dir, 'stand');
  }
}
