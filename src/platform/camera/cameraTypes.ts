export type CameraAccess = 'granted' | 'denied' | 'absent';

/** What Android says to a user who has refused the camera before. */
export type CameraRationale = { title: string; message: string; buttonPositive: string };
