import { type ButtonHook, Texture } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

/** Why the player can't answer a request, and what its button says then. An empty text leaves the label. */
type Obstacle = [applies: boolean, label: string];

/** Gives the button of a request in the chat its look. The first obstacle counts; without one it says `offer`. */
export function dressRequest(
  ...[button, params, offer, obstacles]: [...Parameters<ButtonHook>, offer: string, obstacles: Obstacle[]]
): void {
  const { responder = '', senderTex = '', responderTex = '', senderLabelColors = '' } = params;
  const obstacle = obstacles.find(([applies]) => applies);
  if (responder.trim() !== '' && responder !== '$responder') button.skin = responderTex;
  else if (obstacle) {
    const [, label] = obstacle;
    button.skin = senderTex;
    if (label) {
      button.label = params.label = label;
      button.labelColors = senderLabelColors;
    }
  } else {
    button.label = params.label = offer;
    button.skin = 'ui/custom/button_green_small.png';
    button.labelColors = TextUtil.colorBrightMap.g;
    button.labelSize = 24;
    button.pays = true;
    params.labelSize = '24';
    params.paddingV = '14';
  }
  const texture = Texture.find(button.skin);
  if (texture) params.paddingV = String((texture.sourceHeight - button.labelSize) / 2);
}

/** Texts carry their switches as words. */
export const isOn = (value = '') => !['', '0', 'false'].includes(value);
