import type { Dice } from './dice';

const HEADER = 54;

/**
 * A picture like those that players upload, as a data URL of 20 to 60 KB: a grainy fade between two colours. Plain
 * bitmaps need no encoder, and the grain keeps the browser's store from compressing them to nothing.
 */
export function playerPicture(dice: Dice): string {
  const edge = 4 * dice.whole(18, 30);
  const from = [dice.whole(0, 255), dice.whole(0, 255), dice.whole(0, 255)];
  const to = [dice.whole(0, 255), dice.whole(0, 255), dice.whole(0, 255)];
  const bytes = new Uint8Array(HEADER + edge * edge * 3);
  writeHeader(bytes, edge);

  let grain = dice.whole(1, 1_000_000_000);
  let place = HEADER;
  for (let y = 0; y < edge; y++) {
    const fade = y / edge;
    for (let x = 0; x < edge; x++) {
      grain ^= grain << 13;
      grain ^= grain >>> 17;
      grain ^= grain << 5;
      for (let colour = 0; colour < 3; colour++) {
        const value =
          from[colour]! + (to[colour]! - from[colour]!) * fade + ((grain >>> (colour * 8)) & 31) - 16;
        bytes[place++] = Math.max(0, Math.min(255, value));
      }
    }
  }
  return `data:image/bmp;base64,${base64(bytes)}`;
}

function writeHeader(bytes: Uint8Array, edge: number): void {
  const view = new DataView(bytes.buffer);
  bytes.set([0x42, 0x4d]);
  view.setUint32(2, bytes.length, true);
  view.setUint32(10, HEADER, true);
  view.setUint32(14, 40, true);
  view.setInt32(18, edge, true);
  view.setInt32(22, edge, true);
  view.setUint16(26, 1, true);
  view.setUint16(28, 24, true);
}

function base64(bytes: Uint8Array): string {
  let text = '';
  for (let start = 0; start < bytes.length; start += 8192) {
    text += String.fromCharCode(...bytes.subarray(start, start + 8192));
  }
  return btoa(text);
}
