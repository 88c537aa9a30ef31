/** What code changes on the parts of a layout. */
import { emptyPicture } from '@/component/layout/emptyPicture';
import { type SkinName, skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { fontSize, onDark } from '@/component/layout/tokens';
import type { Box, Button, Image, Label, View } from '@/engine';
import { showRedDot } from './showRedDot';

/** Around the title on its board: the seal, and the board's ends. */
const BOARD_ROOM = 158;

export interface ButtonFace {
  label: string;
  /** Vermilion is the next step. An `off` button is grey and takes no taps. */
  kind?: 'primary' | 'secondary' | 'off';
  dot?: boolean;
}

/** Gives one of the kit's small buttons its face. Null hides it. */
export function dressButton(button: Button, face: ButtonFace | null): void {
  button.visible = !!face;
  if (!face) return;
  // A price may have stood there, with its icon and in red.
  Object.assign(button, { label: face.label, icon: '', labelColors: onDark.text });
  button.disabled = face.kind === 'off';
  button.skin = skinUrl(face.kind === 'secondary' ? 'buttonSmallSecondary' : 'buttonSmall');
  showRedDot(button, !!face.dot);
}

/** Lays another ground under all of a view. */
export function dressGround(ground: Image, name: SkinName): void {
  const [top, right, bottom, left] = skins[name].bleed;
  const edges = { top: -top, right: -right, bottom: -bottom, left: -left };
  Object.assign(ground, { skin: skinUrl(name), sizeGrid: skinGrid(name) ?? '', ...edges });
}

/** Says in place of a list why there is nothing, with the picture for it. */
export function dressNote(view: { nothingLabel: Label; nothingPicture: Image }, text: string): void {
  view.nothingLabel.text = text;
  view.nothingPicture.skin = text && emptyPicture(text);
}

/** Writes a popup's title, on a board that is wide enough. */
export function dressTitle({ titleLabel, titleBoard }: { titleLabel: Label; titleBoard: Box }, title: string): void {
  titleLabel.text = title;
  titleBoard.width = Math.max(titleBoard.width, title.length * fontSize.title + BOARD_ROOM);
}

/** Makes a view as large as whatever it is added to. */
export function fillParent(view: View): void {
  Object.assign(view, { left: 0, right: 0, top: 0, bottom: 0 });
}
