// The picture that stands while the game loads.

/** The part of a picture that fills a screen with its proportions kept; what overhangs is cut evenly on both sides. */
export function coverRect(width: number, height: number, screenWidth: number, screenHeight: number) {
  const scale = Math.max(screenWidth / width, screenHeight / height);
  const w = screenWidth / scale;
  const h = screenHeight / scale;
  return { x: (width - w) / 2, y: (height - h) / 2, width: w, height: h };
}

/** Nothing waits for it: the game starts as well without. */
export function drawLoadingPicture(url: string): HTMLImageElement {
  const picture = new Image();
  picture.onload = () => {
    const canvas = document.getElementById('velantraLoadingCanvas') as HTMLCanvasElement | null;
    const pen = canvas?.getContext('2d');
    if (!canvas || !pen) return;
    const ratio = Math.min(window.devicePixelRatio || 1, 2);
    canvas.width = Math.round(document.documentElement.clientWidth * ratio);
    canvas.height = Math.round(document.documentElement.clientHeight * ratio);
    const cut = coverRect(picture.width, picture.height, canvas.width, canvas.height);
    pen.drawImage(picture, cut.x, cut.y, cut.width, cut.height, 0, 0, canvas.width, canvas.height);
  };
  picture.src = url;
  return picture;
}
