import { Asset } from 'expo-asset';

// expo-font would bring a library that measures texts until the font shows in them.
export async function loadIconFont(family: string, file: number): Promise<void> {
  document.fonts.add(await new FontFace(family, `url('${Asset.fromModule(file).uri}')`).load());
}
