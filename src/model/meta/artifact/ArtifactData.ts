import type { ArtifactSuitHandbookTemplate } from '@/conf/artifact/artifact';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { ArtifactSuit } from './ArtifactSuit';
import { ArtifactSuitPart } from './ArtifactSuitPart';
import { basicPowerOf, EquippedArtifact } from './EquippedArtifact';

const CATEGORIES = [1401, 1402, 1403, 1404];

/** Artifacts that the protagonist wears, and their suits. */
export class ArtifactData extends Updater {
  /** The places by the categories of what they take. */
  readonly equippedArtifacts: Readonly<Record<number, EquippedArtifact>> = Object.fromEntries(
    CATEGORIES.map((category) => [category, new EquippedArtifact(category)]),
  );

  #suits: { load: number; map: Record<number, ArtifactSuit> } = { load: -1, map: {} };
  /** Parts that the login names, until somebody asks for the suits: their sheet comes after play has begun. */
  #activated: readonly number[] = [];

  get equippedArtifactList(): EquippedArtifact[] {
    return Object.values(this.equippedArtifacts);
  }

  get artifactSuitMap(): Readonly<Record<number, ArtifactSuit>> {
    if (this.#suits.load !== GameConfig.loads) {
      const ids = new Set(GameConfig.getSheetList('artifactSuitHandbook', 'id').map(({ suitId }) => suitId));
      const map = Object.fromEntries([...ids].map((id) => [id, new ArtifactSuit(id)]));
      this.#suits = { load: GameConfig.loads, map };
    }
    const activated = this.#activated;
    this.#activated = [];
    for (const id of activated) this.getSuitPartById(id)?.addFlag(ArtifactSuitPart.FLAG_ACTIVATED);
    return this.#suits.map;
  }

  get artifactSuitList(): ArtifactSuit[] {
    return Object.values(this.artifactSuitMap);
  }

  getSuitPartById(id: number): ArtifactSuitPart | null {
    const suitId = GameConfig.getArtifactSuitHandbookTemplate(id)?.suitId ?? 0;
    return this.artifactSuitMap[suitId]?.artifactMap[id] ?? null;
  }

  /** A part of a suit that can be activated now. */
  getCanActivateSuitPart(): ArtifactSuitHandbookTemplate | null {
    const parts = this.artifactSuitList.flatMap(({ artifactList }) => artifactList);
    return parts.find(({ activatable }) => activatable)?.getTemplate() ?? null;
  }

  /** The first suit that lacks a part; the first one of all when none does. */
  getFirstInactiveSuit(): ArtifactSuit | null {
    const suits = this.artifactSuitList;
    return suits.find((suit) => suit.getActiveNum() < suit.artifactList.length) ?? suits[0] ?? null;
  }

  /** A category for whose place a better artifact lies in the bag; 0: none. */
  getCanEquipCategory(): number {
    return this.equippedArtifactList.find((slot) => slot.hasFlag(EquippedArtifact.FLAG_BETTER))?.category ?? 0;
  }

  /** The strongest artifact for the place that a demon within reach drops. */
  getBestPointByCategory(category: number): ArtifactSuitHandbookTemplate | null {
    return this.getDropped(category, true).at(-1) ?? null;
  }

  /** The weakest one that only demons beyond the player's reach drop. */
  getBestNextPointByCategory(category: number): ArtifactSuitHandbookTemplate | null {
    return this.getDropped(category, false)[0] ?? null;
  }

  override setData({ activated = [] }: { activated: readonly number[] }): void {
    this.#activated = activated;
  }

  /** Screens keep the places and the suits. */
  override dropData(): void {
    this.#activated = [];
    for (const slot of this.equippedArtifactList) slot.flags = 0;
    for (const suit of Object.values(this.#suits.map)) suit.dropData();
  }

  /** What demons drop for the place, from the weakest up. */
  private getDropped(category: number, reached: boolean): ArtifactSuitHandbookTemplate[] {
    const { pveData } = GameData;
    return this.artifactSuitList
      .flatMap(({ artifactList }) => artifactList)
      .filter((part) => {
        const boss = part.getArtifactTemplate().category === category ? part.getDemonBoss() : null;
        return !!boss && pveData.isScenePass(boss.getTemplate().sceneLimit) === reached;
      })
      .map((part) => part.getTemplate())
      .sort((a, b) => basicPowerOf(a.artifactId) - basicPowerOf(b.artifactId));
  }
}
