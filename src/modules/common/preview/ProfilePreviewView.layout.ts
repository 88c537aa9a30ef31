import { board, button, label, node, onDark, onPaper, popupFrame, smallButton, title } from '@/component/layout';

const fact = <const Var extends string>(name: Var, text: string, y: number) =>
  [
    label({ text, color: onDark.soft, x: 26, y, height: 40 }),
    title({ var: name, fontSize: 24, color: onDark.number, x: 86, y, height: 40 }),
  ] as const;

const action = <const Var extends string>(name: Var, text: string, kind: 'primary' | 'secondary' = 'secondary') =>
  button({ var: name, kind, label: text, width: 176, labelSize: 28, bottom: 34 });

export default popupFrame({ title: '玩家資訊', mark: '帖', width: 640, height: 680 }, [
  node('Sprite', { var: 'headView', x: 34, y: 48 }),
  title({ var: 'nameLabel', fontSize: 32, x: 162, y: 58, height: 46 }),
  label({ var: 'relationLabel', color: onPaper.soft, x: 162, y: 112, height: 40 }),
  smallButton({ var: 'copyBtn', kind: 'secondary', label: '複製', width: 96, right: 34, y: 112 }),
  node('Image', { skin: 'ui/bg/profile_preview_bg.jpg', x: 32, y: 176, width: 576, height: 364 }),
  node('Sprite', { var: 'figureView', x: 460, y: 508 }),
  node('Box', { x: 52, y: 348, width: 262, height: 172 }, [
    board({ x: 0, y: 0, width: 262, height: 172 }),
    ...fact('levelLabel', '等級', 22),
    ...fact('fcLabel', '戰力', 66),
    ...fact('clanLabel', '仙盟', 110),
  ]),
  action('blackBtn', '拉黑'),
  action('unblackBtn', '移出黑名單'),
  action('deleteBtn', '刪除好友'),
  action('addBtn', '加為好友'),
  action('chatBtn', '私聊', 'primary'),
]);
