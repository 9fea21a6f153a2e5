import { useImperativeHandle, useRef } from 'react';

import type { WindCanvasProps } from './WindCanvas';
import { TRAIL_WIDTH } from './windParticles';

export const WindCanvas = ({ ref, width, height, colors }: WindCanvasProps) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  useImperativeHandle(ref, () => {
    let paths: Path2D[] = [];
    return {
      line: (step, from, to) => {
        const path = (paths[step] ??= new Path2D());
        path.moveTo(from.x, from.y);
        path.lineTo(to.x, to.y);
      },
      show: () => {
        // Keeps it off the graphics card, whose stand-in on a machine without one draws two frames a second.
        const context = canvas.current?.getContext('2d', { willReadFrequently: true });
        if (!context) return;
        context.clearRect(0, 0, width, height);
        context.lineWidth = TRAIL_WIDTH;
        context.lineCap = 'round';
        paths.forEach((path, step) => {
          context.strokeStyle = colors[step]!;
          context.stroke(path);
        });
        paths = [];
      },
    };
  }, [width, height, colors]);
  return <canvas ref={canvas} data-testid="MAP.WIND" width={width} height={height} />;
};
