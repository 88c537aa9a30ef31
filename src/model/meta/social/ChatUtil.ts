import { ChatConstants, ChatType } from '@/conf/ChatConstants';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { escapeText, imageTag, splitCharacters } from '@/engine';
import { type ColorMap, TextUtil } from '@/media/TextUtil';
import { DataUtil } from '@/utils/DataUtil';

const FACE_CODE = /\$([1-9]\d*)/g;

/** The texts of the chat, in which "$" and an id stand for a face. */
export class ChatUtil {
  static getFaceUrl(faceId: number): string {
    return `ui/face/face${faceId}.png`;
  }

  static getFaceCode(faceId: number): string {
    return `$${faceId}`;
  }

  /** A message as the markup of `RichText`. Of what a player has typed, only faces are not shown as they stand. */
  static toMarkup({ type, content }: { type: number; content: string }, faceSize: number, colors?: ColorMap): string {
    if (type !== ChatType.TEXT) return TextUtil.parse(content, null, colors);
    // Nobody can type a line break, and a message full of them would push all others out of sight.
    const parts = splitFaces(content.replace(/[\r\n]/g, ' '));
    const picture = (face: number) =>
      imageTag({ src: ChatUtil.getFaceUrl(face), width: faceSize, height: faceSize, left: 1, right: 1 });
    return parts.map((part) => (typeof part === 'string' ? escapeText(part) : picture(part))).join('');
  }

  static fits(text: string): boolean {
    return DataUtil.checkStringLength(text, ClientConfig.locale, ChatConstants.CHAT_MSG_LEN_LIMIT);
  }

  /** As much of a text as a message can hold, or `fits`, without half a character or half a face. */
  static cut(text: string, fits = ChatUtil.fits): string {
    const signs = splitFaces(text).flatMap((part) =>
      typeof part === 'string' ? splitCharacters(part) : ChatUtil.getFaceCode(part),
    );
    let kept = '';
    for (const sign of signs) {
      if (!fits(kept + sign)) break;
      kept += sign;
    }
    return kept;
  }
}

/** Words, and the ids of the faces between them. A code has no end mark, so the longest id that exists is meant. */
function splitFaces(text: string): (string | number)[] {
  const parts: (string | number)[] = [];
  let at = 0;
  for (const match of text.matchAll(FACE_CODE)) {
    let digits = match[1];
    while (digits && !GameConfig.getFaceTemplate(digits)) digits = digits.slice(0, -1);
    if (!digits) continue;
    parts.push(text.slice(at, match.index), Number(digits));
    at = match.index + 1 + digits.length;
  }
  return [...parts, text.slice(at)];
}
