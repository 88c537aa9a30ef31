import { CardTooltip } from '@/component';
import { onDark } from '@/component/layout/tokens';
import type { RaceBuff } from '@/model/meta/festival/race/PetRaceData';
import { GameResource } from '@/utils/GameResource';
import { SkillPicture } from './SkillPicture';

/** What a skill of the race does. */
export class PetRaceSkillTip extends CardTooltip {
  protected readonly cell = new SkillPicture(90);

  override setTooltipData(buff: RaceBuff | null): void {
    super.setTooltipData(buff);
    if (!buff) return;
    this.cell.show(buff);
    this.drawCard({
      name: buff.name,
      color: onDark.good,
      text: buff.desc,
      kind: GameResource.fill('目標：{0}', buff.buffType),
    });
  }
}
