interface Format {
  format: 'png' | 'jpeg' | 'webp';
  /** As the encoder names them. */
  options?: object;
}

/** How a drawing becomes a file. Its address's ending doesn't bind: browsers look at the content. */
export interface Encoding {
  /** For paintings, which fill their whole rectangle. */
  solid: Format;
  withHoles: Format;
  /** Looks the same in fewer bytes, but takes up to seconds. */
  thorough?: Encoding;
}

/** What a reader takes: WebP, what the address's ending says, or every pixel as it was drawn, which is the quickest to make. */
export type Taste = 'webp' | 'ending' | 'exact';

export const PNG: Encoding = { solid: { format: 'png' }, withHoles: { format: 'png' } };

const JPEG: Encoding = { ...PNG, solid: { format: 'jpeg', options: { quality: 86, chromaSubsampling: '4:4:4' } } };

const webp = (effort: number): Encoding => ({
  solid: { format: 'webp', options: { quality: 82, effort: effort + 2, smartSubsample: true } },
  // Only edges are rounded off. Flat colours and washes stay as they are, so that a ground can be stretched over the whole
  // stage; and for line art with clear margins that is no larger than the lossy kind.
  withHoles: { format: 'webp', options: { nearLossless: true, quality: 20, effort } },
});

const WEBP: Encoding = { ...webp(0), thorough: webp(2) };

export function encodingOf(address: string, taste: Taste): Encoding {
  if (taste === 'webp') return WEBP;
  return taste === 'ending' && address.endsWith('.jpg') ? JPEG : PNG;
}

/** By a picture's first byte. */
const TYPES: Record<number, string> = { 137: 'image/png', 255: 'image/jpeg', 82: 'image/webp' };

export const pictureType = (picture: Buffer) => TYPES[picture[0]] ?? 'application/octet-stream';
