type Size = { width: number; height: number };

/** The size at which a picture fits, in its own proportions; nothing when it fits already. */
export function smallerSize(
  { width, height }: Size,
  { maxWidth = Infinity, maxHeight = Infinity }: { maxWidth?: number; maxHeight?: number },
): Size | undefined {
  const scale = Math.min(maxWidth / width, maxHeight / height);
  if (!(scale < 1)) return undefined;
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}
