import { dressButton, RankRow } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { type Ranked, rankedPlayer, writeScore } from '@/component/rank/Ranked';
import { Dispatcher, Rect } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ArenaPlayer } from '@/model/meta/trial/ArenaPlayer';
import { GameResource } from '@/utils/GameResource';
import type layout from './ArenaViewItem.layout';

const POWER = { x: 252, y: 62 };

export interface ArenaViewItem extends Named<typeof layout> {}

/** An opponent. A better rank is fought ("EVENT_ATTACK"), a weaker one swept ("EVENT_FAST_ATTACK"). */
export class ArenaViewItem extends RankRow<ArenaPlayer> {
  constructor() {
    super();
    this.createView('ArenaViewItem');
    const { attackBtn } = this;
    attackBtn.hitArea = new Rect(-12, -attackBtn.y, attackBtn.width + 24, this.height);
    attackBtn.on('click', this, this.onAttack);
  }

  protected describe(player: ArenaPlayer): Ranked {
    return rankedPlayer({ ...player, profileId: player.id }, '', GameResource.fill('{0}級', player.level));
  }

  protected override alsoFollows() {
    return [GameData.profile];
  }

  protected override draw(entry: Ranked): void {
    super.draw(entry);
    const power = entry.isOwn ? GameData.profile.fc : (this.dataSource?.fc ?? 0);
    const color = power > GameData.profile.fc ? onPaper.bad : onPaper.number;
    const style = { font: 'body', size: 22, bold: true, color, valign: 'middle' } as const;
    this.graphics.fillText(writeScore({ power }), POWER.x, POWER.y, style);
    if (entry.isOwn) dressButton(this.attackBtn, null);
    else dressButton(this.attackBtn, this.isWeaker ? { label: '掃蕩', kind: 'secondary' } : { label: '挑戰' });
  }

  private get isWeaker(): boolean {
    const { isRanked, arenaRank } = GameData.arenaData;
    return isRanked && (this.dataSource?.rank ?? 0) > arenaRank;
  }

  private onAttack(): void {
    Dispatcher.dispatch(this, this.isWeaker ? 'EVENT_FAST_ATTACK' : 'EVENT_ATTACK', this.dataSource);
  }
}
