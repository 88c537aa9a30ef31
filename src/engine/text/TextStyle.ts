/** How `graphics.fillText` writes. The draw point is the place that `align` and `valign` name. */
export interface TextStyle {
  /** "title" for the black serif; every other name is the phone's own sans serif. */
  font: string;
  size: number;
  color: string;
  /** Colour of the rim. */
  stroke?: string | null;
  strokeWidth?: number;
  align?: 'left' | 'center' | 'right';
  valign?: 'top' | 'middle' | 'bottom';
  bold?: boolean;
  /** Space between two lines, beyond the line's own height. */
  leading?: number;
  /** Where lines wrap when `wordWrap` is on. */
  width?: number;
  wordWrap?: boolean;
}

/** A rim without a width is a seventh of the text's size: enough to read it on any picture. */
export function rimWidth(style: TextStyle): number {
  return style.stroke ? (style.strokeWidth ?? style.size / 7) : 0;
}
