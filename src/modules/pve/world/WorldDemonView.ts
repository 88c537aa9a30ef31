import { RoleView } from '@/component';
import { onDark } from '@/component/layout/tokens';
import type { RoleData } from '@/model/meta/look/RoleData';

/** A demon on the world map. A tap raises "E_BOSS_ATTACK" with its figure's data. */
export class WorldDemonView extends RoleView {
  constructor(role: RoleData) {
    super();
    role.colorName = onDark.bad;
    this.setData(role);
    this.place();
    this.enableButtonProxy();
  }

  protected override get tapEvent(): string {
    return 'E_BOSS_ATTACK';
  }
}
