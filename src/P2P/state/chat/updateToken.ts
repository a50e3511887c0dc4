import { apiClient } from '@/core/api/apiClient';

/** Renews the access token for the chat's pictures, which are fetched outside the client. Tells whether it could. */
export async function updateToken(callback: (accessToken: string) => void): Promise<boolean> {
  const accessToken = (await apiClient.refresh()) && (await apiClient.accessToken());
  if (accessToken) callback(accessToken);
  return !!accessToken;
}
