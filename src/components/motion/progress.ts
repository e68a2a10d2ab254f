/** From this value on the bar is full, whatever counts as full otherwise. */
const alwaysFull = 8000;

type Track = { width: number; height: number; progress: number; maxProgress: number };

/** The filled part of a track; a very small share is drawn thinner. */
export function progressFill({ width, height, progress, maxProgress }: Track): { width: number; height: number } {
  const share = maxProgress > 0 ? Math.max(progress / maxProgress, 0) : 0;
  return {
    width: progress > alwaysFull ? width : width * Math.min(share, 1),
    height: progress > alwaysFull || share > 0.04 ? height : share * height * 18,
  };
}
