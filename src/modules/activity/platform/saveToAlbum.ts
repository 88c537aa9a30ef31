/*
 * Stores a picture held in a data address in the phone's album, by one of two platform routes.
 * When isWmWxGame() holds, permission is settled first, then the picture is written to a file,
 * saved from that file and the file removed. Otherwise the address goes straight to the `my`
 * platform. The steps run in callbacks, so saveToAlbum returns before the outcome is known, and
 * tips and alerts tell the player.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { callPlatform } from '@/platform/callPlatform';
import { DateUtil } from '@/utils/DateUtil';

const ALBUM = 'scope.writePhotosAlbum';
/**
 * writeFile is told the data is base64, so this header has to go: "data:image/png;base64,iVBO"
 * becomes "iVBO".
 */
const DATA_PREFIX = /^data:image\/\w+;base64,/;
const SAVED = '保存二維碼成功！';

interface Settings {
  authSetting: Record<string, boolean>;
}

const host = globalThis as { wx?: { env: { USER_DATA_PATH: string }; saveImageToPhotosAlbum?: unknown } };

/** Puts the picture of a payment code, given by its data address, into the phone's album. */
export function saveToAlbum(url: string): void {
  if (ClientConfig.isWmWxGame()) {
    askForAlbum(() => saveAsFile(url));
    return;
  }
  callPlatform('my', 'saveImageToPhotosAlbum', {
    filePath: url,
    success: () => TipsView.showTip(SAVED),
    fail: () => TipsView.showTip('保存二維碼失敗！'),
  });
}

function askForAlbum(granted: () => void): void {
  // The platform asks only once; after a refusal only its settings can grant it.
  const openSettings = () =>
    callPlatform('wx', 'openSetting', {
      success: ({ authSetting }: Settings) => authSetting[ALBUM] || TipsView.showAlert('獲取許可權失敗'),
    });
  const explain = () =>
    callPlatform('wx', 'showModal', {
      content: '請允許相冊許可權，拒絕將無法正常保存圖片',
      showCancel: false,
      success: ({ confirm }: { confirm: boolean }) => confirm && openSettings(),
    });
  callPlatform('wx', 'getSetting', {
    success: ({ authSetting }: Settings) =>
      authSetting[ALBUM]
        ? granted()
        : callPlatform('wx', 'authorize', { scope: ALBUM, success: granted, fail: explain }),
  });
}

/** This album takes only files. */
function saveAsFile(url: string): void {
  const { wx } = host;
  if (!wx?.saveImageToPhotosAlbum) return;
  const files = callPlatform('wx', 'getFileSystemManager');
  // The time in the name keeps one saving apart from the next.
  const filePath = `${wx.env.USER_DATA_PATH}/payImage${DateUtil.now()}.png`;
  const fail = ({ errMsg }: { errMsg: string }) => TipsView.showTip(errMsg);
  const save = () =>
    callPlatform('wx', 'saveImageToPhotosAlbum', {
      filePath,
      fail,
      success() {
        TipsView.showAlert(SAVED);
        // The file is only a stopover, and is deleted once the album has reported success.
        files.unlink({ filePath });
      },
    });
  files?.writeFile({ filePath, data: url.replace(DATA_PREFIX, ''), encoding: 'base64', success: save, fail });
}
