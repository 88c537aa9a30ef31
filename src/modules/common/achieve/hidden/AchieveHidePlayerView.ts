/*
 * Draws one ranked player: a role on a floating rock, with a name and a count on the plate. The
 * owner calls floatAt() to place it and setData() to fill it, and the two don't depend on each
 * other. Without a player the whole view is hidden.
 */
import { hover, RoleView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import { chance, TICK_MS, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { AchieveHideRank } from '@/model/meta/achieve/AchieveHideRank';
import { GameResource } from '@/utils/GameResource';
import type layout from './AchieveHidePlayerView.layout';

/** As many characters as the plate has room for. */
const NAME_ROOM = 9;

export interface AchieveHidePlayerView extends Named<typeof layout> {}

/** A player who has found many hidden achievements, on a rock that floats. */
export class AchieveHidePlayerView extends View {
  private readonly roleView = new RoleView();

  constructor() {
    super();
    this.createView('AchieveHidePlayerView');
    // The figure is there to be looked at and takes no taps.
    this.mouseEnabled = false;
    this.roleBox.addChild(this.roleView);
  }

  /** No two float in step. */
  floatAt(x: number, y: number): void {
    // Both the length and the phase of the swing are drawn by chance.
    hover(this.pos(x, y), { x: 0, y: 8, ms: (98 + 4 * chance()) * TICK_MS, phase: chance() });
  }

  setData(player: AchieveHideRank | undefined): void {
    this.visible = !!player;
    if (!player) return;
    // Splits by code points, so that a character made of two code units isn't cut in half. Nine
    // characters stay as they are; of ten, the first eight are kept and the ellipsis fills the
    // ninth place.
    const letters = [...player.name];
    const name = letters.length > NAME_ROOM ? `${letters.slice(0, NAME_ROOM - 1).join('')}…` : player.name;
    // The role's own name is blanked because the plate shows it.
    this.roleView.setData(Object.assign(player.getRoleData(), { name: '' }), true);
    this.roleView.setScale(0.86);
    // Escaped so that signs in a player's name aren't read as text tags.
    writeIn(this.nameBox, TextUtil.escape(name), { on: 'dark', bold: true, color: gold[100], align: 'center' });
    const count = GameResource.fill('完成{0}個隱藏成就', player.hideAchieveCount);
    writeIn(this.countBox, count, { on: 'dark', size: 18, align: 'center' });
  }
}
