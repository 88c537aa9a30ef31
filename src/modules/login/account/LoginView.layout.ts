import { button, input, label, node, panel } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';

export default node('View', { width: 720 }, [
  node('Box', { centerX: 0, centerY: 320, width: 600, height: 235 }, [
    panel({ x: 0, y: 0, width: 600, height: 235, ridge: false }),
    input({
      var: 'nameTxt',
      x: 40,
      y: 30,
      width: 520,
      height: 54,
      fontSize: 28,
      prompt: '輸入帳號密碼可完成註冊',
      maxChars: 40,
    }),
    input({ var: 'pwdTxt', x: 40, y: 94, width: 520, height: 50, fontSize: 24, prompt: '密碼', type: 'password' }),
    input({
      var: 'inviteTxt',
      x: 40,
      y: 154,
      width: 520,
      height: 50,
      fontSize: 24,
      color: onPaper.soft,
      prompt: '邀請碼',
    }),
  ]),
  button({ var: 'enterBtn', label: '進入江湖', labelSize: 32, centerX: 0, centerY: 500, width: 260, height: 84 }),
  node('Image', { var: 'jianxiuIcon', skin: 'ui/server/round_age.png', x: 22, y: 34 }),
  label({ var: 'versionLabel', fontSize: 18, color: onPaper.soft, right: 20, y: 20 }),
]);
