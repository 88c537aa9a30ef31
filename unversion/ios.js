// Settings of the iOS edition. The hosts belong to the operator who runs this edition.
window.edition = {
  name: 'ios',
  LOGIN_URL: 'https://login.invalid/zkLogin.php',
  REPLAY_ENTRY_URL: 'https://login.invalid/replayEntry.php',
  SERVER_LIST_URL: 'https://api.invalid/api/pub/getServerList?pid={0}',
  NOTICE_LIST_URL: 'https://api.invalid/api/pub/getNoticeList?pid={0}',
  QUERY_LOGIN_NAME: 'https://api.invalid/api/pub/queryLoginInfo',
  GET_IP_URL: 'https://api.invalid/api/pub/getip',
  LOG_URL: 'https://log.invalid/zemlog.php',
  SERVICE_URL: 'https://service.invalid/',
  DEBUG_ASSETS_URL: null,
  domains: ['game.invalid'],
  appId: '',
  gameId: '',
  appVersion: '1.0.1',
  nativeAssetsVersionMap: { 1.230323: 'native' },
};
