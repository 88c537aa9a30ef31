import type { Named } from '@/component/layout';
import { AbstractPopup } from '@/view';
import { dressNote, dressTitle } from '../control/dress';
import { fitToRows } from '../list/fitToRows';
import type layout from './PeopleListView.layout';
import type { PersonRow } from './PersonRow';

export interface PeopleListOptions<Source> {
  title: string;
  row: new () => PersonRow<Source>;
  /** Stands there while the list is empty. */
  empty: string;
  /** Room under the list. The subclass fills `foot`, which is 624 wide. */
  footHeight?: number;
}

// biome-ignore lint/correctness/noUnusedVariables: it must be declared as the class is
export interface PeopleListView<Source> extends Named<typeof layout> {}

/** The base of popups that list people to answer: invitations, applications, friends to invite. */
export abstract class PeopleListView<Source> extends AbstractPopup {
  private fullHeight = 0;
  private mostRows = 0;

  constructor(private readonly options: PeopleListOptions<Source>) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { title, row, empty, footHeight = 0 } = this.options;
    dressTitle(this, title);
    this.peopleList.itemRender = row;
    dressNote(this, empty);
    this.foot.height = footHeight;
    this.listBox.bottom += footHeight;
    this.height += footHeight;
  }

  /** In the order in which they show. */
  setPeople(people: readonly Source[]): void {
    this.peopleList.array = [...people];
    this.nothingView.visible = !people.length;
    // It never gets lower: the next row's buttons stay where the finger is.
    if (people.length < this.mostRows) return;
    const isFirst = !this.mostRows;
    this.mostRows = people.length;
    this.fullHeight ||= this.height;
    fitToRows(this, this.peopleList, this.fullHeight);
    if (isFirst) this.layout();
  }
}
