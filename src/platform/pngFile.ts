export type PngFile = {
  bytes: Uint8Array<ArrayBuffer>;
  /** Any text: it is the title of a share, and the file is named after it. */
  title: string;
  /** For a file that is named otherwise than its title. */
  name?: string;
};

/** "denied": the user has just given no permission to write to the gallery, and knows it. */
export type SaveOutcome = 'saved' | 'denied' | 'failed';

/** A name can come from the service, and must not lead out of its folder. */
export const fileNameOf = ({ title, name = title }: PngFile): string => `${name.replace(/[^\w(). -]/g, '_')}.png`;
