import { button, checkBox, label, node, title, veil } from '@/component/layout';
import { gold, ink, onDark, onPaper, seal } from '@/component/layout/tokens';

const sideButton = <const Var extends string>(name: Var, skin: string, text: string) =>
  node('Box', { var: name, width: 88, height: 92 }, [
    node('Image', { skin, centerX: 0, y: 0 }),
    title({ text, fontSize: 23, color: onDark.text, stroke: 5, strokeColor: ink[900], centerX: 0, y: 58 }),
  ]);

const link = <const Var extends string>(name: Var, text: string) =>
  node('Button', {
    var: name,
    label: text,
    labelFont: 'body',
    labelSize: 20,
    labelColors: seal[700],
    width: 124,
    height: 48,
  });

export default node('View', { width: 720 }, [
  node('VBox', { var: 'sideBox', x: 14, y: 34, width: 88, space: 12 }, [
    sideButton('noticeBtn', 'ui/server/round_notice.png', '公告'),
    sideButton('kefuBtn', 'ui/server/round_service.png', '客服'),
    sideButton('fcmBtn', 'ui/server/round_age.png', '適齡'),
  ]),
  node('Box', { var: 'contentView', x: 120, bottom: 322, width: 480, height: 88 }, [
    // One veil alone is grey over the bright mist.
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    veil({ left: 0, right: 0, top: 0, bottom: 0, alpha: 0.6 }),
    node('Sprite', { var: 'statusDot', x: 40, y: 44 }),
    label({ var: 'statusLabel', x: 62, height: 88 }),
    title({ var: 'nameLabel', fontSize: 30, color: onDark.text, align: 'center', x: 112, width: 256, height: 88 }),
    label({ text: '換服', color: gold[300], right: 28, height: 88 }),
  ]),
  button({ var: 'loginBtn', label: '進入江湖', labelSize: 40, centerX: 0, bottom: 192, width: 320, height: 96 }),
  node('HBox', { centerX: 0, bottom: 108, height: 48, align: 'middle' }, [
    node('Box', { var: 'agreeBox', width: 186, height: 48 }, [
      checkBox({
        var: 'agreeCheck',
        label: '我已閱讀並同意',
        labelSize: 20,
        labelColors: onPaper.text,
        x: 0,
        centerY: 0,
      }),
    ]),
    link('buttonAgreement', '《用戶協議》'),
    label({ text: '與', fontSize: 20, height: 48 }),
    link('buttonPrivacy', '《隱私政策》'),
  ]),
  label({ var: 'ipView', fontSize: 18, color: onPaper.soft, centerX: 0, bottom: 40, height: 32 }),
]);
