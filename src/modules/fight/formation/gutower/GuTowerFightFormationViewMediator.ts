/*
 * Keeps the line-up of a tower fight on the client: moves change the record directly, the power is
 * summed up here, and the figures are redrawn without asking the server. The conditions popup
 * opens along with the formation, and its attack notification leads to the same `onStart` as a
 * start from the formation. A flag in the tower's data tells others that this formation is open,
 * from registering until removal.
 */
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Facade, type Notice } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { GuTowerService } from '@/model/service/pve/trial/GuTowerService';
import { GuTowerConditionCmd } from '../../commands';
import { LiveFormationMediator } from '../LiveFormationMediator';
import { GuTowerConditionViewMediator } from './GuTowerConditionViewMediator';
import { type GuTowerFightFormationView, START_GUIDE } from './GuTowerFightFormationView';

const { FORMATION_POS_NONE } = FormationPosTemplate;
const GU_FIGHT = 41;
const [OWN, ALLY] = [1, 2];

declare module '@/core/mvc' {
  interface Notifications {
    /** The player has read the conditions, and fights as he stands. */
    GU_TOWER_CONDITION_ATTACK: undefined;
  }
}

/** Arranges heroes for a fight that the server doesn't know of yet. It gets the whole line-up with the start. */
export class GuTowerFightFormationViewMediator extends LiveFormationMediator<GuTowerFightFormationView> {
  override onRegister(): void {
    GameData.guTowerData.openGuTowerFormation = true;
    super.onRegister();
    this.refreshPower();
    this.openConditionView();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_TOWER_CONDITION_ATTACK', () => this.onStart());
    this.onNotify('GU_TOWER_FORMATION_UPDATE', this.onSpiritsMoved);
    // The start was refused, or its answer is lost: the player may try again.
    this.onNotify('FIGHT_ERROR', () => {
      // Both were set when the start went out and block another one, so they have to be taken back
      // before `onStart` can work again.
      this.isSettled = this.hasStarted = false;
      // The scene below has just woken up.
      this.notify('LOCK_FIGHT_PVE_POINT');
    });
  }

  override onRemove(): void {
    GameData.guTowerData.openGuTowerFormation = false;
    super.onRemove();
  }

  /** Nothing is open that could be given up. */
  protected override leaveFight(): void {
    this.notify('GU_TOWER_FORMATION_RETURN');
  }

  openConditionView(): void {
    const { point } = this.view;
    // Doesn't open a second popup while one is registered.
    if (point && !Facade.getMediator(GuTowerConditionViewMediator)) GuTowerConditionCmd.start(point.id);
  }

  /** `alertFlag`: the player knows that places are left. */
  onStart(alertFlag = false): void {
    const { point } = this.view;
    // The checks go from silent to asking: a start under way, a missing point or an empty field
    // end it without a word, used-up attempts with a hint, and free places with a question.
    // Agreeing comes back with `alertFlag` set, passes all the checks again and skips just the
    // question.
    if (this.isSettled || !point || this.isEmpty()) return;
    if (!this.getService(GuTowerService).mayFight(point.id)) {
      TipsView.showAlert('今日挑戰次數已用盡');
      return;
    }
    if (!alertFlag && this.hasFreePlaces()) {
      this.askToFill(() => this.onStart(true));
      return;
    }
    const { warriorList } = this.record.attacker;
    // Set before the request goes out, so that a second tap or the end of the countdown can't
    // start another fight.
    this.isSettled = this.hasStarted = true;
    // A hero who is an NPC is sent by his `warriorId` with type 2, one of the player's own by his
    // `templateId` with type 1.
    this.fights.startFight(
      new FightParamsContext(GU_FIGHT, {
        templateId: point.id,
        warriorList: warriorList.map((one) => ({
          warriorId: one.isNpc() ? one.warriorId : one.templateId,
          type: one.isNpc() ? ALLY : OWN,
          position: one.pos,
        })),
      }),
    );
    this.getService(ProfileService).finishGuide(START_GUIDE, false);
  }

  /** Only cells are left that this point closes. */
  protected override tellNoCell(): void {
    // A cell that is closed and empty means the point's limits are to blame, and the hint says so.
    // Otherwise the usual one is shown.
    const isClosed = this.view.attInfoList.some((cell) => !cell.isPosOpen() && !cell.warrior);
    if (isClosed) TipsView.showAlert('當前位置不可上陣');
    else super.tellNoCell();
  }

  protected override changePosition(templateId: number, pos: number): void {
    const { attacker } = this.record;
    const mover = attacker.getWarriorInAllList(templateId);
    if (!mover || mover.pos === pos) return;
    const other = pos === FORMATION_POS_NONE ? null : attacker.getWarriorByPos(pos);
    // The other hero goes first, because he takes the mover's old position, which the next line
    // overwrites. Dragging from 1 onto 0 sends the other to 1; a mover from the bench sends him to
    // the bench.
    if (other) this.place(other, mover.pos);
    this.place(mover, pos);
    this.refreshPower();
    this.redrawAttacker();
  }

  private place(warrior: FightWarrior, pos: number): void {
    const { attacker } = this.record;
    const isOn = pos !== FORMATION_POS_NONE;
    warrior.pos = pos;
    // Taken out of both lists before being added to one, so a hero is never in both or twice in
    // the same, even if he merely changes cells.
    attacker.warriorList = attacker.warriorList.filter((one) => one !== warrior);
    attacker.candidateList = attacker.candidateList.filter((one) => one !== warrior);
    (isOn ? attacker.warriorList : attacker.candidateList).push(warrior);
  }

  /**
   * Has to run after each change of heroes or spirits, since no server answer brings the new sum.
   */
  private refreshPower(): void {
    const { attacker } = this.record;
    const { warriorList, elfList } = attacker;
    attacker.fc =
      warriorList.reduce((sum, { fc }) => sum + fc, 0) + elfList.reduce((sum, elf) => sum + forceOf(elf), 0);
  }

  private onSpiritsMoved({ data: warriors }: Notice<'GU_TOWER_FORMATION_UPDATE'>): void {
    // The position in the message is left out, because the one arranged here is newer than what
    // the server knows. Heroes who aren't in this fight are skipped.
    for (const { pos: _, ...record } of warriors) {
      this.record.attacker.getWarriorInAllList(record.templateId)?.setData(record);
    }
    this.refreshPower();
    this.redrawAttacker();
    GuideView.check();
  }
}

/** What a spirit adds to the power. */
function forceOf(elf: FightWarrior): number {
  const star = elf.getElfStarTemplate();
  if (!star) return 0;
  const awaken = GameConfig.getElfAwakenTemplate(elf.templateId, elf.awakenStage);
  // Values of the awakening replace those of the star one by one; a missing or zero one falls back
  // to the star's.
  const force = (awaken?.floorForce || star.floorForce) + (awaken?.ceilForce || star.ceilForce);
  // Half the sum of both ends, taken as a percentage: a power of 1000 with 30 and 50 gives 1000 *
  // 80 / 200 = 400. Fractions are cut off.
  return Math.floor((elf.fc * force) / 200);
}
