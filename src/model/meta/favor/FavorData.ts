import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { FavorNpc, type FavorNpcRecord } from './FavorNpc';

/** So many partners a day count a talk. */
const TALKS_A_DAY = 7005;

/** How much the partner characters like the player. */
export class FavorData extends Updater {
  readonly #npcMap: Record<number, FavorNpc> = {};

  getFavorNpc(templateId: number): FavorNpc | null {
    if (!GameConfig.getFavorNpcTemplate(templateId)) return null;
    return (this.#npcMap[templateId] ??= new FavorNpc(templateId));
  }

  getFavorNpcByWarrior(warriorId: number): FavorNpc | null {
    return this.getFavorNpcList().find((npc) => npc.getFavorNpcTemplate().warriorId === warriorId) ?? null;
  }

  /** Every partner, also those whom the player hasn't met. */
  getFavorNpcList(): FavorNpc[] {
    return GameConfig.getSheetList('favorNpc', 'id').map(({ id }) => this.getFavorNpc(id)!);
  }

  getUnlockFavorNpcList(): FavorNpc[] {
    return this.getFavorNpcList().filter(({ isUnlock }) => isUnlock);
  }

  getTodayChatFavorNpcCount(): number {
    return this.getUnlockFavorNpcList().filter((npc) => npc.isChatToday()).length;
  }

  /** How many talks of today still count. */
  getRestChatCount(): number {
    return Math.max(0, ConstantTemplate.getIntValue(TALKS_A_DAY) - this.getTodayChatFavorNpcCount());
  }

  /** Whether a talk with him now would bring favour. */
  isChatCounted(npc: FavorNpc): boolean {
    return !npc.isChatToday() && this.getRestChatCount() > 0;
  }

  /** The player has met somebody. */
  meet(record: FavorNpcRecord): void {
    this.getFavorNpc(record.templateId)?.setData({ question: null, ...record, isUnlock: true });
  }

  override setData({ favorNpcList = [] }: { favorNpcList?: FavorNpcRecord[] }): void {
    for (const record of favorNpcList) this.meet(record);
  }

  override dropData(): void {
    for (const npc of Object.values(this.#npcMap)) npc.dropData();
  }
}
