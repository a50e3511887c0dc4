import { loadAsync } from 'expo-font';

export const loadIconFont = (family: string, file: number): Promise<void> => loadAsync(family, file);
