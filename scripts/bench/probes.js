// Runs in the page, before the application.
{
  const nextFrame = () => new Promise(requestAnimationFrame);
  const afterPaint = () => scheduler.postTask(() => performance.now(), { priority: 'user-blocking' });
  const TAP_PATIENCE_MS = 5000;

  let tree;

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

    watchTap(isDrawn) {
      const tapped = new Promise((resolve) => addEventListener('pointerup', resolve, { capture: true, once: true }));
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
    },
  };
}
