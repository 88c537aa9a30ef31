import { Updater } from '@/model/meta/Updater';
import type { Clan } from './Clan';
import { ClanGuard, type GuardRecord } from './ClanGuard';

export interface GuardsRecord {
  guardList: GuardRecord[];
}

/** A member has fed a beast. */
export interface ClanGuardFeedLog {
  profileName: string;
  guardTemplateId: number;
  exp: number;
}

/** The beasts of the player's clan, and whom it shows. */
export class ClanGuards extends Updater {
  guardList: ClanGuard[] = [];
  /** The oldest first. Null until it was asked for. */
  feedList: ClanGuardFeedLog[] | null = null;
  /** The ids of those that the player would show, while he hasn't saved them. */
  private draft: number[] | null = null;

  /** A beast that is known stays the same object. */
  override setData(record: GuardsRecord | null): void {
    this.guardList = (record?.guardList ?? []).map((beast) => {
      const guard = this.getGuard(beast.id);
      guard?.change(beast);
      return guard ?? ClanGuard.create(beast);
    });
    // Meanwhile others may have been fed, or shown.
    this.feedList = null;
    this.draft = null;
  }

  getGuard(id: number): ClanGuard | null {
    return this.guardList.find((guard) => guard.id === id) ?? null;
  }

  /** Those that show first, then by quality, star and level. */
  getSortGuardList(): ClanGuard[] {
    return [...this.guardList].sort(
      (a, b) =>
        Number(b.show) - Number(a.show) ||
        b.getColor() - a.getColor() ||
        b.star - a.star ||
        b.level - a.level ||
        a.id - b.id,
    );
  }

  /** Whom the player sees: his own choice while it isn't saved. */
  get shown(): ClanGuard[] {
    return this.guardList.filter((guard) => this.isShown(guard));
  }

  isShown({ id, show }: ClanGuard): boolean {
    return this.draft?.includes(id) ?? show;
  }

  /** Only those that the clan shows are fed. */
  hasFeedGuard(): boolean {
    return this.guardList.some((guard) => guard.show && !guard.isMaxLevel());
  }

  /** The others of its kind, of which a star takes some: the hidden ones first, the lowest level first. */
  getCopies({ id, templateId }: ClanGuard): ClanGuard[] {
    return this.guardList
      .filter((other) => other.id !== id && other.templateId === templateId)
      .sort((a, b) => Number(a.show) - Number(b.show) || a.level - b.level || a.id - b.id);
  }

  /** Shows or hides a beast for the player alone, until he saves. */
  toggle(guard: ClanGuard): void {
    const ids = this.shown.map(({ id }) => id);
    this.draft = ids.includes(guard.id) ? ids.filter((id) => id !== guard.id) : [...ids, guard.id];
    guard.update();
  }

  checkNeedSave(): boolean {
    return this.guardList.some((guard) => this.isShown(guard) !== guard.show);
  }

  /** Goes back to what is saved. Gives those whom that changes. */
  refreshGuardShow(): ClanGuard[] {
    const changed = this.guardList.filter((guard) => this.isShown(guard) !== guard.show);
    this.draft = null;
    for (const guard of changed) guard.update();
    return changed;
  }

  /** To every partner of every member. */
  getClanGuardAddition(): Record<string, number> {
    return sumOf(this.guardList.filter(({ show }) => show));
  }

  /** What they would give with the player's choice. */
  getClanGuardTempAddition(): Record<string, number> {
    return sumOf(this.shown);
  }
}

/** The beasts of the player's own clan. */
export function guardsOf(clan: Clan): ClanGuards {
  if (clan.guards instanceof ClanGuards) return clan.guards;
  const guards = new ClanGuards();
  if (clan.guards) guards.setData(clan.guards);
  clan.guards = guards;
  return guards;
}

function sumOf(guards: readonly ClanGuard[]): Record<string, number> {
  const sum: Record<string, number> = {};
  for (const guard of guards) {
    for (const [key, value] of Object.entries(guard.getBonus())) sum[key] = (sum[key] ?? 0) + value;
  }
  return sum;
}
