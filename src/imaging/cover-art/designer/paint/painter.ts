/*
 * Paints a cover in layers: background, images, shapes, overlay, texts, each covering those before
 * it. Background and texture are costly, so each painter keeps them on two sheets of its own and
 * draws them again only when the values they depend on change. The other layers are drawn anew at
 * each painting, in EDGE units that the pen's transform turns into real pixels. Whoever makes a
 * painter calls release when done, and doesn't paint with it afterwards.
 */
import { drawingSurface } from '../../../../platform/pictures';
import { type CoverDesign, EDGE, type ImageLayer, type ShapeLayer } from '../design';
import type { Chosen } from '../selection';
import { drawBackground, type Pen, type PictureOf } from './background';
import { outlineChosen } from './chosen-outline';
import { PATTERNS, TEXTURES } from './overlay';
import { outlineOf, ringWidth } from './shapes';
import { drawText } from './text-line';

export interface Painter {
  /** Draws the whole cover. Everything that shows a cover uses this: the screen, the previews, and the finished file.
   * Only on the screen, the chosen layer has an outline. */
  paint(pen: Pen, design: CoverDesign, pictureOf: PictureOf, chosen?: Chosen | null): void;
  /** Phones only free the memory of a surface when it is made small. */
  release(): void;
}

/** A painter for surfaces of this size, in real pixels. It keeps what rarely changes. */
export function painterFor(size: number): Painter {
  // With a size twice EDGE this is 2, so one unit of the design covers two real pixels.
  const scale = size / EDGE;
  const background = sheet(size, false);
  const texture = sheet(size, true);
  // An empty list differs in length from any wanted one, so the first painting always fills the
  // sheet.
  let drawnBackground: unknown[] = [];
  let drawnTexture: unknown[] = [];

  return {
    paint(pen, design, pictureOf, chosen) {
      const { bgType, bg, bgImage, overlay, overlayColor, overlayOpacity } = design;
      const { bgFilter, brightness, contrast, saturation, hue } = design;
      const photo = bgImage && pictureOf(bgImage);
      // The photo itself is compared, not just its source: it is null while loading, so its
      // arrival changes the list and the background is drawn again. A new value that
      // drawBackground uses must be added here, or the old picture stays.
      const wanted = [bgType, bg, photo, bgFilter, brightness, contrast, saturation, hue];
      if (!isSame(wanted, drawnBackground)) {
        drawBackground(background, design, pictureOf, size);
        drawnBackground = wanted;
      }
      // Replaces the pen's transform instead of adding to it, so painting repeatedly on the same
      // pen doesn't enlarge the cover each time.
      pen.setTransform(scale, 0, 0, scale, 0, 0);
      pen.drawImage(background.canvas, 0, 0, EDGE, EDGE);
      for (const layer of design.images) drawImageLayer(pen, layer, pictureOf, layer.id === chosen?.id);
      for (const layer of design.shapes) drawShape(pen, layer, layer.id === chosen?.id);
      if (overlay) {
        const drawTexture = TEXTURES[overlay];
        if (drawTexture && !isSame([overlay, overlayColor], drawnTexture)) {
          // The sheet is transparent, and dots of the previous texture would show through without
          // this.
          texture.clearRect(0, 0, EDGE, EDGE);
          // Textures change globalAlpha, which would otherwise carry over into the next one.
          texture.save();
          drawTexture(texture, overlayColor);
          texture.restore();
          drawnTexture = [overlay, overlayColor];
        }
        pen.save();
        // The opacity applies when the sheet is copied and isn't part of what is compared, so
        // changing it doesn't draw the texture again.
        pen.globalAlpha = overlayOpacity;
        if (drawTexture) pen.drawImage(texture.canvas, 0, 0, EDGE, EDGE);
        else PATTERNS[overlay]?.(pen, overlayColor);
        pen.restore();
      }
      for (const layer of design.texts) drawText(pen, layer, layer.id === chosen?.id);
    },
    release() {
      for (const { canvas } of [background, texture]) canvas.width = canvas.height = 1;
    },
  };
}

