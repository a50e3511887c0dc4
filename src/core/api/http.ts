// The only module that imports the HTTP library. Reach it by import(), which keeps the library out of the start.
import axios from 'axios';

export type HttpRequest = {
  url: string;
  headers: Record<string, string>;
  /** With a form the request is a POST, else a GET. */
  form?: FormData;
  timeout: number;
  signal?: AbortSignal;
};

export type HttpReply = { status: number; body: unknown };

/** Gives the reply whatever its status, and rejects when none came. */
export const http = async ({ url, headers, form, timeout, signal }: HttpRequest): Promise<HttpReply> => {
  const { status, data } = await axios.request<unknown>({
    url,
    method: form ? 'post' : 'get',
    data: form,
    // On phones the library does not see by itself that the body is a form.
    headers: form ? { ...headers, 'Content-Type': 'multipart/form-data' } : headers,
    timeout,
    signal,
    validateStatus: null,
  });
  return { status, body: data };
};
