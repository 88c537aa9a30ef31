import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { CareerPageView } from './CareerPageView';
import type layout from './CareerPhotoView.layout';
import { CareerPhotoViewItem } from './CareerPhotoViewItem';
import type { CareerLook } from './careerLook';

export interface CareerPhotoView extends Named<typeof layout> {}

/** The paper's head and edges, and a row of cards. */
const [FRAME, ROW] = [110, 246];

/** The album of a career: a page for each kind. */
export class CareerPhotoView extends CareerPageView {
  private readonly kinds;

  constructor(look: CareerLook) {
    super(look);
    this.kinds = look.album.kinds();
  }

  protected get wholeHeight(): number {
    return FRAME + Math.ceil(this.kinds.length / 3) * ROW;
  }

  override createChildren(): void {
    super.createChildren();
    const { photoList, look } = this;
    photoList.itemRender = class extends CareerPhotoViewItem {
      constructor() {
        super(look);
      }
    };
    new ListEntrance(photoList, 'slide', { limit: 12 });
    photoList.array = this.kinds;
    this.drawProgress();
    this.callLater(this, this.checkPanelY);
  }

  /** A kind's page has changed. */
  updateRecord(id: number): void {
    const cell = this.photoList.getCell(this.kinds.findIndex((kind) => kind.id === id));
    if (cell instanceof CareerPhotoViewItem) cell.redraw();
    this.drawProgress();
  }

  /** Brings the next page that waits for a tap into view. */
  checkPanelY(): void {
    const { counts, activated } = this.look.info();
    const index = this.kinds.findIndex(({ id }) => counts[id] > 0 && !activated.includes(id));
    if (index >= 0) this.photoList.scrollTo(index);
  }

  private drawProgress(): void {
    const { activated } = this.look.info();
    const count = this.kinds.filter(({ id }) => activated.includes(id)).length;
    this.progressBar.value = count / Math.max(1, this.kinds.length);
    this.progressBar.label = `${count}/${this.kinds.length}`;
  }
}
