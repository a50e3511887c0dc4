let deferred: Set<() => void> | undefined;

/** Runs `work`, and only then whatever was handed to `afterBatch` meanwhile: each function once. */
export function inOneBatch(work: () => void): void {
  if (deferred) return work();
  const calls = (deferred = new Set());
  try {
    work();
  } finally {
    deferred = undefined;
    for (const call of calls) call();
  }
}

/** Calls at once, unless a batch is running. */
export function afterBatch(call: () => void): void {
  if (deferred) deferred.add(call);
  else call();
}
