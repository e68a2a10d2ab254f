/** Degrees, as servers and phones give them. */
export type Coordinate = { latitude: number; longitude: number };

/** A place on the square map of the whole world, whose sides are 1 long. */
export type WorldPoint = { x: number; y: number };

export const tileSize = 256;
const northernmost = 85.0511;

/** Width of the whole world in points. */
export const worldWidth = (zoom: number) => tileSize * 2 ** zoom;

export function toWorld({ latitude, longitude }: Coordinate): WorldPoint {
  const angle = (Math.max(Math.min(latitude, northernmost), -northernmost) * Math.PI) / 180;
  return { x: (longitude + 180) / 360, y: (1 - Math.asinh(Math.tan(angle)) / Math.PI) / 2 };
}

export function toCoordinate({ x, y }: WorldPoint): Coordinate {
  return {
    latitude: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI,
    longitude: x * 360 - 180,
  };
}

export type Tile = { key: string; z: number; x: number; y: number; left: number; top: number };

/** The tiles that cover a window of this size around the centre, with their places in it. */
export function tilesAround(centre: WorldPoint, zoom: number, width: number, height: number): Tile[] {
  const count = 2 ** zoom;
  const originX = centre.x * worldWidth(zoom) - width / 2;
  const originY = centre.y * worldWidth(zoom) - height / 2;
  const tiles: Tile[] = [];
  for (let y = Math.floor(originY / tileSize); y * tileSize < originY + height; y++) {
    for (let x = Math.floor(originX / tileSize); x * tileSize < originX + width; x++) {
      if (y < 0 || y >= count) continue;
      const left = Math.round(x * tileSize - originX);
      const top = Math.round(y * tileSize - originY);
      tiles.push({ key: `${zoom} ${x} ${y}`, z: zoom, x: ((x % count) + count) % count, y, left, top });
    }
  }
  return tiles;
}
