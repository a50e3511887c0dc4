import { TurboModuleRegistry } from 'react-native';

type SourceCode = { getConstants: () => { scriptURL: string | null } };

/** In development the sandbox runs on the computer that served the script, under the name by which the phone knows it. */
export const serviceAddress = (): string => {
  const { scriptURL } = (TurboModuleRegistry.get('SourceCode') as SourceCode | null)?.getConstants() ?? {};
  const host = /^https?:\/\/([^:/]+)/.exec(scriptURL ?? '')?.[1] ?? 'localhost';
  return `http://${host}:${process.env.EXPO_PUBLIC_SANDBOX_PORT || 8080}`;
};
