/** Where the device is. The town is there when the phone knows it. */
export type Fix = { latitude: number; longitude: number; city?: string; address?: string };
