import { WarriorTooltip, WaveTrack } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { GameConfig } from '@/conf/GameConfig';
import { Ease, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { FightFormationView } from '../FightFormationView';
import { FightFormationWarrior } from '../FightFormationWarrior';

const TRACK = { y: 44, step: 96, padding: 36, height: 68 };
const HEADROOM = 100;
const FILL_DELAY = 100;
const FILL_MS = 220;
/** Nobody is chosen from the list, so one row of it will do. */
const SAVED_ROW = 110;

/** The list shows the player's own heroes, not the fight's. */
class RosterCell extends FightFormationWarrior {
  constructor() {
    super();
    this.tooltipClass = WarriorTooltip;
  }
}

/** The line-up between two waves, under the way through all of them. */
export class SwordTrainFightFormationView extends FightFormationView {
  protected override headroom = HEADROOM;

  override createChildren(): void {
    super.createChildren();
    this.autoFormationBtn.visible = this.openGroupBtn.visible = this.returnBtn.visible = false;
    this.startBtn.x = (this.width - this.startBtn.width) / 2;
    this.warriorListView.itemRender = RosterCell;
    for (const part of [this.contentView, this.listWell, this.warriorListView]) part.height -= SAVED_ROW;
    this.drawProg();
  }

  override checkWarriorList(update: boolean): void {
    const heroes = GameData.warriorData.getRecruitedList();
    const isIn = ({ templateId }: Warrior) => this.checkWarriorInPos(templateId);
    for (const hero of heroes) this.markWarrior(hero, isIn(hero) ? Warrior.FLAG_FORMATION_POS : Warrior.FLAG_BANNED);
    if (!update) return;
    const element = this.filterRow.selectId;
    this.warriorListView.array = heroes
      .filter((hero) => !element || hero.getElementType() === element)
      .sort((a, b) => Number(isIn(b)) - Number(isIn(a)) || this.sortWarriorList(a, b));
  }

  /** No places are left to tell of. */
  override drawRefresh(): void {
    this.refreshView.graphics.clear();
  }

  protected override get showsLife(): boolean {
    return true;
  }

  private drawProg(): void {
    const { defenderTeam, course } = this.record;
    const waves = GameConfig.getSwordTrainTemplate(defenderTeam?.teamId ?? 0)?.pointList.length;
    if (!waves) return;
    const { y, step, padding, height } = TRACK;
    const track = this.addChild(new WaveTrack(waves, step));
    track.pos((this.width - track.width) / 2, y);
    TextureUtil.drawSkin(track.graphics, 'veil', -padding, -height / 2, track.width + 2 * padding, height);
    track.value = Math.max(0, course.wave - 2);
    const [ms, delay] = [FILL_MS, FILL_DELAY].map(SpeedUtil.transformTime);
    Tween.to(track, { value: course.wave - 1 }, ms, Ease.sineInOut, () => track.pointAt(course.wave), delay);
  }
}
