/** One clear pixel. Whoever reads this kind, without loss and with holes, reads the simpler ones too. */
const SAMPLE = 'data:image/webp;base64,UklGRhoAAABXRUJQVlA4TA0AAAAvAAAAEAcQERGIiP4HAA==';

/** Whether this browser can show WebP. Older iPhones can't. */
export const showsWebp = new Promise<boolean>((resolve) => {
  if (typeof Image === 'undefined') return resolve(false);
  const image = new Image();
  image.onload = image.onerror = () => resolve(image.width === 1);
  image.src = SAMPLE;
});
