import { input, node, onPaper, smallButton, title, well } from '@/component/layout';

export const PANEL = { width: 494, height: 962 };

const TALK_END = 884;
const INPUT = { y: 900, height: 56 };

/** What the layouts of both panels end with: the messages from `top` on, what shows without any, and the line to write in. */
export const talkParts = (top: number) =>
  [
    well({ var: 'talkBg', x: 0, y: top, width: PANEL.width, height: TALK_END - top }),
    node('Box', { var: 'nothingView', x: 97, y: (top + TALK_END) / 2 - 120, width: 300, height: 210 }, [
      node('Image', { skin: 'ui/chat/nothing.png', x: 50, y: 0, width: 200, height: 160 }),
      title({ var: 'nothingLabel', text: '還沒有人說話', fontSize: 24, color: onPaper.soft, centerX: 0, y: 172 }),
    ]),
    node('Box', { var: 'talkBox', x: 8, y: top + 2, width: PANEL.width - 16, height: TALK_END - top - 4 }),
    node('Box', { var: 'inputBox', x: 0, ...INPUT, width: PANEL.width }, [
      input({ var: 'txtInput', x: 0, y: 0, width: 306, height: INPUT.height, fontSize: 22, prompt: '說點什麼吧…' }),
      node('Button', { var: 'faceBtn', skin: 'ui/chat/button_face.png', x: 314, y: 0, width: 56, height: 56 }),
      // It takes the line out of its field.
      smallButton({ var: 'sendBtn', label: '發送', pays: true, x: 378, y: 1, height: 52 }),
    ]),
  ] as const;
