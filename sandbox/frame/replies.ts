export type Reply = { status: number; body: unknown; contentType?: string };

/** Success in the mobile family (`/v2/mobile/`), whose payload is `params`. */
export const success = (params?: unknown): Reply => ({ status: 200, body: { success: true, code: 200, params } });

/** Success in the older families, whose payload is `data`. */
export const successData = (data?: unknown): Reply => ({ status: 200, body: { success: true, data } });

/** HTTP 200 that says no. Few endpoints answer so; the usual way is to throw a `refusal`. */
export const declined = (more: { code?: number; params?: unknown; data?: unknown } = {}): Reply => ({
  status: 200,
  body: { success: false, ...more },
});

/** Ends a request from any depth with the reply that it carries. */
export class Refusal extends Error {
  constructor(readonly reply: Reply) {
    super(JSON.stringify(reply.body));
  }
}

/** What the service turns down, to be thrown: `params` is a text, or lists of texts by field. */
export const refusal = (params: unknown, more: { code?: number; data?: unknown } = {}): Refusal =>
  new Refusal({ status: 400, body: { success: false, code: 400, params, ...more } });

/** Only for a token that does not hold: the application answers it with a refresh. */
export const unauthorized = (): Refusal =>
  new Refusal({ status: 401, body: { success: false, code: 401, params: 'The token is not valid' } });

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A page of the service's web site, such as the one behind a mailed link. */
export const plainPage = (title: string, text: string): Reply => ({
  status: 200,
  contentType: 'text/html; charset=utf-8',
  body: `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(title)}</title>
<body style="font: 16px/1.5 system-ui, sans-serif; max-width: 36em; margin: 0 auto; padding: 24px; background: #fff">
<h1>${escapeHtml(title)}</h1><p style="overflow-wrap: anywhere">${escapeHtml(text)}</p></body></html>`,
});

/** One page of a list, counted from 1. */
export const pageOf = <Item>(items: readonly Item[], page: number | undefined, size: number) => {
  const start = (Math.max(1, page ?? 1) - 1) * size;
  return { list: items.slice(start, start + size), lastPage: Math.max(1, Math.ceil(items.length / size)) };
};
