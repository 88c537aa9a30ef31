import { Image, loader } from '@/engine';
import { RectCmd, TextureCmd, TileCmd } from '@/engine/display/DrawCmd';
import { type Mark, type Placed, pathOf } from './marks';

/** Files stay loaded from sample to sample. One that shows as no picture is told of by the first that has asked for it. */
const told = new Set<string>();

/** Pictures that the world has no drawing for, and those that haven't come though nothing loads any more. */
export async function missingPictures(sprites: Placed[], marks: Mark[]): Promise<string[]> {
  const textures = marks.flatMap(({ cmd }) => (cmd instanceof TextureCmd || cmd instanceof TileCmd ? cmd.texture : []));
  const shown = new Set(textures.map(({ url }) => url));
  const missed: string[] = await (await fetch('/assets/not-drawn.json')).json();
  const notDrawn = missed.filter((url) => shown.has(url) || (!told.has(url) && loader.getRes(url)));
  for (const url of notDrawn) told.add(url);
  return [
    ...notDrawn.map((url) => `the world has no drawing for ${url}`),
    ...sprites.flatMap(({ node }) =>
      node instanceof Image && node.skin !== (node.source?.url ?? '')
        ? `${node.skin} hasn't come to ${pathOf(node)}`
        : [],
    ),
    ...marks.filter(isGap).map(({ node }) => `${pathOf(node)} has drawn a picture that wasn't loaded`),
  ];
}

/** What `Graphics` keeps in the place of a picture that isn't there. */
const isGap = ({ cmd }: Mark) => cmd instanceof RectCmd && !cmd.width && !cmd.height && cmd['fill'] === null;
