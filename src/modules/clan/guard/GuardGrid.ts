import { FilterRow, PickGrid } from '@/component';
import { Dispatcher, View } from '@/engine';
import { ClanGuard } from '@/model/meta/clan/ClanGuard';
import type { ClanGuards } from '@/model/meta/clan/ClanGuards';
import { GuardView } from '../GuardView';

const QUALITIES = [3, 4, 5];
const FILTER = 64;

interface GuardGridOptions {
  /** Asks before a beast gets its tick. */
  ask?: (guard: ClanGuard, pick: () => void) => void;
  single?: boolean;
  /** A red dot on those that can gain a star. */
  showsReady?: boolean;
}

/** The clan's beasts below a row of qualities. A tap that changes a tick raises "E_CLICK" with the beast and its state. */
export class GuardGrid extends View {
  readonly grid: PickGrid<ClanGuard>;
  readonly filter = FilterRow.ofQualities(QUALITIES);

  constructor(private readonly options: GuardGridOptions = {}) {
    super();
    const { ask, single } = options;
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0 });
    this.grid = this.addChild(
      new PickGrid<ClanGuard>({
        cell: GuardView,
        single,
        emptyText: '暫無守護獸',
        ask: ask && (({ item }, pick) => ask(item, pick)),
      }),
    );
    this.grid.top = FILTER;
    this.addChild(this.filter).centerX = 0;
    this.grid.on('SELECT_ITEM', this, ({ item }: { item: ClanGuard }, on: boolean) =>
      Dispatcher.dispatch(this, 'E_CLICK', item, on),
    );
  }

  setData(guards: ClanGuards, anew = false): void {
    const { grid, filter, options } = this;
    const entries = guards.getSortGuardList().map((guard) => ({
      key: guard.id,
      item: guard,
      redDot: options.showsReady && guard.hasFlag(ClanGuard.FLAG_READY),
    }));
    const fill = (isNew: boolean) => grid.setData(entries, isNew, ({ item }) => filter.passes(item.getColor()));
    filter.offAll('E_SELECT');
    filter.on('E_SELECT', this, () => fill(true));
    fill(anew);
  }
}
