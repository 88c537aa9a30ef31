import { AbstractFullTabPopup } from '@/component';
import { Image, loader } from '@/engine';
import { RectCmd, TextureCmd, TileCmd } from '@/engine/display/DrawCmd';
import { type Mark, type Placed, pathOf } from './marks';

/** Files stay loaded from sample to sample. One that shows as no picture is told of by the first that has asked for it. */
const told = new Set<string>();

/**
 * Pictures that nobody has drawn, those that a file server would lack, and those that haven't come though nothing loads any more.
 * Also paintings that a tab waits for in vain, since its page lies on another one.
 */
export async function missingPictures(sprites: Placed[], marks: Mark[]): Promise<string[]> {
  const textures = marks.flatMap(({ cmd }) => (cmd instanceof TextureCmd || cmd instanceof TileCmd ? cmd.texture : []));
  const shown = new Set(textures.map(({ url }) => url));
  const faults: Record<string, string> = await (await fetch('/assets/faults.json')).json();
  const isHere = (url: string) => loader.getRes(url) || loader['stored'].has(url);
  // All tests of a run share the list: another one may have asked for a picture by itself that came here with its atlas.
  const isInAtlas = (url: string) => loader.findTexture(url) && loader.fileOf(url) !== url;
  const missing = Object.keys(faults).filter(
    (url) => !isInAtlas(url) && (shown.has(url) || (!told.has(url) && isHere(url))),
  );
  for (const url of missing) told.add(url);
  return [
    ...missing.map((url) => `${faults[url]} ${url}`),
    ...sprites.flatMap(({ node }) =>
      node instanceof Image && node.skin !== (node.source?.url ?? '')
        ? `${node.skin} hasn't come to ${pathOf(node)}`
        : [],
    ),
    ...sprites.flatMap(({ node }) => {
      const url = node instanceof AbstractFullTabPopup && groundOf(node);
      return url && !shown.has(url) ? `${url} is waited for, but not shown by ${pathOf(node)}` : [];
    }),
    ...marks.filter(isGap).map(({ node }) => `${pathOf(node)} has drawn a picture that wasn't loaded`),
  ];
}

/** What `Graphics` keeps in the place of a picture that isn't there. */
const isGap = ({ cmd }: Mark) => cmd instanceof RectCmd && !cmd.width && !cmd.height && cmd['fill'] === null;

const groundOf = ({ ground, currentFeature }: AbstractFullTabPopup) =>
  typeof ground === 'string' ? ground : ground[currentFeature?.id ?? 0];
