import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { CounterId } from '@/conf/profile/CounterId';
import type { Sprite } from '@/engine';
import type { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { GameData } from '@/model/meta/GameData';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './DemonView.layout';
import { DemonViewItem } from './DemonViewItem';

const GUIDE_DEMON = 15605;

export interface DemonView extends Named<typeof layout> {}

/** The demons of the world map, by their levels. */
export class DemonView extends AbstractFullPopup implements GuideClient {
  private readonly challenges = GameData.profile.getCd(CounterId.DEMONS);
  readonly forcedAttacks = GameData.profile.getCd(CounterId.DEMON_FORCED_ATTACKS);

  /** Its demon stands first. */
  constructor(readonly context: ArtifactContext) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.listView.itemRender = DemonViewItem;
    for (const cd of [this.challenges, this.forcedAttacks]) cd.onUpdate(this, this.drawCounts);
    this.drawCounts();
    this.fill();
  }

  fill(): void {
    const bosses = [...GameData.demonData.bossList];
    const isFirst = (boss: DemonBoss) => Number(boss === this.context.demonBoss);
    this.listView.array = bosses.sort(
      (a, b) => isFirst(b) - isFirst(a) || a.getTemplate().level - b.getTemplate().level,
    );
  }

  getGuideList(): number[] {
    return [GUIDE_DEMON];
  }

  /** The first demon that drops what the player lacks. */
  getGuideTarget(): Sprite | null {
    const { array }: { array: DemonBoss[] } = this.listView;
    const cell = this.visible ? this.listView.getCell(array.findIndex((boss) => boss.dropsMissingPart())) : null;
    return cell instanceof DemonViewItem ? cell.challengeBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  private drawCounts(): void {
    const style = { on: 'picture', size: 22, align: 'right' } as const;
    writeIn(this.challengeBox, `挑戰次數：<#g>${this.challenges.getValue()}<#n>`, style);
    writeIn(this.forceBox, `強攻次數：<#g>${this.forcedAttacks.getValue()}<#n>`, style);
  }
}
