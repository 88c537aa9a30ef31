// Runs in the game's frame: opens screens as a tap does, and marks for the trace when they show.
window.bench = (() => {
  const { Facade } = zemShared['core/mvc/Facade'];
  const { GameData } = zemShared['model/meta/GameData'];
  const { Stage, loader } = zemEngine;
  // Without a graphics card the browser would read each picture back.
  Stage.canvas.style.display = 'none';

  /** How long a screen may keep us waiting. Some features only show a text. */
  const PATIENCE_MS = 3000;
  const ANIMATION_MS = 400;

  const sleep = (ms) => new Promise((done) => setTimeout(done, ms));
  const frame = () => new Promise(requestAnimationFrame);
  const seen = (node) => (node.visible ? [node, ...node.children.flatMap(seen)] : []);
  /** A screen that still waits for its first page or its pictures is there, but transparent. */
  const shown = () => Facade.getMediators().filter(({ viewComponent: view }) => view?.displayedInStage && view.alpha);
  const isHeldBack = ({ viewComponent: view }) => view?.displayedInStage && !view.alpha;
  const atFirst = Facade.getMediators();

  const bench = {
    /** The screen that was opened last has stood there unseen. */
    hasWaited: false,

    service: (name) => [...Facade.services.values()].find((one) => one.constructor.name === name),

    tap: (name) =>
      seen(Stage.root)
        .findLast((node) => node.name === name)
        .event('click'),

    /** Until nothing more is on its way. */
    async rest() {
      for (let looks = 0; looks < 5; looks++) {
        if (loader.isBusy) looks = 0;
        await sleep(100);
      }
    },

    closeAll() {
      for (const one of [...Facade.getMediators()].reverse()) if (!atFirst.includes(one)) Facade.removeMediator(one);
    },

    /** Whatever a button of the main view or of its hubs leads to. */
    features() {
      const leavesOf = (feature) =>
        feature.getTemplate().hub ? feature.openChildren.flatMap(leavesOf) : feature.open ? feature.id : [];
      return Object.values(GameData.featureData.featureDic)
        .filter(({ parent }) => !parent)
        .flatMap(leavesOf);
    },

    /** Opens a feature and gives the name of its screen, or null when none comes. */
    async open(id) {
      const before = shown();
      await frame();
      performance.mark(`open ${id}`);
      bench.service('FeatureService').openFeature(id);
      let screen;
      bench.hasWaited = false;
      for (const end = performance.now() + PATIENCE_MS; !screen && performance.now() < end; await frame()) {
        screen = shown().find((one) => !before.includes(one));
        bench.hasWaited ||= Facade.getMediators().some(isHeldBack);
      }
      performance.mark(`shown ${id}`);
      await sleep(ANIMATION_MS);
      performance.mark(`open for long ${id}`);
      return screen ? screen.constructor.name.replace('Mediator', '') : null;
    },
  };
  return bench;
})();