function sheet(size: number, isTransparent: boolean): Pen {
  const { pen } = drawingSurface(size, size, isTransparent);
  // Lets drawings on the sheet use EDGE units, like those on the cover.
  pen.scale(size / EDGE, size / EDGE);
  return pen;
}

/**
 * Compares by identity, place by place, so the order of the values must be the same in both lists.
 */
const isSame = (one: readonly unknown[], other: readonly unknown[]): boolean =>
  one.length === other.length && one.every((value, place) => value === other[place]);

function drawImageLayer(pen: Pen, layer: ImageLayer, pictureOf: PictureOf, isChosen: boolean): void {
  const { src, x, y, w, h, opacity, rotation, flip, radius } = layer;
  const picture = pictureOf(src);
  // Still loading: the layer is left out of this painting.
  if (!picture) return;
  pen.save();
  pen.globalAlpha = opacity;
  pen.translate(x, y);
  pen.rotate((rotation * Math.PI) / 180);
  // Comes after the rotation, so the picture is mirrored about its own upright axis and still
  // leans the same way.
  if (flip) pen.scale(-1, 1);
  // A percentage of the shorter side: 200 by 100 with a radius of 50 gives corners of 50, which
  // makes the short ends fully round.
  const round = (Math.min(w, h) * radius) / 100;
  // A second save confines the clip to the picture. The outline lies 2 units outside the box and
  // would be cut off by it.
  pen.save();
  if (round > 0) pen.clip(roundedBox(w / 2, h / 2, round));
  pen.drawImage(picture, -w / 2, -h / 2, w, h);
  pen.restore();
  if (isChosen) outlineChosen(pen, [-w / 2 - 2, -h / 2 - 2, w + 4, h + 4]);
  pen.restore();
}

/** The box reaches from -x to x and from -y to y. */
function roundedBox(x: number, y: number, round: number): Path2D {
  const path = new Path2D();
  path.moveTo(-x + round, -y);
  path.lineTo(x - round, -y);
  path.quadraticCurveTo(x, -y, x, -y + round);
  path.lineTo(x, y - round);
  path.quadraticCurveTo(x, y, x - round, y);
  path.lineTo(-x + round, y);
  path.quadraticCurveTo(-x, y, -x, y - round);
  path.lineTo(-x, -y + round);
  path.quadraticCurveTo(-x, -y, -x + round, -y);
  path.closePath();
  return path;
}

function drawShape(pen: Pen, layer: ShapeLayer, isChosen: boolean): void {
  const { type, x, y, size, color, opacity, rotation, strokeWidth, strokeColor, label } = layer;
  const outline = outlineOf(layer);
  const isRing = type === 'ring';
  pen.save();
  pen.globalAlpha = opacity;
  pen.translate(x, y);
  pen.rotate((rotation * Math.PI) / 180);
  if (isRing) {
    pen.strokeStyle = color;
    pen.lineWidth = ringWidth(size);
    pen.stroke(outline);
  } else {
    pen.fillStyle = color;
    pen.fill(outline);
    if (strokeWidth > 0) {
      pen.strokeStyle = strokeColor;
      pen.lineWidth = strokeWidth;
      pen.stroke(outline);
    }
    // The opacity of a filled shape doesn't apply to its label, which stays solid. The label of a
    // ring keeps the layer's opacity.
    if (label) pen.globalAlpha = 1;
  }
  drawLabel(pen, layer);
  // Leaves 8 units around the shape: a size of 100 gives 58, so a box of 116 or, for a ring, a
  // circle with that radius.
  const reach = size / 2 + 8;
  if (isChosen) outlineChosen(pen, isRing ? reach : [-reach, -reach, 2 * reach, 2 * reach]);
  pen.restore();
}

function drawLabel(pen: Pen, { label, labelColor, labelSize }: ShapeLayer): void {
  if (!label) return;
  pen.font = `900 ${labelSize}px "Nunito Variable", Nunito, sans-serif`;
  pen.textAlign = 'center';
  pen.textBaseline = 'middle';
  pen.fillStyle = labelColor;
  pen.fillText(label, 0, 0);
}
