// Runs in the page before the app: notes which modules have run and when each test id was first drawn.
const ran = [];
const drawn = {};
window.bench = drawn;

let define;
Object.defineProperty(window, '__d', {
  set: value => (define = value),
  get:
    () =>
    (factory, id, ...rest) =>
      define((...args) => (ran.push(id), factory(...args)), id, ...rest),
});

new MutationObserver(() => {
  for (const { dataset } of document.querySelectorAll('[data-testid^="screen-"]')) {
    if (dataset.testid in drawn) continue;
    drawn[dataset.testid] = null;
    const modules = [...ran];
    requestAnimationFrame(() => setTimeout(() => (drawn[dataset.testid] = { time: performance.now(), modules })));
  }
}).observe(document, { childList: true, subtree: true });
