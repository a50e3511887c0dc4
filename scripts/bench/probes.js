// Runs in the page, before the application.
{
  const nextFrame = () => new Promise(requestAnimationFrame);
  const afterPaint = () => scheduler.postTask(() => performance.now(), { priority: 'user-blocking' });
  const TAP_PATIENCE_MS = 5000;

  const RAN_IN_THIS_DRAW = 1;

  let tree;
  let onRedraw;

  /** Visits the components that ran in the latest draw. React keeps the nodes of a branch that it has skipped. */
  function forEachRedrawn(node, visit) {
    if (typeof node.type !== 'string' && node.flags & RAN_IN_THIS_DRAW) visit(node);
    if (node.child === node.alternate?.child) return;
    for (let child = node.child; child; child = child.sibling) forEachRedrawn(child, visit);
  }

  const firstElementOf = (node) =>
    !node || node.stateNode instanceof Element ? node?.stateNode : firstElementOf(node.child);

  window.probes = {
    /** How often React has changed its tree. */
    redraws: 0,

    /** The state of the store, which the topmost components hand down. */
    state() {
      let node = tree.current;
      while (!node.memoizedProps?.store) node = node.child;
      return node.memoizedProps.store.getState();
    },

    shownText: (selector) => [...document.querySelectorAll(selector)].find((it) => it.checkVisibility())?.textContent,

    /** Calls `onFrame` with the ms gone by in each frame, and gives the longest time from one frame to the next. */
    async longestFrame(ms, onFrame) {
      await nextFrame();
      const start = performance.now();
      let longest = 0;
      for (let last = start; last - start < ms;) {
        await nextFrame();
        const now = performance.now();
        longest = Math.max(longest, now - last);
        last = now;
        onFrame?.(now - start);
      }
      return longest;
    },

    /** From now on, counts the components that are drawn again inside and outside of an element. */
    countRedrawn(selector) {
      const counts = (this.redrawn = { inside: 0, outside: 0 });
      onRedraw = (node) => counts[firstElementOf(node)?.closest(selector) ? 'inside' : 'outside']++;
    },

    /** The time of day of the first paint in which `isDrawn` holds. */
    async paintedAt(isDrawn, patienceMs) {
      for (const start = performance.now(); performance.now() - start < patienceMs;) {
        await nextFrame();
        if (isDrawn()) return afterPaint().then(Date.now);
      }
      return Infinity;
    },

    watchTap(isDrawn, event = 'pointerup') {
      const tapped = new Promise((resolve) => addEventListener(event, resolve, { capture: true, once: true }));
      this.tap = tapped.then(async ({ timeStamp }) => {
        for (let frames = 1; performance.now() - timeStamp < TAP_PATIENCE_MS; frames++) {
          await nextFrame();
          if (isDrawn()) return { frames, ms: (await afterPaint()) - timeStamp };
        }
        return { frames: Infinity, ms: Infinity };
      });
    },
  };

  // React reports to its developer tools in every build.
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => {
      tree = root;
      window.probes.redraws++;
      if (onRedraw) forEachRedrawn(root.current, onRedraw);
    },
  };
}
