import { skinGrid, skinUrl } from '@/component/layout/skins';
import { paper } from '@/component/layout/tokens';
import { buttonTag } from '@/engine/text/markup';

/** Why a request is over: somebody has answered, its sender has found it himself, or its day has passed. */
export type RequestEnd = { responder: string } | { selfFind: 1 } | { overdue: 1 };

/** The button of a request in the chat. The client that shows it settles its look, by the link's name. */
export function requestButton(sender: number, label: string, link: (string | number)[], end?: RequestEnd): string {
  const button = buttonTag(String(link[0]), {
    link: link.join(),
    sender,
    responder: '$responder',
    label,
    senderTex: skinUrl('buttonSmallDisabled'),
    senderLabelColors: paper[50],
    grid: skinGrid('buttonSmall')!,
    responderTex: skinUrl('buttonSmallSecondary'),
    ...end,
  });
  // A name may hold the sign that ends a colour, within the button's tag too.
  return button.replaceAll('#n', '&#35;n');
}
