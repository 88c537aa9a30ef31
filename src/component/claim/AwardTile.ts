import type { Named } from '@/component/layout';
import { gold, onDark, onPaper } from '@/component/layout/tokens';
import { dressButton, dressGround } from '../control/dress';
import { Stamp } from '../control/Stamp';
import { writeIn } from '../control/writeIn';
import type { ItemLike } from '../item/shown';
import { RecordCell } from '../list/RecordCell';
import type { AwardMark } from './AwardCell';
import { AwardStrip } from './AwardStrip';
import type layout from './AwardTile.layout';

export interface Tile {
  /** `today` is due, and stands out among those that are. */
  state: 'waiting' | 'due' | 'today' | 'received';
  caption: string;
  awards: readonly ItemLike[];
  /** Beside the caption of a wide card. */
  note?: string;
  /** Of awards to choose from: the index of the one that was taken. */
  taken?: number;
  /** On the button, or what stands in its place. */
  label?: string;
}

export interface TileLook {
  /** A bare `icon` has its caption below it. A `wide` card holds several awards. */
  form?: 'icon' | 'card' | 'wide';
  width?: number;
}

const CELL = 88;
const HEAD = 46;
const SIZES = { icon: [112, 122], card: [196, 226], wide: [620, 170] } as const;

const isDue = ({ state }: Tile) => state === 'due' || state === 'today';

export interface AwardTile extends Named<typeof layout> {}

/** The award of a day. While it is due, a tap anywhere on it is the action `claim`. */
export abstract class AwardTile<Source = unknown> extends RecordCell<Source, Tile, 'claim'> {
  protected override readonly events = { claim: 'E_RECEIVE' };
  readonly awardList: AwardStrip;
  readonly stamp = new Stamp();
  private readonly form: NonNullable<TileLook['form']>;

  constructor({ form = 'card', width = SIZES[form][0] }: TileLook = {}) {
    super();
    this.form = form;
    this.awardList = new AwardStrip(CELL, form === 'wide' ? 'left' : 'center');
    this.createView('AwardTile');
    this.size(width, SIZES[form][1]);
    this.addChild(this.awardList);
    this.stateBox.addChild(this.stamp).pos(this.stateBox.width / 2, this.stateBox.height / 2);
    this.arrange();
    this.on('click', this, this.onTap);
  }

  protected override reset(): void {
    this.awardList.rewind();
    this.stamp.reset();
  }

  protected draw(tile: Tile): void {
    const { state, label } = tile;
    const { form } = this;
    dressGround(this.ground, isDue(tile) ? 'wareCardDue' : 'wareCard');
    this.light.visible = state === 'today';
    const caption = form === 'icon' && state === 'received' ? (label ?? '已領取') : tile.caption;
    const size = form === 'icon' ? 20 : 24;
    const align = form === 'wide' ? 'left' : 'center';
    writeIn(this.captionBox, caption, { on: 'dark', font: 'title', color: gold[100], size, align });
    writeIn(this.noteBox, form === 'wide' ? tile.note : '', {
      on: 'dark',
      color: onDark.soft,
      size: 20,
      align: 'right',
    });
    this.awardList.setAwards(tile.awards, (index) => markOf(tile, index));
    dressButton(this.button, isDue(tile) ? { label: label ?? '領取' } : null);
    this.stamp.show(state === 'received' ? (label ?? '已領取') : '');
    const waiting = state === 'waiting' ? (label ?? '待領取') : '';
    writeIn(this.stateBox, waiting, { font: 'title', size: 24, color: onPaper.soft, align: 'center' });
  }

  private arrange(): void {
    const { form, width, height, awardList, captionBox, stateBox } = this;
    this.card.visible = form !== 'icon';
    this.captionGround.visible = form === 'icon';
    if (form === 'icon') {
      awardList.width = width;
      captionBox.size(width - 16, 30).pos(8, height - 30);
      return;
    }
    const inset = form === 'wide' ? 22 : 12;
    captionBox.size(width - 2 * inset, HEAD).pos(inset, 0);
    awardList.pos(inset, HEAD + 16).width = width - 2 * inset;
    if (form === 'card') return;
    Object.assign(stateBox, { right: 24, bottom: 38 });
    awardList.width = stateBox.x - inset - 8;
    captionBox.width = width / 3;
    this.noteBox.width = width - captionBox.width - 3 * inset;
  }

  private onTap(): void {
    if (this.data && isDue(this.data)) this.raise('claim');
  }
}

function markOf(tile: Tile, index: number): AwardMark {
  if (tile.state !== 'received') return isDue(tile) ? 'due' : 'none';
  return (tile.taken ?? index) === index ? 'received' : 'forgone';
}
