/** In degrees. */
export type Place = { latitude: number; longitude: number };

/** Where the device is, as the servers count. The town is there when the phone knows it. */
export type Fix = Place & { city?: string; address?: string };
