/** What `scripts/deferSharedCode.ts` writes into the page: the shared file, and the chunks that do without it. */
type SharedCode = { address: string; independent: string[] };

const bundler = globalThis as typeof globalThis & { __loadBundleAsync: (address: string) => Promise<void> };

/** Makes `import()` fetch the code that lazy chunks share before the first chunk that needs it. */
export function fetchSharedCodeOnDemand(): void {
  const note = document.getElementById('shared-code')?.textContent;
  if (!note) return;
  const shared = JSON.parse(note) as SharedCode;
  const load = bundler.__loadBundleAsync;

  bundler.__loadBundleAsync = async (address) => {
    // One after the other: a chunk that has arrived counts as ready to run.
    if (!shared.independent.some((name) => address.endsWith(name))) await load(shared.address);
    await load(address);
  };
}
