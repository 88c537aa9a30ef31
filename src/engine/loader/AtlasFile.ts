/**
 * Many pictures in one. The atlas `ui/kit.json` with the frame `panel.png` gives the texture `ui/kit/panel.png`.
 * No side of an image is longer than 2048 pixels, since many phones end at 4096 and have little memory.
 */
export interface AtlasFile {
  /** The files of the images, beside this one. The first has its name: it is asked for at the same time. */
  images: string[];
  /** Further images, counted on from those, with their sizes in pixels. They come when one of their pictures is needed. */
  later?: { image: string; width: number; height: number }[];
  /** Pixels of an image for one unit of the stage: 2 gives phones finer lines. Left out: 1. */
  scale?: number;
  /** Clips: the point of the untrimmed frame that stands where the clip is put, in pixels. Left out: the middle. */
  origin?: [x: number, y: number];
  /** A clip's frames are named "0", "1", "2" …, without an ending. */
  frames: Record<string, AtlasFrame>;
}

/** Where a frame lies, in pixels of its image. */
export interface AtlasFrame {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Index of its image. Left out: the first. */
  image?: number;
  /** How much empty margin was cut off on the left and on top, and the size before. Left out: not trimmed. */
  offsetX?: number;
  offsetY?: number;
  sourceWidth?: number;
  sourceHeight?: number;
}
