export interface Photo {
  name: string;
  height: number;
  /** Null when the sample could not be shown. */
  picture: HTMLCanvasElement | null;
  hasFindings: boolean;
}

const STAGE_WIDTH = 720;
/** Pictures keep their full size while a row of them fits into this. */
const WIDEST = 2000;
const GAP = 12;
const CAPTION = 32;

/** Pictures in rows, each under its name. */
export function layOut(photos: Photo[], columns: number): HTMLCanvasElement {
  const width = Math.min(STAGE_WIDTH, Math.floor((WIDEST + GAP) / columns) - GAP);
  const heightOf = (photo: Photo) => Math.round((photo.height * width) / STAGE_WIDTH);
  const rows: Photo[][] = [];
  for (let i = 0; i < photos.length; i += columns) rows.push(photos.slice(i, i + columns));
  const heights = rows.map((row) => CAPTION + Math.max(...row.map(heightOf)));

  const sheet = document.createElement('canvas');
  sheet.width = columns * (width + GAP) - GAP;
  sheet.height = heights.reduce((sum, height) => sum + height);
  // A canvas that is read often stays with the processor, which would only play the card here.
  const pen = sheet.getContext('2d', { willReadFrequently: true })!;
  pen.fillStyle = '#222';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  Object.assign(pen, { font: 'bold 22px sans-serif', fillStyle: '#fff', imageSmoothingQuality: 'high' });
  let y = 0;
  rows.forEach((row, i) => {
    row.forEach((photo, column) => {
      const x = column * (width + GAP);
      pen.fillText(`${photo.name}  ${photo.height}${photo.hasFindings ? '  (!)' : ''}`, x + 4, y + 24, width - 8);
      if (photo.picture) pen.drawImage(photo.picture, x, y + CAPTION, width, heightOf(photo));
    });
    y += heights[i];
  });
  return sheet;
}
