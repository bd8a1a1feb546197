import type { Pen } from './background';

type Box = readonly [x: number, y: number, width: number, height: number];

/** Draws a dashed line around the chosen layer: a box, or a circle with this radius around the origin. */
export function outlineChosen(pen: Pen, where: Box | number, isText = false): void {
  pen.strokeStyle = `rgba(168,85,247,${isText ? 0.75 : 0.85})`;
  pen.lineWidth = isText ? 2 : 3;
  pen.setLineDash(isText ? [6, 3] : [8, 4]);
  pen.beginPath();
  if (typeof where === 'number') pen.arc(0, 0, where, 0, 2 * Math.PI);
  else pen.rect(...where);
  pen.stroke();
  pen.setLineDash([]);
}
