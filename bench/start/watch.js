// Runs in every page before its own scripts. In the game's frame it notes when things first show, and where to tap.
if (location.pathname.includes('index_game')) {
  const seen = {};
  top.seen = seen;

  /** Buttons that let a player go on: those of the notice, of a question and of the lost line. */
  const ANSWERS = ['okBtn', 'yesBtn', 'reconnectBtn'];

  const shown = (node) => (node.visible && node.alpha ? [node, ...node.children.flatMap(shown)] : []);

  /** Its middle in the top page; null while something covers it. */
  const placeOf = (node) => {
    if (!node) return null;
    const { Point, Stage } = zemEngine;
    const own = node.getOwnBounds();
    const middle = node.localToGlobal(new Point(own.x + own.width / 2, own.y + own.height / 2));
    if (!node.contains(Stage.root.findHit(middle.x, middle.y) ?? Stage.root)) return null;
    const place = { x: middle.x * Stage.scale, y: middle.y * Stage.scale };
    for (let part = Stage.canvas; part; part = part.ownerDocument.defaultView.frameElement) {
      const { left, top } = part.getBoundingClientRect();
      place.x += left;
      place.y += top;
    }
    return place;
  };

  /** Notes which pictures of the kit show. */
  const noteKit = ({ loader }) => {
    const names = new Set();
    seen.kit = [];
    for (const method of ['findTexture', 'getRes']) {
      const find = loader[method];
      loader[method] = (url) => {
        const name = /^ui\/kit\/(\w+)/.exec(url)?.[1];
        if (name) names.add(name);
        seen.kit = [...names];
        return find.call(loader, url);
      };
    }
  };

  // Whoever needs a later service or sheet at once makes the game stand still for it.
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (method, url, isPatient = true) {
    if (!isPatient) seen.hurried ??= `${url} ${new Error().stack}`;
    return open.call(this, method, url, isPatient);
  };

  /** The scene is whole when it has asked for nothing more in so many looks. */
  const QUIET_LOOKS = 10;
  let quiet = 0;

  setInterval(() => {
    if (seen.isDone || !window.zemEngine?.Stage.canvas) return;
    if (!seen.kit) noteKit(zemEngine);
    const all = shown(zemEngine.Stage.root);
    const has = (name) => all.some((node) => name.test(node.constructor.name));
    const enter = all.find((node) => node.label === '進入江湖');
    if (enter) seen.server ??= Date.now();
    if (!enter && has(/SceneView$/) && has(/^MainView$/)) seen.scene ??= Date.now();
    const answer = all.findLast(({ name }) => ANSWERS.includes(name));
    seen.next = seen.scene ? null : (placeOf(answer) ?? placeOf(enter));
    quiet = !seen.scene || zemEngine.loader.isBusy ? 0 : quiet + 1;
    if (quiet === 1) seen.whole = Date.now();
    seen.isDone = quiet === QUIET_LOOKS;
  }, 100);

  addEventListener('pointerup', () => Object.assign(seen, { tap: Date.now(), next: null }), true);
  top.placeOf = (name) => placeOf(shown(zemEngine.Stage.root).findLast((node) => node.name === name));
  top.tellViews = () => shown(zemEngine.Stage.root).map((node) => node.constructor.name);
  top.tellTexts = () => shown(zemEngine.Stage.root).flatMap(({ text }) => text || []);
}
