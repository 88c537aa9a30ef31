import type { SkinName } from '@/component/layout/skins';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { WarriorElementTemplate } from '@/conf/warrior/WarriorElementTemplate';
import { Dispatcher, Rect, stamp, View } from '@/engine';
import { qualityIndex } from '../growth/qualityIndex';
import { WarriorElement } from '../warrior/WarriorElement';
import { RoundMark } from './RoundMark';

const ALL = 0;
const GAP = 10;

/** Round marks of which one is chosen. The player's choice of another raises "E_SELECT" with its id, which is 0 for 全. */
export class FilterRow extends View {
  private chosen = ALL;

  /** Of all elements, or of the given ones. */
  static ofElements(elements = WarriorElementTemplate.getElementList()): FilterRow {
    return new FilterRow(elements.filter(({ id }) => id !== ALL).map(({ id }) => new WarriorElement(id)));
  }

  /** In the given order. */
  static ofQualities(colors: readonly number[]): FilterRow {
    const markOf = (color: number) =>
      new RoundMark(color, `qualityMark${qualityIndex(color)}` as SkinName, ColorTemplate.getName(color));
    return new FilterRow(colors.filter((color) => color !== ALL).map(markOf));
  }

  readonly marks: readonly RoundMark[];

  /** 全 comes before the given marks. */
  constructor(marks: readonly RoundMark[]) {
    super();
    this.marks = [new RoundMark(ALL, 'featureRound', '全', 'elementAll'), ...marks];
    const { size } = RoundMark;
    this.marks.forEach((mark, i) => {
      this.addChild(mark).x = i * (size + GAP);
      mark.hitArea = new Rect(-GAP / 2, -GAP, size + GAP, size + 2 * GAP);
      mark.on('mousedown', this, () => stamp(mark));
      mark.on('click', this, this.onTap, [mark.id]);
    });
    this.size(this.marks.length * (size + GAP) - GAP, size);
    this.selectId = ALL;
  }

  /** Setting it raises nothing. */
  get selectId(): number {
    return this.chosen;
  }

  set selectId(id: number) {
    this.chosen = id;
    for (const mark of this.marks) mark.selected = mark.id === id;
  }

  /** Whether something of that element or quality passes the filter. */
  passes(id: number): boolean {
    return this.chosen === ALL || this.chosen === id;
  }

  private onTap(id: number): void {
    if (id === this.chosen) return;
    this.selectId = id;
    Dispatcher.dispatch(this, 'E_SELECT', id);
  }
}
