import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { type WarriorUpRecord, WarriorUpType } from './WarriorUpType';

/** The limited hero events. */
export class WarriorUpData extends Updater {
  /** Their themes. */
  readonly typeDic: Record<number, WarriorUpType> = {};
  /** A draw is on its way. */
  isDrawing = false;
  /** The line-up against the boss is open. */
  warriorUpBossFormation = false;

  /** A theme may have begun anew while the line was down: what its record leaves out is gone. */
  override setData({ themes = [] }: { themes?: readonly WarriorUpRecord[] }): void {
    for (const type of Object.values(this.typeDic)) type.restart();
    for (const record of themes) this.setType({ ...record, currPassLevel: record.passLevel });
  }

  /** The server may have nothing to tell yet of a theme that begins while the player is here. */
  initTypes(): void {
    for (const { id } of GameConfig.getSheetList('warriorUpType', 'id')) this.typeDic[id] ??= new WarriorUpType(id);
  }

  setType(record: WarriorUpRecord): WarriorUpType {
    const { templateId, ...fields } = record;
    this.typeDic[templateId] ??= new WarriorUpType(templateId);
    const type = this.typeDic[templateId];
    type.change(fields);
    return type;
  }

  getUpTypeByActivity(activityId: number): WarriorUpType | null {
    return Object.values(this.typeDic).find((type) => type.getActivity()?.id === activityId) ?? null;
  }

  /** Screens keep the themes. */
  override dropData(): void {
    this.isDrawing = this.warriorUpBossFormation = false;
    for (const type of Object.values(this.typeDic)) type.dropData();
  }
}
