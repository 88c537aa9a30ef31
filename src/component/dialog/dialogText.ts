import { TextUtil } from '@/media/TextUtil';

const { colorDarkMap, colorBrightMap } = TextUtil;

const bright = new Map(
  Object.keys(colorDarkMap).map((key) => [colorDarkMap[key]!.toLowerCase(), colorBrightMap[key]!] as const),
);

/**
 * Markup for texts on paper. Many come with the colours that are made for dark grounds, where nobody could read them here:
 * each of these becomes the one of the same meaning.
 */
export function dialogText(text: string): string {
  return TextUtil.parse(text, null, colorBrightMap).replace(
    /(<font color=")(#\w{6})"/g,
    (_, tag, color) => `${tag}${bright.get(color.toLowerCase()) ?? color}"`,
  );
}
