/**
 * In pixels: the longer edge of uploaded photos, unless a screen asks for another one. Large enough for a cover on any
 * screen, and small enough for careers with thousands of them.
 */
export const UPLOADED_EDGE = 640;

/** Enough of the file to find its size. Written in base 64, this is a whole number of bytes. */
const BEGINNING = 4_096;

/**
 * The longer edge of a JPEG or PNG data URL in pixels, read from its first bytes, without decoding it. Null if the size
 * isn't there.
 */
export function longestEdgeOf(dataUrl: string): number | null {
  const from = dataUrl.indexOf(',') + 1;
  let bytes: string;
  try {
    bytes = atob(dataUrl.slice(from, from + BEGINNING));
  } catch {
    return null;
  }
  const two = (at: number): number => (bytes.charCodeAt(at) << 8) | bytes.charCodeAt(at + 1);
  // PNG: the header comes first, with 4 bytes for each side.
  if (bytes.startsWith('\x89PNG')) return Math.max(two(18), two(22));
  if (!bytes.startsWith('\xff\xd8')) return null;
  // JPEG: parts of different lengths, one of which describes the frame.
  for (let at = 2; at + 9 < bytes.length; at += 2 + two(at + 2)) {
    const kind = bytes.charCodeAt(at + 1);
    const isFrame = kind >= 0xc0 && kind <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(kind);
    if (isFrame) return Math.max(two(at + 5), two(at + 7));
  }
  return null;
}
