import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { type Box, View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { AwardStrip } from '../claim/AwardStrip';
import { writeIn } from '../control/writeIn';
import type { ItemLike } from '../item/shown';
import type layout from './SpoilsBoard.layout';

interface Spoils {
  awards: readonly ItemLike[];
}

const CELL = 84;
const HEADING = { on: 'dark', font: 'title', size: 26 } as const;

export interface SpoilsBoard extends Named<typeof layout> {}

/** What the player has done to a boss, what more of it would bring him, and what his place brings. */
export class SpoilsBoard extends View {
  private readonly hurtList = new AwardStrip(CELL);
  private readonly rankList = new AwardStrip(CELL);

  constructor() {
    super();
    this.createView('SpoilsBoard');
    this.hurtAwards.addChild(this.hurtList).width = this.hurtAwards.width;
    this.rankAwards.addChild(this.rankList).width = this.rankAwards.width;
  }

  /** His best single fight, and the next award for one. */
  setHurt(best: number, next: (Spoils & { hurt: number }) | null): void {
    const text = GameResource.fill('單次最高傷害　<#o>{0}<#n>', GameResource.getLongNumber(best));
    const goal = next
      ? GameResource.fill('達到<#o>{0}<#n>傷害可獲得', GameResource.getLongNumber(next.hurt))
      : '全部傷害獎勵已達成';
    writeIn(this.hurtBox, text, HEADING);
    this.drawAwards(this.hurtHint, this.hurtList, goal, next);
  }

  /** `place`: 0 for none. */
  setRank(place: number, award: Spoils | null, canFight: boolean): void {
    const text = place > 0 ? GameResource.fill('第{0}名', place) : '暫無';
    const none = canFight ? '暫無排名，請前往挑戰' : '暫無排名';
    writeIn(this.rankLine, GameResource.fill('我的排名　<#o>{0}<#n>', text), HEADING);
    this.drawAwards(this.rankHint, this.rankList, award ? '當前排名可獲得' : none, award);
  }

  private drawAwards(hint: Box, list: AwardStrip, text: string, spoils: Spoils | null): void {
    const awards = spoils?.awards ?? [];
    writeIn(hint, text, { on: 'dark', size: 22, color: onDark.soft });
    list.visible = awards.length > 0;
    list.setAwards(awards);
  }
}
