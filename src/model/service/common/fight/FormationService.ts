import { Service } from '@/core/mvc';
import type { FormationRecord, Placed } from '@/model/meta/fight/PreinstallFormation';
import { GameData } from '@/model/meta/GameData';

/** A hero's template → his cell. */
export type WarriorMap = Record<number, number>;

declare module '@/core/mvc' {
  interface Answers {
    2301: FormationRecord[]; // all of them
    2302: FormationRecord; // the one that was saved
    2304: FormationRecord; // the preset with its new name
    2305: FormationRecord; // the line-up, as a preset has made it
  }
  interface Notifications {
    /** False: the player has opened something else since he asked for it. */
    FORMATION_EMPLOY_SUCC: boolean;
    /** Those of which the server has told. */
    FORMATION_PREINSTALL_DATA: readonly FormationRecord[];
    FORMATION_RENAME_SUCC: undefined;
    FORMATION_SAVE_SUCC: undefined;
  }
}

const placed = (cells: WarriorMap): Placed[] =>
  Object.entries(cells).map(([templateId, pos]) => ({ templateId: Number(templateId), pos }));

/** The formations that the player keeps. */
export class FormationService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2301, this.setFormationData);
    this.onRpc(2302, this.setSaved);
    this.onRpc(2304, this.setRenamed);
    this.onRpc(2305, this.setEmployed);
    this.onNotify('FORMATION_DEFAULT_CHANGE', () => this.answered('updateDefaultFormation'));
    this.onNotify('FIGHT_FORMATION_UPDATE', () => this.isAsked('employFormation', null) && this.endEmploying());
  }

  getFormationData(): void {
    this.rpc('formationRO', 'getFormationData');
  }

  getFormationByType(type: number): void {
    this.rpc('formationRO', 'getFormationByType', [type]);
  }

  savePreinstallFormation(templateId: number, warriorMap: WarriorMap): void {
    this.rpcLast('formationRO', 'savePreinstallFormation', [templateId, warriorMap]);
  }

  /** Fights of that type begin so from now on. */
  updateDefaultFormation(type: number, warriorMap: WarriorMap): void {
    this.rpcLast('formationRO', 'updateDefaultFormation', [type, warriorMap]);
  }

  changeFormationName(templateId: number, name: string): void {
    this.rpcLast('formationRO', 'changeFormationName', [templateId, name]);
  }

  /** The preset becomes the line-up, or takes the field of a fight that is being arranged, for one of its teams. */
  employFormation(templateId: number, fightId = 0, teamIndex = 0): void {
    this.rpcLast('formationRO', 'employFormation', [templateId, fightId, teamIndex], null);
  }

  private setFormationData(formationList: FormationRecord[] = []) {
    GameData.formationData.setData({ formationList });
    this.notify('FORMATION_PREINSTALL_DATA', formationList);
  }

  private setSaved(record: FormationRecord) {
    const { formationData } = GameData;
    const { type, templateId } = record;
    const method = type ? 'updateDefaultFormation' : 'savePreinstallFormation';
    this.catchUp(method, type || templateId);
    formationData.setData({ formationList: [record] });
    const saved = type ? formationData.getFormationByType(type) : formationData.getPreinstallFormation(templateId);
    this.answeredUpTo(
      method,
      ([id, cells]) => id === (type || templateId) && !!saved?.isWarriorListSame(placed(cells as WarriorMap)),
    );
    this.notify('FORMATION_SAVE_SUCC');
  }

  private setRenamed(record: FormationRecord) {
    const { templateId, name } = record;
    this.catchUp('changeFormationName', templateId);
    this.answeredWish('changeFormationName', ([id, wish]) => id === templateId && wish === name, templateId);
    GameData.formationData.setData({ formationList: [record] });
    this.notify('FORMATION_RENAME_SUCC');
  }

  /** An answer tells of one formation. What has come of another, whose answer got lost, only the server knows. */
  private catchUp(method: string, id: number) {
    if (this.hasLostBefore(method, id)) this.getFormationData();
  }

  private setEmployed(record: FormationRecord) {
    GameData.formationData.setData({ formationList: [record] });
    this.endEmploying();
  }

  private endEmploying() {
    this.notify('FORMATION_EMPLOY_SUCC', this.answered('employFormation'));
  }
}
