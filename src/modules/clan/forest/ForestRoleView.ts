import { PointRoleView } from '@/component';
import { ClanForestPointTemplate } from '@/conf/clan/ClanForestPointTemplate';
import { GameConfig } from '@/conf/GameConfig';

const BOSS_MARK = 8;
const BOSS_SCALE = 1.7;

/** A monster of the forest. The boss is larger, and light turns below him. */
export class ForestRoleView extends PointRoleView {
  override roleUpdate(): void {
    const { point } = this;
    const isBoss = !!point && ClanForestPointTemplate.getTemplateByPointId(point.id)?.boss;
    if (isBoss) point.scale = BOSS_SCALE;
    super.roleUpdate();
    const halo = isBoss && GameConfig.getMapPointTypeTemplate(BOSS_MARK)?.effect;
    if (halo) this.addEffect(halo, true);
  }

  override enableButtonProxy(): void {
    if (!GameConfig.getPvePointTemplate(this.point.id)?.canNotClick) super.enableButtonProxy();
  }
}
